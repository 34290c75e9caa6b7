namespace Tobrellan.Game;

[Pending]
public partial class WorldShipAniCtrl : Component
{
    public void ShipBeMove() { }
    public void ShipBeIdle() { }
    public void ShipAniEnd() { }
    public void ShipAniBegin() { }
}
