/*
 * Shows the final order of the guilds, with planks between the rows that name the league of the
 * next round. BuildResult fills the rows, asks Planks where each plank belongs and sets them among
 * the rows, and ShowOwnResult then scrolls to the own guild. Rows and planks share one content
 * object, so their positions in it depend on each other.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

// The guilds when it is over, divided by the leagues in which they will play next.
public partial class GuildTournamentPage
{
    /// <summary>
    /// Planks are kept and hidden by ResultReset; a new one is loaded only when a result needs more
    /// than before.
    /// </summary>
    readonly List<GuildTournamentPagePlank> resultPlankList = [];

    public void ResultReset()
    {
        resultList.Reset();
        resultPlankList.ForEach(static plank => plank.Object.Shown = false);
        ResultStatus(false);
    }

    /// <summary>The chest of the own guild.</summary>
    public SceneObject? Result_GetSelfBoxTransform() => resultList.Own?.Get<GuildTournamentPageGuild>()!.GetBoxTransform();

    public void Result_GuildItemSetup() => WhenReady("GuildTournamentPage_Result_GuildItemSetup", BuildResult,
        () => resultList.ShowFailure(Tournament.ActivityStatus == ActivityStatus.Reward ? NoResultText : FailureText));

    void BuildResult()
    {
        if (!Fill(resultList))
            return;
        resultList.Banner!.Shown = true;
        var planks = Planks(Group, PlayerRuntimeData.GetGuildTournamentPlayerLeagueRank());
        foreach (var (number, (place, league)) in planks.Index())
        {
            if (number == resultPlankList.Count)
                resultPlankList.Add(AssetsManager.LoadInstance(GuildTournamentDefine.Define_Prefab_Page_Plank, resultList.Content)!.Get<GuildTournamentPagePlank>()!);
            var plank = resultPlankList[number];
            plank.Object.Shown = true;
            // The planks already set push the rows down by one each. Planks before rows 0, 2 and 5
            // therefore get the indexes 0, 3 and 7.
            plank.Object.Index = place + number;
            plank.Refresh(league);
        }
        Layout.Now(resultList.Content);
        After(0, nameof(ShowOwnResult));
    }

    void ShowOwnResult()
    {
        resultList.ScrollTo(resultList.PositionOf(resultList.SelfIndex));
        Result_HangPositionRefresh();
    }

    /// <summary>Which league's plank stands before which row. A guild without points does not rise.</summary>
    public static List<(int Place, int League)> Planks(GuildTournamentGuildsServer group, int league)
    {
        var guilds = group.GuildList;
        // In the highest league upper equals league, and in league 1 lower equals league, so the
        // plank for that move is left out below.
        var (upper, lower) = (Math.Clamp(league + 1, 1, GuildTournamentDefine.Define_LeagualevelMax), Math.Clamp(league - 1, 1, GuildTournamentDefine.Define_LeagualevelMax));
        // The list must not be empty here; BuildResult makes sure of it by leaving when Fill
        // returns false.
        var planks = new List<(int Place, int League)> { (0, guilds[0].TournamentScore > 0 ? upper : league) };
        // In league 2, if rows 0 and 1 rise with points and only row 4 falls, the result is (0,
        // 3), (2, 2), (4, 1). A row gets one plank at most.
        for (var place = 1; place < guilds.Count; place++)
        {
            var lowest = planks[^1].League;
            if (lowest == upper && upper != league)
            {
                if (guilds[place].TournamentScore <= 0 || !group.Rises(place))
                    planks.Add((place, league));
            }
            else if (lowest == league && lower != league && group.Falls(place))
            {
                planks.Add((place, lower));
            }
        }
        return planks;
    }
}
