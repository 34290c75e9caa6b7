namespace Tobrellan.Game;

[Pending]
public partial class ShipMoveManager : Component
{
    public static ShipMoveManager? Instance;
    public bool IsStart;
}
