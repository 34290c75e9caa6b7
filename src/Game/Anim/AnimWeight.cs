/*
 * Plain data: an index with a weight, one half unless set.
 */
namespace Tobrellan.Game;

public class AnimWeight
{
    public int index;
    public float weight = 0.5f;
}
