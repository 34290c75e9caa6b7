/*
 * Gives the bubble six places around the middle, mirrored left and right.
 */
namespace Tobrellan.Game;

public sealed class WestworldMapVipBubble : FestivalMapVipBubble
{
    public override List<Vector3> position { get; } = [new(160, 190, 0), new(-160, 190, 0), new(160, -210, 0), new(-160, -210, 0), new(230, 0, 0), new(-230, 0, 0)];
}
