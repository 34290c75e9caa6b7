/*
 * Plays a guild week by taps in the headless game: the player founds a guild, leaves it, joins
 * another, then signs in on seven days and plays levels while the cup is active. The clock is
 * first set to 2.5 days before a cup's start, so its phases pass inside the loop. Each day begins
 * with a restart, after which EnterGuild has to reopen the panel that the other steps tap.
 * WinLevel closes that panel and goes off to the kitchen, so it comes after the sign-in.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.GuildTournamentSystem;
using Tobrellan.Services;
using Tobrellan.Tests.Services;
using Phase = Tobrellan.Game.GuildTournamentSystem.ActivityStatus;

namespace Tobrellan.Tests.Game.Guild;

/// <summary>A player who only taps, from the first guild to the cup's chest.</summary>
public class GuildWeekTests : ServiceTest
{
    static GuildManager Guild => GuildManager.Instance;
    static GuildMainPanel Panel => UIManager.GetExistencePanelByName<GuildMainPanel>(Common.GuildMainPanel)!;
    /// <summary>
    /// Being open is not enough: a tap has to find the animation finished, the busy panel gone and
    /// input on. A missing panel fails the pattern and gives false, so this can be polled before
    /// the panel exists.
    /// </summary>
    static bool IsPanelReady => UIManager.GetExistencePanelByName<GuildMainPanel>(Common.GuildMainPanel) is { IsOpened: true, IsAnimationing: false } && !IsOpen(Common.BusyPanel) && UiInput.Enabled;

    [Test]
    public void APlayerFoundsAGuildJoinsAnotherAndLivesThroughAWeekWithACup()
    {
        Calendar.UseShipped();
        PlayerStand.Start(Run, reached: 25);
        PlayerRuntimeData.PlayerLocalName("Mia", false);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        // Searching from four days ahead leaves room for the 2.5 days taken off below: a cup
        // starting exactly then makes a journey of 1.5 days forward.
        var cup = Calendar.Row("GuildTournament")!.Next(Clock.DeviceUtc.AddDays(4));
        Run.Travel(cup.Start.AddDays(-2.5) - Clock.DeviceUtc);
        EnterMap();

        EnterGuild();
        Panel.creatItem.attributeItem.inputNameIpt.Text = "Salty Spoons";
        Run.Frames(2);
        Tap(Panel.creatItem.buttonCreatBtn.Object);
        Run.Until(() => Guild.DataGuild.PlayerStatus == GuildPlayerStatus.Leader && IsPanelReady, 10, "a guild of his own");
        Leave();
        Join();

        var (signedIn, wins) = (0, 0);
        for (var day = 0; day < 7; day++)
        {
            KillAndComeBack(TimeSpan.FromDays(1));
            EnterGuild();
            Tap(Panel.guildSignTge.Object);
            Run.Until(() => Panel.guildSignPage.signs[0].SignBtn.Usable && UiInput.Enabled, 10, "today's pot");
            Run.Seconds(1);
            Tap(Panel.guildSignPage.signs[0].SignBtn.Object);
            // The score has to be 1 on each of the seven days, so it must start again daily; a
            // running sum would stand at 2 on the second day and the wait would fail.
            Run.Until(() => Guild.GuildSignData.score == 1, 10, "a place in the pot");
            RewardsStand.TapAway(Run);
            Run.Seconds(1);
            signedIn++;
            if (GuildTournamentManager.Instance.ActivityStatus == Phase.Active)
                wins += WinLevel(day) ? 1 : 0;
            if (GuildTournamentManager.Instance.ActivityStatus == Phase.Reward)
                TakeReward();
        }
        // One win is enough, as the calendar decides how many days are playable. A cup still in
        // Active or Reward fails here.
        Assert.That((signedIn, wins > 0, GuildTournamentManager.Instance.ActivityStatus is Phase.Show or Phase.None), Is.EqualTo((7, true, true)));
    }

    void EnterGuild()
    {
        PlayerStand.HearTheNews();
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(false);
        Run.Seconds(2);
        // ToList takes a copy first, because closing a panel may change the dictionary being
        // walked.
        foreach (var panel in UIManager.WinDic.Values.Where(static panel => panel.Live() is { IsOpened: true, CloseBtn: not null }).ToList())
            panel.Close();
        Run.Until(() => MapIsFree, 30, "a quiet map");
        Tap(UIManager.GetExistencePanelByName<MenuPanel>(Common.MenuPanel)!.GuildBtn!.Object);
        Run.Until(() => IsPanelReady, 10, "the guild's panel");
    }

    void Leave()
    {
        Tap(Panel.Logo_Item.Object);
        Run.Until(() => IsOpen(Common.GuildViewPanel) && View.buttonQuitBtn.Object.ShownInTree && UiInput.Enabled, 10, "his guild");
        Run.Seconds(1);
        Tap(View.buttonQuitBtn.Object);
        Run.Until(() => IsOpen(Common.GuildConfirmPanel) && UiInput.Enabled, 10, "the question");
        Run.Seconds(1);
        Tap(UIManager.GetExistencePanelByName<GuildConfirmPanel>(Common.GuildConfirmPanel)!.dialogConfirmBtn.Object);
        // Join taps the main panel next, so the wait covers both the cleared guild ID and the
        // panel's return.
        Run.Until(() => PlayerRuntimeData.GetGuildID() == -1 && IsPanelReady, 10, "the way out");
    }

    static GuildViewPanel View => UIManager.GetExistencePanelByName<GuildViewPanel>(Common.GuildViewPanel)!;

    void Join()
    {
        Run.Seconds(1);
        Tap(Panel.joinTge.Object);
        Run.Until(() => Open() is not null, 10, "an open guild");
        Run.Seconds(1);
        Tap(Open()!.buttonJoinBtn.Object);
        Run.Until(() => Guild.DataGuild.PlayerStatus == GuildPlayerStatus.Member && IsPanelReady, 10, "a place");

        // Looks the rows up afresh at each call, so it serves both as the condition to wait for
        // and to fetch the row to tap; null means that no row can be joined yet.
        static GuildJoinInfo? Open()
        {
            var rows = new List<GuildJoinInfo>();
            Panel.joinItem.Object.AllBelow(rows);
            return rows.Find(static row => row.Object.ShownInTree && row.buttonJoinTxt.Text == "Join" && row.buttonJoinBtn.Usable);
        }
    }

    bool WinLevel(int seed)
    {
        Panel.Close();
        Run.Seconds(2);
        new Traveller(Run, null, []).GoToKitchen();
        new LevelBot(Run, seed, 1).Play();
        Run.Seconds(8);
        // A won level that leaves the cup's score at zero returns false.
        return GameModeBase.GameWin && PlayerRuntimeData.GetGuildTournamentPlayerActivityScore() > 0;
    }

    void TakeReward()
    {
        Tap(Panel.tournamentTge.Object);
        Run.Until(() => UIManager.CheckPanelOpeningByName("GuildTournamentReward"), 10, "the reward");
        // Taps the middle of the screen once a second until the phase moves on. The limit of 20
        // ends a reward that hangs, and the test's last assertion then reports it.
        for (var tap = 0; tap < 20 && GuildTournamentManager.Instance.ActivityStatus == Phase.Reward; tap++)
        {
            Run.Seconds(1);
            Run.Tap(Screen.Size / 2);
        }
    }
}
