/*
 * Shows portraits of friends beside the level buttons of the current city.
 * GetPlayfabFriendForLevelBtn sorts the friends by level, and CheckCreatFriendPic then goes
 * through the buttons: a drawn one makes its own pictures, for others a group is put at the
 * button's place. Both ways of making a group end in MakeFriends, which keeps one group per level
 * and kind and enters it in FriendPicList too. That list is what hiding and refreshing work
 * through.
 */
namespace Tobrellan.Game;

// Pictures of friends, at the levels that they have come to.
public partial class MainSceneManager
{
    /// <summary>
    /// Further friends at a level stay in FriendLevelDic but get no portrait.
    /// </summary>
    const int FriendsShown = 3;
    const float FriendStep = 9;

    /// <summary>
    /// Keyed by level of the current city. MakeFriends draws nothing for a level that is missing
    /// here.
    /// </summary>
    public Dictionary<int, List<DmPlayerStatistics>> FriendLevelDic = [];
    public Dictionary<int, SceneObject> FriendPicOnLevelDic = [];   // where no button is drawn yet
    public List<SceneObject> FriendPicList = [];
    /// <summary>
    /// Kept apart from FriendPicOnLevelDic, so that replacing a group inside a button does not
    /// touch the one that stands in for an undrawn button.
    /// </summary>
    readonly Dictionary<int, SceneObject> friendsInButtons = [];

    public void CheckCreatFriendPic(bool CheckLevelBtn)
    {
        if (!UserLogin.Instance.IsFacebookAvailable)
            return;
        // Must come before the loop, because the groups are made from what this fills in.
        GetPlayfabFriendForLevelBtn();
        foreach (var (level, button) in levelBtns)
        {
            if (button.IsDrawn)
                button.CreatFriendPic();
            else
                CreatFriendPicPropOnLevelBtnPos(level, button.Object);
        }
    }

    public void GetPlayfabFriendForLevelBtn()
    {
        FriendLevelDic.Clear();
        foreach (var friend in Global.FBPFmanager.GetPlayFabFriendStatistics())
        {
            var (city, level) = PlayerRuntimeData.PlaceOfMaxLevel(friend.MaxLevel);
            if (city != CurrentCityID)
                continue;
            // TryAdd leaves an existing list alone, so a second friend at the same level joins the
            // first.
            FriendLevelDic.TryAdd(level, []);
            FriendLevelDic[level].Add(friend);
        }
    }

    public void CreatFriendPicPropOnLevelBtnPos(int levelId, SceneObject levelBtn) =>
        MakeFriends(FriendPicOnLevelDic, levelId, levelBtn, "Assets/Prefabs/LevelSelect/SelBtnFriendInfo.prefab", "FriendOnBtnPos");

    public void CreatFriendPicPropInLevelBtn(int levelId, LevelBtn levelBtn) =>
        MakeFriends(friendsInButtons, levelId, levelBtn.Object, "Assets/CommonPanel/Prefab/LevelSelect/SelBtnFriendInfo.prefab", "FriendInBtn");

    public void ReFreshFriendPicWithLevelBtn()
    {
        // Groups may have been destroyed already, so Live() passes over them. The lists are
        // emptied together afterwards, or they would still point to dead groups.
        foreach (var group in FriendPicList)
            group.Live()?.Destroy();
        FriendPicList.Clear();
        FriendPicOnLevelDic.Clear();
        friendsInButtons.Clear();
        FriendLevelDic.Clear();
        CheckCreatFriendPic(false);
    }

    public void HideAllFriendPicWithLevelBtn()
    {
        FriendLevelDic.Clear();     // or the next drawing of a button would bring them back
        foreach (var group in FriendPicList)
            group.Live()?.Shown = false;
    }

    void MakeFriends(Dictionary<int, SceneObject> groups, int level, SceneObject button, string template, string portrait)
    {
        // The old group goes before the friends are looked up, so a level that has lost its
        // friends loses its picture as well.
        if (groups.Remove(level, out var old))
        {
            FriendPicList.Remove(old);
            old.Live()?.Destroy();
        }
        // Friends are checked first, so that no template is made for a level without them.
        if (!FriendLevelDic.TryGetValue(level, out var friends) || MapTemplates.Make(template, button.Parent) is not { } group)
            return;
        group.LocalPosition = button.LocalPosition;
        foreach (var (index, friend) in friends.Take(FriendsShown).Index())
        {
            // The template's portrait serves as a model, and each friend gets a copy of it.
            if (group.Child(portrait)?.Copy(group) is { } copy)
                ShowFriend(copy, friend, index);
        }
        // Both entries are needed: the dictionary finds a group by level to replace it, the list
        // reaches the groups to hide or destroy them.
        FriendPicList.Add(groups[level] = group);
    }

    /// <summary>
    /// The index decides place and frame: friend 0 stands at height 0 with FameArrow, friend 2 at
    /// 18 with FameNormal. The plain picture is set when no local photo could be used.
    /// </summary>
    static void ShowFriend(SceneObject portrait, DmPlayerStatistics friend, int index)
    {
        portrait.Shown = true;
        portrait.LocalPosition = new Vector3(0, FriendStep * index, 0);
        portrait.ToBack();
        portrait.Child("FameArrow")?.Shown = index == 0;
        portrait.Child("FameNormal")?.Shown = index > 0;
        if (portrait.Below("FriendPic")?.Get<Image>() is { } photo && !CommonDefine.Common.CheckAndSetPlayerLocalPhoto(photo, friend.PicUrl, friend.PlayFabID))
            CommonDefine.Common.SetPlayerPhotoIsNormalPic(photo);
    }
}
