namespace Tobrellan.Game;

[Pending]
public partial class BangkokSunsetTomYumBurn : Component
{
    public void OnReset() { }
}
