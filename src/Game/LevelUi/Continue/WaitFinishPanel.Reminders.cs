using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.StockExchange;
using Action = System.Action;

namespace Tobrellan.Game;

// Who gives up while an event runs is first told what that costs there. The reminder's own cross gives up.
public partial class WaitFinishPanel
{
    const int FestivalWorld = 71;
    const int LastPassWithOwnReminder = 110;
    const string Passes = "Assets/Activity/BattlePassEvent/";

    public SceneObject RemindBasTrans = null!;   // from the template

    public ResetRemindType resetRemindType;
    public Action? RemindResetCallBack;
    public DuvedeDevivFloating? duvedeDevivFloating;

    SceneObject? madeReminder;
    Button? reminderCross;

    /// <summary>The cross that gives up for good; null while no reminder is up.</summary>
    public SceneObject? LastCross => RemindBasTrans.Shown ? reminderCross?.Object : null;

    static LevelType Kind => (LevelType)(GameModeBase.LevelInfo?.levelType ?? 0);
    static bool IsBurgerTime => DuvedeDevivDataMgr.Instance.CheckActiveState();
    static BattlePassActivity Pass => BattlePassActivity.Instance;

    SceneObject Group(ResetRemindType type) => RemindBasTrans.Child($"Pop/{type}")!;

    void ClearReminder()
    {
        RemindBasTrans.Shown = false;
        if (resetRemindType != ResetRemindType.None)
            Group(resetRemindType).Shown = false;
        madeReminder.Live()?.Destroy();
        (resetRemindType, RemindResetCallBack, reminderCross) = (ResetRemindType.None, null, null);
        BindCross(Close);
    }

    void BindCross(Action tapped)
    {
        CloseBtn!.Click.Clear();
        CloseBtn.Click.Add(static () => VoiceManager.PlayCloseDialog(true));
        CloseBtn.Click.Add(tapped);
    }

    void InitRemindResetInfos()
    {
        if (Kind == LevelType.LT_StockExchanege)
            RemindOfShares();
        else if (IsBurgerTime && DuvedeDevivDataMgr.Instance.TotalScore >= 1)
            RemindOfBurger();
        else if (Kind == LevelType.LT_ActivityMap && PlayerRuntimeData.PlayerSelectedWorld == FestivalWorld)
            RemindOfFestival();
        else if (Pass.CheckActivityNotTimeOut() && Pass.localEventId != -1 && FestivalActivityData.Instance.CheckActivityMapIsCanAddBattlePassScore())
            RemindOfPass();
        else if (JackpotLuckyWheelManager.CheckNeedOpenDiscontinueRemindPanel())
            RemindOfWheel();
        else if (GoldenHatActivity.Instance.CheckNeedOpenDiscontinueRemindPanel())
            RemindOfHats();
        else if (IsBurgerTime)
            RemindOfBurger();
    }

    /// <summary>From now on the offer's cross shows this reminder.</summary>
    void Remind(ResetRemindType type, SceneObject reminder, Action giveUp)
    {
        resetRemindType = type;
        reminder.Shown = true;
        BindCross(showRemindBasTrans);
        reminderCross = reminder.Child("closebtn")!.Get<Button>()!;
        reminderCross.Get<Image>()!.Sprite = CloseBtn!.Child("CloseImg")!.Get<Image>()!.Sprite;
        reminderCross.Usable = true;
        reminderCross.Click.Clear();
        reminderCross.Click.Add(giveUp);
    }

    SceneObject? RemindByTemplate(ResetRemindType type, string path, Action giveUp)
    {
        madeReminder = EventWidget.Make(path, Group(type));
        if (madeReminder is not null)
            Remind(type, madeReminder, giveUp);
        return madeReminder;
    }

    void showRemindBasTrans()
    {
        CloseBtn!.Usable = false;
        var (first, second, third) = (RemindBasTrans.Child("Pop/step_1")!, RemindBasTrans.Child("Pop/step_2")!, Group(resetRemindType));
        first.LocalScale = second.LocalScale = third.LocalScale = Vector3.Zero;
        (third.Shown, third.Get<Fader>()!.Alpha) = (false, 0);
        RemindBasTrans.Shown = true;
        first.ScaleTo(1, 0.15).Ease(Ease.OutBack);
        second.ScaleTo(1, 0.15).Ease(Ease.OutBack).Delay(0.1).OnDone(() =>
        {
            third.Shown = true;
            third.Get<Fader>()!.FadeTo(1, 0.2);
            third.ScaleTo(1, 0.2).Ease(Ease.OutBack).OnDone(() =>
            {
                var call = RemindResetCallBack;
                RemindResetCallBack = null;
                call?.Invoke();
            });
        });
    }

    void DisableButtons()
    {
        CloseBtn!.Usable = BuyButton.Usable = AdButton.Usable = false;
        reminderCross?.Usable = false;
    }

    // The events

    void RemindOfShares() => RemindByTemplate(ResetRemindType.StockExchangeRemindInfo, "Assets/Activity/StockExchange/StockExchangeRemindInfo.prefab", () =>
    {
        DisableButtons();
        StockExchangeManager.Instance.InGameFail();
        Close();
    });

