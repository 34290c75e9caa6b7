namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildMessagePage : Component
{
    public void Init() { }
    public void Setup() { }
    public void Open() { }
    public void Refresh() { }
    public void Close() { }
}
