namespace Tobrellan.Game;

/// <summary>An offer as a place: its sky covers the map, and stays behind the store's sheet and the receipt.</summary>
public abstract class OfferPanel : TopPanel
{
    const float FadeSeconds = 0.45f, SkySeconds = 0.25f;

    // From the template
    public Image Sky = null!;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    /// <summary>Else it fades in.</summary>
    protected virtual bool Bounces => false;

    /// <summary>Else it is gone at once.</summary>
    protected virtual bool Shrinks => false;

    public override void Init()
    {
        (IsNeedClickBG, isMandatoryToStay) = (false, true);
        base.Init();
    }

    public override void PlayOpenAnimation()
    {
        if (IsAnimationing)
            return;
        Tweens.Kill(Sky);
        Sky.Alpha = 0;
        Sky.FadeTo(1, SkySeconds);
        if (Bounces)
            base.PlayOpenAnimation();
        else
            FadeIn();
    }

    public override void Close()
    {
        if (IsOpened)
            base.Close();
    }

    public override void PlayReviveAnimation()
    {
        if (IsAnimationing)
            return;
        if (Shrinks)
        {
            Sky.FadeTo(0, SkySeconds);
            base.PlayReviveAnimation();
            return;
        }
        Object.Shown = false;
        Clear();
        ActivityPanelNew.OnMap?.RefreshInfo();
        ReviveAnimFinishCallback();
    }

    /// <summary>It has been hidden, and the queue has not yet opened the next panel.</summary>
    protected virtual void Clear() { }

    protected static string Text(int id) => LanguageManager.Instance.GetText(id);

    /// <summary>An offer may open while a key still flies over the map.</summary>
    protected static void ReleaseMap(string lockName = "LevelBtnTKFly") => TouchEventsManager.SetEventsEnable(TouchEventsType.Map, lockName, true, true);

    void FadeIn()
    {
        PanelOpening();
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, false, true);
        IsAnimationing = Object.Shown = true;
        mBaseBg!.LocalScale = Vector3.One;
        bgCanvasGroup!.Alpha = 0;
        bgCanvasGroup.FadeTo(1, FadeSeconds).OnDone(() =>
        {
            IsAnimationing = false;
            OpenAnimFinishCallback();
        });
    }
}
