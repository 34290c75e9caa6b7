/*
 * Takes a request for guild data and returns without effect.
 */
namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildManager : Singleton<GuildManager>
{
    public void ServerGuildDataAcquisition() { }
}
