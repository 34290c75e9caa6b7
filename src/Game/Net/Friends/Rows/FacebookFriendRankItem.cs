/*
 * Shows a player's statistics through the shared ranking row, then swaps its pictures when the row
 * is the player's own.
 */
namespace Tobrellan.Game;

/// <summary>A row of the friends' ranking.</summary>
public class FacebookFriendRankItem : RankRow
{
    public void SetItemInfo(SceneObject dialog, int index, DmPlayerStatistics statistics)
    {
        Show(index + 1, statistics);
        if (IsOwn)
            Wear(ScrollPictures + "LocalTotalBase.png", ScrollPictures + "LocalStarScoreBase.png");
    }
}
