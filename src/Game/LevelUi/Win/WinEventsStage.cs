/*
 * Puts small doubles in place of the event managers, opens a win on an event map and checks what
 * each event received. Bank and Pass only add up what they are handed, and the stage compares the
 * player's stock after the win with what it noted before.
 */
using Tobrellan.Game.ActivityForPiggyBank;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A win on an event map with its VIP pass, while the piggy bank and the burger event run.</summary>
public sealed class WinEventsStage : LevelEndStage
{
    const int WesternWorld = 73, Diamonds = 100401, Booster = 100202;

    sealed class Bank : ActivityForPiggyBankManager
    {
        public int Added;

        public override bool GetPiggyBankState() => true;
        /// <summary>
        /// Leaves room for 10 whatever the stock is, so of the 25 offered only 10 are expected to
        /// arrive.
        /// </summary>
        public override int GetPiggyBankMax() => PlayerRuntimeData.GetPiggyBankStock() + 10;
        public override int GetPiggyBankAddCount() => 25;
        public override void CreatPiggyBankAddition(int value) => Added += value;
    }

    sealed class Pass : BattlePassActivity
    {
        public int Points;

        public override void CheckActivityScore(int addScore) => Points += addScore;
    }

    sealed class Vip : FestivalActivityData
    {
        public override bool GetActivityVipState(int restaurantId) => true;
    }

    readonly Bank bank = new();
    readonly Pass pass = new();
    int diamonds, boosters;

    protected override void Play()
    {
        EnterLevel(10010041);
        Step("win", () =>
        {
            // What follows, the doubles and the level type above all, must be in place before the
            // panel's Init, which sets up the events and reads the type.
            StopCooking();
            (ActivityForPiggyBankManager.Instance, BattlePassActivity.Instance, FestivalActivityData.Instance) = (bank, pass, new Vip());
            // The score begins at 2, and the win is expected to add 1.
            WeeklyEventStand.BeginBurger(score: 2, shown: 2);
            (PlayerRuntimeData.PlayerSelectedWorld, GameModeBase.LevelInfo!.levelType) = (WesternWorld, (int)LevelType.LT_ActivityMap);
            EventMapStand.Begin(FestivalActivityData.GetEventIdByCityId(WesternWorld));
            (diamonds, boosters) = (PlayerRuntimeData.PlayerDiamons(), PropManager.GetPropCount(Booster));
            var panel = Fresh<GameWinPanel>();
            // The panel only shows the tokens, so they are booked beforehand.
            PropManager.AddProp(101902, 30, true);
            panel.FillInfo(0, 0, 0, 0, 0, 0, false, 0, false, 101902, 30);
            UIManager.OpenPanel("GameWinPanel");
            // Replaces the bubble's prizes with known ones; after the tap on Back the checks
            // expect just these numbers.
            panel.activityMapGameWinVipBubble!.RewardDict = new() { [BattlePassActivity.WesternPoints] = 40, [Diamonds] = 6, [Booster] = 2 };
            Seconds(9);
        });
        Expect("into the bank, for the burgers", () => (bank.Added, DuvedeDevivDataMgr.Instance.TotalScore), (10, 3));
        Step("go back", () =>
        {
            Tap("Buttons/Back");
            Seconds(3.3);
        });
        Expect("the pass's prizes", () => (pass.Points, PlayerRuntimeData.PlayerDiamons() - diamonds, PropManager.GetPropCount(Booster) - boosters), (40, 6, 2));
        Expect("counters", () => (TextOf("DiamonsTxt"), Get<PlayerInfoPanel>().tempHUDInfo!.txt!.Text) == ($"{diamonds + 6}", "30"), true);
    }
}
