/*
 * Keeps a column of feature buttons in step with the features behind them. Init matches the hub's
 * rows with the buttons found in the template, and Check then decides for one name whether its
 * button shows, what it wears and how its countdown runs. Opening the panel, the public refresh
 * methods, a countdown that ends and some taps all lead to Check, so rules for showing a button
 * belong there or in IsWanted.
 */
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>The buttons beside a street or a festival's land: exchange shop, season, tasks, decorations. What they say and do stands in the hub's rows.</summary>
public class FestivalActivityPanelNew : WinBase
{
    const string Exchange = "ExchangeBtn";
    const int ChristmasLand = 71;

    // From the template
    public SceneObject LeftPanel = null!;
    public SceneObject LeftContent = null!;

    Dictionary<string, HubEntry> entries = [];

    /// <summary>Null away from event maps.</summary>
    public static FestivalActivityPanelNew? OnMap =>
        UIManager.GetExistencePanelByName<FestivalActivityPanelNew>(nameof(FestivalActivityPanelNew)) is { IsOpened: true } panel ? panel : null;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        // Rows without a button in this template are dropped. Button names must be unique, because
        // ToDictionary throws on a repeated key.
        entries = HubEntries.All.Where(entry => entry.Button != Exchange && LeftContent.Child(entry.Button) is not null).ToDictionary(entry => entry.Button);
        // The exchange shop gets a row made here in place of the hub's own. It is added without
        // looking for the button, so LeftContent must hold an ExchangeBtn.
        entries[Exchange] = new(Exchange, static () => Festival.NeedShowExchangeBtn_FestivalActivityPanelNew() && Festival.CheckActiveIsNormalTime(), static () => Festival.GetFestivalLeftTime(), OpenShop);
        foreach (var name in entries.Keys)
            LeftContent.Child(name)!.Get<Button>()!.Click.Add(() => Tap(name));
    }

    /// <summary>The street behind it can still be dragged.</summary>
    public override void Open()
    {
        base.Open();
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, true);
        Object.Shown = true;
        RefreshInfo();
    }

    public void RefreshInfo()
    {
        foreach (var name in entries.Keys)
            Check(name);
    }

    public void RefreshBattlePassEnterBtn() => Check(HubEntries.BattlePass);
    public void RefreshBattlePassWinDoubleBtn() => Check(HubEntries.WinDouble);
    public void RefreshExchangeBtn() => Check(Exchange);
    public void CheckFestivalActivityTaskBtn() => Check(HubEntries.FestivalTasks);
    public void CheckYachtDecoShopBtn() => Check(HubEntries.YachtDecoShop);
    public SceneObject? GetYachtDecoShopObj() => Check(HubEntries.YachtDecoShop);

    /// <summary>
    /// Conditions that hold only on this panel, on top of the row's own Runs. Names not listed
    /// pass.
    /// </summary>
    static bool IsWanted(string name) => name switch
    {
        HubEntries.BattlePass => Festival.CheckActivityMapShowBattlePassBtn(),
        HubEntries.WinDouble => Festival.CheckActivityMapShowBattlePassBtn() && Festival.CheckBattlePassWinDouble_ActivityMap(),
        HubEntries.FestivalTasks => PlayerRuntimeData.PlayerSelectedWorld == ChristmasLand,
        _ => true,
    };

    /// <summary>Asks one feature again. Its button, if that shows now.</summary>
    SceneObject? Check(string name)
    {
        if (!entries.TryGetValue(name, out var entry) || LeftContent.Child(name) is not { } button)
            return null;
        // A row without a clock counts as having time left, so only Runs and IsWanted decide about
        // it.
        var left = entry.SecondsLeft?.Invoke() ?? 1;
        button.Shown = IsWanted(name) && entry.Runs() && (left > 0 || entry.Outlasts);
        if (!button.Shown)
            return null;
        button.Get<HubButton>()!.Wear(entry.Icon);
        button.Child("RemainTxt2")?.Shown = left <= 0;
        var text = button.Get<HubButton>()!.Time;
        text.Object.Shown = left > 0;
        var time = text.Get<Countdown>() ?? text.Object.Add<Countdown>();
        // Check runs many times on the same Countdown. Without clearing, each run would add one
        // more handler.
        time.Over.Clear();
        time.Over.Add(() => Check(name));
        if (entry.SecondsLeft is { } seconds)
            time.Ask(seconds, GetActivityRemainTimeTxt);
        // Stands after the return for hidden buttons, so a score is not taken while nobody could
        // see its animation.
        if (entry.TakeScore?.Invoke() is > 0 and var points)
            button.GetBelow<GetScoreAnimation>()?.PlayGetScoreAnim(points);
        return button;
    }

    /// <summary>
    /// Asks Runs again, because the feature may have ended since the last Check. If it has, the
    /// player reads the farewell when the row has one, and the button is checked afterwards either
    /// way.
    /// </summary>
    void Tap(string name)
    {
        var entry = entries[name];
        VoiceManager.PlayTouch(true);
        if (entry.Runs())
            entry.Enter();
        else if (entry.Farewell is var (title, words))
            OpenNormalPopUpDialog(title, words, () => Check(name), null);
        else
            Check(name);
    }

    static void OpenShop() => UIManager.OpenPanel("ActivityExchangeShop", new UIParam().SetSingParam("ShopID", 0), null, false, true);
}
