/*
 * Brings a player back to the map in several situations and records which panels open without
 * being asked for. A test presets save data, returns by way of Win or EnterMap, and hands the
 * panel names it cares about to Notices, which plays twenty seconds and answers in order of
 * appearance. What one return shows is used up in the save, so repeated calls within a test build
 * on each other.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Tests.Game.Map;

/// <summary>What the map opens by itself when the player comes back.</summary>
public class NoticeTests : MapTest
{
    /// <summary>The panels in the order in which they come, each sent away by Esc.</summary>
    List<string> Notices(params string[] panels)
    {
        List<string> seen = [];
        for (var second = 0; second < 20; second++)
        {
            Run.Seconds(1);
            // Esc is pressed only when input is on and a panel is open to take it; a second
            // without either is just passed over.
            if (!UiInput.Enabled || MultiPanelCtrl.Instance.GetPanelShowListCount() == 0)
                continue;
            // Except keeps a panel that is still open a second later from being listed twice. A
            // panel outside the list is closed by Esc as well but leaves no name.
            seen.AddRange(panels.Where(IsOpen).Except(seen));
            Run.Key(Key.Escape);
        }
        return seen;
    }

    void Win(int level)
    {
        MapStand.Cook(Run, level);
        MapStand.Win(Run);
        MapStand.Return(Run);
    }

    [Test]
    public void SignInTasksAndRatingComeInTurnOnlyOnceAndLeaveTheNextLevelItsPlace()
    {
        string[] panels = ["RemindToLogFaceBookPanel", "DailyTaskDialog", "RateDialog"];
        PlayerStand.Start(Run, reached: 22);
        Global.AutoOpenDailyTaskDialog = true;
        PlayerRuntimeData.SetAutoOpenRateUs(RateUsType.ContinuousOnline, false);
        Win(22);
        // The rating has to wait although it is due: the first return gives the first two panels,
        // the second gives the third, and the third return gives none.
        Assert.That(Notices(panels), Is.EqualTo(panels[..2]));

        Win(22);
        Assert.That(Notices(panels), Is.EqualTo(panels[2..]));

        Win(22);
        Assert.That(Notices(panels), Is.Empty);
    }

    [Test]
    public void WhoComesEveryDayIsRemindedOfSigningInOnceAWeek()
    {
        PlayerStand.Start(Run, reached: 22);
        List<int> days = [];
        // Nine days reach past the second reminder on day 7, so that day 8 shows the pause
        // starting again.
        for (var day = 0; day < 9; day++)
        {
            Run.Travel(TimeSpan.FromDays(1));
            EnterMap();
            if (Notices("RemindToLogFaceBookPanel").Count > 0)
                days.Add(day);
        }
        Assert.That(days, Is.EqualTo(new[] { 0, 7 }));
    }

    [Test]
    public void TheFirstWinInANewCityAsksForARatingButNobodyIsAskedTwiceADay()
    {
        PlayerStand.EnterMap(Run, "en", 1, city: 2);
        Win(1);
        Assert.That(Notices("RateDialog"), Has.Count.EqualTo(1));

        // A fresh reason is set, so an empty list can only come from the daily limit.
        PlayerRuntimeData.SetAutoOpenRateUs(RateUsType.ContinuousOnline, false);
        Win(1);
        Assert.That(Notices("RateDialog"), Is.Empty);
    }

    [Test]
    public void AGoodContestAsksForARatingUnlessThePlayerHasGivenOne([Values] bool hasRated)
    {
        PlayerStand.EnterMap(Run, "en", 12);
        if (hasRated)
            PlayerRuntimeData.SetHaveRateUs();
        RateDialog.AskWhenFree(RateUsType.TournamentPlayerRank);
        Run.Seconds(1);
        Assert.That(IsOpen("RateDialog"), Is.Not.EqualTo(hasRated));
    }

    [Test]
    public void AReasonThatStillWaitsIsForgottenOnceThePlayerHasRated([Values] bool inSettings)
    {
        PlayerStand.Start(Run, reached: 12);
        PlayerRuntimeData.SetAutoOpenRateUs(RateUsType.ContinuousOnline, false);
        if (inSettings)
            PlayerRuntimeData.SetCanAutoRateUs(128);
        else
            PlayerRuntimeData.SetHaveRateUs();
        Assert.That(Global.CheckIsCanAutoShowRateUs(), Is.False);
    }
}
