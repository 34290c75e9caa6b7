/*
 * Pairs an item id with a count, both kept as given.
 */
namespace Tobrellan.Game;

public class RewardItemInfo
{
    public int id;
    public int count;

    public RewardItemInfo(int _id, int _count)
    {
        id = _id;
        count = _count;
    }
}
