namespace Tobrellan.Engine;

/// <summary>One value, or any between two: "2" or "1 3".</summary>
public readonly record struct Between(float Low, float High)
{
    public static implicit operator Between(float value) => new(value, value);

    internal float Draw(Dice dice) => Low == High ? Low : dice.Float(Low, High);
}
