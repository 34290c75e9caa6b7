namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildData
{
    public bool playerBeKickedOut;
}
