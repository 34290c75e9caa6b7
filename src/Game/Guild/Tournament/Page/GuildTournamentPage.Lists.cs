/*
 * Fills the list of the own guild's members and holds the steps shared with the lists of guilds.
 * WhenReady looks at the loading status and builds now, builds later or shows the failure, while
 * IfHere drops the call if the page is no longer visible. Both ways of filling follow one order:
 * update the own entry, sort, then look up its index and fill the rows.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

// The members of the own guild, and what all three lists have in common.
public partial class GuildTournamentPage
{
    // From the template
    public GuildTournamentList activeList = null!, resultList = null!, playerList = null!;

    /// <summary>
    /// This and the next two are handed to MarkGuild and MarkPlayer, which call them with the state
    /// of the tab.
    /// </summary>
    public void ActiveStatus(bool isOn) => activeList.Object.Shown = isOn;
    public void ResultStatus(bool isOn) => resultList.Object.Shown = isOn;
    public void PlayerStatus(bool isOn) => playerList.Object.Shown = isOn;

    public void Active_TipsLoadImageRefresh(bool isOn) => activeList.SetLoading(isOn);
    public void Result_TipsLoadImageRefresh(bool isOn) => resultList.SetLoading(isOn);
    public void Player_TipsLoadImageRefresh(bool isOn) => playerList.SetLoading(isOn);

    public void PlayerReset()
    {
        playerList.Reset();
        PlayerStatus(false);
    }

    public void Player_ListItemSetup() => WhenReady("GuildTournamentPage_Player_ListItemSetup", BuildPlayers, FailPlayers);

    void WhenReady(string key, Action build, Action fail)
    {
        // While data is loading, the check in IfHere runs when the answer comes, not when the
        // callback is registered, so a page closed in between is left alone.
        switch (Tournament.DataLine.Status)
        {
            case DataLoadingStatus.Loading:
                Tournament.DataLine.SetSuccessAction(() => IfHere(build), key);
                Tournament.DataLine.SetFailureAction(() => IfHere(fail), key);
                break;
            case DataLoadingStatus.Success:
                IfHere(build);
                break;
            default:
                IfHere(fail);
                break;
        }
    }

    void IfHere(Action act)
    {
        if (!HasGone)
            act();
    }

    void BuildPlayers()
    {
        playerList.SetLoading(false);
        var players = Tournament.DataPlayer.PlayerAttributeList;
        if (players.Count == 0)
            return;
        GuildTournamentHandle.RoleListUpdateSelf(players);
        GuildTournamentHandle.RoleListSort(players);
        // The index is looked up after the sort, which can move the entry. If the player is
        // missing it is -1, and Fill logs an error and pins no row.
        playerList.Fill(players.Count, players.FindIndex(static player => player.UID == Global.FBPFmanager.GetLocalPlayFabID()));
        playerList.ScrollTo(1);
        After(0, nameof(Player_HangPositionRefresh));
    }

    // The player at least knows himself.
    void FailPlayers()
    {
        playerList.ShowFailure(FailureText);
        // The pinned row is filled with place -1, as there is no list to rank him in. With no rows
        // filled Own is null, so scrolling does not hide it again.
        playerList.HangItem.Get<GuildTournamentPagePlayer>()!.Refresh(-1, GuildTournamentHandle.RoleCreatSelf());
        playerList.Hang(HangingStatus.Above);
    }

    public void Active_HangPositionRefresh() => activeList.PlaceHangItem();
    public void Result_HangPositionRefresh() => resultList.PlaceHangItem();
    public void Player_HangPositionRefresh() => playerList.PlaceHangItem();

    /// <summary>The guilds in their order; false when there are none.</summary>
    static bool Fill(GuildTournamentList list)
    {
        list.SetLoading(false);
        var guilds = Tournament.DataGuild.GuildList;
        if (guilds.Count == 0)
            return false;
        GuildTournamentHandle.InfoListUpdateSelf(guilds);
        // Rows read GuildList by their place, so the sort must come before the rows are filled.
        GuildTournamentHandle.InfoListSort(guilds);
        list.Fill(guilds.Count, guilds.FindIndex(static guild => guild.GID == PlayerRuntimeData.GetGuildID()));
        return true;
    }
}
