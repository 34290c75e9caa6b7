/*
 * Builds the chosen board and keeps the player's own place in view. InitRankItem gathers and sorts
 * the entries, and InitItems hands their count to the scroll list, which fills its rows through
 * UpdateLeaderBoardItem. As the list moves, ValueChanged pins a separate copy of the player's row
 * to an edge or hides it. CurWindowType tells which board the entries belong to; setting it to
 * ELBWT_None makes the next InitRankItem build anew.
 */
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.ELeaderBoardWindowType;

namespace Tobrellan.Game;

// The rows, of which only those in sight exist, and the player's own, which stays at the edge when it scrolls out of sight.
public partial class LeaderBoardDialog
{
    const float ShowRowValue = 5.75f;   // rows in sight
    const float fixValue = 0.05f;

    // From the template
    public ScrollList BoardItemsSL = null!;
    public LeaderBoardRankItem SelfBoardRankItem = null!;
    public Image SelfBoardRankMask = null!;
    public SceneObject TopSignTrans = null!, BottomSignTrans = null!, Empty = null!;

    public List<DmPlayerStatistics> DmPlayerStatisticsList = [];
    public DmPlayerStatistics SelfPlayerInfo;
    /// <summary>
    /// Counts from 0 in the sorted list; -1 means that the player is not on it.
    /// </summary>
    public int SelfRank = -1;
    public bool isHaveMySelf = true;
    public ESelfBoardType SelfBoardType;
    public ELeaderBoardWindowType CurWindowType;

    readonly HashSet<string> downloadDic = [];
    bool isInitSelfRank;

    public void InitRankItem(ELeaderBoardWindowType type)
    {
        // A list without others may have been built before the server's answer came.
        if (type == CurWindowType && DmPlayerStatisticsList.Count > 1)
        {
            // The rows can stay, but the player's name or stars may have changed since they were
            // built.
            ExplainAbsence();
            return;
        }
        CurWindowType = type;
        SelfPlayerInfo = Global.FBPFmanager.GetOwnStatistics();
        var players = type == ELBWT_Friends ? Global.FBPFmanager.GetPlayFabFriendStatistics() : Global.FBPFmanager.GetGlobalLeaderboardList();
        // RemoveAll must stand first, because || would skip it on the friends' board and a player
        // already listed would appear twice. On the world's board the player is put back only if
        // the server had listed them, with the figures from GetOwnStatistics.
        isHaveMySelf = players.RemoveAll(IsOwn) > 0 || type == ELBWT_Friends;
        if (isHaveMySelf)
            players.Add(SelfPlayerInfo);
        // True sorts above false in descending order, so among equal stars and levels the player
        // comes first.
        DmPlayerStatisticsList = [.. players.OrderByDescending(entry => (entry.StarScore, entry.MaxLevel, IsOwn(entry)))];
        InitItems();
    }

    bool IsOwn(DmPlayerStatistics entry) => entry.PlayFabID == SelfPlayerInfo.PlayFabID;

    public void InitItems()
    {
        isInitSelfRank = false;
        SelfRank = DmPlayerStatisticsList.FindIndex(IsOwn);
        Empty.Shown = DmPlayerStatisticsList.Count == 0;
        RestSelfInfo();
        ExplainAbsence();
        BoardItemsSL.StopMovement();
        BoardItemsSL.InitScrollList(Assets.Load<SceneObject>(ItemPath), DmPlayerStatisticsList.Count, UpdateLeaderBoardItem, 0);
        // Pins the player's row at once if it lies below the first rows, without waiting for a
        // scroll.
        ValueChanged(0);
    }

    public void UpdateLeaderBoardItem(int index, SceneObject row)
    {
        if (index >= 0 && index < DmPlayerStatisticsList.Count)
            row.Get<LeaderBoardRankItem>()!.SetItemInfo(Object, index, DmPlayerStatisticsList[index], isHaveMySelf);
    }

    public void RefreshViewPanel() => ValueChanged(BoardItemsSL.GetCurAnchoredPositionIndex());

    /// <summary>The position counts rows, with fractions, from the top of the list.</summary>
    public void ValueChanged(float position)
    {
        if (!isHaveMySelf || SelfRank < 0)
            return;
        // At position 0 the limit is 0.05 + 5.75 - 1 = 4.8, so index 5 is pinned to the bottom and
        // index 4 is not. At position 3 the top takes what is at most 2.95, that is indexes 0 to
        // 2.
        if (SelfRank >= fixValue + ShowRowValue + position - 1)
            Pin(ESelfBoardType.ESBT_Bottom, BottomSignTrans, maskHeight: -20);
        else if (SelfRank <= position - fixValue)
            Pin(ESelfBoardType.ESBT_Top, TopSignTrans, maskHeight: 30);
        else
            RestSelfInfo();
    }

    void Pin(ESelfBoardType edge, SceneObject sign, float maskHeight)
    {
        // This is reached at each movement of the list, so nothing is done again while the edge
        // stays the same.
        if (SelfBoardType == edge)
            return;
        SelfBoardType = edge;
        SelfBoardRankItem.Object.LocalPosition = sign.LocalPosition;
        SelfBoardRankItem.Object.Shown = true;
        SelfBoardRankMask.Object.LocalPosition = new(0, maskHeight, 0);
        // The pinned row is filled once for each built list; later only its pictures are checked.
        if (isInitSelfRank)
            SelfBoardRankItem.checkPhotos();
        else
            SelfBoardRankItem.SetItemInfo(Object, SelfRank, SelfPlayerInfo, isHaveMySelf);
        isInitSelfRank = true;
    }

    public void RestSelfInfo()
    {
        SelfBoardRankItem.Object.Shown = false;
        SelfBoardType = ESelfBoardType.ESBT_None;
    }

    /// <summary>The next tab that is shown is built anew.</summary>
    public void RestScrollList()
    {
        CurWindowType = ELBWT_None;
        BoardItemsSL.ResetChildren();
        RestSelfInfo();
    }

    public void SetScrollRectEnable(bool on) => BoardItemsSL.Get<ScrollBox>()!.Enabled = on;

    // Each picture is asked for once
    public void addFabIDToDownLoadDic(string? id) => downloadDic.Add(id ?? "");
    public bool checkPhotoDownLoadState(string? id) => !string.IsNullOrEmpty(id) && downloadDic.Contains(id);
}
