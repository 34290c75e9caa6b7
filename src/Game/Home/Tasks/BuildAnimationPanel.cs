/*
 * Darkens the screen, types out a line of text and closes itself two seconds after Open. The fade
 * in takes 0.2 seconds and the typing one more; Close then fades out and hides the panel before
 * the tutorial is checked.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Two seconds of darkness in which somebody works on the yacht.</summary>
public class BuildAnimationPanel : WinBase
{
    const int WorkingText = 207239;

    public Image MaskImg = null!;
    public Label WorkingTxt = null!;

    public void SetTaskID(int TaskID) { }

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
    }

    public override void Open()
    {
        base.Open();
        PlayOpenAnimation();
        After(2, nameof(Close));
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        PanelOpening();
        (MaskImg.Tint, WorkingTxt.Text) = (Color.Black.WithAlpha(0), "");
        var words = Words.Of(WorkingText);
        MaskImg.FadeTo(1, 0.2).OnDone(() =>
        {
            // The number of letters grows evenly over one second, so ten letters stand at five
            // halfway.
            Tweens.Value(0f, words.Length, 1, letters => WorkingTxt.Text = words[..(int)letters]).Ease(Ease.Linear).Owner(this);
            OpenAnimFinishCallback();
        });
    }

    public override void Close()
    {
        // If something else closes the panel early, the timer from Open must not close it again.
        Cancel(nameof(Close));
        base.Close();
        PlayReviveAnimation();
    }

    public override void PlayReviveAnimation() => MaskImg.FadeTo(0, 0.2).OnDone(() =>
    {
        Object.Shown = false;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FinishHomeTask);
        ReviveAnimFinishCallback();
    });
}
