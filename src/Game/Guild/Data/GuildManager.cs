namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildManager : Singleton<GuildManager>
{
    public bool allowGuildSystemStart = true;
    public GuildData DataGuild = new();

    public void ServerGuildDataAcquisition() { }
    public void MainPanelOpen(GuildPanelMark mark) { }
    public void ResetData() { }

    // Red dots
    public bool RedPointCheckChatNewHelpRequest() => false;
    public bool RedPointCheckChatNewUserMessage() => false;
    public bool RedPointCheckMessageGetGuildInvitation() => false;
    public bool RedPointCheckMessageGetPlayerApplication() => false;
    public bool RedPointCheckTournamentGetNewActivity() => false;
    public bool RedPointCheckTournamentGetRewards() => false;

    // Messages about finished event maps
    public void ServerChatMapValentineComplete(Action? success = null, Action<int>? failure = null) { }
    public void ServerChatMapWildwestComplete(Action? success = null, Action<int>? failure = null) { }
    public void ServerChatMapWildwestPurchase(Action? success = null, Action<int>? failure = null) { }
    public void ServerChatMapEasterComplete(Action? success = null, Action<int>? failure = null) { }
    public void ServerChatMapEasterPurchase(Action? success = null, Action<int>? failure = null) { }
    public void ServerChatMapCandyLandComplete(Action? success = null, Action<int>? failure = null) { }
    public void ServerChatMapCandyLandPurchase(Action? success = null, Action<int>? failure = null) { }
    public void ServerChatActivityMapComplete(int restaurantId, Action? success = null, Action<int>? failure = null) { }
    public void ServerChatActivityMapPurchaseVip(int restaurantId, Action? success = null, Action<int>? failure = null) { }
}
