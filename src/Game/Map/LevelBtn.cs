/*
 * Holds a level button's number, its state flags and its link to the map's manager. Init has to
 * run before CreatFriendPic, which hands the level and the button itself to that manager.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LevelBtn : Component
{
    public MainSceneManager? sceneManeger;
    public int level;
    public int currentCityID;

    public void ResetSortingOrder() { }
    public int levelStatus { get; private set; }
    /// <summary>
    /// Starts at -1, whereas TicketIndex starts at 0.
    /// </summary>
    public int keyIndex { get; private set; } = -1;
    public int TicketIndex { get; private set; }
    public bool Islock = true;
    public bool forceBlue;
    public bool IsUnlockAni;
    /// <summary>
    /// While it is up, ShowNewStar leaves the panel check alone; ShowThreeStars lowers it.
    /// </summary>
    public bool ThreeStarAniFlag;

    public void Init(MainSceneManager sManager, int l)
    {
        sceneManeger = sManager;
        level = l;
    }

    public void RefreshLevelBtn(bool isActivty = false) { }
    public void RefreshLevelBtn(int LvStatus, bool isActivty, int LvStarStatus) { }
    public void PlayAnim(SceneObject? startFlyPos, float flySpeed) { }
    public void ChangeToBlueBtn() { }
    public bool ContainsLevelKey() => false;
    public void CreatFriendPic() => sceneManeger.Live()?.CreatFriendPicPropInLevelBtn(level, this);
    public void CreatFlyTKImg() { }
    public void SetLockBrandState(int curLevelID, int lockLevelID, int lockLeftTime) { }
}
