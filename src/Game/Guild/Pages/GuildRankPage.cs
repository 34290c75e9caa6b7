namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildRankPage : Component
{
    public void Init() { }
    public void Setup() { }
    public void Open() { }
    public void Close() { }
}
