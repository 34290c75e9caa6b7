namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildLogoItem : Component
{
    public void Refresh(int logoID) { }
}
