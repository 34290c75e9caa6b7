/*
 * One leg of a ship's way, read from JSON; ShipMoveManager turns its strings into numbers.
 */
namespace Tobrellan.Game;

public class PathItem
{
    public int ID { get; set; }
    public string? OriginPos { get; set; }
    public int OriginAngleZ { get; set; }
    public string? OriginNormalizedTime { get; set; }
    public string? Path { get; set; }
}
