/*
 * Runs the pause panel, where the player picks boosters, goes on with the level or leaves it. Init
 * finds the parts and hooks up the buttons; Open builds the booster rows afresh and plays the
 * opening animation. Going on passes through Close, which starts the closing animation and tells
 * the level's scene to continue; ReviveAnimFinishCallback then uses the picked boosters and
 * destroys the rows. Leaving passes through EnterReturnMainPanel, which gets RecordLeaving as its
 * callback. Items ties these steps together: the picks live in its rows, so it must stay filled
 * until the closing animation has ended.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The level rests: take a booster along, go on, or leave.</summary>
public partial class PauseBgPanel : WinBase
{
    const int TipBooster = (int)EProp.EP_PropAddMoreTip;
    const int ScoreText = 201412;
    const int ScoreLoss = 100;

    public SceneObject? PauseItemToggle;   // a booster's row
    public Button? PauseReturnGameBtn;
    public Button? PauseReturnMainBtn;
    public SceneObject? Content;
    public List<SceneObject> Items = [];

    /// <summary>
    /// Without level info the comparison with null is false, so the panel then acts as in an
    /// ordinary level.
    /// </summary>
    static bool IsStockExchange => GameModeBase.LevelInfo?.levelType == (int)LevelType.LT_StockExchanege;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Medium"));
        Content = Child("BG/BoostsScrollView/Viewport/Content");
        PauseReturnGameBtn = Child("BG/PauseReturnGameBtn")?.Get<Button>();
        PauseReturnMainBtn = Child("BG/PauseReturnMainBtn")?.Get<Button>();
        PauseReturnGameBtn?.Click.Add(OnReturnGameClick);
        PauseReturnMainBtn?.Click.Add(OnReturnMainClick);
    }

    public override void Open()
    {
        base.Open();
        ShowScoreLoss();
        FillInfo();
        PlayDialogOpenAnimation();
        LevelDress.PutOn(Child("BG/TitleImg"), mBaseBg, Child("BG/BoostsScrollView"));
    }

    void ShowScoreLoss()
    {
        if (Child("BG/StockExchangePanel") is not { } line)
            return;
        // Set on each opening, on or off, so a line left from an earlier level does not stay.
        line.Shown = IsStockExchange;
        // The score after the loss stops at 0: a last point of 250 shows 150, while 60 or no point
        // shows 0.
        if (IsStockExchange && line.Child("PanelBg/TipsText")?.Get<Label>() is { } text)
            text.Text = string.Format(LanguageManager.Instance.GetText(ScoreText), Math.Max(0, (StockExchange.StockExchangeManager.Instance.GetLastPoint()?.PointScore ?? 0) - ScoreLoss));
    }

    public void FillInfo()
    {
        // Old rows go before the check below; a second call would otherwise double the list, and
        // with a part missing the list ends up empty.
        ClearItems();
        if (Content is null || PauseItemToggle is null || CDManager.Data<BoosterInfoTable>() is not { } boosters)
            return;
        // Scrolls the list back to its start and keeps the other two coordinates.
        Content.LocalPosition = Content.LocalPosition with { X = 0 };
        foreach (var booster in boosters.BoosterInfo
            .Where(row => row.type == (int)EItemType.IT_UsableBeforeInGameScene && row.DisplayType != 0 && row.minLevel != 0)
            .OrderBy(row => row.minLevel))
        {
            // A booster without a store entry, or with the text "null" as its icon, gets no row.
            if (!CDManager.Data<StoreInfoTable>().GetStoreInfoFromPropID(booster.id, out var store, out var count, out var cost, out var icon) || icon == "null")
                continue;
            var row = PauseItemToggle.Copy(Content);
            // Numbered by the rows made so far, so skipped boosters leave no gap: BuyItemObjE0,
            // BuyItemObjE1 and so on.
            row.Name = $"BuyItemObjE{Items.Count}";
            // The tip booster's row is made but hidden in levels without tips, and it still counts
            // in Items.
            row.Shown = booster.id != TipBooster || GameModeBase.IsTips;
            Items.Add(row);
            row.Get<PausePanelItem>()?.SetupItem(store, booster.id, count, cost);
        }
        AddHighLightScriptToChildren(Content);
    }

    void ClearItems()
    {
        foreach (var item in Items)
            item.Destroy();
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
        PlayDialogReviveAnimation();
        World.Find(GameLogicManager.ScenePath)?.Send("PausedContinueClick");
    }

    public override void ReviveAnimFinishCallback()
    {
        // Before the rest: after Esc it destroys the panel and all rows.
        foreach (var row in Items)
        {
            if (row.Get<PausePanelItem>() is { propReadyToUse: true } item)
                PropManager.UseProp(item.GetPropID(), BoostUsedLocation.LEVEL_PAUSE, 1, PropManager.GetInfinitePropStatus(item.GetPropID()));
        }
        ClearItems();
        base.ReviveAnimFinishCallback();
    }

    public void OnReturnMainClick()
    {
        if (Touches.All.Count > 2 || UIManager.GetPanelByName<EnterReturnMainPanel>("EnterReturnMainPanel") is not { } question)
            return;
        // Set before the branch, because OnEnterBtnClick calls it at once when the question is
        // skipped.
        question.QuitToCityCB = RecordLeaving;
        if (PropManager.IsUseSuperHeart)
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
        if (IsStockExchange && StockExchange.StockExchangeManager.Instance.CheckActivityAct())
            StockExchange.StockExchangeManager.Instance.InGameFail();
    }

    /// <summary>
    /// Called by EnterReturnMainPanel once the player really leaves, after the jump to the city was
    /// asked for.
    /// </summary>
    static void RecordLeaving()
    {
        FestivalActivityData.Instance.ActivityMapGameFailed();
        BattlePassActivity.Instance.SetLevelWinStates(false);
        DataAnalysis.RecordMissionAbandoned();
        VoiceManager.StopAllSound();
        Global.IsWantGetTicket = false;
    }
}
