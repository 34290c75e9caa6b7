using System.Globalization;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Judges what players write for others to read.</summary>
public static class BadWordFilter
{
    const string Disguises = "013457@$", Letters = "oieastas";
    const int WideLetters = 0xFEE0;

    public static bool HasPunctuation(string text) => text.Any(sign => sign != ' ' && !char.IsLetterOrDigit(sign));

    public static bool HasBadWord(string text) => CDManager.Data<ShieldingWordInfoTable>() is { } banned && BadWords(text, banned).Any();

    /// <summary>The same text with stars for its bad words.</summary>
    public static string Replace(string text)
    {
        var signs = text.ToCharArray();
        foreach (var (first, last) in BadWords(text, CDManager.Data<ShieldingWordInfoTable>()))
            Array.Fill(signs, '*', first, last - first + 1);
        return new(signs);
    }

    /// <summary>Where bad words begin and end, though they are spelt out ("b a d") or disguised ("B4D").</summary>
    public static IEnumerable<(int First, int Last)> BadWords(string text, ShieldingWordInfoTable banned)
    {
        var places = Enumerable.Range(0, text.Length).Where(at => !IsGapInSpelling(text, at)).ToArray();
        var joined = string.Concat(places.Select(at => text[at]));
        var plain = Undisguised(joined);
        foreach (var word in banned.ShieldingWordInfo.Where(word => word.shieldingWord != ""))
        {
            for (var at = word.PlaceIn(joined, plain, 0); at >= 0; at = word.PlaceIn(joined, plain, at + 1))
                yield return (places[at], places[at + word.shieldingWord.Length - 1]);
        }
    }

    // Sign for sign, so that places stay the same.
    static string Undisguised(string text) => string.Concat(text.Select(sign =>
    {
        var narrow = char.ToLowerInvariant(sign is >= '！' and <= '～' ? (char)(sign - WideLetters) : sign);
        return Disguises.IndexOf(narrow) is >= 0 and var place ? Letters[place] : narrow;
    }));

    // Only between single letters, and blanks in Chinese: else "Kit Watson" would be refused.
    static bool IsGapInSpelling(string text, int at) =>
        at > 0 && at < text.Length - 1 && !IsLetter(text[at]) && IsSpeltOut(text, at - 1, text[at]) && IsSpeltOut(text, at + 1, text[at]);

    static bool IsSpeltOut(string text, int at, char gap) => char.GetUnicodeCategory(text[at]) == UnicodeCategory.OtherLetter
        ? gap == ' '
        : IsLetter(text[at]) && (at == 0 || !IsLetter(text[at - 1])) && (at == text.Length - 1 || !IsLetter(text[at + 1]));

    static bool IsLetter(char sign) => char.IsLetterOrDigit(sign) || Disguises.Contains(sign);
}
