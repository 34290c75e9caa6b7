/*
 * Hosts the window of the item that YachtItemManager names as in use. Open loads that item's
 * prefab into DialogWindowObj, OnFrame keeps the remaining uses and the button up to date, and
 * OnUse spends a use and starts the item's special dialog. Close reports the leaving to the
 * manager and enables the HUD buttons again. IsOpenHomeItemObj is set by Open and cleared by
 * Close, for code that has no reference to the dialog.
 */
namespace Tobrellan.Game;

/// <summary>The window of an item that can be used a few times a day.</summary>
public class HomeItemDialog : WinBase
{
    public const string ParentName = "DialogParent";
    public const string ParentPath = "Prefabs/Dialogs/DialogParent";
    public const string HomeBgName = "TemporaryShipBg";
    public const string HomeMainUI = "HomeMainUICanvas";
    public const string DialogWindow = "DialogBgImg";
    public const string HomeItemDlgPrefix = "HomeItem_";

    public delegate void LeaveDelegate();
    public delegate void UseDelegate();

    public static bool IsOpenHomeItemObj;

    public SceneObject DialogWindowObj = null!;
    public Button UseBtn = null!, LeaveBtn = null!;
    public SceneObject Uses = null!;    // how many are left today
    public Label UsesText = null!;
    public SceneObject? UsingDialogObj;
    public LeaveDelegate? LeaveCallback;
    public UseDelegate? UseCallback;

    /// <summary>
    /// Starts at -1, which no real count equals, so the first ShowUses writes the text even when it
    /// is 0.
    /// </summary>
    int shownUses = -1;

    static YachtItemManager Items => YachtItemManager.Instance;
    SpecialHomeItemDialog? Special => UsingDialogObj.Live()?.Get<SpecialHomeItemDialog>();

    static string WindowOf(int itemId) => $"Prefabs/Home/specials/{HomeItemDlgPrefix}{itemId}";
    public static bool HasWindow(int itemId) => AssetsManager.CheckAssetExist(WindowOf(itemId));

    /// <summary>
    /// Taking the listener off before adding it means that one registered twice is still called
    /// once.
    /// </summary>
    public void AddLeaveListener(LeaveDelegate? listener) => LeaveCallback = LeaveCallback - listener + listener;
    public void DelLeaveListener(LeaveDelegate? listener) => LeaveCallback -= listener;
    public void AddUseListener(UseDelegate? listener) => UseCallback = UseCallback - listener + listener;
    public void DelUseListener(UseDelegate? listener) => UseCallback -= listener;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        Object.ToBack();
        UseBtn.Click.Add(OnUse);
        LeaveBtn.Click.Add(OnLeave);
    }

    public override void Open()
    {
        base.Open();
        // The previous item's window is destroyed here and not in Close, so it stays visible while
        // the dialog animates away.
        UsingDialogObj.Live()?.Destroy();
        var item = Items.UsingYachtItemID;
        UsingDialogObj = HasWindow(item) ? AssetsManager.LoadInstance(WindowOf(item), DialogWindowObj) : null;
        Object.Shown = IsOpenHomeItemObj = true;
        ShowUses();
        PlayOpenAnimation();
    }

    // The day may change while the window is open.
    public override void OnFrame() => ShowUses();

    void ShowUses()
    {
        var left = Items.GetYachtItemUsableCount(Items.UsingYachtItemID);
        // Set before the early return, because the special dialog can start or stop while the
        // count stays the same. With no special dialog, the count alone decides.
        UseBtn.Usable = left > 0 && Special?.IsRunning != true;
        if (left == shownUses)
            return;
        shownUses = left;
        Uses.Shown = left > 0;
        UsesText.Text = $"{left}";
    }

    public void OnUse()
    {
        // A tap while it runs would waste a use.
        if (Special is { IsRunning: false } special && Items.OnListenUseYachtItem())
            special.Active(Items.UsingYachtItemID);
    }

    public void OnLeave() => Close();

    public override void Close()
    {
        IsOpenHomeItemObj = false;
        Items.OnListenLeaveUsingYachtItem();
        base.Close();
        PlayReviveAnimation();
        MultiPanelCtrl.Instance.SetHUDInfoBtnsEnable(true);
    }
}
