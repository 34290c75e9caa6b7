/*
 * Keeps the guild's member list as last set; null means none is held.
 */
namespace Tobrellan.Game.GuildSystem;

public class GuildMemberServer : DataLoadingAttribute<GuildMemberServer>
{
    public List<GuildPlayerAttribute>? DataMember { get; set; }

    public void SetValue(List<GuildPlayerAttribute>? members) => DataMember = members;
}
