using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>A part of a rig: where it hangs and what it shows at rest.</summary>
sealed class Limb(string name, int parent)
{
    public readonly string Name = name;
    public readonly int Parent = parent;        // -1 at the top; parents stand before their limbs
    public readonly List<LimbSetting> Settings = [];
}

/// <summary>One value of a limb at rest, from the limb itself or from a skin.</summary>
readonly record struct LimbSetting(int Limb, Channel Channel, float Value, string? Text);

/// <summary>A limb at one moment. y up, turned counterclockwise.</summary>
struct LimbPose
{
    public float X, Y, PivotX, PivotY, Turn, ScaleX, ScaleY;
    public Color Tint;
    public Sprite? Sprite;
    public int Z;
    public bool Shown;

    public static readonly LimbPose Start = new() { ScaleX = 1, ScaleY = 1, Tint = Color.White, Shown = true };

    public void Set(Channel channel, float value)
    {
        switch (channel)
        {
            case Channel.X: X = value; break;
            case Channel.Y: Y = value; break;
            case Channel.PivotX: PivotX = value; break;
            case Channel.PivotY: PivotY = value; break;
            case Channel.Turn: Turn = value; break;
            case Channel.ScaleX: ScaleX = value; break;
            case Channel.ScaleY: ScaleY = value; break;
            case Channel.Red: Tint = Tint with { R = value }; break;
            case Channel.Green: Tint = Tint with { G = value }; break;
            case Channel.Blue: Tint = Tint with { B = value }; break;
            case Channel.Alpha: Tint = Tint with { A = value }; break;
            case Channel.Shown: Shown = value > 0.5f; break;
            case Channel.Z: Z = (int)value; break;
        }
    }

    /// <summary>Clips add to the rest pose; sizes and colours multiply it.</summary>
    public void Add(Channel channel, float value)
    {
        switch (channel)
        {
            case Channel.X or Channel.ByX: X += value; break;
            case Channel.Y or Channel.ByY: Y += value; break;
            case Channel.Turn: Turn += value; break;
            case Channel.ScaleX: ScaleX *= value; break;
            case Channel.ScaleY: ScaleY *= value; break;
            case Channel.Red: Tint = Tint with { R = Tint.R * value }; break;
            case Channel.Green: Tint = Tint with { G = Tint.G * value }; break;
            case Channel.Blue: Tint = Tint with { B = Tint.B * value }; break;
            case Channel.Alpha: Tint = Tint with { A = Tint.A * value }; break;
            default: Set(channel, value); break;
        }
    }

    public void MixFrom(in LimbPose from, float share)
    {
        X = from.X + (X - from.X) * share;
        Y = from.Y + (Y - from.Y) * share;
        Turn = from.Turn + (Turn - from.Turn) * share;
        ScaleX = from.ScaleX + (ScaleX - from.ScaleX) * share;
        ScaleY = from.ScaleY + (ScaleY - from.ScaleY) * share;
        Tint = Color.Mix(from.Tint, Tint, share);
    }

    /// <summary>From the limb's space to its parent's, y down.</summary>
    public readonly SKMatrix Place()
    {
        var (sin, cos) = MathF.SinCos(-Turn * (MathF.PI / 180));
        float a = cos * ScaleX, b = -sin * ScaleY, c = sin * ScaleX, d = cos * ScaleY;
        float px = PivotX, py = -PivotY;
        return new SKMatrix(a, b, X + px - a * px - b * py, c, d, -Y + py - c * px - d * py, 0, 0, 1);
    }
}
