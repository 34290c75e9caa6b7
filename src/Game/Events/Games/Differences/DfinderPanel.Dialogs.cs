/*
 * Covers leaving a game, the banner of its result and one revival after a defeat. AskToLeave
 * pauses the clock and Stay resumes it; Fail shows the banner under a touch lock and then opens
 * the defeat dialog, from which GoOnForAd and Restart bring the game back. The dialogs share one
 * curtain and one dark background, which CloseDialog hides with a delay and OpenDialog claims
 * again by cancelling that delay.
 */
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// The question before leaving, the banner of the result, and the chance to go on after a defeat.
public sealed partial class DfinderPanel
{
    const int TimeUp = 202037, NoHearts = 202038, MoreSeconds = 30;
    const float Dark = 0.45f, ExitBesideAd = -274;

    // From the template
    public Button BtnClose = null!;
    public Image CloseTipsBG = null!;
    public ClipPlayer CurtainAnim = null!;
    public SceneObject CloseTipsPanel = null!, FailTipsPanel = null!;
    public Button CloseTipsPanelExitBtn = null!, CloseTipsPanelContinueBtn = null!, CloseTipsPanelCloseBtn = null!;
    public Button FailTipsExitBtn = null!, FailTipsCloseBtn = null!, FailTipsAdsBtn = null!;
    public Label FailTitle = null!, FailProgressText = null!;
    public SceneObject ResultItem = null!;
    public Label ResultTextWin = null!, ResultTextTimeUp = null!, ResultTextNoneLife = null!;
    public Image ResultShadow = null!;
    public Particles ResultLightAnim = null!;

    /// <summary>
    /// Stays true after a revival, which is how Fail knows that the one chance is gone.
    /// </summary>
    bool _isAdsRevival;

    void InitDialogs()
    {
        BtnClose.Click.Add(AskToLeave);
        CloseTipsPanelExitBtn.Click.Add(Close);
        CloseTipsPanelContinueBtn.Click.Add(Stay);
        CloseTipsPanelCloseBtn.Click.Add(Stay);
        FailTipsExitBtn.Click.Add(Close);
        FailTipsCloseBtn.Click.Add(Close);
        FailTipsAdsBtn.Click.Add(GoOnForAd);
    }

    /// <summary>Esc answers the question that is open, or asks it.</summary>
    public override void OnBackKey()
    {
        // The order decides what Esc means: a shown win panel comes before the dialogs. Once the
        // game is over and none of them is shown, as during the banner, Esc does nothing.
        if (gameWinPanel.Object.Shown)
            gameWinPanel.BGBtn.Press();
        else if (FailTipsPanel.Shown)
            Close();
        else if (CloseTipsPanel.Shown)
            Stay();
        else if (!isOver)
            AskToLeave();
    }

    void HideDialogs()
    {
        // A delayed hide still pending from CloseDialog could otherwise strike a dialog opened
        // later.
        Cancel(nameof(HideCurtain));
        foreach (var dialog in (SceneObject[])[CloseTipsPanel, FailTipsPanel, ResultItem])
        {
            Tweens.Kill(dialog);
            dialog.LocalScale = Vector3.Zero;
            dialog.Shown = false;
        }
        HideCurtain();
    }

    void OpenDialog(SceneObject dialog)
    {
        // CloseDialog hides the curtain 0.7 seconds later. If a dialog opens 0.3 seconds after
        // another was closed, that call would take the curtain away 0.4 seconds into the new one.
        Cancel(nameof(HideCurtain));
        Tweens.Kill(CloseTipsBG);
        // This also stops a shrink begun by CloseDialog, which would work against the growth below
        // and end by hiding the dialog.
        Tweens.Kill(dialog);
        CloseTipsBG.Object.Shown = CurtainAnim.Object.Shown = dialog.Shown = true;
        CurtainAnim.Play("Close");
        CloseTipsBG.Alpha = 0;
        CloseTipsBG.FadeTo(Dark, 0.2);
        dialog.LocalScale = Vector3.Zero;
        Tweens.Steps(dialog, null, (1.2f, 0.2f), (1, 0.1f));
    }

