/*
 * Fills a reused row with the player at a given index and fetches his picture if the dialog has
 * not noted it yet. The dialog keeps the record of downloads, so rows that show the same player
 * share it. A picture may arrive after the row has moved on to someone else, so the callback
 * compares ids before it draws.
 */
namespace Tobrellan.Game;

/// <summary>A row of the leaderboard. It shows one player after another as the list scrolls.</summary>
public class LeaderBoardRankItem : RankRow
{
    const string Grounds = "Assets/CommonPanel/Texture/CommonPanel/Textures/";

    public bool isMySelf;

    LeaderBoardDialog? ParentDialog;

    public void SetItemInfo(SceneObject dialog, int index, DmPlayerStatistics statistics, bool isHaveMySelf)
    {
        ParentDialog = dialog.Get<LeaderBoardDialog>();
        // IsOwn reads entry, so it must be set before the next line, or the rank would be judged
        // by the player shown before.
        entry = statistics;
        // The player's own row gets -1, shown as "--", when isHaveMySelf is false; otherwise index
        // 4 gives rank 5.
        Show(IsOwn && !isHaveMySelf ? -1 : index + 1, statistics);
        checkItemBGImg();
        DownPlayerPic();
    }

    public void checkItemBGImg()
    {
        // isMySelf remembers which pictures the row wears, so sprites are loaded only when it
        // changes between own and other.
        if (isMySelf == IsOwn)
            return;
        isMySelf = IsOwn;
        if (isMySelf)
            Wear(Grounds + "list_back_self.png", ScrollPictures + "LocalStarScoreBase.png");
        else
            Wear(Grounds + "list_back_other.png", ScrollPictures + "FriendStarScoreBase.png");
    }

    public void checkPhotos()
    {
        SetPhotoToImage();
        DownPlayerPic();
    }

    public void DownPlayerPic()
    {
        if (isMySelf || ParentDialog.Live() is not { } dialog || dialog.checkPhotoDownLoadState(PlayFabID))
            return;
        // Noted before the download starts, so another row with this player does not ask for it
        // again.
        dialog.addFabIDToDownLoadDic(PlayFabID);
        Global.FBPFmanager.DownLoadSinglePlayerPic(entry, DownPlayerPicCallback);
    }

    public void DownPlayerPicCallback(DmPlayerStatistics statistics)
    {
        if (this.Live() is not null && statistics.PlayFabID == PlayFabID)
            SetPhotoToImage();
    }
}
