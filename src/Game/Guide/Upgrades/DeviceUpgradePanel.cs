/*
 * Shows one restaurant's devices and ingredients as upgrade cards on two pages. Init reads the
 * restaurant from the object's name and builds the cards; Open then hands them the panel, picks a
 * page and leaves the recommendation until the opening animation has ended. The value of
 * IngredientToggle decides the page, and lastToggleSelect keeps a page from being turned to twice.
 * The upgrade panel calls back here when it has closed, to animate the card in CurSelectObj or to
 * refresh them all. Closing with everything at its top level marks the restaurant as done.
 */
using System.Globalization;
using Tobrellan.Game.IngredientSystem;
using Tobrellan.Game.Item;

namespace Tobrellan.Game;

/// <summary>The shelves of a restaurant: one page of devices, one of ingredients. Its name ends with the restaurant.</summary>
public partial class DeviceUpgradePanel : WinBase
{
    const string NamePrefix = "DeviceUpgradePanel_";
    const int DevicePage = 1, IngredientPage = 2;
    const int NameTexts = 311000;   // of the restaurants
    const int MostInLine = 6;
    const float WidestCard = 660;

    /// <summary>Items that became usable on the way here; their cards may show it.</summary>
    public static List<int> UnlockItemIDs = [];

    // From the template
    public SceneObject RowTemplate = null!;
    public SceneObject? RecommendDeviceTip;
    public SceneObject? RecommendFoodTip;
    public SceneObject UpgradeAnimPrefab = null!;
    public SceneObject? UnlockPrefab;
    public SceneObject? StarPs;
    public Label RestaurantName = null!;
    public bool IsChangeBGImg;   // each page has a ground of its own
    public Sprite? DeviceShelfSpr;
    public Sprite? IngredientShelfSpr;

    /// <summary>
    /// Init fills the fields from here to the two tabs out of the panel's body; they are null
    /// before that.
    /// </summary>
    public SceneObject DeviceUpgradeBg = null!;
    public Toggle IngredientToggle = null!;
    public Toggle DeviceToggle = null!;
    public SceneObject IngredientGroup = null!;
    public SceneObject DeviceGroup = null!;
    public SceneObject IngredientBackground = null!;   // the tabs
    public SceneObject DeviceBackground = null!;
    /// <summary>
    /// Both lists keep the order of the cards on their shelf. The recommendation picks by index, so
    /// the earlier card wins a tie.
    /// </summary>
    public List<UpgradableDevice> DeviceObjList = [];
    public List<IngredientUpgrade> IngredientObjList = [];
    public int Region;
    public int PlayerLastEnterLevel;
    public UpgradableObject? CurSelectObj;
    public UpgradableObject? CurRecommendObj;
    public DeviceUpgradeAnimHandle UpgradeAnimHandle = null!;
    public Action? closeCallback;

