/*
 * Works out from the player's record whether a building of the last active city is locked, may be
 * opened or is open, and sets its parts to match. OnCreate finds the parts by name and then runs
 * InitBuilding, which reads the state before it draws anything; isLock, canUnlock and
 * isDelayShowAnim carry that state to the later steps. While shown, the building listens for
 * finished downloads and swaps its upgrade badge and its download button.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DremloCooking.EventDefine;

namespace Tobrellan.Game;

/// <summary>A restaurant or a sight on the city's map, and the keys that it asks for.</summary>
public partial class CityBuilding : Component
{
    const int DefaultRewardBox = 8100235;
    const int FirstSightsRewardBox = 8100297;

    /// <summary>The level just won gave a key, which has not yet been seen.</summary>
    public static bool isFristUnlock;

    // From the scene
    public MainSceneManager? MsManager;
    public BuildingType buildingType;
    public int shopType;
    public int unlockLevel;
    public Sprite? NomaleBuildingSpr;
    public SceneObject? NormalSubGo;
    public SceneObject? appearePS;
    public bool isFx;   // Vez stands mirrored
    public int NameId;
    public Signal onUnlock = new();

    // Its parts
    public Image? buildingImg;
    public SceneObject? animPos;
    public SceneObject? levelBtnFlyPos;
    public SceneObject? lockGo;
    public SceneObject? unlockGo;
    public SceneObject? keyTipsParent;
    public SceneObject? BuildingTip;
    public SceneObject? mUpLogo;
    public SceneObject? mRDownloadItem;
    public Image? shadowImg;
    StateClips? CDAnim;

    public int cityId;
    public bool isLock = true;
    public bool canUnlock;
    public bool isDelayShowAnim;    // waits for the ship
    public bool isShowFirstRestauantUnlockAnim;
    public bool isCanNormalUnlock = true;
    public bool isAnimPlaying;
    public int curShopType;
    /// <summary>
    /// Stays at the default unless InitRestaurant finds a box in the table or InitSight meets
    /// building 3 of city 1.
    /// </summary>
    public int UnlockRewardsBoxID = DefaultRewardBox;

    public enum BuildingType
    {
        None = 0,
        BT_Building = 1,
        BT_Restaurant = 2,
    }

    public bool IsRestaurant => buildingType == BuildingType.BT_Restaurant;
    /// <summary>
    /// Reads the number behind the word: Building12 gives 12, BuildingX gives 0. The name needs at
    /// least the eight characters of that word, since AsSpan throws on a shorter one.
    /// </summary>
    public int Id => int.TryParse(Object.Name.AsSpan("Building".Length), out var id) ? id : 0;

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    /// <summary>
    /// Without a live scene manager the first restaurant counts as open.
    /// </summary>
    bool FirstIsOpen => MsManager.Live()?.CheckFirstRestauantUnlocked() ?? true;

    public BuildingType GetBuildingType() => buildingType;
    public int GetShopType() => shopType;
    public int GetUnlockLevel() => unlockLevel;
    public bool GetCanUnLock() => canUnlock;
    public bool UnlockEnable() => canUnlock && isLock && shopType <= CityInfoTable.LastRestaurant;
    public bool EnableFirstRestUnlock() => unlockLevel == 0 && !FirstIsOpen;

    /// <summary>
    /// A sight has no restaurant of its own to compare, so the one at its unlockLevel is looked up;
    /// an unlockLevel of 0 asks for level 1.
    /// </summary>
    public bool GetBuildingNormalUnlock() =>
        (IsRestaurant ? shopType : Levels.GetRestaurant(cityId, Math.Max(1, unlockLevel), 1)) <= CityInfoTable.LastRestaurant;

    public override void OnCreate()
    {
        // A live manager set in the scene wins over the shared instance. It and cityId must be set
        // before InitBuilding, which reads both.
        MsManager = MsManager.Live() ?? MainSceneManager.instance;
        cityId = PlayerRuntimeData.GetLastActiveCity();
        FindParts();
        buildingImg?.Enabled = false;
        mRDownloadItem?.Get<RDownloadItem>()?.Init(HotUpdaterConfigHelper.GetGameStartAllAssetKey(), null);
        InitBuilding();
    }

    public override void OnShow()
    {
        // Added on show and removed on hide, so a hidden building does not react to downloads.
        PatchEventDefine.FinishDownload.Sent.Add(RefreshDownloadState);
        if (isLock && canUnlock)
            waitUnlockAnimHandle.Live()?.PlayBuildingCanUnlockAnim(buildingType);
    }

    public override void OnFirstFrame() => CheckYesOrNo();

    public override void OnHide() => UnregisterMessages();

    public void UnregisterMessages() => PatchEventDefine.FinishDownload.Sent.Remove(RefreshDownloadState);

    void FindParts()
    {
        buildingImg = Child("BuildingImg")?.Get<Image>();
        animPos = Child("AnimPos");
        levelBtnFlyPos = Child("LevelBtnFlyPos");
        lockGo = Child("LockGo");
        unlockGo = Child("UnlockGo");
        shadowImg = Child("Shadow")?.Get<Image>();
        CDAnim = Get<StateClips>();
        keyTipsParent = Object.Parent?.Child("KeyTips");
        // The sign hangs under the parent's KeyTips, not under the building, and is matched by
        // number: Building5 takes Pos_5.
        BuildingTip = keyTipsParent?.Child($"Pos_{Id}");
        if (!IsRestaurant)
            return;
        mUpLogo = unlockGo?.Child("UpLogo");
        mRDownloadItem = unlockGo?.Child("RDownloadItem");
    }

    /// <summary>Works out from the record whether it is open, may be opened, or waits for the ship, and shows that.</summary>
    public void InitBuilding()
    {
        // Must come first, because the steps below read the flags that it sets.
        ReadState();
        if (!isLock)
            onUnlock.Raise();
        if (IsRestaurant)
            InitRestaurant();
        else
            InitSight();
        SetImageGray(false);
        ShowLockAndBadge();
        if (isLock && canUnlock)
            ShowLoadUnlockAnimHandle(false);
        if (isShowFirstRestauantUnlockAnim)
            ShowLoadUnlockAnimHandle(true);
        InitBuildingTip();
        if (!isLock)
            StartFireworks(sound: 0.2, rest: 2.35, rise: 6);
        if (isLock && !canUnlock)
        {
            animPos?.Get<Rig>()?.Enabled = false;
            Object.GetBelow<SceneSprite>()?.Enabled = false;
        }
    }

    void ReadState()
    {
        isCanNormalUnlock = GetBuildingNormalUnlock();
        isShowFirstRestauantUnlockAnim = EnableFirstRestUnlock() && MsManager?.isFirstEnterMap == false && cityId != 1;
        // It opens at a highest level of unlockLevel + 1: for unlockLevel 10, level 10 gives 9 <
        // 10 and stays locked, while level 11 gives 10 and is open.
        isLock = PlayerRuntimeData.PlayerMaxLevel(-1) - 1 < unlockLevel;
        // Either way past unlockLevel is enough, by a level that can be selected or by one that
        // can be watched.
        canUnlock = PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, false) > unlockLevel || PlayerRuntimeData.PlayerCanWatchMaxLevel(-1) > unlockLevel;
        curShopType = PlayerRuntimeData.ShipShopType();
        // With shopType 5, a building that may be opened waits while the ship's type is 4 and
        // stops waiting at 5.
        isDelayShowAnim = canUnlock && isLock && curShopType < shopType;
    }

    void InitRestaurant()
    {
        // An id of 0 or less from the table keeps the box already set.
        if (CDManager.Data<CityInfoTable>().GetCityUnlockRestaurantBoxId(cityId, shopType) is > 0 and var box)
            UnlockRewardsBoxID = box;
        Get<Button>()?.Enabled = true;
        // Its picture is the dust sheet, which a city's first restaurant never wears.
        buildingImg?.Enabled = shopType != Levels.GetFirstRestaurant(cityId) && (!canUnlock || isDelayShowAnim);
        if (canUnlock || !isLock)
            PlayBuildingAnim();
    }

    void InitSight()
    {
        if (cityId == 1 && Id == 3)
            UnlockRewardsBoxID = FirstSightsRewardBox;
        // An open sight takes no more taps, whereas a restaurant's button stays on.
        Get<Button>()?.Enabled = isLock;
        if (isLock)
            return;
        buildingImg?.Sprite = NomaleBuildingSpr;
        buildingImg?.Enabled = true;
        PlayBuildingAnim();
    }

    void ShowLockAndBadge()
    {
        // An open building still hides this part while the first restaurant is closed and
        // canUnlock is set.
        unlockGo?.Shown = !isLock && (FirstIsOpen || !canUnlock);
        // Also made for a locked building that may be opened, under an unlockGo just hidden, so
        // the figure already exists when that part is shown.
        if (!isLock || canUnlock)
            MakeOwn("BuildUnlockDBAnim", unlockGo);
        if (!isLock && FirstIsOpen)
            ShowBadgeOrDownload();
        NormalSubGo?.Shown = canUnlock && !isDelayShowAnim;
        lockGo?.Shown = isLock;
        // A building that can be opened without waiting for the ship gets no locked figure here.
        if (!canUnlock || isDelayShowAnim)
            MakeOwn("BuildLockDBAnim", lockGo);
        shadowImg?.Object.Shown = !isLock;
    }

    /// <summary>
    /// The path carries the city twice and the building once: BuildLockDBAnim for building 5 of
    /// city 2 is City2/Prefab/BuildLockDBAnim2_5.prefab. When nothing is made, the result is null.
    /// </summary>
    SceneObject? MakeOwn(string figure, SceneObject? parent)
    {
        var made = MapTemplates.Make($"Assets/Cities/City{cityId}/Prefab/{figure}{cityId}_{Id}.prefab", parent);
        made?.LocalPosition = Vector3.Zero;
        return made;
    }

    public void SetImageGray(bool isGray)
    {
        // The effect is made on the first call for grey and then kept; going back only sets its
        // strength to 0. An image that was never grey has no effect to reset.
        if (isGray && buildingImg is { Effect: null })
            buildingImg.Effect = Effects.New(WinBase.contGreyMaterialPath);
        if (buildingImg?.Effect is { } effect)
            effect["_Strength"] = isGray ? 1 : 0;
    }

    /// <summary>While the guide lifts the building, its figures are drawn right above it.</summary>
    public void ResetSortingOrder()
    {
        if (Get<Canvas>() is not { } canvas)
            return;
        var figures = new List<Rig>();
        // Hidden figures are included, so they already have the right order when they appear. A
        // canvas order of 10 gives them 11.
        Object.AllBelow(figures, hidden: true);
        foreach (var figure in figures)
            (figure.Layer, figure.Order) = (canvas.Layer, canvas.Order + 1);
    }

    /// <summary>Vez stands before the restaurant that the player works on; while that is locked, before the one before it.</summary>
    public void ChangeVezPos(bool isPassAllLevel)
    {
        if (!IsRestaurant || MsManager.Live() is not { } city || city.Vez.Live() is not { } vez)
            return;
        // isPassAllLevel skips this test; otherwise only the restaurant that the player can select
        // goes on.
        if (!isPassAllLevel && PlayerRuntimeData.PlayerCanSelectShopType() != shopType)
            return;
        var isFestive = vez.isActivityType;
        vez.Child("Girl")?.Shown = isFestive;
        vez.Child("Girl_DB")?.Shown = !isFestive;
        // For a locked restaurant of shopType 4, the place is the building of shopType 3.
        var place = isLock ? city.GetCityBuildingByShopId(shopType - 1) : this;
        if (place?.Child("UnlockGo/VezPos") is { } spot)
        {
            vez.Object.SetParent(spot);
            // Abs drops the mirroring of the last place first: a scale of -1 becomes 1 at a plain
            // building and stays -1 at a mirrored one.
            if (vez.Child(isFestive ? "Girl" : "Girl_DB") is { } figure)
                figure.LocalScale = figure.LocalScale with { X = Math.Abs(figure.LocalScale.X) * (place.isFx ? -1 : 1) };
        }
        // Also runs when no VezPos was found; the parent is then unchanged.
        vez.Object.LocalPosition = Vector3.Zero;
    }

    // Upgrades and downloads

    /// <summary>A kitchen without anything left to upgrade needs no badge.</summary>
    public void CheckYesOrNo()
    {
        // Without a record, or without an entry for this shopType, the badge and the hit shape
        // stay as they are.
        if (PlayerRuntimeData.SaveDataRef?.StoreDic?.ContainsKey($"{shopType}") != true)
            return;
        mUpLogo?.Shown = false;
        Get<HitShape>()?.Enabled = false;
    }

    public void RefreshDownloadState()
    {
        if (!isLock)
        {
            ShowBadgeOrDownload();
            // Must follow ShowBadgeOrDownload, which may have turned the badge on again for a
            // kitchen that needs none.
            CheckYesOrNo();
        }
        else if (canUnlock)
        {
            unlockGo?.Shown = false;
        }
    }

    void ShowBadgeOrDownload()
    {
        // A sight counts as present without a look at the assets. Badge and download button take
        // opposite values, so this step never shows both.
        var isHere = !IsRestaurant || AssetsManager.IsExistGameSceneRes(shopType);
        mUpLogo?.Shown = isHere;
        mRDownloadItem?.Shown = !isHere;
    }
}
