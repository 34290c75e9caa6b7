/*
 * Keeps the gap time for text shown character by character, 0 at first.
 */
namespace Tobrellan.Game;

[Pending]
public partial class TextDisplayEffectPerChar : Component
{
    public float gapTime;

    public void PlayDisplayEffect(float charGapTime) { }
}
