namespace Tobrellan.Game;

// The tab of stars. The player's row stays at the edge when it scrolls out of sight.
public partial class FacebookFriendDialog
{
    // From the template
    public FacebookFriendRankItem MyInfoGo = null!;
    public SceneObject TopSignTrans = null!, BottomSignTrans = null!, SelfBoardRankMask = null!, NobodyToRank = null!;

    public List<DmPlayerStatistics> DmPlayerStatisticsList = [];
    public SceneObject? MyInfoGoInList;

    void FillRankTab()
    {
        Empty(RankList);
        var friends = Social.GetPlayFabFriendStatistics();
        var own = Social.GetOwnStatistics();
        NobodyToRank.Shown = friends.Count == 0;
        DmPlayerStatisticsList = [.. friends.Append(own).OrderByDescending(static entry => (entry.StarScore, entry.MaxLevel))];
        foreach (var (index, entry) in DmPlayerStatisticsList.Index())
        {
            var row = AddRow<FacebookFriendRankItem>(RankList, entry.PlayerName);
            row.SetItemInfo(Object, index, entry);
            if (entry.PlayFabID != own.PlayFabID)
                continue;
            MyInfoGoInList = row.Object;
            MyInfoGo.SetItemInfo(Object, index, entry);
        }
    }

    // Heights are taken within the page, for the dialog has no size in the world as it comes in.
    void PinOwnRow()
    {
        if (!RankPanel.ShownInTree || MyInfoGoInList.Live() is not { } row)
            return;
        Layout.Now(RankPanel);
        var height = RankList.Object.LocalPosition.Y + RankList.Content.Object.LocalPosition.Y + row.LocalPosition.Y;
        var sign = height < BottomSignTrans.LocalPosition.Y ? BottomSignTrans : height > TopSignTrans.LocalPosition.Y ? TopSignTrans : null;
        MyInfoGo.Object.Shown = sign is not null;
        if (sign is null)
            return;
        MyInfoGo.Object.LocalPosition = sign.LocalPosition;
        SelfBoardRankMask.LocalPosition = new(0, sign == TopSignTrans ? 7.2f : -10, 0);
    }
}
