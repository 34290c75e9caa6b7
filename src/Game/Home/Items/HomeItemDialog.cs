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
    public SceneObject? UsingDialogObj;
    public LeaveDelegate? LeaveCallback;
    public UseDelegate? UseCallback;

    static YachtItemManager Items => YachtItemManager.Instance;

    public void AddLeaveListener(LeaveDelegate? listener) => LeaveCallback = LeaveCallback - listener + listener;
    public void DelLeaveListener(LeaveDelegate? listener) => LeaveCallback -= listener;
    public void AddUseListener(UseDelegate? listener) => UseCallback = UseCallback - listener + listener;
    public void DelUseListener(UseDelegate? listener) => UseCallback -= listener;

    public override void Init()
    {
        base.Init();
        Object.SetParent(UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Medium));
        Object.ToBack();
        UseBtn.Click.Add(OnUse);
        LeaveBtn.Click.Add(OnLeave);
    }

    public override void Open()
    {
        base.Open();
        UsingDialogObj.Live()?.Destroy();
        var path = $"Prefabs/Home/specials/{HomeItemDlgPrefix}{Items.UsingYachtItemID}";
        UsingDialogObj = AssetsManager.CheckAssetExist(path) ? AssetsManager.LoadInstance(path, DialogWindowObj) : null;
        Object.Shown = IsOpenHomeItemObj = true;
    }

    public void OnUse()
    {
        if (Items.OnListenUseYachtItem())
            UsingDialogObj.Live()?.Get<SpecialHomeItemDialog>()?.Active(Items.UsingYachtItemID);
    }

    public void OnLeave()
    {
        IsOpenHomeItemObj = false;
        Items.OnListenLeaveUsingYachtItem();
        Close();
    }

    public override void Close()
    {
        base.Close();
        Object.Shown = false;
        MultiPanelCtrl.Instance.SetHUDInfoBtnsEnable(true);
    }
}
