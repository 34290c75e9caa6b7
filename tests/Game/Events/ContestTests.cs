using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;
using Tobrellan.Tests.Services;

namespace Tobrellan.Tests.Game.Events;

/// <summary>Ranked events as a player lives them, with the shipped calendar.</summary>
public class ContestTests : ServiceTest
{
    static GoldenHatActivity Hat => GoldenHatActivity.Instance;

    static CalendarRun Next(string row) => Calendar.Row(row)!.Next(Clock.DeviceUtc);

    /// <summary>On the map, some hours after a run has begun.</summary>
    CalendarRun Come(string row, int reached, int city = 1)
    {
        Calendar.UseShipped();
        var run = Next(row);
        Run = Headless.Start(utc: run.Start.AddHours(4));
        Calendar.UseShipped();
        PlayerStand.EnterMap(Run, "en", reached, city);
        return run;
    }

    void TapWhenThere(string place)
    {
        Run.Until(() => World.Find(place) is { ShownInTree: true } && UiInput.Enabled, 20, place);
        Run.Seconds(0.6);
        Run.Tap(Headless.PlaceOf(place));
    }

    /// <summary>Signs up on the notice, where the player is asked for his name first.</summary>
    void SignUpOnNotice(string board)
    {
        TapWhenThere("Normal/ContinueBtn");
        Run.Until(() => IsOpen("ModifyNameDialog") && UiInput.Enabled, 20, "the name dialog");
        Run.Seconds(1);
        Run.Type("Mia");
        Run.Tap("ModifyNameDialog/BG/EnterBtn");
        Run.Until(() => !IsOpen("ModifyNameDialog"), 20, "the name");
        TapWhenThere("Normal/ContinueBtn");
        Await(() => IsOpen(board), "the board");
        Run.Seconds(3);
    }

    /// <summary>Offers and the season that come first are closed.</summary>
    void Await(Func<bool> test, string what)
    {
        for (var seconds = 0; !test(); seconds++)
        {
            Assert.That(seconds, Is.LessThan(30), $"{what}; open are {string.Join(' ', UIManager.WinDic.Where(panel => panel.Value.IsOpened).Select(panel => panel.Key))}");
            foreach (var offer in UIManager.WinDic.Values.Where(panel => panel.IsOpened && (panel.Name == "NoticeGiftDialog" || panel.Name.StartsWith("BattlePass"))).ToArray())
                offer.OnBackKey();
            Run.Seconds(1);
        }
    }

    /// <summary>After a kill, on a day whose gift has been taken.</summary>
    void ComeBack(TimeSpan later)
    {
        PlayerRuntimeData.PlayerLastLoginReward(Global.GetLocalTime() + later);
        PlayerRuntimeData.Save();
        Run.Seconds(1);
        KillAndComeBack(later);
    }

    [Test]
    public void TheGoldenHatIsLivedFromNoticeToReward()
    {
        var run = Come("GoldenHat", reached: 25);
        SignUpOnNotice("ScoreRankDialog");
        Assert.That((Hat.EActivityStatus, World.First<RankBoard>()!.Rows.Count), Is.EqualTo((EventActivityStatus.IsAcitve, 30)));
        Run.Tap("ScoreRankDialog/BG/BackRight/CloseBtn");
        Run.Seconds(2);

        Assert.That(new Traveller(Run, null, [], 1).GoToKitchen());
        new LevelBot(Run, 1, 1).Play(300);
        Run.Until(() => IsOpen("GoldenHatGetScoreAnimPanel"), 20, "the points");
        TapWhenThere("GoldenHatGetScoreAnimPanel/ContinueTxt");
        Run.Until(() => IsOpen("GameWinPanel"), 20, "the win panel");
        Assert.That((Hat.GetSelfScore(), Hat.GetActivityFirstWinCount()), Is.EqualTo((100, 1)));

        // Nobody else plays better than a thousand first tries.
        Hat.TempSelfScore = 100_000;
        Hat.UpdateUserEventScore();
        Run.Seconds(1);
        Faults.Set("GrantEventUserRewards", NetFault.Error, times: 4);
        ComeBack(run.End.AddHours(1) - Clock.DeviceUtc);
        Await(() => World.First<EventGetRewardPanel>() is not null, "the result");
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Run.Seconds(2);
        Run.Tap(Screen.Size / 2);
        Run.Seconds(1);
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Hat.EActivityStatus), Is.EqualTo((60, EventActivityStatus.IsJustShow)));
        for (var again = 0; again < 2; again++)
        {
            ComeBack(TimeSpan.FromHours(2));
            Run.Seconds(8);
            Assert.That((World.First<EventGetRewardPanel>(), PlayerRuntimeData.PlayerDiamons() - diamonds), Is.EqualTo(((EventGetRewardPanel?)null, 60)));
        }
        ComeBack(TimeSpan.FromDays(2));
        Run.Seconds(3);
        Assert.That((Hat.EActivityStatus, Hat.RankedGroup.Count), Is.EqualTo((EventActivityStatus.None, 0)));
    }
}
