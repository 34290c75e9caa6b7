/*
 * Holds every kind of setting as four numbers and an optional sprite, so that Effect can keep them
 * in one dictionary and pass the numbers on as a float4.
 */
using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>What an effect can be told: a number, a colour, a place or a picture.</summary>
public readonly record struct EffectValue(Vector4 Numbers, Sprite? Sprite = null)
{
    public static implicit operator EffectValue(float value) => new(new Vector4(value, 0, 0, 0));

    public static implicit operator EffectValue(Color value) => new(new Vector4(value.R, value.G, value.B, value.A));

    public static implicit operator EffectValue(Vector2 value) => new(new Vector4(value, 0, 0));

    public static implicit operator EffectValue(Vector4 value) => new(value);

    public static implicit operator EffectValue(Sprite? value) => new(default, value);

    /// <summary>
    /// Nothing checks what was stored: a colour reads as its red, a sprite or a missing value as 0.
    /// </summary>
    public static implicit operator float(EffectValue value) => value.Numbers.X;

    public static implicit operator Color(EffectValue value) => new(value.Numbers.X, value.Numbers.Y, value.Numbers.Z, value.Numbers.W);
}
