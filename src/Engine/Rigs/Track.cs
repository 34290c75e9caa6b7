namespace Tobrellan.Engine;

/// <summary>What a key can change.</summary>
enum Channel : byte
{
    X, Y,
    ByX, ByY,           // from where the object stood before its first clip
    PivotX, PivotY,     // of limbs at rest
    Turn, TurnX, TurnY,
    ScaleX, ScaleY,
    Red, Green, Blue, Alpha,
    Sprite,
    Shown,
    Z,
    Number,
}

/// <summary>The keys of one channel of one limb or object.</summary>
sealed class Track(string target, Channel channel, string member = "")
{
    public readonly string Target = target;
    public readonly Channel Channel = channel;
    public readonly string Member = member;         // "Image.Fill" for numbers
    public readonly List<Key> Keys = [];
    public int Limb = -1;
    public int Line;

    public readonly record struct Key(double At, float Value, Ease Ease, string? Text);

    /// <summary>The key that counts at a time; the first one counts before its own time too.</summary>
    public int KeyAt(double time)
    {
        var key = 0;
        while (key + 1 < Keys.Count && Keys[key + 1].At <= time + Clock.Tolerance)
            key++;
        return key;
    }

    public float At(double time)
    {
        var key = KeyAt(time);
        var from = Keys[key];
        if (key + 1 == Keys.Count || time <= from.At)
            return from.Value;
        var to = Keys[key + 1];
        return from.Value + (to.Value - from.Value) * Eases.At(to.Ease, (float)((time - from.At) / (to.At - from.At)));
    }
}
