namespace Tobrellan.Game.GameAds;

/// <summary>An advertisement, above everything else. It ends by itself; the cross and Esc end it early.</summary>
public sealed class AdScreen : Component
{
    public const float Seconds = 5;

    const int RewardInText = 209503, GoesOnInText = 206200;

    static AdScreen? playing;

    public Slider Progress = null!;
    public Label Left = null!;

    Action<bool>? ended;
    float watched;
    int shownLeft, leftText;

    public static bool IsPlaying => playing != null;

    /// <summary>The caller hears once whether it was watched to its end.</summary>
    public void Play(AdType type, Action<bool> done)
    {
        leftText = type == AdType.REWARDED_VIDEO ? RewardInText : GoesOnInText;
        playing = this;
        ended = done;
    }

    /// <summary>False when there is none to close.</summary>
    public static bool Skip()
    {
        if (playing.Live() is not { } screen)
            return false;
        screen.Close();
        return true;
    }

    public override void OnFrame()
    {
        watched += (float)Clock.Delta;
        Progress.Value = watched / Seconds;
        var left = (int)MathF.Ceiling(Seconds - watched);
        if (left <= 0)
            Close();
        else if (left != shownLeft)
            Left.Text = string.Format(LanguageManager.Instance.GetText(leftText), shownLeft = left);
    }

    public void Close() => Object.Destroy();

    // Also when it goes with its scene
    public override void OnDestroy() => ended?.Invoke(watched >= Seconds);
}
