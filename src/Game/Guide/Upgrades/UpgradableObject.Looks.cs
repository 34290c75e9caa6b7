using System.Globalization;

namespace Tobrellan.Game;

// The card that stands for the item.
public partial class UpgradableObject
{
    const string PriceGround = "Assets/Common/Textures/Device/Common/DeviceCostBg.png";
    const string LockGround = "Assets/Common/Textures/Device/Common/DeviceLockCostImg.png";

    static readonly Vector3 place = new(0, 98, 0);

    readonly List<Image> stars = [];
    Image price = null!;   // the plate with the price
    Image coin = null!;
    Image maxLevel = null!;
    Image lockImg = null!;
    SceneObject itemStars = null!;

    void Build()
    {
        var card = Assets.Load<SceneObject>(Template)!.Copy(Object);
        card.Name = "UpgradableObject";
        (card.LocalScale, card.LocalPosition) = (Vector3.One, place);
        UObject = card;
        UpgradeBtn = card.Child("UpgradeBtn")!;
        LockBtn = card.Child("LockBtn")!;
        ItemImg = UpgradeBtn.Child("ItemImg")!.Get<Image>()!;
        lockImg = LockBtn.Child("LockImg")!.Get<Image>()!;
        lockImg.Effect = WinBase.InstantiateMaterial(WinBase.ESpecialMaterialType.ESMT_Grey);
        lockImg.Effect["_Strength"] = 1;
        maxLevel = card.Child("MaxLevelImg")!.Get<Image>()!;
        itemStars = card.Child("ItemStars")!;
        itemStars.AllBelow(stars, hidden: true);
        deliveryNode = card.Child("DeliveryNode")!;
        installNode = card.Child("InstallNode")!;
        leftTimeText = deliveryNode.Child("LeftTime")!.Get<Label>()!;

        var button = card.Get<Button>()!;
        button.Click.Clear();
        button.Click.Add(OnClick);
    }

    void DimStars()
    {
        for (var i = 0; i < stars.Count; i++)
        {
            stars[i].Object.Shown = i < MaxLevel;
            stars[i].Effect ??= WinBase.InstantiateMaterial(WinBase.ESpecialMaterialType.ESMT_Grey);
            stars[i].Effect!["_Strength"] = 1;
        }
    }

    /// <summary>Lights as many stars as the item has levels.</summary>
    public virtual void RefreshItemStar(int level)
    {
        for (var i = 0; i < level && i < stars.Count && !LockBtn.Shown; i++)
            stars[i].Effect!["_Strength"] = 0;
    }

    /// <summary>Reads level and price; an upgrade that costs diamonds has a plate of its own.</summary>
    public void CheckShowDiamondUpgrade()
    {
        CheckItemLevel();
        if (ItemLevel != MaxLevel)
            CheckUpgradeCost();
        var plate = UObject!.Child(CostDiamond < 1 ? "ItemInfoGoldImg" : "ItemInfoDiamondImg")!;
        if (price.Live() is { } before && before.Object != plate)
            before.Object.Shown = false;
        price = plate.Get<Image>()!;
        coin = plate.Child("GoldsImg")!.Get<Image>()!;
    }

    public virtual void RefreshItem()
    {
        CheckShowDiamondUpgrade();
        var isTop = ItemLevel == MaxLevel;
        UpgradeBtn.Shown = !IsLocked;
        LockBtn.Shown = IsLocked;
        lockImg.Object.Shown = IsLocked;
        lockImg.Sprite = GetStoreSprite(1);   // in grey: a foretaste
        price.Object.Shown = IsLocked || !isTop;
        coin.Object.Shown = !IsLocked && !isTop;
        itemStars.Shown = !IsLocked && !isTop;
        maxLevel.Object.Shown = !IsLocked && isTop;
        price.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(IsLocked ? LockGround : PriceGround);
        SetPrice(IsLocked ? "" : CostGold.ToString("N0", CultureInfo.InvariantCulture));
        if (!IsLocked)
        {
            CheckBtnWidth();
            coin.Sprite = CityCoin();
            SetItemImg();
        }
        ReFreshUI();
        RefreshItemStar(ItemLevel);
    }

    void SetPrice(string text)
    {
        price.Object.Child("CostTxt")!.Get<Label>()!.Text = text;
        if (CostDiamond > 0 && price.Object.Child("diamondTxt")?.Get<Label>() is { } diamonds)
            diamonds.Text = $"{CostDiamond}";
    }

    internal static Sprite? CityCoin() =>
        AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Gold/{PlayerRuntimeData.PlayerSelectedWorld}.png");

    public void SetItemImg()
    {
        ItemImg.Sprite = GetStoreSprite(ItemLevel);
        ItemImg.Object.LocalScale = Vector3.One;
        if (imgFixPos != Vector3.Zero)
            ItemImg.Object.LocalPosition = imgFixPos;
        if (IsUseNativeSize)
            ItemImg.NativeSize();
    }

    public virtual void CheckBtnWidth()
    {
        if (IsMax || IsMin || IsSuperMax)
            UObject!.Box!.Width = IsSuperMax ? 440 : IsMin ? 300 : 400;
    }

    /// <summary>Shows once that the item has become usable.</summary>
    public virtual void CheckUnlock()
    {
        var shop = $"{PlayerRuntimeData.PlayerCanSelectShopType()}";
        if (DeviceUpgradePanel.UnlockItemIDs.Contains(TableID) && !IsLocked && UObject!.ShownInTree && !PlayerRuntimeData.CheckHasAniIDs(shop, TableID))
            PlayUnlockAni();
    }

    public virtual void PlayUnlockAni()
    {
        PlayerRuntimeData.AddHasAniIDs($"{PlayerRuntimeData.PlayerCanSelectShopType()}", TableID);
        LockBtn.Shown = UpgradeBtn.Shown = true;
        lockImg.Object.Shown = false;
        UpgradeBtn.LocalScale = Vector3.Zero;
        foreach (var effect in new[] { panel.StarPs, panel.UnlockPrefab })
        {
            if (effect?.Copy(LockBtn) is { } shown)
                (shown.LocalPosition, shown.Shown) = (new(1, -81, 0), true);
        }
        After(0.4, DelayShowAni);
    }

    public void DelayShowAni() => UpgradeBtn.ScaleTo(1, 1.5).Ease(Ease.OutBack).OnDone(RefreshItem);
}
