using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;
using Tobrellan.Tests.Services;

namespace Tobrellan.Tests.Game.Events;

public class FruitRunTests : ServiceTest
{
    static FruitRunActivity Race => FruitRunActivity.Instance;

    /// <summary>
    /// The name "me" gets the id of the local player, which is how his entry is told from the
    /// rivals'; the display name stays as written so the expected string can use it.
    /// </summary>
    static GroupUser Runner(string name, int score) => new() { userId = name == "me" ? Me : name, displayName = name, currentScore = score };

    // The player draws a track once and keeps it; the others fill those around him.
    [TestCase("A:5 me:3 B:1", 0, "A1 me0 B2")]
    [TestCase("A:5 me:3 B:1", 1, "A0 me1 B2")]
    [TestCase("A:7 me:7", 1, "me1 A0")]
    [TestCase("A:9 B:8 C:7 D:6 E:5 F:4 G:3 H:2 me:1", 2, "A0 B1 C3 D4 E5 F6 me2")]
    [TestCase("A:1 B:2 C:3 D:4 E:5 F:6 G:7 H:8 me:9", 6, "me6 H0 G1 F5 E4 D3 C2")]
    public void EveryRunnerHasATrackOfHisOwn(string group, int ownTrack, string expected)
    {
        PlayerStand.Start(Run, "en", 25);
        PlayerRuntimeData.PlayerLocalName("me", false);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        // The player's track is stored before the group arrives, as if drawn earlier. With "A:5
        // me:3 B:1" and track 0 he keeps 0, and A and B take 1 and 2 in order of score.
        PlayerRuntimeData.SetFruitRunInfo(new() { eventId = 1, trackId = ownTrack });
        // "A:5" becomes a runner A with score 5. Of nine runners seven are expected back: a player
        // in ninth place still gets the last seat, and G and H drop out.
        Race.TranslateUserData([.. group.Split(' ').Select(runner => runner.Split(':')).Select(parts => Runner(parts[0], int.Parse(parts[1])))]);
        Assert.That(string.Join(' ', Race.playerDataList.Select(runner => $"{runner.name}{runner.trackIndex}")), Is.EqualTo(expected));
    }

    CalendarRun EnterMapDuringARace()
    {
        Calendar.UseShipped();
        var race = Calendar.Row("FruitRun")!.Next(Clock.DeviceUtc);
        // Four hours after the start lies well inside the race, and the shipped calendar is set
        // again once the new run exists, before the map reads it.
        Run = Headless.Start(utc: race.Start.AddHours(4));
        Calendar.UseShipped();
        PlayerStand.EnterMap(Run, "en", 40);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        return race;
    }

    [Test]
    public void WhoRanAsThePlayersFruitTakesAnotherAndNobodyElseChanges()
    {
        EnterMapDuringARace();
        Run.Until(() => Race.GetActivityStatus() == FruitRunActivityStatus.IsAcitve, 20, "the race");
        Race.GetEventUserData(true, null, null, false);
        Run.Until(() => Race.GetPlayerCount() == 7, 20, "a group");
        var before = Rivals();
        // The fruit to take is one that a rival holds now, so the choice is certain to clash.
        var (rival, fruit) = before.First();
        var isSettled = false;
        Race.SetPlayerSelectIndex(fruit, () => isSettled = true);
        Run.Until(() => isSettled, 20, "the server's answer");
        var after = Rivals();
        // Appending the player's new fruit to the rivals' shows in one check that the old holder
        // gave it up and that his new one clashes with nobody's.
        Assert.That(after.Values.Append(fruit), Is.Unique);
        Assert.That(after.Where(runner => runner.Key != rival), Is.EquivalentTo(before.Where(runner => runner.Key != rival)));

        static Dictionary<string, int> Rivals() => Race.playerDataList.Where(static runner => runner.id != Race.SelfPlayFabID).ToDictionary(static runner => runner.id!, static runner => runner.playerIndex);
    }

