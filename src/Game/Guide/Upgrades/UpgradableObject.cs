namespace Tobrellan.Game;

/// <summary>A device or an ingredient on its restaurant's shelf: picture, stars, price, or how far the new one has come.</summary>
public abstract partial class UpgradableObject : Component
{
    const string Template = "Assets/CommonPanel/Prefab/UpgradableObject/UpgradableObjectOnlyGold.prefab";

    public enum ItemType
    {
        Device,
        Ingredient,
    }

    /// <summary>While the animation of an upgrade runs.</summary>
    public static bool IsUpgrading;

    public int ShopType;
    public bool IsMax;   // widths other than the card's own
    public bool IsMin;
    public bool IsSuperMax;
    public bool IsUseNativeSize;
    public Vector3 imgFixPos;
    public bool UseDenseBtn;   // takes taps in a larger area than its card

    public DeviceUpgradePanel panel = null!;
    public SceneObject? UObject;
    public SceneObject UpgradeBtn = null!;   // the open face
    public SceneObject LockBtn = null!;
    public Image ItemImg = null!;
    public int TableID;
    public int PlayerLastEnterLevel;

    public abstract ItemType Type { get; }
    public int ItemLevel { get; protected set; }
    public int MaxLevel { get; private set; }
    public int MinCanUseLevel { get; private set; }
    public int CostGold { get; private set; }
    public int CostDiamond { get; private set; }
    public bool IsPlayDropAnim { get; protected set; }
    public bool IsDropUseImg { get; protected set; }

    bool IsDevice => Type == ItemType.Device;
    internal Wares Wares => Wares.Of(IsDevice);
    bool IsLocked => PlayerLastEnterLevel < MinCanUseLevel;

    public abstract int GetGameId();

    /// <summary>At every opening of the panel; what is seen is built once.</summary>
    public virtual void Init(DeviceUpgradePanel dPanel)
    {
        TableID = Wares.TableId(ShopType, GetGameId());
        MinCanUseLevel = Wares.FirstUsableLevel(TableID);
        MaxLevel = Wares.MaxLevel(TableID);
        panel = dPanel;
        PlayerLastEnterLevel = dPanel.PlayerLastEnterLevel;
        if (UObject == null)
            Build();
        DimStars();
        RefreshItem();
    }

    /// <summary>The picture of a level; below 0 that of the present one.</summary>
    public virtual Sprite? GetStoreSprite(int level) => Wares.Picture(TableID, level < 0 ? ItemLevel : level);

    public virtual void CheckItemLevel() => ItemLevel = Wares.Level(ShopType, GetGameId());

    public virtual void CheckUpgradeCost()
    {
        CostGold = Wares.Gold(TableID, ItemLevel);
        CostDiamond = Global.IsNeedDiamondUpgrade ? Wares.Diamonds(TableID, ItemLevel) : 0;
    }

    // What the upgrade's animation needs
    public virtual SceneObject? GetCurItemStar() => ItemLevel < StarImgs.Count ? StarImgs[ItemLevel].Object : null;
    public virtual SceneObject GetItemIcon() => ItemImg.Object;
    public virtual Sprite? GetDropItemSpr() => ItemImg.Sprite;
    public virtual Sprite? GetCurrentItemSpr() => ItemImg.Sprite;
    public SceneObject GetUpgradeTarget() => UpgradeBtn;

    public virtual void BeginItemUpgrade()
    {
        if (panel.CurRecommendObj == this)
            panel.HideRecomentdTips();
    }

    /// <summary>The animation shows the new level.</summary>
    public virtual void ItemUpgrade()
    {
        RefreshItem();
        panel.RefreshRecommendTips();
    }

    /// <summary>By what the panel chooses its recommendation: the lowest value wins.</summary>
    public int GetOrderValue(int orderType) => orderType switch
    {
        1 => ItemLevel,
        2 => Wares.Recommendation(TableID, ItemLevel),
        3 => CostGold,
        _ => 10000,
    };

    public virtual void OnClick()
    {
        if (IsUpgrading)
            panel.UpgradeAnimHandle.ForceClose();
        panel.CurSelectObj = this;
        VoiceManager.PlayTouch(true);
        ReFreshUI();
        if (leftSec == 0)
            InstallItem();
        else if (IsLocked)
            TellOfLock();
        else
            OpenUpgrade();
    }

    void TellOfLock()
    {
        if (UIManager.GetPanelByName<StoreLockItemPanel>("StoreLockItemPanel") is { } notice)
            notice.MinCanUseLevel = MinCanUseLevel;
        UIManager.OpenPanel("StoreLockItemPanel");
    }

    void OpenUpgrade()
    {
        UIManager.GetPanelByName<EnterUpgradePanel>("EnterUpgradePanel")?.InitData(ShopType, GetGameId(), ItemLevel, IsDevice, ItemLevel == MaxLevel);
        UIManager.OpenPanel("EnterUpgradePanel");
    }

    public void InstallItem() => InstallRestaurantSlotPanel.Show(IsDevice, ShopType, TableID);
}
