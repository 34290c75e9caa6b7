/*
 * Loses one level again and again, each time with another event begun, and checks which reminder
 * comes up before the player may give up. GiveUp calls Lose, taps the offer's cross and expects
 * the reminder; where none is due, Play calls Lose alone and reads the panel's reminder type.
 * Events begun earlier are not ended in between, so the order of the calls in Play is part of what
 * is checked. The last step taps the reminder's own cross and ends the level.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.StockExchange;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>What giving up costs, as one event after the other begins. Each goes before those that run already.</summary>
public sealed class RemindersStage : LevelEndStage
{
    sealed class Hats : GoldenHatActivity
    {
        public override bool CheckNeedOpenDiscontinueRemindPanel() => true;
        public override string GetGoldenHatFailLevelRemindTxt(int PlayedCount) => "The next try brings fewer hats.";
        public override string GetPlayerCountTxt(int playedcount) => $"Try {playedcount}";
    }

    sealed class Pass(bool isOwned) : BattlePassActivity
    {
        public override bool CheckActivityNotTimeOut() => true;
        public override bool GetBattlePassDataTicksState(DmSaveData.NewBattlePassState purchaseState) => isOwned;
    }

    sealed class Shares : StockExchangeManager
    {
        public int Losses;

        public override void InGameFail() => Losses++;
    }

    const string Cross = "WaitFinishPanel/BG/ConfirmBtn";

    /// <summary>
    /// A field, so that the last check can still read the losses counted after the event began.
    /// </summary>
    readonly Shares shares = new();

    WaitFinishPanel Offer => UIManager.GetExistencePanelByName<WaitFinishPanel>("WaitFinishPanel")!;

    protected override void Play()
    {
        EnterLevel(10010041);
        GiveUp("golden hats", () => GoldenHatActivity.Instance = new Hats(), ResetRemindType.GoldenHatRemindInfo);
        GiveUp("a streak", BeginStreak, ResetRemindType.JackPotRemindInfo);
        // BeginStreak has added three wins, hence 3/10.
        Expect("wins", () => (TextOf("Now1/LockTxt"), TextOf("WheelReset/LockTxt"), MathF.Round(World.Find("Now1/back/Slider")!.Get<Slider>()!.Value, 2)), ("3/10", "0/10", 0.54f));
        GiveUp("a pass to be bought", () => BattlePassActivity.Instance = new Pass(false) { localEventId = 111 }, ResetRemindType.BattlePassRemindInfo);
        Expect("it is offered", () => World.Find("Label/Button") is not null, true);
        // Lose without a tap: with no reminder bound, the offer's cross would run Close and give
        // up the level.
        Step("own the pass", () => Lose(() => BattlePassActivity.Instance = new Pass(true) { localEventId = 111 }));
        Expect("reminder", () => Offer.resetRemindType, ResetRemindType.None);
        Step("finish a burger's layer", () => Lose(() => WeeklyEventStand.BeginBurger(score: 2)));
        Expect("nothing can fall", () => Offer.resetRemindType, ResetRemindType.None);
        GiveUp("a burger tower", () => WeeklyEventStand.BeginBurger(score: 4), ResetRemindType.DuvedeDevivRemindInfo);
        GiveUp("shares", () =>
        {
            StockExchangeManager.Instance = shares;
            // Open asks for a reminder in a level of this type, so it is set before Settlement
            // brings the panel up.
            GameModeBase.LevelInfo!.levelType = (int)LevelType.LT_StockExchanege;
        }, ResetRemindType.StockExchangeRemindInfo);
        Step("give up all the same", () =>
        {
            // The place is looked up once and tapped twice: the second tap must not count a second
            // loss.
            var cross = Headless.PlaceOf("closebtn");
            Run.Tap(cross);
            Run.Tap(cross);
            Seconds(0.5);
        });
        Expect("lost once", () => (shares.Losses, GameInstance.LevelCurrentStatus), (1, EGameStatus.EGSFinish));
    }

    static void BeginStreak()
    {
        JackpotLuckyWheelManager.CurrentEndtimeTicks = DateText.Seconds(Global.GetServerTimeUtc().AddDays(1));
        for (var win = 0; win < 3; win++)
            PlayerRuntimeData.SetJackpotDataSequenWinTimes(true);
    }

    void Lose(Action begin)
    {
        // An offer left open by the step before is answered first: one booster is added, and the
        // refresh binds the button to using it and presses it. The second after that lets the
        // panel close, as Open stops early while it still moves.
        if (WaitFinishPanel.IsWork)
        {
            PropManager.AddProp(WaitFinishPanel.TimerItemID, 1, false);
            Offer.WaitFinishPanelRefresh();
            Seconds(1);
        }
        begin();
        GameLogicManager.InScene!.Settlement(ECheckResult.ECR_TimeOverFail);
        Until(() => WaitFinishPanel.IsWork);
        Seconds(1);
    }

    void GiveUp(string what, Action begin, ResetRemindType reminder)
    {
        Step($"give up with {what}", () =>
        {
            Lose(begin);
            Tap(Cross);
            Seconds(1);
        });
        Expect("reminder", () => (WaitFinishPanel.IsWork, World.Find($"Pop/{reminder}") is not null), (true, true));
    }
}
