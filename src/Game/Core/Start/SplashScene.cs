namespace Tobrellan.Game;

/// <summary>Shows the maker's sign while the title scene is read.</summary>
public class SplashScene : Component
{
    const float SignSeconds = 1;
    const float ReadShare = 0.7f;
    const float Read = 0.9f;   // a scene that may not come yet rests here
    const float Rest = 0.05f;

    static readonly string[] pictures = ["art/title", "art/heroine"];

    public Slider? loadSlider;

    public override void OnFirstFrame()
    {
        loadSlider ??= Get<Slider>();
        Run(LoadTitle());
    }

    public void SetSliderValue(float v)
    {
        if (loadSlider.Live() is { } bar)
            bar.Value = Math.Clamp(v, 0, 1);
    }

    // The title is read while the sign can be seen.
    IEnumerator<Wait> LoadTitle()
    {
        foreach (var folder in pictures)
            Assets.Prefetch(folder);
        var began = Clock.Now;
        var load = Scenes.Replace(CommonDefine.Common.GameStartupScene, hold: true);
        var shown = 0f;
        while (Clock.Now - began < SignSeconds || load.Progress < Read && !load.HasEnded)
        {
            shown = Math.Max(shown, Math.Min((float)(Clock.Now - began) / SignSeconds, load.Progress) * ReadShare);
            SetSliderValue(shown);
            yield return Wait.Frame;
        }
        for (; shown < 1; shown += Rest)
        {
            SetSliderValue(shown);
            yield return Wait.Frame;
        }
        load.Release();
    }
}
