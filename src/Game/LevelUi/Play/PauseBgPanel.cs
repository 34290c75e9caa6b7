/*
 * Holds the level while the player picks boosters, goes on or leaves. Open fills the list through
 * FillInfo, then dresses the panel for the level; Close plays the closing animation and sends the
 * scene PausedContinueClick. Items links the steps: ReviveAnimFinishCallback reads the picks from
 * it before it is cleared. OnReturnMainClick hands RecordLeaving to EnterReturnMainPanel, which
 * calls it when the player really leaves. Scrolling, closing and leaving also close an open
 * bubble, which would otherwise stay behind.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The level rests: take a booster along, go on, or leave.</summary>
public partial class PauseBgPanel : WinBase
{
    const int TipBooster = (int)EProp.EP_PropAddMoreTip;
    const int ScoreText = 201412;
    const string RowTemplate = "Assets/CommonPanel/Prefab/Pause/PauseItemToggle.prefab";

    // From the template
    public Button PauseReturnGameBtn = null!, PauseReturnMainBtn = null!;
    public ScrollEvent boostsScrollView = null!;
    public SceneObject TitleImg = null!, Content = null!, stockExchangePanel = null!;
    public Label stockExchangeText = null!;

    public List<PausePanelItem> Items = [];

    static bool IsStockExchange => GameModeBase.LevelInfo?.levelType == (int)LevelType.LT_StockExchanege;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Medium"));
        PauseReturnGameBtn.Click.Add(OnReturnGameClick);
        PauseReturnMainBtn.Click.Add(OnReturnMainClick);
        // The rows move under the finger while a bubble would not, so a drag closes it; a tap on
        // the background does the same.
        boostsScrollView.actOnBeginDrag = LimitItemAni.CloseOpenBubble;
        mBaseBg!.Get<Button>()!.Click.Add(LimitItemAni.CloseOpenBubble);
    }

    public override void Open()
    {
        base.Open();
        // The score text is filled in stock exchange levels alone; elsewhere the whole panel part
        // is hidden and its old text does not matter.
        stockExchangePanel.Shown = IsStockExchange;
        if (IsStockExchange)
            stockExchangeText.Text = string.Format(LanguageManager.Instance.GetText(ScoreText), StockScore.AfterLoss);
        FillInfo();
        PlayDialogOpenAnimation();
        LevelDress.PutOn(TitleImg, mBaseBg, boostsScrollView.Object);
    }

    public void FillInfo()
    {
        // Clearing comes first because InitLevelItemList replaces the list, and rows no longer in
        // it could not be destroyed.
        ClearItems();
        InitLevelItemList();
    }

    void InitLevelItemList()
    {
        Content.Box!.Offset = Content.Box.Offset with { X = 0 };
        CDManager.Data<BoosterInfoTable>().GetItemFromConfineWithDisplay((int)EItemType.IT_UsableBeforeInGameScene, out var boosters);
        // Boosters with a minLevel of 0 are left out and get no row.
        Items = BoosterRow.MakeAll<PausePanelItem>(boosters.Where(row => row.minLevel != 0), AssetsManager.Load(RowTemplate)!, Content);
        // Rows that do not help in this level are hidden but stay in Items. The tip booster must
        // pass a second test: it can suit the level and still be hidden when IsTips is false.
        foreach (var row in Items)
            row.Object.Shown = row.HelpsIn(GameModeBase.LevelInfo) && (row.ItemID != TipBooster || GameModeBase.IsTips);
    }

    void ClearItems()
    {
        foreach (var row in Items)
            row.Object.Destroy();
        Items.Clear();
    }

    public override void OnBackKey() => OnReturnGameClick();

    public void OnReturnGameClick()
    {
        if (Touches.All.Count > 1)
            return;
        VoiceManager.PlayTouch(true);
        Close();
    }

    public override void Close()
    {
        base.Close();
        LimitItemAni.CloseOpenBubble();
        PlayDialogReviveAnimation();
        World.Find(GameLogicManager.ScenePath)?.Send("PausedContinueClick");
    }

    /// <summary>
    /// Boosters are used here and not at the tap, so a pick can change until the panel has closed.
    /// Each picked row uses one, with its infinite status handed along.
    /// </summary>
    public override void ReviveAnimFinishCallback()
    {
        // Before the rest: after Esc it destroys the panel and all rows.
        foreach (var row in Items.FindAll(row => row.propReadyToUse))
            PropManager.UseProp(row.ItemID, BoostUsedLocation.LEVEL_PAUSE, 1, PropManager.GetInfinitePropStatus(row.ItemID));
        ClearItems();
        base.ReviveAnimFinishCallback();
    }

    public void OnReturnMainClick()
    {
        // IsOpened drops a press on a panel that is not open. The question panel must exist, as it
        // does the leaving even when it is not shown.
        if (Touches.All.Count > 2 || !IsOpened || UIManager.GetPanelByName<EnterReturnMainPanel>("EnterReturnMainPanel") is not { } question)
            return;
        LimitItemAni.CloseOpenBubble();
        question.QuitToCityCB = RecordLeaving;
        // The question is skipped if neither a heart nor an event can be lost; with a super heart
        // but one event at stake it still opens.
        if (PropManager.IsUseSuperHeart && HubEntries.AtStake.Count == 0)
        {
            question.OnEnterBtnClick();
        }
        else
        {
            VoiceManager.PlayTouch(true);
            UIManager.OpenPanel("EnterReturnMainPanel");
        }
        VoiceManager.PlayPourWater(true);
        VoiceManager.PlayPourWater(false);
    }

    static void RecordLeaving()
    {
        FestivalActivityData.Instance.ActivityMapGameFailed();
        BattlePassActivity.Instance.SetLevelWinStates(false);
        DataAnalysis.RecordMissionAbandoned();
        VoiceManager.StopAllSound();
        Global.IsWantGetTicket = false;
    }
}
