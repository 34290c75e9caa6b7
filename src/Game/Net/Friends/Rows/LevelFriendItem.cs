namespace Tobrellan.Game;

/// <summary>A plain ranking row, which does not mark the player's own.</summary>
public class LevelFriendItem : RankRow
{
    public void SetItemInfo(SceneObject ParentGo, int rank, DmPlayerStatistics stats) => Show(rank + 1, stats);
}
