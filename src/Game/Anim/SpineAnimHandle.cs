/*
 * Stores a list of animation names with an index into it, a gap time and a random-play switch.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SpineAnimHandle : Component
{
    public bool IsRandomPlay;
    public float gapTime;
    public List<string> animNames = [];
    public int animIndex;

    public void SwitchNextAnimation() { }
    public void SwitchAnimation(int idx) { }
}
