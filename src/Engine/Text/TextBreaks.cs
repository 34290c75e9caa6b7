namespace Tobrellan.Engine;

/// <summary>Where a line may end.</summary>
static class TextBreaks
{
    const string NeverFirst = "!%),.:;?]}¢°·’”†‡›℃∶、。〃〉》」』】〕〗〞︰︱︳﹐､﹑﹒﹓﹔﹕﹖﹗﹚﹜﹞！），．：；？｜｝～｠々〻ー…‥゠–〜ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶㇰㇱㇲㇳㇴㇵㇶㇷㇸㇹㇺㇻㇼㇽㇾㇿ％¢｡｣ｰ";
    const string NeverLast = "$(£¥‘“〈《「『【〔〖〝﹙﹛﹝＄（．［｛￡￥｢[{";

    /// <summary>Between two characters that follow each other without a blank.</summary>
    public static bool Allowed(int left, int right)
    {
        if (left == 0x200B)
            return true;
        if (left == '-')
            return char.IsLetter((char)Math.Min(right, 0xFFFF));
        if (!IsIdeograph(left) && !IsIdeograph(right))
            return false;
        return !(Holds(NeverLast, left) || Holds(NeverFirst, right) || right == 0xA0 || left == 0xA0);
    }

    /// <summary>
    /// Japanese has no blanks, but a phrase mostly begins with a Chinese character, katakana or a figure and ends in hiragana. Words
    /// that are torn elsewhere are hard to read.
    /// </summary>
    public static bool BetweenPhrases(int before, int left, int right) =>
        !IsWritten(left) || Holds(NeverLast, right) || (IsHiragana(left) && !IsHiragana(right) && left is not ('お' or 'ご') && !IsWithinWord(before, left, right)) || (IsKanji(left) && IsKatakana(right));

    // 贈り物: one hiragana between two Chinese characters belongs to their word, unless it is a particle.
    static bool IsWithinWord(int before, int left, int right) => IsKanji(before) && IsKanji(right) && !Holds("がはをにでとのもへやか", left);

    static bool IsWritten(int character) => IsHiragana(character) || IsKatakana(character) || IsKanji(character) || (character < 0x3000 && char.IsLetterOrDigit((char)character));

    static bool IsHiragana(int character) => character is >= 0x3041 and < 0x30A0;

    static bool IsKatakana(int character) => character is >= 0x30A1 and < 0x3100 and not 0x30FB;

    static bool IsKanji(int character) => character is >= 0x3400 and < 0xA000 or 0x3005;

    // Korean is written with blanks and breaks at them.
    static bool IsIdeograph(int character) =>
        character is >= 0x2E80 and < 0xA4D0 or >= 0xF900 and < 0xFB00 or >= 0xFE30 and < 0xFE50 or >= 0xFF00 and < 0xFFF0 or >= 0x1F000 and < 0x40000;

    static bool Holds(string set, int character) => character < 0x10000 && set.Contains((char)character);
}
