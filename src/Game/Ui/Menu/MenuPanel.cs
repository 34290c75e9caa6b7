/*
 * Builds the menu once in Init and then slides its two bars in on Open and out on Close. Init
 * finds the parts by their paths, registers the lockable buttons, sets the starting look and wires
 * the clicks. The button fields filled there are shared by the other parts of the class, which
 * treat null as a missing button. Registrations live in UnOpenFuncManager and are cleared when the
 * menu is destroyed.
 */
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>The menu of the maps: a bar on the left, and on the right the shop with a group of buttons that unfolds.</summary>
public partial class MenuPanel : WinBase
{
    /// <summary>
    /// The id under which the daily task button is registered for unlocking.
    /// </summary>
    public const int contDailyTaskID = 10;

    /// <summary>
    /// Negative, because the left bar leaves to the left; RightAway is positive for the other side.
    /// </summary>
    const float LeftAway = -1000;

    /// <summary>How far the right bar slides to be out of sight.</summary>
    public float RightAway = 300;

    public SceneObject? LeftPanel, RightPanel, Flexible;
    public Button? ShopBtn, WorldBtn, ShipBtn, SettingBtn, BackpackBtn, FlexibleBtn, CloseFlexibleBtn, mTrophyBtn;
    public Button? FriendBtn, GuildBtn, RankBtn, ValentineHelpBtn, MailBoxBtn, mMediateMaskBtn;
    public SceneObject? mDailyTaskBtn, ShopBtnPSGO, _shopBubbleGO;
    public Image? FlexibleOpenImg, FlexibleCloseImg;

    static bool IsEvent => CheckIsActivityWorld(PlayerRuntimeData.PlayerSelectedWorld);

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Bottom"));
        // Comes before everything that uses a button: the steps below skip null fields, so a wrong
        // order would fail silently.
        FindParts();
        RegisterLockedButtons();
        // Decided once for the world selected now, unlike the ship button, which is decided anew
        // at each Open.
        Show(mDailyTaskBtn, !IsEvent);
        Show(RankBtn, !IsEvent);
        Show(MailBoxBtn, true);
        MailInfoManager.Instance.GetMailFromChannel<MailChannelForServer>("Server");
        // Off with no timer; the lights are scheduled only once the right bar has slid in.
        SetShopBtnPSActive(false, false);
        FoldAtOnce();
        RefreshBtnState();
        WireButtons();
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        // The manager outlives this panel, so its entries would otherwise keep pointing at
        // destroyed buttons.
        UnOpenFuncManager.ClearFunc(EPanelType.MenuPanel);
    }

    public override void Open()
    {
        base.Open();
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, true);
        // A flag left set by an interrupted animation would make OnFlexibleBtnClick ignore every
        // tap.
        FlexAnimPlaying = false;
        SetShipBtnActive(!IsEvent && PlayerRuntimeData.ShipShopType() != 0);
        PlayOpenAnimation();
        // Hidden at each opening, so whoever lends the button must show it again after Open.
        SetValentineHelpBtnActive(false);
        RefreshGuildButton();
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        // Keeps the lights off when the bar arrives and starts the pause of ShopLightsPause, so
        // they come on 3 seconds later.
        SlideIn(RightPanel, RightAway, complete: true)?.OnDone(() => SetShopBtnPSActive(false, true));
        SlideIn(LeftPanel, LeftAway, complete: false);
    }

    public override void PlayReviveAnimation()
    {
        SlideOut(RightPanel, RightAway, complete: true);
        SetShopBtnPSActive(false, false);
        SlideOut(LeftPanel, LeftAway, complete: false);
        // Folds the group as well, which also stops its countdown and hides the mask.
        AutoCloseFlexible();
    }

    /// <summary>
    /// Returns null without a bar or box, so the caller's follow-up step is skipped too.
    /// </summary>
    static Tween? SlideIn(SceneObject? bar, float away, bool complete)
    {
        if (bar is not { Box: { } box })
            return null;
        Tweens.Kill(bar, complete);
        // A bar already in place stays put. Any other starts from its far position: a right bar
        // caught at 120 jumps to 300, then slides to 0.
        if (box.Offset.X != 0)
            box.Offset = new Vector2(away, 0);
        return bar.OffsetXTo(0, 0.5).Ease(Ease.InOutBack);
    }

    /// <summary>
    /// Starts from wherever the bar stands, so closing during the opening slide doesn't make it
    /// jump.
    /// </summary>
    static void SlideOut(SceneObject? bar, float away, bool complete)
    {
        if (bar is not { Box: not null })
            return;
        Tweens.Kill(bar, complete);
        bar.OffsetXTo(away, 0.5).Ease(Ease.InOutBack);
    }

    /// <summary>
    /// Goes from parent to child: Flexible needs RightPanel, and the buttons need their bar. A
    /// missing parent leaves its descendants null.
    /// </summary>
    void FindParts()
    {
        LeftPanel = Child("LeftPanel");
        RightPanel = Child("RightPanel");
        Flexible = RightPanel?.Child("Flexible");
        mMediateMaskBtn = Object.FindComponentInPath<Button>("mediate_mask_btn");

        ShopBtn = RightPanel?.FindComponentInPath<Button>("ShopBtn");
        _shopBubbleGO = ShopBtn?.Child("Bubble");
        // The lights are the shop button's first child, taken by position and not by name, so the
        // order of children matters.
        ShopBtnPSGO = ShopBtn is { Object.Count: > 0 } shop ? shop.Object[0] : null;
        FlexibleBtn = RightPanel?.FindComponentInPath<Button>("FlexibleBtn");
        FlexibleOpenImg = FlexibleBtn?.Object.FindComponentInPath<Image>("OpenImg");
        FlexibleCloseImg = FlexibleBtn?.Object.FindComponentInPath<Image>("CloseImg");

        WorldBtn = Flexible?.FindComponentInPath<Button>("WorldBtn_3");
        SettingBtn = Flexible?.FindComponentInPath<Button>("SettingBtn_5");
        BackpackBtn = Flexible?.FindComponentInPath<Button>("BackpackBtn_4");
        mTrophyBtn = Flexible?.FindComponentInPath<Button>("TrophyBtn_1");
        CloseFlexibleBtn = Flexible?.FindComponentInPath<Button>("CloseBtn");

        mDailyTaskBtn = LeftPanel?.Child("DailyTaskBtn");
        ShipBtn = LeftPanel?.FindComponentInPath<Button>("ShipBtn");
        ValentineHelpBtn = LeftPanel?.FindComponentInPath<Button>("ValentineHelpBtn");
        MailBoxBtn = LeftPanel?.FindComponentInPath<Button>("MailBoxBtn");
        FriendBtn = LeftPanel?.FindComponentInPath<Button>("FriendBtn");
        RankBtn = LeftPanel?.FindComponentInPath<Button>("RankBtn");
        GuildBtn = LeftPanel?.FindComponentInPath<Button>("GuildBtn");
        FindGuildParts();
    }

    /// <summary>
    /// Skips what is null or no longer live, so callers needn't check.
    /// </summary>
    static void Show(SceneObject? thing, bool shown)
    {
        if (thing.Live() is { } living)
            living.Shown = shown;
    }

    static void Show(Component? thing, bool shown) => Show(thing.Live()?.Object, shown);
}
