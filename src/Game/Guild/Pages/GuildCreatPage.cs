namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildCreatPage : Component
{
    public void Init() { }
    public void MessageRegister() { }
    public void MessageRemove() { }
}
