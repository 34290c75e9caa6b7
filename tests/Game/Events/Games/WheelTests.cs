/*
 * Rigs the weights of each prize wheel so that one slot after the other is certain, and checks
 * that this slot comes to rest at the top of its wheel with the right picture. Each wheel test
 * turns its pool into WeightChanger pairs and gives SpinAll a callback that resets the panel,
 * plays one spin and returns the PrizeWheel at rest. SpinAll writes into the very pools the game
 * draws from, so it puts the usual weights back after the last slot. The last test spins nothing:
 * it draws many times from the untouched pools and compares the shares with the weights.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.Anniversary2nd;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events.Games;

/// <summary>Whatever was drawn stands below the pointer, on each wheel of the game, and the pools are as generous as they say.</summary>
public class WheelTests : MapTest
{
    /// <summary>
    /// Reads and writes the weight of one slot, so that SpinAll need not know whether a prize keeps
    /// it in wt or in Probability.
    /// </summary>
    sealed record WeightChanger(Func<int> Get, Action<int> Set);

    /// <summary>
    /// At 12 frames a second a wait of 2 seconds takes only 24 frames, which matters because each
    /// slot of each wheel is spun.
    /// </summary>
    void Enter()
    {
        Run = Headless.Start(fps: 12);
        PlayerStand.EnterMap(Run, "en", 25);
    }

    /// <summary>
    /// Both closures hold the prize object itself, so a write reaches the pool only where the prize
    /// is changed in place. The jackpot replaces its prizes and builds its own pairs.
    /// </summary>
    static WeightChanger[] Weights<T>(IEnumerable<T> pool, Func<T, int> get, Action<T, int> set) => [.. pool.Select(prize => new WeightChanger(() => get(prize), wt => set(prize, wt)))];

    /// <summary>Makes one slot after the other certain, and looks where it comes to rest.</summary>
    void SpinAll(string name, WeightChanger[] pool, List<Goods> prizes, Func<int, PrizeWheel> spin)
    {
        // ToArray reads the weights now. A lazy query would run only at the restore below and find
        // the changed ones.
        var usual = pool.Select(static one => one.Get()).ToArray();
        for (var slot = 0; slot < pool.Length; slot++)
        {
            // For slot 2 the weights become 0, 0, 1,000,000, 0 and so on, so slot 2 holds the
            // whole sum.
            foreach (var (place, one) in pool.Index())
                one.Set(place == slot ? 1_000_000 : 0);
            var wheel = spin(slot);
            // A slot's number serves as index into both the pool and the wheel, so both must be
            // equally long.
            Assert.That(pool, Has.Length.EqualTo(wheel.SlotCount), name);
            var picture = wheel.Slots[slot].Child("PropIcon")!;
            // The world position is turned into the wheel object's own space. Less than 2 off the
            // middle and more than 100 up is the top: (0.5, 150) passes, while (0, -150), the
            // opposite slot, fails.
            var way = wheel.Object.FromWorldPoint(picture.Position);
            Assert.That((Math.Abs(way.X) < 2, way.Y > 100), Is.EqualTo((true, true)), $"{name}: slot {slot} stands at {way}");
            if (!name.StartsWith("jackpot", StringComparison.Ordinal) || prizes[slot].Id != 100401)   // its diamonds come in a pot
                Assert.That(picture.Get<Image>()!.Sprite, Is.SameAs(PropIcon.InUse(prizes[slot].Id, PropIcon.GoldCity)), $"{name}: picture of slot {slot}");
        }
        foreach (var (one, wt) in pool.Zip(usual))
            one.Set(wt);
    }

    [Test]
    public void EverySlotOfTheChallengesWheels()
    {
        Enter();
        WeeklyEventStand.BeginChallenge(region: 3);
        UIManager.OpenPanel("RestaurantChallengePanel");
        Run.Seconds(2);
        var panel = World.First<RestaurantChallengePanel>()!.TurntablePanel;
        foreach (var jackpot in CDManager.Data<RestaurantChallengeJackpotInfoTable>().RestaurantChallengeJackpotInfo)
        {
            foreach (var isForAd in (bool[])[false, true])
            {
                // Each checkpoint has two pools, one of them for a video, and the same panel
                // serves both.
                var pool = isForAd ? jackpot.adRewards : jackpot.checkPointrewards;
                SpinAll($"checkpoint {jackpot.id}, for a video: {isForAd}", Weights(pool, static prize => prize.wt, static (prize, wt) => prize.wt = wt), pool.ConvertAll(static prize => new Goods(prize.itemId, prize.num)), _ =>
                {
                    // The same panel is used for each spin, so tweens left from the last one are
                    // ended before it opens again.
                    Tweens.Kill(panel.Wheel.Selected);
                    // Each spin starts without a recorded checkpoint. For the video pool, level 5
                    // is then recorded, and the panel opened for that level draws from adRewards.
                    PlayerRuntimeData.SaveDataRef!.RestaurantChallengeData!.CheckPointState!.Clear();
                    if (isForAd)
                        PlayerRuntimeData.SetChallengeCheckPoint(5);
                    panel.Open(new LevelInfo { lvl = 5, checkPointReward = jackpot.id });
                    panel.OnRewardedAdCompleted();
                    Run.Seconds(0.5);
                    panel.OnStopBtnClick();
                    // SpinAll measures positions as soon as the callback returns, so the wheel
                    // must be at rest by then.
                    Run.Seconds(2.3);
                    return panel.Wheel;
                });
            }
        }
    }

    [Test]
    public void EverySlotOfTheFortuneWheels()
    {
        Enter();
        FortuneWheelActivity.Instance.Begin(days: 3);
        UIManager.OpenPanel(FortuneWheelActivity.FORTUNE_WHEEL_PANEL_NAME);
        Run.Seconds(1.5);
        var pages = new List<FortuneWheelSubPanel>();
        World.All(pages);
        Assert.That(pages, Has.Count.EqualTo(3));
        // A page can hold several wheels, so pages and wheels are flattened into pairs and each
        // wheel is tested with its own pool.
        foreach (var (page, wheel) in pages.SelectMany(static page => page.TurntableList.Select(wheel => (page, wheel))))
        {
            SpinAll($"{page.Name}/{wheel.Name}", Weights(wheel.RewardPool, static prize => prize.Probability, static (prize, wt) => prize.Probability = wt),
                wheel.RewardPool.ConvertAll(static prize => new Goods(prize.id, prize.number)), slot =>
                {
                    // The page stays open between spins, so the wheel is set back to idle by hand
                    // before it runs again.
                    wheel.ChangeTurntableState(ETurntableState.ETS_Idle);
                    wheel.RunTurntable();
                    Run.Seconds(3.2);
                    // SameAs compares the object and not its values, so two slots with equal
                    // prizes are still told apart.
                    Assert.That(wheel.GetReward(false), Is.SameAs(wheel.RewardPool[slot]));
                    return wheel.Wheel;
                });
        }
    }

    [Test]
    public void EverySlotOfTheAnniversarysWheel()
    {
        Enter();
        Anniversary2ndLogicManager.Begin();
        var pool = CDManager.Data<PuzzleRewardInfoTable>().GetPuzzleRewardsById(1)!;
        SpinAll("anniversary", Weights(pool, static prize => prize.wt, static (prize, wt) => prize.wt = wt), pool.ConvertAll(static prize => new Goods(prize.itemId, prize.num)), _ =>
        {
            // A panel from the last spin is destroyed and given one frame to go, so that OpenPanel
            // starts with a new one. In the first round there is none.
            World.First<Anniversary2ndTurntablePanel>()?.Object.Destroy();
            Run.Frames(1);
            var panel = (Anniversary2ndTurntablePanel)UIManager.OpenPanel("Anniversary2ndTurntable")!;
            Run.Seconds(1);
            panel.OnRewardedAdCompleted();
            panel.OnStopBtnClick();
            Run.Seconds(2.3);
            return panel.Wheel;
        });
    }

    /// <summary>
    /// Leaves only the lucky wheel in the calendar and travels to one hour after its next start: if
    /// that start is 50 hours away, the clock moves by 51. This comes before the map is entered, so
    /// the event is already running there.
    /// </summary>
    void EnterJackpot()
    {
        Run = Headless.Start(fps: 12);
        Calendar.UseShipped();
        Calendar.Rows = [Calendar.Row("LuckyWheel")!];
        Run.Travel(Calendar.Rows[0].Next(Clock.DeviceUtc).Start.AddHours(1) - Clock.DeviceUtc);
        PlayerStand.EnterMap(Run, "en", 30);
        GameParameters.HandOver();
    }

    [Test]
    public void EverySlotOfTheJackpotsWheels()
    {
        EnterJackpot();
        foreach (var stage in JackpotLuckyWheelManager.CurrentJackpotLuckyWheelInfo!.stages!)
        {
            var pool = stage.rewards!;
            // A prize is replaced by a copy with the new weight, so the closures go through the
            // place in the list. A closure over the prize would keep reading the old copy.
            var weights = Enumerable.Range(0, pool.Count).Select(place => new WeightChanger(() => pool[place].wt, wt => pool[place] = pool[place] with { wt = wt })).ToArray();
            SpinAll($"jackpot {stage.id}", weights, pool.ConvertAll(static prize => new Goods(prize.itemId, prize.num)), slot =>
            {
                World.First<LuckyWheelCtrl>()?.Object.Destroy();
                Run.Frames(1);
                // The state is one less than the stage to be played: for stage 3 it is set to 2.
                // Without this, each pool would be tested against the same stage.
                PlayerRuntimeData.SetJackpotLuckyWheelState(stage.id - 1);
                var panel = EventWidget.Make<LuckyWheelCtrl>("Assets/Activity/LuckyWheel", UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top)!)!;
                panel.InitLuckyWheel();
                Run.Seconds(2);
                panel.PlayBtnOnClick();
                Run.Seconds(3.5);
                panel.PlayBtnOnClick();
                // Waits for the state and not for a fixed time, because EndRewardIdx is compared
                // right after it.
                Run.Until(() => panel.luckyWheelState == LuckyWheelCtrl.LuckyWheelState.IsWaitGetReward, 12, "the prize");
                Assert.That(panel.EndRewardIdx, Is.EqualTo(slot));
                return panel.Wheel;
            });
        }
    }

    [Test]
    public void PoolsAreAsGenerousAsTheySay()
    {
        // Needed although nothing is spun: CurrentJackpotLuckyWheelInfo is read while its event
        // runs.
        EnterJackpot();
        foreach (var stage in JackpotLuckyWheelManager.CurrentJackpotLuckyWheelInfo!.stages!)
            Compare($"jackpot {stage.id}", stage.rewards!, static prize => prize.wt, true);
        foreach (var pool in CDManager.Data<RestaurantChallengeJackpotInfoTable>().RestaurantChallengeJackpotInfo.SelectMany(static row => (List<ChallengeRewardItem>[])[row.checkPointrewards, row.adRewards]))
            Compare("challenge", pool, static prize => prize.wt, true);
        Compare("anniversary", CDManager.Data<PuzzleRewardInfoTable>().GetPuzzleRewardsById(1)!, static prize => prize.wt, true);
        foreach (var wheels in CDManager.Data<FortuneWheelPackInfoTable>().FortuneWheelPackInfo.Select(static pack => pack.LotteryTurntable))
            foreach (var pool in (List<FortuneWheelReward>[])[wheels.Reward1, wheels.Reward2, wheels.Reward3])
                Compare("fortune", pool, static prize => prize.Probability, false);
    }

    /// <summary>
    /// Draws 10,000 times and allows each slot 0.02 either way. A weight of 30 in a sum of 120
    /// should give 0.25, so 2,300 to 2,700 hits pass. The spread of such a share is at most 0.005,
    /// so the margin is at least four times that and chance hardly ever fails the test.
    /// </summary>
    static void Compare<T>(string name, List<T> pool, Func<T, int> weight, bool zeroMayWin)
    {
        const int draws = 10_000;
        var drawn = new int[pool.Count];
        for (var draw = 0; draw < draws; draw++)
            drawn[PrizeDraw.Draw(pool, weight, zeroMayWin)]++;
        // The sum is a double so that weight by sum is not cut to an integer, which would give 0
        // for nearly each slot.
        double sum = pool.Sum(weight);
        foreach (var (place, count) in drawn.Index())
            Assert.That(count / (double)draws, Is.EqualTo(weight(pool[place]) / sum).Within(0.02), $"{name}, slot {place}");
    }
}
