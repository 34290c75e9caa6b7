/*
 * Compares a whole text with the banned words, or has each row search it through PlaceIn, which
 * also heeds words that are bad only alone.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class ShieldingWordInfoTable : ConfigTable<ShieldingWordInfo>
{
    public List<ShieldingWordInfo> ShieldingWordInfo { get => Rows; set => Rows = value; }

    /// <summary>Whether a text is a banned word, or contains one (<paramref name="isPartMatching"/>).</summary>
    public bool IsShieldingWord(string? word, bool isPartMatching)
    {
        if (string.IsNullOrEmpty(word))
            return false;
        if (!isPartMatching)
            return Rows.Exists(row => row.shieldingWord.Equals(word, StringComparison.OrdinalIgnoreCase));
        // PlaceIn searches this copy but needs the capitals of the original to see where words
        // end.
        var lower = word.ToLowerInvariant();
        return Rows.Exists(row => row.PlaceIn(word, lower, 0) >= 0);
    }
}
