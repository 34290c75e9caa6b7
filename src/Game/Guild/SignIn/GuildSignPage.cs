namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildSignPage : Component
{
    public void Init() { }
    public void Open() { }
    public void Close() { }
}
