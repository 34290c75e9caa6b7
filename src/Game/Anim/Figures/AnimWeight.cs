namespace Tobrellan.Game;

[Copied]
public class AnimWeight
{
    public int index;
    public float weight = 0.5f;
}
