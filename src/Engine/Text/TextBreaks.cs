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
        // A number keeps what it counts: 800分.
        if ((!IsIdeograph(left) && !IsIdeograph(right)) || (left is >= '0' and <= '9' && IsKanji(right)))
            return false;
        return !(Holds(NeverLast, left) || Holds(NeverFirst, right) || right == 0xA0 || left == 0xA0);
    }

    /// <summary>
    /// Chinese and Japanese have no blanks, and words that are torn are hard to read. In Chinese, words end at a sign or after 的.
    /// A Japanese phrase mostly begins with a Chinese character, katakana or a figure and ends in hiragana.
    /// </summary>
    public static bool BetweenPhrases(int before, int left, int right, bool isJapanese) =>
        !IsWritten(left) || Holds(NeverLast, right) || (isJapanese ? IsJapanesePhrase(before, left, right) : left == '的');

    static bool IsJapanesePhrase(int before, int left, int right) =>
        left == 'を' || (IsHiragana(left) && !IsHiragana(right) && left is not ('お' or 'ご') && !IsWithinWord(before, left, right)) || (IsKanji(left) && IsKatakana(right));

    /// <summary>Whether the character before these two began a phrase: 最後の|お客.</summary>
    public static bool IsPolite(int before, int left, int right) => left is 'お' or 'ご' && IsHiragana(before) && IsKanji(right);

    /// <summary>Katakana writes words from abroad, and those are long.</summary>
    public static bool IsWithinForeignWord(int left, int right) => IsKatakana(left) && IsKatakana(right);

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
