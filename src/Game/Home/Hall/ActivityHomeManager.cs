/*
 * Opens the festival hall behind a cover and links its parts. OnCreate sets up the camera and the
 * save data with touch locked, OnFirstFrame dresses the room, and after a wait LiftCover zooms in
 * while the mask fades, which ends in Arrive. Arrive frees touch, runs the one-shot callback,
 * starts the menu and sets IsReady. Later calls are passed on to the room, the sheet, the menu and
 * the preview; the items, the menu and the sheet find the hall through the static instance.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The festival hall of the yacht: one large room whose items wear what festivals have sold.</summary>
[Order(Create = 10)]
public sealed class ActivityHomeManager : Component
{
    public const float EnteringSize = 7.68f;

    const float RoomSize = 5.5f, LargestSize = 8.96f, SmallestSize = 4.85f;

    public static ActivityHomeManager? instance { get; private set; }

    /// <summary>Runs once, when the hall has next shown itself.</summary>
    public static Action? initCallBcak;

    public float CameraBeginScaleInterval;
    public float CameraScaleDelay;
    public Fader YachtMask = null!;
    public ActivityHomeMenuPanel homeMenuPanel = null!;
    public ActivityRoomManager roomManager = null!;
    public ChangeDecorationNode changeNode = null!;
    public ActivityHomeTouchAction touchMgr = null!;
    public HomeScenePreview scenePreview = null!;

    /// <summary>The opening is over.</summary>
    public bool IsReady { get; private set; }

    static CameraHandle? Eye => CameraHandle.Instance;

    public static void SetInitCallBack(Action? callback) => initCallBcak = callback;

    public Vector2 GetInitPosition() => scenePreview.InitVec2;
    public Vector2 GetPreViewPosition() => scenePreview.PreViewVec2;

    public override void OnCreate()
    {
        instance = this;
        World.Tagged("UICanvas")?.Get<Canvas>()?.Camera = World.Tagged(UICameraTag)?.Get<Camera>();
        MultiPanelCtrl.Instance.ResetPanelList();
        MultiPanelCtrl.Instance.CheckScene();
        // The save must hold its record of items before OnFirstFrame, where each item reads the
        // skin that it wears.
        ActivityYachtData.CheckActivityYatchData();
        Eye?.SetScreenSizeLimite(LargestSize, SmallestSize);
        Eye?.UpdateScreenSize(EnteringSize, 0);
        Eye?.MoveToPos(new Vector3(GetInitPosition(), 0), 0);
        if (DifferentDeviceTool.IsIphoneX)
            DifferentDeviceTool.SetMainCameraRectForX();
        LetTouch(false);
    }

    public override void OnDestroy()
    {
        // A newer hall may have taken the field already, and must not lose it when the old one
        // goes.
        if (ReferenceEquals(instance, this))
            instance = null;
    }

    public override void OnFirstFrame()
    {
        PlayerStatus.ChangeGameStatus(PlayerStatus.EPlayerGameStatus.EPGS_Idle);
        VoiceManager.StopAll();
        VoiceManager.PlayCityBg(true);
        roomManager.Initialize();
        // The wait starts once the items are dressed; even an interval of 0 leaves the cover on
        // for 0.2 seconds.
        After(CameraBeginScaleInterval + 0.2, LiftCover);
    }

    static void LetTouch(bool free) => TouchEventsManager.SetEventsEnable(TouchEventsType.Home, "Home", free, true);

    void LiftCover()
    {
        Eye?.UpdateScreenSize(RoomSize, CameraScaleDelay);
        YachtMask.FadeTo(0, CameraScaleDelay).OnDone(Arrive);
    }

    void Arrive()
    {
        Global.IsCityCameraScale = false;
        LetTouch(true);
        (YachtMask.Object.Shown, YachtMask.Alpha) = (false, 1);
        var waiting = initCallBcak;
        // Emptied before the call, so that the callback runs once and may itself set another for
        // the next opening.
        initCallBcak = null;
        waiting?.Invoke();
        // Only now, so that the callback could still read which decoration was just bought.
        PlayerRuntimeData.ResetNewlyPurchasedYachtDecoItemID();
        SetTouchState(true);   // before the menu, whose shop shuts it again
        ShowCounters();
        homeMenuPanel.Initialize();
        IsReady = true;
    }

    /// <summary>
    /// Once the shop has timed out, the festival's currency is left out. BuyYachtDeco looks into
    /// this bar's list before it lets coins fly.
    /// </summary>
    static void ShowCounters()
    {
        const int diamonds = (int)EProp.EP_PropDiamonds;
        var festival = FestivalActivityData.Instance;
        UIManager.GetUIHud(festival.CheckYachtDecoShopTimeOut() ? [diamonds] : [diamonds, festival.GetActivityCurrency()]);
    }

    public void ShowSkinChangeNode(int itemID)
    {
        if (!changeNode.IsHaveSkin(itemID))
            return;
        changeNode.Init(itemID);
        VoiceManager.PlayReplaceSkin(true);
    }

    /// <summary>
    /// index is the item's id, counted from 1; the sheet takes one off for the room's list.
    /// </summary>
    public void ShowSkinBuyNode(int index, int skinID, bool isGuide) => changeNode.Init(index, skinID, isGuide);
    public void SetTouchState(bool state) => touchMgr.SetIsCanDrag(state);
    public void PreviewEventDecotation(bool isGuide) => scenePreview.PreviewEventDecotation(true, isGuide);
    public void OpenDecoShopPanel() => homeMenuPanel.OpenDecoShopPanel();

    /// <summary>Esc: false when nothing is open, and the player may leave.</summary>
    public bool GoBack()
    {
        // One press closes one layer. While a purchase is being paid the sheet ignores the cancel,
        // yet the press still counts as used.
        if (scenePreview.Object.Shown)
            scenePreview.End();
        else if (changeNode.isUp)
            changeNode.CancelCallBack();
        else if (homeMenuPanel.IsFlexible)
            homeMenuPanel.OnFlexibleBtnClick();
        else
            return false;
        return true;
    }

    public void ReFreshAllYachtItem()
    {
        roomManager.ReFreshAllYachtItem();
        homeMenuPanel.HideShopObj();
    }
}
