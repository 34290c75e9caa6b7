namespace Tobrellan.Game;

[Pending]
public partial class DrinkInTurnAniCtrl : Component
{
    public void StopWaterSound() { }
}
