namespace Tobrellan.Game;

/// <summary>The dark behind a dialog that moves in its own way.</summary>
static class Shade
{
    public static void FadeIn(Image? shade, double seconds)
    {
        if (shade is null)
            return;
        Tweens.Kill(shade);
        shade.Tint = new(0.02f, 0, 0.04f, 0.01f);
        shade.FadeTo(0.87f, seconds);
    }

    public static void FadeOut(Image? shade, double seconds)
    {
        Tweens.Kill(shade);
        shade?.FadeTo(0, seconds);
    }
}
