/*
 * Splits a command line into words, found by their place, and options, found by their name. The
 * constructor does the whole parsing, and the other methods only look up what it stored. What is
 * missing or malformed ends in a UsageException.
 */
using System.Globalization;

namespace Tobrellan.Dev;

sealed class UsageException(string message) : Exception(message)
{
    public static UsageException Unknown(string kind, string name, IEnumerable<string> known) => new($"there is no {kind} \"{name}\", only {string.Join(", ", known)}");
}

/// <summary>Words and "--name value" pairs behind a verb.</summary>
sealed class Arguments
{
    static readonly string[] switches = ["idle", "wire", "log", "whole", "passed", "each"];

    readonly List<string> words = [];
    readonly Dictionary<string, string> options = [];

    public Arguments(string[] all)
    {
        for (var i = 0; i < all.Length; i++)
        {
            // "--week 4 --log map" gives week the value "4", log an empty one, and "map" as a
            // word, since a switch takes no value. A single dash does not start an option, so "-3"
            // can be a value. An option given twice keeps the last value.
            if (!all[i].StartsWith("--", StringComparison.Ordinal))
                words.Add(all[i]);
            else if (i + 1 < all.Length && !all[i + 1].StartsWith("--", StringComparison.Ordinal) && !switches.Contains(all[i][2..]))
                options[all[i][2..]] = all[++i];
            else if (switches.Contains(all[i][2..]))
                options[all[i][2..]] = "";
            else
                throw new UsageException($"{all[i]} needs a value");
        }
    }

    public string? Word(int index) => index < words.Count ? words[index] : null;

    public string Need(int index, string what) => Word(index) ?? throw new UsageException($"missing: {what}");

    public bool Has(string option) => options.ContainsKey(option);

    public string? Text(string option) => options.GetValueOrDefault(option);

    /// <summary>
    /// Only an absent option gives "otherwise"; text that is no number throws. The decimal sign is
    /// a point in every locale.
    /// </summary>
    public double Number(string option, double otherwise)
    {
        if (Text(option) is not { } text)
            return otherwise;
        return double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new UsageException($"--{option} needs a number, not \"{text}\"");
    }
}