    void RemindOfFestival()
    {
        if (Group(ResetRemindType.ActivityGameInfo).Child($"Event_{FestivalActivityData.Instance.GetFestivalID()}") is { } reminder)
            Remind(ResetRemindType.ActivityGameInfo, reminder, Close);
    }

    void RemindOfPass()
    {
        var isOwned = Pass.GetBattlePassDataTicksState(DmSaveData.NewBattlePassState.PurchaseAll);
        if (isOwned && !Pass.isFirstLevel)
            return;
        var season = Pass.IsMiniPass() ? "mini" : $"{Pass.localEventId}";
        var path = $"{Passes}BattlePassPrefabs_{season}/BattlePassRemindInfo_{season}.prefab";
        if (Pass.localEventId > LastPassWithOwnReminder && !AssetsManager.CheckAssetExist(path))
            path = $"{Passes}BattlePassPrefab_Common/BattlePassRemindInfo_Common.prefab";
        if (RemindByTemplate(ResetRemindType.BattlePassRemindInfo, path, Close) is not { } reminder)
            return;
        reminder.Child("Remind_1")!.Shown = Pass.isFirstLevel;
        reminder.Child("Remind_2")!.Shown = !Pass.isFirstLevel;
        var label = reminder.Child("Label")!;
        label.Shown = false;
        if (Pass.GetDynamicIconId() is var icon and not -1)
            EventWidget.Make($"{CommonDefine.Common.DynamicItemPath}DynamicIcon_{icon}.prefab", label.Child("AvatarBase")!);
        label.Child("Button")!.Get<Button>()!.Click.Add(() => OfferPass(label));
        if (!isOwned)
            RemindResetCallBack = () => label.Shown = true;
    }

    static void OfferPass(SceneObject label)
    {
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        (UIManager.OpenPanel(Pass.GetPurchaseDialogName()) as PassTicketDialog)?.GetTicketCallBack = Bought;

        void Bought(bool hasTicket)
        {
            if (hasTicket)
                label.Live()?.Shown = false;
        }
    }

    void RemindOfWheel()
    {
        var reminder = Group(ResetRemindType.JackPotRemindInfo);
        Remind(ResetRemindType.JackPotRemindInfo, reminder, Close);
        var total = JackpotLuckyWheelManager.GetNeedWinTotalCount();
        var wins = Math.Min(JackpotLuckyWheelManager.GetHavenSequenWinTimes(), total);
        var picture = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/LuckyWheel/RemindReset/LittelWheel{PlayerRuntimeData.GetJackpotLuckyWheelState() + 1}.png");
        foreach (var (name, count) in new[] { ("Now1", wins), ("Now2", wins), ("WheelReset", 0) })
        {
            if (reminder.Child($"Wheels/{name}") is not { } wheel)
                continue;
            wheel.Child("LockTxt")!.Get<Label>()!.Text = $"{count}/{total}";
            wheel.Child("WheelImg")!.Get<Image>()!.Sprite = picture;
            wheel.Child("back/Slider")?.Get<Slider>()!.Value = count > 0 ? count * 0.8f / total + 0.3f : 0;
        }
    }

    void RemindOfHats()
    {
        var (reminder, hats) = (Group(ResetRemindType.GoldenHatRemindInfo), GoldenHatActivity.Instance);
        Remind(ResetRemindType.GoldenHatRemindInfo, reminder, Close);
        var played = hats.GetPlayerRestaurantPlayedCount(GameModeBase.LevelInfo!.id);
        reminder.Child("RemindTxt")!.Get<Label>()!.Text = hats.GetGoldenHatFailLevelRemindTxt(played);
        foreach (var (name, count) in new[] { ("Now1", played), ("Now2", played), ("Reset", played + 1) })
        {
            if (reminder.Child($"Remind/{name}") is not { } state)
                continue;
            state.GetBelow<Image>(true)!.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/ScoreRank/GetScoreAnimPanel/WinLevel{count}.png");
            state.GetBelow<Label>(true)!.Text = hats.GetPlayerCountTxt(count);
        }
    }

    void RemindOfBurger() => RemindByTemplate(ResetRemindType.DuvedeDevivRemindInfo, "Assets/Activity/DuvedeDeviv/DuvedeDevivRemindInfo.prefab", () =>
    {
        DisableButtons();
        IsEnterFail = true;   // the bar may close the panel by itself
        if (duvedeDevivFloating.Live() is { } bar)
            bar.PlayShowAnim(false, Close);
        else
            Close();
    });

    // The burger event's bar

    void DuvedeDevivForWaitGameFinish()
    {
        duvedeDevivFloating.Live()?.Object.Destroy();
        duvedeDevivFloating = IsBurgerTime ? EventWidget.Make<DuvedeDevivFloating>(EventWidget.BurgerBar, Child("DuvedeDevivTrans")!) : null;
        duvedeDevivFloating?.onAnimComplete = ClosePanel;
    }

    public void PlayBurgerShowAnim()
    {
        if (duvedeDevivFloating.Live() is not { } bar)
            return;
        bar.PlayShowAnim(false, null);
        BindCross(WaitForFloatingAnimEnd);
    }

    void WaitForFloatingAnimEnd()
    {
        DisableButtons();
        duvedeDevivFloating!.SetProgressOnFail(Close);
    }
}
