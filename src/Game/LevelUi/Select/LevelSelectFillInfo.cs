/*
 * Fills the card of a level from PlayerRuntimeData.LevelInfo: Init keeps that level in
 * CurLevelInfo, then sets title, goals, limits, boosters and colours from it.
 * CheckLevelTypeDisPlay shows the groups that fit the level's type, and WireButtons then takes its
 * buttons from the group left visible. OnFrame compares the price in hearts with shownCost and
 * redraws it on a change. The title and colour methods rely on CurLevelInfo, so Init has to find a
 * level before they are called.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>What a level is about: title, stars so far, goals, limits, boosters and the play button. Also used by events and the fail panel.</summary>
public partial class LevelSelectFillInfo : Component
{
    const int LevelTxtID = 200064, FailedTxtID = 205210;
    const int PlayTxtID = 200070;
    const int ReplayTxtID = 200260;
    const int HardTxtID = 200707;
    const int SuperHardTxtID = 200708;

    // From the template
    public Label LevelTxt = null!, hardLvlTxt = null!, diamondMultipleText = null!;
    public SceneObject TargetPanel = null!, LimitBgPanel = null!, Content = null!, levelSelectRewardBubbleObj = null!;
    public SceneObject VezAndUpTipTrans = null!, Miatrans = null!;
    public UIText Advice = null!;
    public ScrollEvent levelItemSelectScroll = null!;
    public Image? levelSelectProgressBgImg;
    public SceneObject[] bgImageList = [];   // by difficulty
    public SceneObject? decorateProspect, decorateMiddle, decorateBackGround;

    public WinBase? ParentPanelWinbase;
    public bool IsReplayGame;
    public LevelInfo? CurLevelInfo;
    public Button? PlayBtn, UpgradeBtn;

    string shownCost = "";

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    static string Text(int id) => LanguageManager.Instance.GetText(id);

    LevelType Kind => (LevelType)CurLevelInfo!.levelType;

    public void Init(bool isReplay, WinBase wbase)
    {
        (ParentPanelWinbase, IsReplayGame, CurLevelInfo) = (wbase, isReplay, PlayerRuntimeData.LevelInfo);
        // Without a level the three fields are set, but nothing on the card is filled or wired.
        if (CurLevelInfo is not { } info)
            return;
        Log.Info($"Level select: {info.id}");
        PropManager.LevelInfo = info;
        PlayerRuntimeData.MakeShopInfoIfNull(info.region);
        SetFastPassLv();
        levelItemSelectScroll.actOnBeginDrag = CloseLimitItem;
        Wire(Get<Button>(), CloseLimitItem);
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.SelectLevelPanle, info.id);
        CheckLevelTypeDisPlay();
        InitGoals();
        InitLimit();
        InitLevelItemList();
        CheckUpgradVezAndTip();
        InitBattlePassInfo();
        RefreshBgImg();
    }

    public Button? GetCloseBtn() => Child("LevelSelectExitBtn")?.Get<Button>();

    static void Wire(Button? button, Action call)
    {
        // Handlers are cleared first because a card can be filled more than once; otherwise one
        // tap would run the call several times.
        button?.Click.Clear();
        button?.Click.Add(call);
    }

    // Title and buttons

    public void CheckLevelTypeDisPlay()
    {
        var info = CurLevelInfo!;
        // The pool index counts from 0, so pool 0 is shown as 1. A normal level with lvl 3 and
        // subLvl 2 reads 3-2.
        var (number, group) = Kind switch
        {
            LevelType.LT_Tournament => ($"{TournamentActivity.Instance.GetActivityPoolIdx() + 1}", "TopRank"),
            LevelType.LT_ActivityMap => ($"{NumberOnEventMap(info)}", "Activity"),
            LevelType.LT_Challenge => ($"{info.lvl}", "Challenge"),
            LevelType.LT_StockExchanege => ($"{info.lvl}", "StockExchange"),
            _ => ($"{info.lvl}-{info.subLvl}", "Normal"),
        };
        LevelTxt.Text = string.Format(Text(IsReplayGame ? FailedTxtID : LevelTxtID), number);
        ShowOnly(Child("LevelType")!, group);
        lightObjs.Clear();
        if (Kind == LevelType.LT_Normal)
            InitLevelTypeProgress();
        if (Kind == LevelType.LT_ActivityMap)
            ShowEventPicture(info.region);
        // ShowScores is asked for a stock exchange level only, and when it returns false the
        // button groups stay as they were.
        if (Kind != LevelType.LT_StockExchanege || ShowScores())
            ShowOnly(Child("Btns")!, Kind == LevelType.LT_Normal || (Kind == LevelType.LT_Tournament && IsReplayGame) ? "Normal" : "Activity");
        WireButtons();
    }

    static void ShowOnly(SceneObject groups, string name)
    {
        // Exactly the children with this name stay visible; a name that matches none hides them
        // all.
        for (var i = 0; i < groups.Count; i++)
            groups[i].Shown = groups[i].Name == name;
    }

    void WireButtons()
    {
        // This reads what ShowOnly has just set, so it must run after it, or the buttons of a
        // hidden group would be wired.
        var buttons = Child("Btns/Normal") is { Shown: true } usual ? usual : Child("Btns/Activity")!;
        PlayBtn = buttons.Child("PlayBtn")!.Get<Button>()!;
        UpgradeBtn = buttons.Child("UpgradeBtn")?.Get<Button>();
        PlayBtn.Child("Text")!.Get<UIText>()!.ChangeKey(IsReplayGame ? ReplayTxtID : PlayTxtID, true);
        Wire(PlayBtn, OnClickPlay);
        Wire(UpgradeBtn, OnUpgradeClick);
        ShowCost();
    }

    /// <summary>
    /// The results are names of children under Cost. Unlimited hearts are checked first, so a
    /// player with 0 energy still sees Free.
    /// </summary>
    static string Cost => PropManager.IsUseSuperHeart ? "Free" : PlayerRuntimeData.PlayerEnergy() == 0 ? "None" : "One";

    void ShowCost()
    {
        // Remembered even when the button has no Cost child, so that OnFrame does not come back
        // here each frame.
        shownCost = Cost;
        if (PlayBtn?.Child("Cost") is { } hearts)
            ShowOnly(hearts, shownCost);
    }

    // Hearts come with time and from the shop, and unlimited ones run out.
    public override void OnFrame()
    {
        if (PlayBtn is not null && Cost != shownCost)
            ShowCost();
    }

    /// <summary>The colours of the difficulty. Levels of contests have none.</summary>
    public void RefreshBgImg()
    {
        // Only normal and event map levels use their diff; the others count as 0, which also hides
        // the hard tag and the reward bubble.
        var difficulty = Kind is LevelType.LT_Normal or LevelType.LT_ActivityMap ? CurLevelInfo!.diff : 0;
        ChangePanelBg.Instance.ChangeBg($"{difficulty}", ChangePanelBg.EChangeBg.ECB_LevelSelectInfo,
            [Child("LevelTextBg"), Child("GoalsBg"), levelSelectProgressBgImg?.Object, Child("LevelSelectExitBtn/CloseBtn")]);
        for (var i = 0; i < bgImageList.Length; i++)
            bgImageList[i].Shown = i == difficulty;
        LoadDecorate();
        LevelTxt.Get<BtnTxtAddShadowOutline>()!.SetNewBtnColor(difficulty > 0 ? BtnColorType.DifficultLevel : BtnColorType.Red);
        Child("LevelTextBg/HardTag")!.Shown = hardLvlTxt.Object.Shown = difficulty > 0;
        // Difficulty 0 gets the super hard words too, but the label was hidden one step before.
        hardLvlTxt.Text = Text(difficulty == 1 ? HardTxtID : SuperHardTxtID);
        // The bubble needs a difficulty and at least the second sublevel: difficulty 2 at subLvl 2
        // shows it with +2, at subLvl 1 it stays hidden.
        levelSelectRewardBubbleObj.Shown = difficulty > 0 && CurLevelInfo!.subLvl > 1;
        diamondMultipleText.Text = $"+{difficulty}";
    }
}
