/*
 * Checks where friends' pictures stand on the map. Befriend replaces the friend list, SignIn links
 * the account, and the City methods then place or hide the pictures. PhotosAt counts what is
 * really visible at a level, whichever object carries the picture.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Map;

public class FriendsTests : MapTest
{
    static List<Image> PhotosAt(int level)
    {
        var pictures = new List<Image>();
        var buttons = City.levelBtns[level].Object.Parent!;
        for (var i = 0; i < buttons.Count; i++)
        {
            // A picture may hang on another button at the same spot, so every sibling at exactly
            // this position is searched and not just the level's own button.
            if (buttons[i] != null && buttons[i].LocalPosition == City.levelBtns[level].Object.LocalPosition)
                buttons[i].AllBelow(pictures);
        }
        return pictures.FindAll(picture => picture.Name == "FriendPic" && picture.Object.ShownInTree);
    }

    static void Befriend(params int[] places) =>
        DmFacebookPlayFabManager.ToTalPFFriendInfoList = [.. places.Select((place, i) => new Tobrellan.Game.TobrellanApi.Friend { userId = $"friend{i}", level = place })];

    static void SignIn()
    {
        SocialNetwork.Remember(new("1", "token"));
        UserLogin.Instance.HasLinkedFacebookAccount = true;
    }

    [Test]
    public void FriendsStandAtTheirLevelsOnceThePlayerHasSignedIn()
    {
        PlayerStand.Start(Run, reached: 8);
        // Level 3 shows three of its five friends. 0x1062 stands at level 6 and 0x100C1 at level
        // 12, beyond the player's 8, while 0x20041 must not turn up at this city's level 4.
        Befriend(0x10032, 0x10031, 0x10033, 0x10031, 0x10031, 0x1062, 0x100C1, 0x20041);    // five at 3, one in the old form, one far ahead, one in London
        EnterMap();
        Assert.That(City.FriendPicList, Is.Empty);

        SignIn();
        // The second round shows that refreshing again adds no pictures on top of the first.
        for (var round = 0; round < 2; round++)
        {
            City.ReFreshFriendPicWithLevelBtn();
            City.UpdateActivityLevel(false);
            Run.Frames(1);
            Assert.That(new[] { 3, 6, 12, 4 }.Select(level => PhotosAt(level).Count), Is.EqualTo(new[] { 3, 1, 1, 0 }));
        }

        City.HideAllFriendPicWithLevelBtn();
        // Updating the activity level must not bring hidden pictures back.
        City.UpdateActivityLevel(false);
        Run.Frames(1);
        Assert.That(PhotosAt(3).Concat(PhotosAt(12)), Is.Empty);
    }

    [Test]
    public void AFriendAheadMakesRoomForTheButtonThatLandsThere()
    {
        PlayerStand.Start(Run, reached: 10);
        Befriend(0x100C1);
        SignIn();
        EnterMap();
        PlayerRuntimeData.UnlockNewLevels(20);
        City.UpdateActivityLevel(10, true);
        Run.Seconds(5);
        // Single fails if the friend's earlier picture is still there beside the one on the button
        // that has landed.
        Assert.That(PhotosAt(12).Single().Object.Path, Does.Contain("FriendInBtn"));
    }
}
