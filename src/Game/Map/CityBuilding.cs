/*
 * Works out from the player's record how far a building on the city map has been opened, and
 * dresses its scene object to match. OnCreate finds the children by name and ends with
 * InitBuilding, which sets the lock flags and hands over to ShowState, which turns them into
 * sprites, badges and the unlock animation. The flags are worked out anew on each run of
 * InitBuilding, so ShowState and Dress have to come after them. CheckYesOrNo follows on the first
 * frame and may hide the upgrade badge again.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A restaurant or a sight on the city's map, and the keys that it asks for.</summary>
public partial class CityBuilding : Component
{
    /// <summary>
    /// The bound itself is shut out: shop 61 passes the checks below, shop 62 does not.
    /// </summary>
    const int FirstClosedRestaurant = 62;
    const int DefaultRewardBox = 8100235;

    public MainSceneManager? MsManager;
    public BuildingType buildingType;
    public int shopType;
    public int unlockLevel;
    public Sprite? NomaleBuildingSpr;
    public Sprite? CoveredBuildingSpr;   // below its dust sheet; sights turn grey instead
    public SceneObject? NormalSubGo;
    public SceneObject? appearePS;
    public bool isFx;
    public int NameId;
    public Signal onUnlock = new();
    public int cityId;
    public Image? buildingImg;
    public SceneObject? animPos;
    public SceneObject? levelBtnFlyPos;
    public SceneObject? lockGo;
    public SceneObject? unlockGo;
    public SceneObject? BuildingTip;
    public SceneObject? mUpLogo;
    public SceneObject? mRDownloadItem;
    public Image? shadowImg;
    public bool isLock = true;
    public bool canUnlock;
    public bool isDelayShowAnim;
    public bool isShowFirstRestauantUnlockAnim;
    public bool isCanNormalUnlock = true;
    public bool isAnimPlaying;
    public int curShopType;
    public int UnlockRewardsBoxID = DefaultRewardBox;
    /// <summary>
    /// Shared by all buildings; LevelBtnTKFly.SetFlyImgStatus clears it.
    /// </summary>
    public static bool isFristUnlock;

    public enum BuildingType
    {
        None = 0,
        BT_Building = 1,
        BT_Restaurant = 2,
    }

    bool IsRestaurant => buildingType == BuildingType.BT_Restaurant;

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    /// <summary>
    /// Read from the object's name, which must have at least the eight characters of "Building":
    /// "Building12" gives 12, and a rest that is no number gives 0.
    /// </summary>
    public int Id => int.TryParse(Object.Name.AsSpan("Building".Length), out var id) ? id : 0;

    public BuildingType GetBuildingType() => buildingType;
    public int GetShopType() => shopType;
    public int GetUnlockLevel() => unlockLevel;
    public bool GetCanUnLock() => canUnlock;
    public bool UnlockEnable() => canUnlock && isLock && shopType < FirstClosedRestaurant;
    /// <summary>
    /// Without a live manager the comparison is null == false, so the answer is no.
    /// </summary>
    public bool EnableFirstRestUnlock() => unlockLevel == 0 && MsManager.Live()?.CheckFirstRestauantUnlocked() == false;

    public override void OnCreate()
    {
        MsManager = MsManager.Live() ?? MainSceneManager.instance;
        cityId = Math.Max(1, PlayerRuntimeData.GetLastActiveCity());
        buildingImg = Child("BuildingImg")?.Get<Image>();
        animPos = Child("AnimPos");
        levelBtnFlyPos = Child("LevelBtnFlyPos");
        lockGo = Child("LockGo");
        unlockGo = Child("UnlockGo");
        shadowImg = Child("Shadow")?.Get<Image>();
        // Both badges are children of unlockGo, so it has to be found before them.
        mUpLogo = unlockGo?.Child("UpLogo");
        mRDownloadItem = unlockGo?.Child("RDownloadItem");
        BuildingTip = Object.Parent?.Child($"KeyTips/Pos_{Id}");
        if (Get<Button>() is { } button)
            button.Click.Add(OnClick);
        if (BuildingTip?.Get<Button>() is { } tip)
            tip.Click.Add(ClickTip);
        // Comes last, because it shows and hides the children found above.
        InitBuilding();
    }

    public override void OnFirstFrame() => CheckYesOrNo();

    /// <summary>
    /// A restaurant is judged by its own shop, a sight by the restaurant that the level table gives
    /// for its unlock level. Level 0 is looked up as 1.
    /// </summary>
    public bool GetBuildingNormalUnlock() =>
        (IsRestaurant ? shopType : Levels.GetRestaurant(cityId, Math.Max(1, unlockLevel), 1)) < FirstClosedRestaurant;

    /// <summary>Works out from the record whether it is open, may be opened, or waits for the ship.</summary>
    public void InitBuilding()
    {
        // With no manager the first restaurant counts as open, which also rules out its unlock
        // animation.
        var firstIsOpen = MsManager.Live()?.CheckFirstRestauantUnlocked() ?? true;
        isCanNormalUnlock = GetBuildingNormalUnlock();
        isShowFirstRestauantUnlockAnim = !firstIsOpen && MsManager?.isFirstEnterMap == false && unlockLevel == 0 && cityId != 1;
        // The record must be past the unlock level, not just at it: with unlockLevel 10, a highest
        // level of 10 gives 9 < 10 and stays locked, while 11 gives 10 < 10 and opens.
        isLock = PlayerRuntimeData.PlayerMaxLevel(-1) - 1 < unlockLevel;
        canUnlock = PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, false) > unlockLevel || PlayerRuntimeData.PlayerCanWatchMaxLevel(-1) > unlockLevel;
        curShopType = PlayerRuntimeData.ShipShopType();
        // It could open, but the ship still lies at a shop with a lower number, so the building
        // keeps its closed look for now.
        isDelayShowAnim = canUnlock && isLock && curShopType < shopType;
        // Raised on each run that finds the building open, not only when it opens, so listeners
        // must bear repeats.
        if (!isLock)
            onUnlock.Raise();
        // Only a box number above 0 replaces the present one; otherwise the field keeps its value,
        // at first DefaultRewardBox.
        if (IsRestaurant && CDManager.Data<CityInfoTable>()?.GetCityUnlockRestaurantBoxId(cityId, shopType) is > 0 and var box)
            UnlockRewardsBoxID = box;
        ShowState(firstIsOpen);
        InitBuildingTip();
    }

    void ShowState(bool firstIsOpen)
    {
        Dress();
        Show(shadowImg?.Object, !isLock);
        // An open building still hides these badges until the first restaurant is open.
        Show(unlockGo, !isLock && firstIsOpen);
        Show(NormalSubGo, canUnlock && !isDelayShowAnim);
        if (!isLock && IsRestaurant)
            RefreshDownloadState();
        if ((isLock && canUnlock && !isDelayShowAnim) || isShowFirstRestauantUnlockAnim)
            ShowLoadUnlockAnimHandle(isShowFirstRestauantUnlockAnim);
    }

    // Closed ones wait below a sheet or behind a fence, the next one to open shines.
    void Dress()
    {
        // Three looks come from this. Locked with no way to open, or waiting for the ship, is
        // closed; locked but ready has the glow and the sign; open has the sign and the smoke.
        var isClosed = isLock && (!canUnlock || isDelayShowAnim);
        // Needs both the image and a covered sprite; without the sprite the picture is greyed
        // instead.
        if (buildingImg is not null && CoveredBuildingSpr is not null)
            buildingImg.Sprite = isClosed ? CoveredBuildingSpr : NomaleBuildingSpr;
        else
            SetImageGray(isClosed);
        Show(lockGo, isClosed);
        Show(Child("Glow"), isLock && !isClosed);
        Show(Child("BuildingImg/Sign"), !isClosed);
        Show(Child("BuildingImg/Smoke"), !isLock);
    }

    /// <summary>1 in grey, 0 in full colour.</summary>
    public void SetImageGray(bool isGray)
    {
        if (buildingImg is null)
            return;
        // The effect is made when grey is first needed and then kept, so later changes only set
        // its strength.
        if (isGray && buildingImg.Effect is null)
            buildingImg.Effect = Effects.New("Assets/Materials/SpriteGrey.mat");
        if (buildingImg.Effect is { } effect)
            effect["_Strength"] = isGray ? 1 : 0;
    }

    // Upgrades and downloads

    /// <summary>A kitchen without anything left to upgrade needs no badge.</summary>
    public void CheckYesOrNo()
    {
        // This can only hide the badge. RefreshDownloadState sets the same badge by the download
        // alone, so this check has to run after it to count.
        if (PlayerRuntimeData.SaveDataRef?.StoreDic?.ContainsKey(shopType.ToString()) == true)
            Show(mUpLogo, false);
    }

    public void RefreshDownloadState()
    {
        if (unlockGo is null)
            return;
        if (isLock)
        {
            // A locked building never gains the badges here: they go if it can be unlocked, and
            // otherwise stay as they were.
            Show(unlockGo, !canUnlock && unlockGo.Shown);
            return;
        }
        // A sight needs no download and counts as here. Just one of the two badges is then shown.
        var isHere = !IsRestaurant || AssetsManager.IsExistGameSceneRes(shopType);
        Show(mUpLogo, isHere);
        Show(mRDownloadItem, !isHere);
    }

    static void Show(SceneObject? thing, bool on)
    {
        if (thing is not null)
            thing.Shown = on;
    }
}
