/*
 * Lays two buttons over an open rewards panel: leave, or go on to the repurchase offer. Both go
 * through Leave, which closes this panel, hands the rewards an optional next step and presses
 * their background button. OnFrame closes this panel once no open rewards panel is left, so it
 * does not outlast them.
 */
namespace Tobrellan.Game.GuildGift;

/// <summary>Lies over the rewards of a gift from another member: take it, or give something back.</summary>
public class GuildGiftButtonPanel : WinBase
{
    const double FadeSeconds = 0.45;

    // From the template
    public Button Exit_Button = null!, Repurchase_Button = null!;

    /// <summary>
    /// A rewards panel that exists but is closed counts as none.
    /// </summary>
    static RewardsPanel? Rewards => UIManager.GetExistencePanelByName<RewardsPanel>("RewardsPanel") is { IsOpened: true } panel ? panel : null;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        mBaseBg!.LocalScale = Vector3.One;
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Exit_Button.Click.Add(() => Leave(null));
        Repurchase_Button.Click.Add(() => Leave(static () => GuildGiftManager.Instance.MainPanelOpen(GuildGiftMode.Repurchase)));
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        PlayOpenAnimation();
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }

    public void OnShut() => PlayReviveAnimation();

    // The queue would hide the rewards below.
    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        bgCanvasGroup!.Alpha = 0;
        bgCanvasGroup.FadeTo(1, FadeSeconds);
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, true, true);
    }

    /// <summary>
    /// IsOpened is read when the fade ends, not when it starts, so a panel that was opened again
    /// meanwhile is not hidden.
    /// </summary>
    public override void PlayReviveAnimation() => bgCanvasGroup!.FadeTo(0, 0.3).OnDone(() => Object.Shown = IsOpened);

    public override void OnBackKey() => Exit_Button.Press();

    // Esc closes the rewards themselves.
    public override void OnFrame()
    {
        if (IsOpened && Rewards is null)
            Close();
    }

    void Leave(Action? next)
    {
        if (Rewards is not { } rewards)
            return;
        Close();
        // The next step has to be in place before BGButtonInvoke, which sets the closing of the
        // rewards going.
        if (next is not null)
            rewards.SetCallBack(next);
        rewards.BGButtonInvoke();
    }
}
