/*
 * Adds a delay range to TouchAnimBase, 0 to 2 by default.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SpineAnimRandomDelay : TouchAnimBase
{
    public float MinDelay;
    public float MaxDelay = 2;
}
