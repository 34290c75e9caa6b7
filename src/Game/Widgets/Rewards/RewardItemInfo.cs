namespace Tobrellan.Game;

/// <summary>A prop and how many of it; -1 where that is not known.</summary>
public class RewardItemInfo(int _id, int _count = -1)
{
    public int id = _id;
    public int count = _count;
}
