/*
 * Connects the menu's buttons to their handlers, which mostly open a panel by name, after a touch
 * sound in many cases. WireButtons needs the button fields filled, so Init calls it after
 * FindParts. Some handlers first check for several fingers or a network error and then do nothing
 * more. The rest drives the notice on the ship button and a help button whose action is supplied
 * from outside.
 */
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// Where the buttons lead.
public partial class MenuPanel
{
    const string NoticeClip = "TaskTipsAnima";

    System.Action? valentineHelpAction;

    /// <summary>
    /// Also true when no touch is down, so a click that comes without a touch still counts.
    /// </summary>
    static bool IsOneFinger => Touches.All.Count <= 1;

    /// <summary>
    /// Adds handlers without removing earlier ones, so a second call on the same buttons would make
    /// each click act twice.
    /// </summary>
    void WireButtons()
    {
        Wire(ShopBtn, OnShopBtnClick);
        Wire(WorldBtn, OnWorldBtnClick);
        Wire(SettingBtn, OnSettingBtnClick);
        Wire(BackpackBtn, OnBackpackBtnClick);
        Wire(mTrophyBtn, OnTrophyBtnClick);
        Wire(FlexibleBtn, OnFlexibleBtnClick);
        // The close button and the mask share the toggle with FlexibleBtn, so the same guards
        // against a running animation or the tutorial hold for all three.
        Wire(CloseFlexibleBtn, OnFlexibleBtnClick);
        Wire(mMediateMaskBtn, OnFlexibleBtnClick);
        Wire(mDailyTaskBtn?.Get<Button>(), OnDailyTaskBtnClick);
        Wire(ShipBtn, OnShipBtnClick);
        Wire(ValentineHelpBtn, OnValentineHelpBtnClick);
        Wire(MailBoxBtn, () => Open("MailBoxPanel"));
        Wire(FriendBtn, OnFriendBtnClick);
        Wire(RankBtn, OnRankBtnClick);
        Wire(GuildBtn, GuildButtonClick);
    }

    /// <summary>
    /// A button that the layout lacks is null and is skipped.
    /// </summary>
    void Wire(Button? button, System.Action action) => button?.Click.Add(action);

    static void Open(string panel, UIParam? param = null)
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel(panel, param, null, false, true);
    }

    public void OnShopBtnClick()
    {
        // Several fingers are let through during the tutorial. The network check comes last, so
        // its dialog can't appear for a touch that is ignored anyway.
        if ((!IsOneFinger && !BeginnerGuideManager.IsTutorialOpening) || OpenCommNetErrorDialog())
            return;
        DataAnalysis.RecordShopEntered(EShopEnterSource.BUTTON_STORE, "GAME_STORE");
        // Only a shop panel that can already be found is switched to its bundles, and this happens
        // before it opens.
        UIManager.GetPanelByName<ShopPanel>("ShopPanel")?.ShowBundles();
        Open("ShopPanel");
    }

    public void OnWorldBtnClick()
    {
        if (!IsOneFinger && !BeginnerGuideManager.IsTutorialOpening)
            return;
        VoiceManager.PlayTouch(true);
        // Clears the map's notice before the scene changes, since the player is about to see what
        // it announced.
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_Map, 0, 0);
        Global.JumpSceneAsync(GameWorldMapName, true);
    }

    public void OnSettingBtnClick()
    {
        if (IsOneFinger)
            Open("SettingPanel");
    }

    public void OnBackpackBtnClick()
    {
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_Boost, 0, 0);
        Open("BackpackPanel");
    }

    public void OnTrophyBtnClick()
    {
        // Only a visible lock blocks the panel; a missing lock image counts as unlocked. While
        // locked, each tap turns the hint on or off.
        if (mTrophyBtn?.Child("lockImg") is not { Shown: true })
            UIManager.OpenPanel("AchievementPanel", null, null, false, true);
        else if (mTrophyBtn.Child("tip") is { } tip)
            tip.Shown = !tip.Shown;
    }

    public void DailyTaskBtnInit() { }

    public void OnDailyTaskBtnClick()
    {
        DataAnalysis.RecordDailyTaskEntered();
        UIManager.OpenPanel("DailyTaskDialog", null, null, false, true);
    }

    public void OnFriendBtnClick()
    {
        VoiceManager.PlayTouch(true);
        if (OpenCommNetErrorDialog())
            return;
        if (!UserLogin.Instance.IsFacebookAvailable)
        {
            UIManager.OpenPanel("RemindToLogFaceBookPanel");
            return;
        }
        // The first list with an entry decides the page: with no hearts received and two friends
        // asking, it is "send"; with both lists empty, it is "rank".
        var page = Global.FBPFmanager.GetSendMeHeartFriendIdList().Count > 0 ? "receive"
            : Global.FBPFmanager.GetAskMeForHeartFriendList().Count > 0 ? "send"
            : "rank";
        UIManager.OpenPanel("FacebookFriendDialog", new UIParam().SetSingParam("toggle", page));
    }

    public void OnRankBtnClick()
    {
        VoiceManager.PlayTouch(true);
        if (!OpenCommNetErrorDialog())
            UIManager.OpenPanel("LeaderBoardDialog", new UIParam(), null, false, true);
    }

    // The yacht

    public void OnShipBtnClick()
    {
        if (!IsOneFinger)
            return;
        VoiceManager.PlayTouch(true);
        Global.SailToHome();
    }

    public void SetShipBtnActive(bool active) => Show(ShipBtn, active);

    /// <summary>
    /// Either reason is enough: a yacht worth a visit or a pending slot machine notice. With
    /// neither, the notice is hidden.
    /// </summary>
    public void CheckShipNotice() =>
        ShowNoticeShip(YachtTaskManager.Instance.IsWorthAVisit || PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_MiniGameSlotMachine));

    public void ShowNoticeShip(bool isShow)
    {
        if (ShipBtn?.Child("NewTaskNotice") is not { } notice)
            return;
        notice.Shown = isShow;
        // The clip is started only after the notice is shown, and not when it is being hidden.
        if (isShow)
            notice.Get<StateClips>()?.Play(NoticeClip);
    }

    /// <summary>
    /// Can only raise the notice; hiding it again is left to CheckShipNotice or ShowNoticeShip.
    /// </summary>
    public void NotifyAni(int id)
    {
        if (UnOpenFuncManager.isFuncFirst(id) == 0)
            ShowNoticeShip(true);
    }

    // A button that festivals lend

    public void SetValentineHelpBtnActive(bool active) => Show(ValentineHelpBtn, active);

    /// <summary>
    /// Replaces the previous action, so there is one at a time; null leaves the button with nothing
    /// but its sound.
    /// </summary>
    public void SetValentineHelpBtnHandle(System.Action? action) => valentineHelpAction = action;

    public void OnValentineHelpBtnClick()
    {
        VoiceManager.PlayTouch(true);
        valentineHelpAction?.Invoke();
    }
}