    [Test]
    public void TheRaceIsRunFromTheChoiceOfAFruitToThePodium()
    {
        var race = EnterMapDuringARace();
        Run.Until(() => IsOpen("ActivityNotificationPanel"), 30, "the notice");
        Run.Seconds(1);
        UIManager.ClosePanel("ActivityNotificationPanel");
        Run.Seconds(2);

        Race.isShowedIntroductionPanel = true;
        Race.ActivityUIIconBtnOnClick();
        Run.Until(() => IsOpen("FruitRunPanel") && UiInput.Enabled, 20, "the choice");
        Run.Seconds(1);
        Run.Tap("FruitRunPanel/BG/SelectPlayerPanel/Bg/Players/4");
        // The server does not hear of the fruit at first.
        Faults.Set("UpdateEventUserCharacterId", NetFault.Error, times: 1);
        Run.Tap("FruitRunPanel/BG/SelectPlayerPanel/Bg/ComformButton");
        // The sign-up must succeed with a full group of seven although the report of the fruit
        // failed; the failure shows in the flag checked below.
        Run.Until(() => Race.GetPlayerCount() == 7 && Race.IsHaveCharacterId(), 20, "the sign-up");
        Run.Seconds(4);
        Assert.That(PlayerRuntimeData.GetReportPlayerIndexSucceed(), Is.False);
        Run.Tap("FruitRunPanel/BG/CloseButton");

        Race.AddSelfScore(1);
        Run.Seconds(0.1);
        // The unsent fruit has to survive the restart, for the next wait expects it to be reported
        // without another tap.
        KillAndComeBack(TimeSpan.FromHours(5));
        Run.Until(() => PlayerRuntimeData.GetReportPlayerIndexSucceed(), 20, "the fruit to be told");
        Run.Until(() => Race.GetSelfRank() > 1, 20, "the others to run ahead");
        Race.AddSelfScore(100_000);
        Run.Seconds(0.1);
        // Index 4 is the fruit tapped in the panel, now found on the runner in first place.
        Assert.That((Race.GetSelfRank(), Race.GetPlayerDataByRank(1)!.playerIndex), Is.EqualTo((1, 4)));

        // The distance is measured from the present clock, so the game comes back one hour after
        // the end however long the steps before took.
        KillAndComeBack(race.End.AddHours(1) - Clock.DeviceUtc);
        Run.Until(() => Race.GetActivityStatus() == FruitRunActivityStatus.IsCanGetReward, 20, "the result");
        Race.ActivityUIIconBtnOnClick();
        Run.Until(() => IsOpen("FruitRunPanel") && UiInput.Enabled, 20, "the podium");
        Run.Seconds(3);
        var view = World.First<FruitRunViewMgr>()!;
        Assert.That(World.First<FruitRunResultUiCtr>()!.userNameTextList.TrueForAll(static name => name.Plain), "tags in names do not count");
        Assert.That(view.pops.Where(static one => one.LocalScale.X == 1).Select(static one => one.Child("ScoreText")!.Get<Label>()!.Text),
            Is.EquivalentTo(Race.playerDataList.Select(static runner => $"{runner.score}m")), "how far everybody came");
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Run.Tap("FruitRunPanel/BG/ResultPanel/Result/ClaimButton");
        Run.Seconds(1);
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Race.EActivityStatus), Is.EqualTo((50, FruitRunActivityStatus.IsJustShow)));
        // A restart after the claim must leave the gain at 50, not 100.
        KillAndComeBack(TimeSpan.FromHours(2));
        Run.Seconds(5);
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Race.GetActivityStatus()), Is.EqualTo((50, FruitRunActivityStatus.IsJustShow)));
        KillAndComeBack(TimeSpan.FromDays(3));
        Run.Seconds(5);
        Assert.That(Race.GetActivityStatus(), Is.EqualTo(FruitRunActivityStatus.None));
    }
}
