namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildMemberPage : Component
{
    public void Init() { }
    public void Open() { }
    public void Close() { }
}
