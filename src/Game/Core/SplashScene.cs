/*
 * Waits a moment, then loads the title scene in the background and moves a bar meanwhile. The
 * scene is held back until the bar is full, and Release lets it in.
 */
namespace Tobrellan.Game;

/// <summary>Shows the maker's sign while the title scene is read.</summary>
public class SplashScene : Component
{
    const float SignSeconds = 1;
    const float ReadShare = 0.7f;
    const float Rest = 0.05f;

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

    IEnumerator<Wait> LoadTitle()
    {
        yield return Wait.Seconds(SignSeconds);
        var load = Scenes.Replace(CommonDefine.Common.GameStartupScene, hold: true);
        // A held scene stops short of full progress, so 0.9 counts as read. HasEnded keeps a load
        // that ended early from looping forever.
        while (load.Progress < 0.9f && !load.HasEnded)
        {
            SetSliderValue(load.Progress * ReadShare);
            yield return Wait.Frame;
        }
        for (var shown = load.Progress; shown < 1;)
        {
            SetSliderValue(shown += Rest);
            yield return Wait.Frame;
        }
        load.Release();
    }
}
