/*
 * Picks a parser by the type asked for: Read hands back strings as they are, reads numbers in the
 * invariant culture whatever the player's system uses, and knows enums, colours and structs made
 * of numbers. For such a struct NumbersOf finds a constructor by reflection and keeps it in a
 * locked cache, on which WordsOf and IsText rely too. Read throws for a type that IsText refuses,
 * so a new kind of value needs a place in both.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace Tobrellan.Engine;

/// <summary>Turns the texts of content files into values. Throws FormatException with a sentence for the author.</summary>
static class TextValue
{
    static readonly CultureInfo plain = CultureInfo.InvariantCulture;
    static readonly Dictionary<Type, ConstructorInfo?> byNumbers = [];

    /// <summary>How many words of a list one value takes.</summary>
    public static int WordsOf(Type type) => NumbersOf(type)?.GetParameters().Length ?? 1;

    public static bool IsText(Type type) =>
        type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(Color) || type == typeof(decimal) || NumbersOf(type) is not null;

    public static object Read(Type type, string text)
    {
        if (type == typeof(string))
            return text;
        if (type == typeof(float))
            return Number(text);
        // Only a leading sign is allowed: "-5" is read, while " 5", "1,000" and "1.0" fail, as
        // does a number too large for int.
        if (type == typeof(int))
            return int.TryParse(text, NumberStyles.AllowLeadingSign, plain, out var whole) ? whole : throw new FormatException($"\"{text}\" is no whole number");
        if (type == typeof(bool))
            return text switch { "true" => true, "false" => false, _ => throw new FormatException($"\"{text}\" is neither true nor false") };
        if (type.IsEnum)
            return EnumValue(type, text);
        if (type == typeof(Color))
            return Color.Parse(text);
        if (type.IsPrimitive || type == typeof(decimal))
            return Convertible(type, text);
        if (NumbersOf(type) is { } maker)
            return Numbers(type, maker, text);
        throw new FormatException($"a {type.Name} cannot be written as a text");
    }

    public static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, plain, out var number) ? number : throw new FormatException($"\"{text}\" is no number");

    public static string[] Words(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    public static Vector2 Two(string text)
    {
        var words = Words(text);
        return words.Length == 2 ? new Vector2(Number(words[0]), Number(words[1])) : throw new FormatException($"\"{text}\" should be two numbers");
    }

    static object EnumValue(Type type, string text)
    {
        // A leading digit or minus is refused because Enum.TryParse would take "7" even if no
        // member has that value. Spaces part names only in a flags enum: "A B" becomes "A,B",
        // which TryParse combines.
        if (text.Length > 0 && !char.IsAsciiDigit(text[0]) && text[0] != '-' && (!text.Contains(' ') || type.IsDefined(typeof(FlagsAttribute))) && Enum.TryParse(type, text.Replace(' ', ','), out var value))
            return value;
        throw new FormatException($"\"{text}\" is no {type.Name}; there are {string.Join(", ", Enum.GetNames(type))}");
    }

    static object Convertible(Type type, string text)
    {
        // "300" for a byte overflows instead of failing to parse; both reach the caller as
        // FormatException.
        try
        {
            return Convert.ChangeType(text, type, plain);
        }
        catch (Exception problem) when (problem is FormatException or OverflowException)
        {
            throw new FormatException($"\"{text}\" is no {type.Name}");
        }
    }

    // One number fills a vector: "2" is a scale of 2 on all axes.
    static object Numbers(Type type, ConstructorInfo maker, string text)
    {
        var takes = maker.GetParameters();
        var words = Words(text);
        if (words.Length != takes.Length && words.Length != 1 && !(type == typeof(Vector3) && words.Length == 2))
            throw new FormatException($"\"{text}\" should be {takes.Length} numbers");
        var values = new object[takes.Length];
        // A single word is read anew for each parameter, by that parameter's type. The 0f is
        // reached only by a Vector3 of two words: "1 2" gives (1, 2, 0).
        for (var i = 0; i < values.Length; i++)
            values[i] = words.Length == 1 ? Read(takes[i].ParameterType, words[0]) : i < words.Length ? Read(takes[i].ParameterType, words[i]) : 0f;
        return maker.Invoke(values);
    }

    /// <summary>Structs that are made of plain numbers: vectors, borders, ranges.</summary>
    static ConstructorInfo? NumbersOf(Type type)
    {
        if (!type.IsValueType || type.IsPrimitive || type.IsEnum || type == typeof(Color))
            return null;
        lock (byNumbers)
        {
            if (byNumbers.TryGetValue(type, out var maker))
                return maker;
            // The constructor must take as many primitives as the struct has fields, private ones
            // included: for Vector3 that is the one of three floats, not the one of a single
            // float. If a field is not primitive, maker is still null from the failed lookup; null
            // is kept too, so the search is not repeated.
            var fields = type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
            if (fields.All(field => field.FieldType.IsPrimitive))
                maker = Array.Find(type.GetConstructors(), made => made.GetParameters() is { Length: > 0 } takes
                    && takes.Length == fields.Length && takes.All(one => one.ParameterType.IsPrimitive));
            return byNumbers[type] = maker;
        }
    }
}
