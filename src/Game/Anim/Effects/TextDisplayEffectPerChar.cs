namespace Tobrellan.Game;

/// <summary>Types its text, letter by letter. It does so once.</summary>
public partial class TextDisplayEffectPerChar : Component
{
    public float gapTime;   // seconds

    string mChars = "";
    int charIdx;

    public void PlayDisplayEffect(float charGapTime)
    {
        if (Get<Label>() is not { } text || !IsActive || (text.Text == "" && mChars == ""))
            return;
        if (mChars == "")
            (mChars, text.Text) = (text.Text, "");
        gapTime = charGapTime;
        StopAll();
        Run(Type(text));
    }

    IEnumerator<Wait> Type(Label text)
    {
        while (charIdx < mChars.Length)
        {
            // Half of a pair is no letter.
            charIdx += char.IsHighSurrogate(mChars[charIdx]) && charIdx + 1 < mChars.Length ? 2 : 1;
            text.Text = mChars[..charIdx];
            yield return Wait.Seconds(gapTime);
        }
    }
}