    void CloseDialog(SceneObject dialog)
    {
        CurtainAnim.Play("Open");
        CloseTipsBG.FadeTo(0, 0.2);
        Tweens.Kill(dialog);
        dialog.ScaleTo(0, 0.3).OnDone(() => dialog.Shown = false);
        // Scheduled by name, because Cancel finds it by the same name. The 0.7 seconds leave room
        // for the shrink of 0.3 and the fade of 0.2.
        After(0.7, nameof(HideCurtain));
    }

    public void HideCurtain() => CloseTipsBG.Object.Shown = CurtainAnim.Object.Shown = false;

    void AskToLeave()
    {
        VoiceManager.PlayTouch(true);
        PauseClock();
        OpenDialog(CloseTipsPanel);
    }

    void Stay()
    {
        VoiceManager.PlayTouch(true);
        ResumeClock();
        CloseDialog(CloseTipsPanel);
    }

    // The end

    IEnumerator<Wait> ShowResult(Label text)
    {
        // The three labels share one banner, so the two that are not meant are hidden.
        foreach (var other in (Label[])[ResultTextWin, ResultTextTimeUp, ResultTextNoneLife])
            other.Object.Shown = other == text;
        text.Alpha = ResultShadow.Alpha = 0;
        ResultItem.LocalScale = Vector3.Zero;
        ResultItem.Shown = ResultShadow.Object.Shown = true;
        text.FadeTo(1, 0.5);
        ResultShadow.FadeTo(1, 0.4);
        Tweens.Steps(ResultItem, null, (1.1f, 0.4f), (1, 0.1f));
        // The waits add up to 0.5 + 1.5 + 0.5 = 2.5 seconds, which Fail sits out before it goes
        // on.
        yield return Wait.Seconds(0.5);
        ResultLightAnim.Play();
        yield return Wait.Seconds(1.5);
        text.FadeTo(0, 0.5);
        ResultShadow.FadeTo(0, 0.5);
        ResultItem.ScaleTo(0, 0.5);
        yield return Wait.Seconds(0.5);
        ResultItem.Shown = false;
    }

    IEnumerator<Wait> Fail(bool isTimeUp)
    {
        Lock("ShowFileResultTextAnim", true);
        // The question about leaving would otherwise stay open beside the defeat dialog.
        if (CloseTipsPanel.Shown)
            CloseDialog(CloseTipsPanel);
        yield return Wait.For(Run(ShowResult(isTimeUp ? ResultTextTimeUp : ResultTextNoneLife)));
        Lock("ShowFileResultTextAnim", false);
        // After a second defeat there is no further offer: the panel closes right after the
        // banner.
        if (_isAdsRevival)
        {
            Close();
            yield break;
        }
        FailTitle.Text = Text(isTimeUp ? TimeUp : NoHearts);
        FailProgressText.Text = Found;
        FailTipsAdsBtn.Object.Shown = HasAd;
        var exit = FailTipsExitBtn.Object;
        // Without an ad button beside it, the exit button moves to the middle.
        exit.LocalPosition = exit.LocalPosition with { X = HasAd ? ExitBesideAd : 0 };
        OpenDialog(FailTipsPanel);
    }

    // Asked for first: with none ready, the chance is not used up.
    void GoOnForAd()
    {
        // Watch's answer becomes the flag, so false leaves the chance open for another press. The
        // last callback gives the chance back as well.
        if (!_isAdsRevival)
            _isAdsRevival = AdOffer.Watch(AdPlacement.RewardedVideoFindDiff, FailTipsAdsBtn, Restart, () => _isAdsRevival = false);
    }

    void Restart()
    {
        // The ad can end after the panel was closed, and a closed game must not start its clock
        // again.
        if (this.Live() is not { IsOpened: true })
            return;
        FailTipsAdsBtn.Usable = true;
        // After a time-up this gives 0 + 30 = 30 seconds. With a limit of 180 and 170 left when
        // the hearts ran out, it gives 180 and not 200.
        _leftTime = Math.Min(_leftTime + MoreSeconds, _finderItemInfo.LimitTime);
        // Refills the empty heart nearest the end of the list; if all are full, as can be after a
        // time-up, nothing changes.
        _heartItemList.FindLast(static heart => !heart.CheckItemIsHaveEnergy())?.SetEnergy(true);
        isOver = false;
        // StartClock returns early while an old tween is held, so that one is dropped first.
        // StopClock leaves _leftTime alone, and the new time survives.
        StopClock();
        StartClock();
        CloseDialog(FailTipsPanel);
    }
}
