/*
 * Replaces the bubble's offsets; the order must stay, since side 1 reads index 0.
 */
namespace Tobrellan.Game;

public sealed class EasterMapVipBubble : FestivalMapVipBubble
{
    public override List<Vector3> position { get; } = [new(150, 210, 0), new(-140, 210, 0), new(150, -260, 0), new(-140, -260, 0), new(260, -30, 0), new(-250, -30, 0)];
}
