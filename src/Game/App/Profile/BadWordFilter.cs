using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Judges what players write for others to read.</summary>
public static class BadWordFilter
{
    const string Disguises = "013457@$", Letters = "oieastas";
    const int WideLetters = 0xFEE0;

    public static bool HasPunctuation(string text) => text.Any(sign => sign != ' ' && !char.IsLetterOrDigit(sign));

    public static bool HasBadWord(string text)
    {
        var plain = Undisguised(text);
        return SpecialWordManager.IsShieldingWord(plain, true) || SpecialWordManager.IsShieldingWord(JoinSpeltOut(plain), true);
    }

    /// <summary>The same text with stars for its bad words.</summary>
    public static string Replace(string text)
    {
        var plain = Undisguised(text);
        var signs = text.ToCharArray();
        foreach (var word in CDManager.Data<ShieldingWordInfoTable>().ShieldingWordInfo.Select(row => row.shieldingWord).Where(word => word != ""))
        {
            for (var at = plain.IndexOf(word, StringComparison.Ordinal); at >= 0; at = plain.IndexOf(word, at + 1, StringComparison.Ordinal))
                Array.Fill(signs, '*', at, word.Length);
        }
        return new(signs);
    }

    // Sign for sign, so that places stay the same.
    static string Undisguised(string text) => string.Concat(text.Select(sign =>
    {
        var narrow = char.ToLowerInvariant(sign is >= '！' and <= '～' ? (char)(sign - WideLetters) : sign);
        return Disguises.IndexOf(narrow) is >= 0 and var place ? Letters[place] : narrow;
    }));

    // Only single letters and Chinese are joined: else "Kit Watson" would be refused.
    static string JoinSpeltOut(string text) =>
        string.Concat(text.Split(' ').Select(word => word.Length > 1 && word.All(char.IsAscii) ? $" {word} " : word));
}