    int lastToggleSelect;   // the page; 0 before the first

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        var body = DeviceUpgradeBg = mBaseBg!;
        Region = GetRegionFromPanelName();
        CloseBtn = body.Child("CloseBtn")!.Get<Button>()!;
        CloseBtn.Click.Add(OnCloseBtnClick);
        IngredientToggle = body.Child("IngredientToggle")!.Get<Toggle>()!;
        DeviceToggle = body.Child("DeviceToggle")!.Get<Toggle>()!;
        IngredientGroup = IngredientToggle.Object.Child("IngredientGroup")!;
        DeviceGroup = DeviceToggle.Object.Child("DeviceGroup")!;
        IngredientBackground = IngredientToggle.Object.Child("Background")!;
        DeviceBackground = DeviceToggle.Object.Child("Background")!;
        Object.Get<Button>()?.Click.Add(Close);
        PlayerRuntimeData.MakeShopInfoIfNull(Region);
        FillShelves();
        // DeviceToggle gets no listener: this toggle going on or off already tells the page, and a
        // second one would sound each turn twice.
        IngredientToggle.Changed.Add(OnIngredientToggleValueChange);
        IngredientToggle.Changed.Add(PlayPageSound);
        // One effect serves all the cards. StartUpgradeAnim moves it onto the card in question, so
        // it stays hidden until then.
        UpgradeAnimHandle = UpgradeAnimPrefab.Copy(body).Get<DeviceUpgradeAnimHandle>()!;
        UpgradeAnimHandle.Object.Shown = false;
    }

    void FillShelves()
    {
        // The last two digits are the number within the restaurant: id 203 gives 3.
        foreach (var id in Wares.Devices.IdsOf(Region))
            DeviceObjList.Add(AddRow<UpgradableDevice>(DeviceGroup, row => row.DeviceGameID = id % 100));
        foreach (var id in Wares.Ingredients.IdsOf(Region))
            IngredientObjList.Add(AddRow<IngredientUpgrade>(IngredientGroup, row => row.IngredientGameID = id % 100));
        // Only after the last card is added, since columns and sizes come from the count.
        Arrange(DeviceGroup);
        Arrange(IngredientGroup);
    }

    // The cards share their shelf, in one line or in two.
    static void Arrange(SceneObject shelf)
    {
        var grid = shelf.Get<Grid>()!;
        var lines = shelf.Count > MostInLine ? 2 : 1;
        // Rounded up: 7 cards make 2 lines of (7 + 1) / 2 = 4 columns, 6 make one line of 6. An
        // empty shelf still gets one column, or the next step would divide by zero.
        grid.Columns = Math.Max(1, (shelf.Count + lines - 1) / lines);
        // Four columns have only three gaps, so one spacing is added before dividing: (1000 + 10)
        // / 4 - 10 = 242.5, and 4 * 242.5 + 3 * 10 fills the 1000 again.
        var cell = ((shelf.Box!.Size + grid.Spacing) / new Vector2(grid.Columns, lines)) - grid.Spacing;
        grid.Cell = new(Math.Min(cell.X, WidestCard), lines == 1 ? cell.Y * 0.94f : cell.Y);
        for (var i = 0; i < shelf.Count; i++)
            shelf[i].Box!.Size = grid.Cell;
    }

    /// <summary>
    /// Only the numbers are set here; the card gets its panel when RefreshInfo calls its Init.
    /// </summary>
    T AddRow<T>(SceneObject shelf, Action<T> number) where T : UpgradableObject, new()
    {
        var place = RowTemplate.Copy(shelf);
        place.Shown = true;
        var row = place.Add<T>();
        row.ShopType = Region;
        number(row);
        return row;
    }

    static void PlayPageSound(bool isOn) => VoiceManager.PlayTurnOver(true);

    public override void Open()
    {
        base.Open();
        PlayerLastEnterLevel = GetPlayerLastEnterLevel();
        HideRecomentdTips();
        RestaurantName.Text = LanguageManager.Instance.GetText(NameTexts + Region);
        RefreshInfo();
        PlayOpenAnimation();

        // Without a parameter devices are wanted. Complete ingredients force the device page, even
        // against the caller's wish; complete devices give way to ingredients that still have
        // levels left.
        var wantsDevices = mParam is null || mParam.GetParamWithType<bool>("openDevicePage");
        var showDevices = CheckFoodYesOrNoFull() || (wantsDevices && !CheckDeviceYesOrNoFull());
        DeviceToggle.IsOn = showDevices;
        IngredientToggle.IsOn = !showDevices;
        // Called directly too, in case the toggles already stood this way; a page that is already
        // turned returns at once.
        SwitchPage(showDevices);
        // SwitchPage skips this check when the page is the same as at the last opening.
        CheckHaveNewItemUnlock(showDevices);
    }

    public void RefreshInfo()
    {
        UpgradableObject.IsUpgrading = false;
        foreach (var row in Rows)
            row.Init(this);
    }

    IEnumerable<UpgradableObject> Rows => DeviceObjList.Concat<UpgradableObject>(IngredientObjList);

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        RefreshRecommendTips();
        // The panel may have been closed while it was still opening, and then no tutorial may
        // start.
        if (Region != 1 || !IsOpened)
            return;
        BeginnerGuideManager.Instance.CheckTutorial(ConfigureTable.TriggerType.EnterPanel, 12);
        if (BeginnerGuideManager.IsTutorialOpening)
            DeviceToggle.IsOn = true;
    }

    // Pages

    public void SwitchPage(bool isDevice)
    {
        var page = isDevice ? DevicePage : IngredientPage;
        if (lastToggleSelect == page)
            return;
        lastToggleSelect = page;
        DeviceGroup.Shown = isDevice;
        IngredientGroup.Shown = !isDevice;
        // Both grounds are needed, or one page would change the picture and the other could not
        // change it back.
        if (IsChangeBGImg && DeviceShelfSpr is not null && IngredientShelfSpr is not null)
            DeviceUpgradeBg.Get<Image>()!.Sprite = isDevice ? DeviceShelfSpr : IngredientShelfSpr;
        Swell(DeviceBackground, isDevice);
        Swell(IngredientBackground, !isDevice);
        CheckHaveNewItemUnlock(isDevice);
    }

    static void Swell(SceneObject tab, bool isSelected)
    {
        // Ends the tab's running tween, or two would pull at one scale. A tab that loses the
        // selection shrinks from full size to 0.8; a selected one grows to 1 from wherever it
        // stands.
        Tweens.Kill(tab);
        if (!isSelected)
            tab.LocalScale = Vector3.One;
        tab.ScaleTo(isSelected ? 1 : 0.8f, 0.5);
    }

    public void OnIngredientToggleValueChange(bool isOn)
    {
        SwitchPage(!isOn);
        EndUpgradeAnim();
    }

    public void CheckHaveNewItemUnlock(bool isDevice)
    {
        foreach (var row in isDevice ? DeviceObjList.AsEnumerable<UpgradableObject>() : IngredientObjList)
            row.CheckUnlock();
    }

    // Upgrades

    public void ShowUpgradAnim()
    {
        // The cards are not refreshed here: the clip does it for this one through RefreshItem, so
        // that the new level appears during the effect.
        if (CurSelectObj.Live() is { } row)
            UpgradeAnimHandle.StartUpgradeAnim(row);
    }

    public void ReFreshItemState() => ReFreshAllItem();

    public void ReFreshAllItem()
    {
        foreach (var row in Rows)
            row.ReFreshUI();
        RefreshRecommendTips();
    }

    void EndUpgradeAnim()
    {
        // ForceClose runs the refresh that is still waiting and gives the card its picture back;
        // without it the effect would go on over a page that is hidden or closed.
        if (UpgradableObject.IsUpgrading)
            UpgradeAnimHandle.ForceClose();
    }

    // Closing

    public void OnCloseBtnClick() => Close();
    public void SetCloseCallback(Action? callback) => closeCallback = callback;

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        PlayReviveAnimation();
        EndUpgradeAnim();
        if (CheckDeviceYesOrNoFull() && CheckFoodYesOrNoFull())
            TellThatAllIsDone();
    }

    // The restaurant's sign on the map is taken down.
    void TellThatAllIsDone()
    {
        PlayerRuntimeData.SetStoreDic(Region.ToString(CultureInfo.InvariantCulture), 1);
        MainSceneManager.instance.Live()?.GetCityBuildingByShopId(Region)?.CheckYesOrNo();
    }

    public override void ReviveAnimFinishCallback()
    {
        // Cleared before the call, so it runs once, and a callback set during the call is kept for
        // the next closing.
        var call = closeCallback;
        closeCallback = null;
        call?.Invoke();
        base.ReviveAnimFinishCallback();
    }

    /// <summary>
    /// An empty list counts as full, so a restaurant without devices does not hold back the
    /// completion.
    /// </summary>
    public bool CheckDeviceYesOrNoFull() => DeviceObjList.TrueForAll(IsComplete);
    public bool CheckFoodYesOrNoFull() => IngredientObjList.TrueForAll(IsComplete);

    static bool IsComplete(UpgradableObject row) => row.Wares.Level(row.ShopType, row.GetGameId()) >= row.Wares.MaxLevel(row.TableID);

    public int GetPlayerLastEnterLevel() => PlayerRuntimeData.LastEnterMaxLevelByWorld(PlayerRuntimeData.GetCityFromRegion(Region), -1);

    /// <summary>
    /// "DeviceUpgradePanel_12(Clone)" gives 12. A sign, a space, other text or a number too large
    /// for an int gives 0.
    /// </summary>
    public int GetRegionFromPanelName() =>
        int.TryParse(Object.Name.Replace("(Clone)", "").Replace(NamePrefix, ""), NumberStyles.None, CultureInfo.InvariantCulture, out var region) ? region : 0;
}
