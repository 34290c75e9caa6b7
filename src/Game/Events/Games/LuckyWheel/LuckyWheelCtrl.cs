namespace Tobrellan.Game;

[Pending]
public partial class LuckyWheelCtrl : Component
{
    public void InitLuckyWheel() { }
}
