/*
 * Tells the level's tips in the bar, one after another for as long as there are several. Open
 * starts TellTips, and OnFrame shows or hides the ground by CanTellTips; hiding it does not stop
 * the telling.
 */
namespace Tobrellan.Game;

// The level's tips, one after the other. Long ones run through.
public partial class TargetLodingPanel
{
    const float TipGapTime = 5;
    const float ScrollTime = 10;

    public int TipIndex;
    public bool TipScroll;

    GameLogicManager? level;
    bool areTipsOver;

    static bool HasTips => GameModeBase.TipIds is { Count: > 0 };

    // Vez speaks alone, and the sign of the last guests hangs in the same place.
    bool CanTellTips => HasTips && !areTipsOver && !BeginnerGuideManager.IsTutorialOpening && (level = level.Live() ?? GameLogicManager.InScene)?.animaClosed.Live() is not { Shown: true };

    IEnumerator<Wait> TellTips(List<int> tips)
    {
        var ground = root.Child("TipBG")!;
        var text = ground.Child("TipText")!.Get<Label>()!;
        do
        {
            // The remainder wraps the index round: three tips come as 0, 1, 2, 0.
            text.Text = LanguageManager.Instance.GetText(tips[TipIndex++ % tips.Count]);
            text.Object.LocalPosition = Vector3.Zero;
            TipScroll = text.PreferredWidth > ground.Box!.Size.X;
            yield return TipScroll ? Wait.For(Scroll(text, ground.Box.Size.X)) : Wait.Seconds(TipGapTime);
        }
        while (tips.Count > 1);
        // A single tip leaves the loop after one round: a long one has run through and is over, a
        // short one stays.
        areTipsOver = TipScroll;
    }

    static Tween Scroll(Label text, float width)
    {
        const string gap = "        ";
        text.Text = text.Text + gap + text.Text + gap + text.Text;
        // Measured after the text was tripled. A width of 400, a text of 1500 and a Size of 20
        // give 960, so it runs from 960 to -960.
        var far = (width + text.PreferredWidth + text.Size) / 2;
        text.Object.LocalPosition = new(far, 0, 0);
        return text.Object.MoveLocalTo(new(-far, 0, 0), ScrollTime).Ease(Ease.Linear).Delay(1);
    }
}
