namespace Tobrellan.Game;

/// <summary>Words that go by themselves, but not before they are read.</summary>
public static class PassingWords
{
    const double Shortest = 2;              // seconds
    const double SecondsPerLetter = 0.05;
    const char FirstWide = '\u2E80';        // from here on a letter is a syllable or a word

    public static double SecondsToRead(string text) => Math.Max(Shortest, SecondsPerLetter * text.Sum(static letter => letter < FirstWide ? 1 : 2.5));

    /// <summary>
    /// Unfolds a banner, leads it to the middle, and hides it when it is read. One that stands there already stays and nods,
    /// so that who clicks again sees an answer.
    /// </summary>
    public static void Show(Fader banner, float from, string text, Action? gone = null)
    {
        var body = banner.Object;
        var isThere = body.Shown && body.LocalScale.X >= 1;
        Tweens.Kill(body);
        Tweens.Kill(banner);
        banner.Alpha = 1;
        body.Shown = true;
        var line = Tweens.Line(body);
        if (isThere)
        {
            line.Then(body.ScaleTo(1.06f, 0.1)).Then(body.ScaleTo(1, 0.1)).Then(body.OffsetYTo(0, 0.1));
        }
        else
        {
            body.LocalScale = new Vector3(0, 1, 1);
            body.LocalPosition = new Vector3(0, from, 0);
            line.Then(body.ScaleXTo(1, 0.25)).Then(body.OffsetYTo(0, 0.5));
        }
        line.Wait(SecondsToRead(text)).Then(banner.FadeTo(0, 0.2)).Do(() =>
        {
            body.Shown = false;
            gone?.Invoke();
        });
    }
}
