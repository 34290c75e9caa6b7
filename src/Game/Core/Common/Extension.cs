/*
 * Reads vectors from table texts such as "1,2.5,-3" and adds small helpers for lists and
 * dictionaries. The text methods go through Numbers, which gives an empty array for unusable text,
 * so the caller falls back to a zero vector instead of throwing.
 */
using System.Globalization;

namespace Tobrellan.Game;

/// <summary>Places as tables write them, and small help with collections.</summary>
public static class Extension
{
    /// <summary>
    /// Needs exactly three numbers; two or four give zero without a warning.
    /// </summary>
    public static Vector3 ToVector3(this string? text) => Numbers(text) is [var x, var y, var z] ? new Vector3(x, y, z) : default;

    /// <summary>
    /// Takes the first two numbers and ignores the rest: "1,2,3" gives (1, 2).
    /// </summary>
    public static Vector2 ToVector2(this string? text) => Numbers(text) is [var x, var y, ..] ? new Vector2(x, y) : default;

    /// <summary>
    /// Null or empty text gives one zero vector, not an empty array, because Split returns one
    /// empty part. A closing ';' likewise adds a zero vector.
    /// </summary>
    public static Vector3[] ToVector3s(this string? text) => Array.ConvertAll((text ?? "").Split(';'), static part => part.ToVector3());

    public static Vector2[] ToVector2s(this string? text) => Array.ConvertAll((text ?? "").Split(';'), static part => part.ToVector2());

    /// <summary>"1.00, 2.50, -3.00".</summary>
    public static string ToMyString(this Vector3 place) => string.Create(CultureInfo.InvariantCulture, $"{place.X:F2}, {place.Y:F2}, {place.Z:F2}");

    public static Vector2 List2Vec2(this List<int>? TmpList) => TmpList switch
    {
        null => CommonDefine.Common.InvalidVector2,
        [var x, var y, ..] => new Vector2(x, y),
        _ => Refuse($"{TmpList.Count} numbers", CommonDefine.Common.InvalidVector2),
    };

    /// <summary>
    /// Copies the list, not its items: objects in it are shared by both lists.
    /// </summary>
    public static List<T> CopyList<T>(this List<T> list) => [.. list];

    /// <summary>
    /// A missing key gives the type's default, so with int values it looks the same as a stored 0.
    /// </summary>
    public static TValue? TryGet<TKey, TValue>(this Dictionary<TKey, TValue> map, TKey key) where TKey : notnull => map.GetValueOrDefault(key);

    // None when a part is missing or is no number.
    static float[] Numbers(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return [];
        var parts = text.Split(',');
        if (Array.Exists(parts, static part => part.Length == 0))
            return [];
        var numbers = new float[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            // The invariant culture keeps "2.5" the same number on devices whose language writes a
            // decimal comma.
            if (!float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                return Refuse(text, Array.Empty<float>());
        }
        return numbers;
    }

    static T Refuse<T>(string what, T instead)
    {
        Log.Warn($"\"{what}\" is no place");
        return instead;
    }
}
