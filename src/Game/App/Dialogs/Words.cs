using System.Globalization;

namespace Tobrellan.Game;

/// <summary>Texts in the player's language, with their blanks filled.</summary>
static class Words
{
    public static string Of(int text) => LanguageManager.Instance.GetText(text);

    public static string Of(int text, object filling) => string.Format(CultureInfo.InvariantCulture, Of(text), filling);
}
