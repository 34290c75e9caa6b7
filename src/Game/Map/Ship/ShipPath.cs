/*
 * Wraps a list of ship paths, which is null until it is set.
 */
namespace Tobrellan.Game;

public class ShipPath
{
    public List<ShipPathItem>? ShipPaths { get; set; }
}
