using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The group that unfolds: world, settings, backpack, trophies. And the lights of the shop beside it.
public partial class MenuPanel
{
    double nextLookAtChests;

    public const float contMenuOpenMaxTime = 60;

    const double ShopLightsPause = 3;

    public bool IsFlexible;             // unfolded
    public bool FlexAnimPlaying;
    float mDelaySecs;                   // until it folds by itself

    public void OnFlexibleBtnClick()
    {
        if (FlexAnimPlaying || (IsFlexible && BeginnerGuideManager.IsTutorialOpening))
            return;
        VoiceManager.PlayOpenMenu(true);
        IsFlexible = !IsFlexible;
        if (!IsFlexible && mTrophyBtn?.Child("Tip/tip") is { Shown: true } tip)
            tip.Shown = false;
        mDelaySecs = IsFlexible ? contMenuOpenMaxTime : 0;
        ShowFaces();
        Scale(IsFlexible ? 1 : 0);
        Show(mMediateMaskBtn, IsFlexible);
    }

    /// <summary>Folds it if it is open.</summary>
    public void AutoCloseFlexible()
    {
        mDelaySecs = 0;
        if (!IsFlexible)
            return;
        CloseFlexible();
        Show(mMediateMaskBtn, false);
    }

    public void CloseFlexible()
    {
        IsFlexible = false;
        ShowFaces();
        Scale(0);
    }

    public void OpenFlexible() { }

    public override void OnFrame()
    {
        if (mDelaySecs > 0)
        {
            mDelaySecs -= Clock.Delta;
            if (mDelaySecs <= 0)
                AutoCloseFlexible();
        }
        if (Clock.Now >= nextLookAtChests)
            LookAtChests();
    }

    // Their times are kept as texts: too dear for every frame.
    void LookAtChests()
    {
        nextLookAtChests = Clock.Now + 0.5;
        if (_shopBubbleGO is { } bubble && PlayerRuntimeData.SaveDataRef is not null)
            bubble.Shown = AdsGiftBoxInfoTable.CheckNeedShowNotice();
    }

    void FoldAtOnce()
    {
        IsFlexible = false;
        ShowFaces();
        if (Flexible is not null)
            Flexible.LocalScale = Vector3.Zero;
        Show(mMediateMaskBtn, false);
    }

    void ShowFaces()
    {
        Show(FlexibleOpenImg, !IsFlexible);
        Show(FlexibleCloseImg, IsFlexible);
    }

    void Scale(float scale)
    {
        if (Flexible is null)
            return;
        FlexAnimPlaying = true;
        Tweens.Kill(Flexible);
        Flexible.ScaleTo(scale, 0.2).OnDone(() => FlexAnimPlaying = false);
    }

    /// <summary>Where things for the backpack fly to.</summary>
    public Vector3 GetBagPos() => FlexibleOpenImg.Live()?.Object.Position ?? Vector3.Zero;

    /// <summary>Switches the shop's lights. Switched off, they can come back by themselves.</summary>
    public void SetShopBtnPSActive(bool isActive, bool autoActice)
    {
        if (ShopBtn != null)
            Show(ShopBtnPSGO, isActive);
        Cancel(LightShop);
        if (!isActive && autoActice)
            After(ShopLightsPause, LightShop);
    }

    void LightShop() => SetShopBtnPSActive(true, false);
}
