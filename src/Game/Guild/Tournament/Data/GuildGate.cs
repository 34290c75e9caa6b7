using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>Tournaments and gifts are for members only.</summary>
public static class GuildGate
{
    const int GuildFunc = 13;

    /// <summary>Who has just been sent away keeps what waits for him until he has read of it.</summary>
    public static bool IsOpen => GuildManager.Instance.GetAllowGuildSystemStart()
        && UnOpenFuncManager.IsUnlock(GuildFunc, PlayerRuntimeData.CanSelectWorld(), PlayerRuntimeData.PlayerPassedMaxLevel(1)) == EUnOpenState.Normal
        && (PlayerRuntimeData.GetGuildID() != -1 || GuildManager.Instance.DataGuild.PlayerBeKickedOut);
}
