namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildJoinPage : Component
{
    public void Init() { }
    public void MessageRegister() { }
    public void MessageRemove() { }
}
