namespace Tobrellan.Game.ConfigureTable;

/// <summary>A word that no name may contain.</summary>
public sealed class ShieldingWordInfo
{
    public int id { get; set; }
    public string shieldingWord { get; set; } = "";   // lower case

    /// <summary>Bad only as a word of its own or in the plural: good names contain it, as Yamashita does.</summary>
    public bool alone { get; set; }

    /// <summary>The first place from <paramref name="start"/> on, or -1. <paramref name="plain"/> is the text in lower case, sign for sign.</summary>
    internal int PlaceIn(string text, string plain, int start)
    {
        var at = plain.IndexOf(shieldingWord, start, StringComparison.Ordinal);
        while (at >= 0 && alone && !IsAlone(text, at, at + shieldingWord.Length))
            at = plain.IndexOf(shieldingWord, at + 1, StringComparison.Ordinal);
        return at;
    }

    static bool IsAlone(string text, int at, int end)
    {
        if (end < text.Length && text[end] is 's' or 'S' && IsBorder(text, end + 1))
            end++;
        return IsBorder(text, at) && IsBorder(text, end);
    }

    // In "BigChef" a word ends at the capital. A number is never torn: Naz 12 means no harm.
    static bool IsBorder(string text, int at) => at == 0 || at >= text.Length || (text[at - 1], text[at]) switch
    {
        var (before, after) when char.IsLetter(before) && char.IsLetter(after) => char.IsLower(before) && char.IsUpper(after),
        var (before, after) => !char.IsDigit(before) || !char.IsDigit(after),
    };
}
