/*
 * Judges words that players enter, and turns certain signs into numbered markers and back. Check
 * returns, as a number, the first rule in ErrorOf that a word breaks. ReplSpecialSign writes a
 * marker for a sign listed in rsWillByReplace; ReplTransferSign finds markers and asks
 * GetByReplaceChar which sign each number means. Both directions rest on the order of that one
 * array.
 */
using System.Text;
using System.Text.RegularExpressions;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What players may write, and how their names travel: signs that others could take for orders become numbered markers.</summary>
public static partial class SpecialWordManager
{
    /// <summary>A stored name like this counts as none.</summary>
    public const string contSpecialWordRepl = ";tb;";
    public const string contPatten = @";tb\d{1,};";
    public const char contForbidBound = (char)31;
    public const char contForbidDel = (char)127;
    public const char contForbidTrans = '\\';

    const int MaxLength = 32;
    /// <summary>
    /// Tells ReplTransferSign that a marker stands for nothing. It must stay out of
    /// rsWillByReplace, or that sign would be dropped on the way back.
    /// </summary>
    const char NoSign = '0';

    /// <summary>
    /// A sign's place, counted from 1, is its marker number: ':' becomes ;tb1; and '.' becomes
    /// ;tb14;. Add new signs at the end, since moving one changes what existing markers mean.
    /// </summary>
    static readonly char[] rsWillByReplace = [':', '#', '/', '|', '"', '\'', '<', '>', '!', '-', '%', '?', '*', '.'];

    /// <summary>An <see cref="EWordError"/>.</summary>
    public static int Check(string? word) => (int)ErrorOf(word);

    /// <summary>
    /// The first match decides, so null never reaches word.Length, and a word of 33 characters
    /// gives EWE_LengthErr even if it also holds a bad word.
    /// </summary>
    static EWordError ErrorOf(string? word) =>
        string.IsNullOrEmpty(word) ? EWordError.EWE_illegal
        : word.Length > MaxLength ? EWordError.EWE_LengthErr
        : BadWordFilter.HasBadWord(word) ? EWordError.EWE_Shielding
        : word.Any(sign => sign is <= contForbidBound or contForbidDel or contForbidTrans) ? EWordError.EWE_illegal
        : string.IsNullOrWhiteSpace(word) || AnyMarker().IsMatch(word) ? EWordError.EWE_illegal
        : EWordError.EWE_Success;

    /// <summary>
    /// Without a loaded table no word counts as shielded.
    /// </summary>
    public static bool IsShieldingWord(string word, bool isPartMatching) =>
        CDManager.Data<ShieldingWordInfoTable>() is { } table && table.IsShieldingWord(word, isPartMatching);

    public static string? ReplSpecialSign(string? word)
    {
        if (word is null || word.IndexOfAny(rsWillByReplace) < 0)
            return word;
        var text = new StringBuilder();
        foreach (var sign in word)
        {
            if (Array.IndexOf(rsWillByReplace, sign) is var index and >= 0)
                text.Append(";tb").Append(index + 1).Append(';');
            else
                text.Append(sign);
        }
        return text.ToString();
    }

    /// <summary>Turns markers back into signs and drops those that stand for none, whatever number they bear.</summary>
    public static string? ReplTransferSign(string? word) =>
        word is null ? null : AnyMarker().Replace(word, marker => GetByReplaceChar(marker.Value) is var sign and not NoSign ? $"{sign}" : "");

    public static char GetByReplaceChar(string marker)
    {
        if (!Marker().IsMatch(marker))
            return NoSign;
        foreach (Match digits in Digits().Matches(marker))
        {
            // Numbers outside 1 to 14, or too big for an int, are passed over: ;tb3; gives '/',
            // while ;tb0; and ;tb15; end in NoSign.
            if (int.TryParse(digits.Value, out var number) && number >= 1 && number <= rsWillByReplace.Length)
                return rsWillByReplace[number - 1];
        }
        return NoSign;
    }

    /// <summary>
    /// Ignores case, unlike Marker: ;TB1; is found here but refused there, so ReplTransferSign
    /// removes it instead of writing ':'.
    /// </summary>
    [GeneratedRegex(@";tb[0-9]+;", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex AnyMarker();

    [GeneratedRegex(@";tb[0-9]+;")]
    private static partial Regex Marker();

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Digits();
}
