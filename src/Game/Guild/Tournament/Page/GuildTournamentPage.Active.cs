/*
 * Builds the list of guilds while the tournament runs and replays to the player what has changed
 * since his last visit. Active_ListItemSetup waits for the data, BuildActive fills the rows, and
 * then a lesson or Active_ListActiveSetup takes over. The replay has a fixed order: the points
 * count up, the own row climbs, and Remember stores the new rank and score. PanelLastRank and
 * PanelLastScore hold what was last seen, so they must keep their old values until the replay is
 * done.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game.GuildTournamentSystem;

// The guilds while they play. What has changed since the player last looked is played to him.
public partial class GuildTournamentPage
{
    const int CityLesson = 2477, ListLesson = 2479;
    const int VictoryLesson = 2569, PlateLesson = 2570, CustomerLesson = 2571;
    /// <summary>
    /// A climb of three places takes 3 * 0.2 = 0.6 seconds.
    /// </summary>
    const double SecondsAPlace = 0.2;

    // From the template
    public Image activeBannerImg = null!, activeBannerLeagueImg = null!;
    public Label activeBannerLeagueTxt = null!, activeBannerDescriptionTxt = null!;

    static GuildTournamentGuildsServer Group => Tournament.DataGuild;

    GuildTournamentPageGuild? OwnRow => activeList.Own?.Get<GuildTournamentPageGuild>();

    /// <summary>
    /// Ranks count from 0 at the top, so a larger remembered rank means a climb, such as 5 before
    /// and 2 now. A remembered -1 is below every known index and gives no climb.
    /// </summary>
    bool HasRisen => Group.PanelLastRank > activeList.SelfIndex && activeList.SelfIndex >= 0;

    public void ActiveReset()
    {
        // A step still waiting or running would otherwise act on rows that the next filling may
        // give to other guilds.
        Cancel(nameof(Active_RiseAnimationBegin));
        Cancel(nameof(CountUp));
        Tweens.Kill(activeList);
        activeList.Reset();
        ActiveStatus(false);
    }

    public void Active_ListItemSetup() => WhenReady("GuildTournamentPage_Active_ListItemSetup", BuildActive, () => activeList.ShowFailure(FailureText));

    void BuildActive()
    {
        if (!Fill(activeList))
            return;
        // A group that was drawn anew can be smaller.
        Group.PanelLastRank = Math.Min(Group.PanelLastRank, Group.GuildList.Count - 1);
        ShowBanner();
        if (BeginnerGuideManager.IsTutorialOpening)
            Run(ShowAfterLesson());
        else
            ShowActive();
    }

    // The lesson on the map that led here is only just closing, and the next one builds on it.
    IEnumerator<Wait> ShowAfterLesson()
    {
        // Reset sets SelfIndex to -1, so the test after this wait skips the show if the list was
        // cleared meanwhile.
        yield return GuidedSteps.End;
        if (activeList.SelfIndex >= 0)
            ShowActive();
    }

    void ShowActive()
    {
        if (!Teach())
            Active_ListActiveSetup();
    }

    void ShowBanner()
    {
        var league = PlayerRuntimeData.GetGuildTournamentPlayerLeagueRank();
        activeList.Banner!.Shown = true;
        activeBannerImg.Sprite = TournamentPictures.Board(league);
        activeBannerLeagueImg.Sprite = TournamentPictures.Introduction(league);
        activeBannerLeagueTxt.Text = TournamentPictures.NameOf(league);
        activeBannerDescriptionTxt.Text = Tournament.ActivityAim switch
        {
            ActivityAim.Victory => Words.Of(200763),
            ActivityAim.Customer => Words.Of(200987),
            ActivityAim.Plate => Words.Of(200986),
            _ => "",
        };
    }

    /// <summary>True when a lesson takes the place of the show.</summary>
    bool Teach()
    {
        // The first lesson needs CityLesson finished and none of the three lessons on the aims.
        // Failing that, only a tutorial status of 1 still asks for a lesson.
        var isFirst = Tournament.ActivityStatus == ActivityStatus.Active && IsTaught(CityLesson) && !IsTaught(VictoryLesson) && !IsTaught(PlateLesson) && !IsTaught(CustomerLesson);
        if (!isFirst && PlayerRuntimeData.GetGuildTournamentActivityTutorialStatus() != 1)
            return false;
        int? lesson = Tournament.ActivityAim switch
        {
            ActivityAim.Victory => isFirst ? VictoryLesson : 2564,
            ActivityAim.Customer => isFirst ? CustomerLesson : 2568,
            ActivityAim.Plate => isFirst ? PlateLesson : 2566,
            _ => null,
        };
        if (lesson is null)
            return false;
        activeList.ScrollTo(activeList.PositionOf(activeList.SelfIndex));
        Active_HangPositionRefresh();
        // The player sees this place behind the lesson: from here he climbs at his next visit.
        if (Group.PanelLastRank < 0)
            Remember();
        // On the first visit ListLesson follows 0.1 seconds after the lesson on the aim, and
        // EndLessons waits for that second one.
        Check(lesson.Value, isFirst ? () => After(0.1, () => Check(ListLesson, EndLessons)) : EndLessons);
        // Where no lessons are given, the page shows itself as always.
        return BeginnerGuideManager.IsTutorialOpening;

        static bool IsTaught(int step) => PlayerRuntimeData.IsOptionalBegginerGuideFinished(step);
        static void Check(int lesson, Action done) => BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, lesson, null, done);
    }

    /// <summary>
    /// Teach looks for status 1, so 2 ends the lessons that depend on it.
    /// </summary>
    static void EndLessons() => PlayerRuntimeData.SetGuildTournamentActivityTutorialStatus(2);

    // What has changed

    public void Active_ListActiveSetup()
    {
        // After a climb the list starts at the old place, because PrepareRise moves the own row's
        // window there.
        activeList.ScrollTo(activeList.PositionOf(HasRisen ? Group.PanelLastRank : activeList.SelfIndex));
        After(0, nameof(Active_HangPositionRefresh));
        if (OwnRow is not { } own)
            return;
        var hasGained = Group.PanelLastScore >= 0 && Group.PanelLastScore < own.dataInfo!.TournamentScore;
        if (HasRisen)
            PrepareRise(own);
        if (!hasGained)
        {
            // Without new points there is nothing to count, but FinishCount still plays a climb if
            // there was one.
            FinishCount();
            return;
        }
        activeList.Scroll.Enabled = false;
        // Fill has already written the new score, so the old one is put back as the start of the
        // count.
        own.ScoreRefresh(Group.PanelLastScore);
        After(0.3, nameof(CountUp));
    }

    void CountUp() => OwnRow?.ScoreAnimation(FinishCount);

    void PrepareRise(GuildTournamentPageGuild own)
    {
        // With rank 5 before and 2 now, rows 3, 4 and 5 move up one step and the own row moves
        // down three, which shows the old order. BuildActive has limited PanelLastRank to the last
        // guild, so these rows exist.
        for (var place = activeList.SelfIndex + 1; place <= Group.PanelLastRank; place++)
            activeList.Rows[place].Get<GuildTournamentPageGuild>()!.MoveOther();
        own.MovePlayer(Group.PanelLastRank - activeList.SelfIndex);
    }

    void FinishCount()
    {
        if (HasRisen)
        {
            activeList.Scroll.Enabled = false;
            After(0.5, nameof(Active_RiseAnimationBegin));
            return;
        }
        Remember();
    }

    /// <summary>
    /// Storing the rank turns HasRisen false, so a call before the climb would drop it. This is
    /// also where scrolling comes back after a replay.
    /// </summary>
    void Remember()
    {
        activeList.Scroll.Enabled = true;
        if (OwnRow is { } own)
            (Group.PanelLastRank, Group.PanelLastScore) = (activeList.SelfIndex, own.dataInfo!.TournamentScore);
    }

    public void Active_RiseAnimationBegin()
    {
        if (OwnRow is null)
            return;
        activeList.Scroll.Enabled = false;
        var seconds = (Group.PanelLastRank - activeList.SelfIndex) * SecondsAPlace;
        // Time and easing are those of the own row's move, so the list and the row travel
        // together.
        Tweens.Value(activeList.Scroll.Position.Y, activeList.PositionOf(activeList.SelfIndex), seconds, activeList.ScrollTo).Ease(Ease.InOutCubic).Owner(activeList);
        activeList.Hang(HangingStatus.Middle);
        MessageManager.Instance.DispatchMessage("GuildTournamentInfo", "Other_Return");
        MessageManager.Instance.DispatchMessage<float, Action>("GuildTournamentInfo", "Player_Return", (float)seconds, Remember);
    }

    public static float Active_VerticalNormalizedPosition(GuildTournamentList list, int index) => list.PositionOf(index);
}
