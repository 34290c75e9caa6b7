/*
 * Holds the map scene's shared state and answers questions about its levels and buildings. Other
 * code can reach it through the static Instance, which may be null. Two collections carry the
 * lookups: levelBtns finds a button by its level, and buildings is searched from the front. Both
 * start empty, and lookups then give null or, for a position, Vector3.Zero. Many of the other
 * methods have empty bodies or a fixed answer such as false, null or -1.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MainSceneManager : Component
{
    public int CurrentCityID;
    public SceneObject? MainCanvasObj;
    public SceneObject? MainBgObj;
    public SceneObject? buildingsParent;
    public SceneObject? OverGround;
    public SceneObject? TellurionGo;
    public SceneObject? AdPops;
    public VezAnimCtrl? Vez;
    public float vezSize = 1.8f;
    /// <summary>
    /// Keyed by level. GetLevelPos answers Vector3.Zero for a level without an entry, which can't
    /// be told from a button that stands at that point; GetLevelBtn gives null there and is the
    /// better test for existence.
    /// </summary>
    public Dictionary<int, LevelBtn> levelBtns = [];
    /// <summary>
    /// The order matters: GetCityFirstRestauant takes entry 0 whatever kind of building it is, and
    /// the searches stop at the first match.
    /// </summary>
    public List<CityBuilding> buildings = [];
    public ActivityPanelNew? mActivityDialog;
    public AdsBubbleCtr? adsBubbleCtr;
    /// <summary>
    /// StartCheckOpenPanel sets this to true.
    /// </summary>
    public bool CanStartLoginedHandle;
    public bool CongratulateRestaurantFlag;
    public bool isContratulateRestOpen;
    public bool isShowCityBox;
    public bool IsNeedRemindLogFb;
    public bool AfterForceEvent;
    /// <summary>
    /// Nullable, so callers must be ready for a time without a map scene.
    /// </summary>
    public static MainSceneManager? Instance;
    public void StopAllGroundSound() { }
    /// <summary>
    /// A second spelling of Instance that can only be read. It looks the value up at each call, so
    /// the two can't differ.
    /// </summary>
    public static MainSceneManager? instance => Instance;

    // Camera and levels
    public bool CheckFirstRestauantUnlocked() => false;
    public void MoveToSecondRestauant(float duration) { }
    public bool CheckMoveToKeyLevel(float duration, bool autoOpenPanel) => false;
    /// <summary>
    /// Here and in the lookups below, -1 stands for no level, so test for it before using the
    /// result as a level number.
    /// </summary>
    public int GetContainsGoalLevel(ConfigureTable.GoalType goal) => -1;
    public int GetContainsKeyLevel() => -1;
    public int GetContainsTicketLevel() => -1;
    public int GetContainsStarLevel(int star) => -1;
    public void CongratulateRestCompletHandle() { }
    public void CheckShipMoveAndBeginGuide() { }
    public void PlayCityPassedAnimation() { }
    public void PlayOpenPanelAnim(SceneObject obj) { }
    public void RefreshHasAni() { }

    // Panels that open by themselves
    public void CheckAutoShowDailyRewardPanel(int debugForceDay = -1) { }
    public void CheckAutoInstallRestaurantSlotPanel() { }
    public void CheckAutoShowUpgradePanel() { }
    public bool IsFirstEnterMap => false;

    // Pictures for level buttons
    public Sprite? GetClockImg() => null;
    public Sprite? GetLevelStarImg(int starIdx) => null;
    public Sprite? GetLevelColorImg(int num) => null;
    public Sprite? GetLevelRewardImg(int num) => null;

    // Finding levels and buildings
    public Vector3 GetLevelPos(int level) => levelBtns.GetValueOrDefault(level).Live()?.Object.Position ?? Vector3.Zero;
    /// <summary>
    /// An unknown level makes GetValueOrDefault give null, and Live() is called on that too, so it
    /// must go on accepting null.
    /// </summary>
    public SceneObject? GetLevelBtn(int level) => levelBtns.GetValueOrDefault(level).Live()?.Object;
    /// <summary>
    /// Sights carry shopType 0, so asking for 0 finds the first sight in the list, not null.
    /// </summary>
    public CityBuilding? GetCityBuildingByShopId(int shopId) => buildings.Find(building => building.shopType == shopId);
    /// <summary>
    /// Compares the building's own Id, not its restaurant number; the two count separately, and a
    /// sight has only the first.
    /// </summary>
    public CityBuilding? GetCityBuilding(int buildingId) => buildings.Find(building => building.Id == buildingId);
    public CityBuilding? GetCityFirstRestauant() => buildings.Count > 0 ? buildings[0] : null;
    public int GetBuildingsCount() => buildings.Count;
    public int GetBeforeStarLevel(int star) => -1;
    public void RefreshBuildTipText() { }
    public void RefreshVezPos() { }
    public bool UnlockNewCity() => false;
    public void OnLevelSelectCallback(int level) { }
    public void OnClickStarShip() { }
    public void PlayHintBubbleAnim(SceneObject parent) { }
    public void OnCloseUIClick() { }
    public void onTopEventReward(int rank) { }

    // Camera moves and level buttons
    public bool CheckMoveToTicketLevel(float duration) => false;

    /// <summary>
    /// The out value has to be set even when no move takes place; -1 goes together with the answer
    /// false.
    /// </summary>
    public bool CheckMoveToTicketLevel(float duration, out int moveLevel)
    {
        moveLevel = -1;
        return false;
    }

    public bool CheckMoveToStarLevel(float duration, int star) => false;
    public void FindMoveToKeyLevel() { }
    public void UpdateActivityLevel(bool OnlyGrap) { }
    public void UpdateActivityLevel(int from, bool playAnim) { }
    public void InitSelBtnLevel(int Level, bool IsActivity) { }
    public void PlayLevelBtnAnim(int Level) { }

    // Friends' pictures
    public void CheckCreatFriendPic(bool CheckLevelBtn) { }
    public void GetPlayfabFriendForLevelBtn() { }
    public void CreatFriendPicPropOnLevelBtnPos(int levelId, SceneObject levelBtn) { }
    public void CreatFriendPicPropInLevelBtn(int levelId, LevelBtn levelBtn) { }
    public void ReFreshFriendPicWithLevelBtn() { }
    public void HideAllFriendPicWithLevelBtn() { }

    // Ship arrival and celebrations
    public void CheckCompletRestauant() { }
    public void StartCheckOpenPanel() => CanStartLoginedHandle = true;
    public bool CheckIsDeblockingNewShopType() => false;
    public void CheckBuildingUnlockTutorial() { }
    public void OpenLastGoldsExchangeActivity() { }

    // Advertisements on the map
    public void InstantiateAdPop() { }
    public void InstantiateAdPop(int num) { }
    public int GetAdsRefreshTime() => 3600;
    public void RemoveLiveAdPopsGoList(ThePop pop) { }

    // Panels that open by themselves
    public void CheckAutoShowBurgerIntroduceDialog() { }
    public void CheckAutoShowFlipCardPanel() { }
    public void CheckAutoOpenLuckyWheel() { }
    public void CheckAutoOpenActivityGuildTournamentNotify() { }
    public void CheckAutoOpenDoubleDiamondIntroducePanel() { }
    public void CheckOpenPanelAfterGameWin() { }
    public void OpenLevelPanelForTickt() { }
    public void CheckRateDialog() { }
}
