namespace Tobrellan.Game;

// How panels come and go, and what the queue of panels hears of it. A panel without "BG" has none of this: it shows and hides
// itself and calls PanelOpening, OpenAnimFinishCallback and ReviveAnimFinishCallback at the right moments.
public partial class WinBase
{
    const float DarkAlpha = 0.87f;

    static readonly Color dark = new(0.02f, 0, 0.04f, 0.01f);
    static readonly string[] queueScenes = ["StartUp", "City", "Home", "GameScene", "ActivityMap"];

    Action? opening;    // the animation that was asked for last
    bool leavesWhenIn;  // closed on its way in

    /// <summary>For dialogs: grows without a bounce and stays a little larger.</summary>
    public virtual void PlayDialogOpenAnimation()
    {
        if (!BeginOpening(0.3f, PlayDialogOpenAnimation))
            return;
        mBaseBg!.ScaleTo(1.05f, 0.3).Ease(Ease.Linear).OnDone(EndOpening);
    }

    /// <summary>For full panels: bounces in.</summary>
    public virtual void PlayOpenAnimation()
    {
        if (!BeginOpening(0.45f, PlayOpenAnimation))
            return;
        var body = mBaseBg!;
        body.ScaleTo(1.05f, 0.2).Ease(Ease.Linear).RealTime().OnDone(() => Tweens.Line(body)
            .Then(body.ScaleTo(0.9f, 0.1).Ease(Ease.Linear))
            .Then(body.ScaleTo(1.02f, 0.08).Ease(Ease.Linear))
            .Then(body.ScaleTo(1, 0.07).Ease(Ease.Linear))
            .OnDone(() =>
            {
                SetBackdropUsable(true);
                EndOpening();
            }));
    }

    public virtual void PlayDialogReviveAnimation() => PlayReviveAnimation();

    public virtual void PlayReviveAnimation()
    {
        leavesWhenIn = IsAnimationing;
        BeginClosing();
    }

    void BeginClosing()
    {
        if (mBaseBg == null || IsAnimationing)
            return;
        IsAnimationing = true;
        mPanelImg.Live()?.FadeTo(0, 0.3).Ease(Ease.Linear);
        BgFadeOut(0.3f);
        opening = null;
        MultiPanelCtrl.Instance.PanelClosing(this);
        LetBodyTakeTaps(false);     // a double tap would give its answer twice
        Tweens.Line(mBaseBg)
            .Then(mBaseBg!.ScaleTo(1.04f, 0.1).Ease(Ease.Linear))
            .Then(mBaseBg!.ScaleTo(0, 0.2).Ease(Ease.Linear))
            .OnDone(EndClosing);
    }

    public void BgFadeIn(float duration)
    {
        if (bgCanvasGroup.Live() is not { } body)
            return;
        body.Alpha = 0;
        body.FadeTo(1, duration).Ease(Ease.Linear);
    }

    public void BgFadeOut(float duration) => bgCanvasGroup.Live()?.FadeTo(0, duration).Ease(Ease.Linear);

    // What others hear

    public virtual void PanelOpening()
    {
        if (IsInQueueScene)
            MultiPanelCtrl.Instance.PanelOpening(this);
    }

    public virtual void OpenAnimFinishCallback()
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, true, true);
        if (IsInQueueScene)
            MultiPanelCtrl.Instance.PanelBeOpened(this);
    }

    public virtual void ReviveAnimFinishCallback()
    {
        if (IsInQueueScene)
            MultiPanelCtrl.Instance.PanelBeClosed(this, true, false);
        CloseCallBack();
    }

    /// <summary>Comes twice at the end of each closing.</summary>
    public virtual void CloseCallBack()
    {
        var call = AndroidEscapeCloseCallBack;
        AndroidEscapeCloseCallBack = null;
        call?.Invoke();
    }

    static bool IsInQueueScene => Array.Exists(queueScenes, Scenes.Active.Name.Contains);

    bool BeginOpening(float seconds, Action again)
    {
        opening = again;
        if (mBaseBg == null || IsAnimationing)
            return false;
        leavesWhenIn = false;
        PanelOpening();
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, false, true);
        IsAnimationing = true;
        Object.Shown = true;
        if (mPanelImg.Live() is { } backdrop)
        {
            backdrop.Tint = dark;
            backdrop.FadeTo(DarkAlpha, seconds).Ease(Ease.Linear);
        }
        BgFadeIn(seconds);
        mBaseBg!.LocalScale = Vector3.Zero;
        return true;
    }

    void LetBodyTakeTaps(bool takes)
    {
        if (bgCanvasGroup.Live() is { } body)
            body.TakesTaps = takes;
    }

    void EndOpening()
    {
        IsAnimationing = false;
        OpenAnimFinishCallback();
        // It would stay on the screen, where its cross does nothing any more.
        if (leavesWhenIn && !IsOpened)
            BeginClosing();
    }

    void EndClosing()
    {
        SetBackdropUsable(false);
        LetBodyTakeTaps(true);
        IsAnimationing = false;
        // Opened anew meanwhile, it would stay hidden and hold the map and whoever waits for it.
        var again = IsOpened ? opening : null;
        if (again is not null)
            AndroidEscapeCloseCallBack = null;
        ReviveAnimFinishCallback();
        // The queue may have had the same panel next.
        if (IsOpened && IsAnimationing)
            return;
        Object.Shown = false;
        CloseCallBack();
        if (Object != null && IsOpened)
            again?.Invoke();
    }
}
