/*
 * Carries the path data for one starting shop; the list and both strings may be null.
 */
namespace Tobrellan.Game;

public class ShipPathItem
{
    public int WorldType { get; set; }
    public int StartShopID { get; set; }
    public List<PathItem>? Paths { get; set; }
    public string? LastPos { get; set; }
    public string? LastNormalizedTime { get; set; }
    public int LastAngleZ { get; set; }
}
