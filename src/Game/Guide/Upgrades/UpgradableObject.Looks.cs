/*
 * Builds the card and keeps its looks in step with level, price and lock. Build copies the
 * template once and fits it to the slot. RefreshItem then runs at each opening and after each
 * upgrade: it reads level and cost, picks the gold or diamond plate, and sets faces, texts,
 * pictures and stars. Between refreshes OnFrame repaints the plate when the player's gold crosses
 * the price. CheckUnlock plays the unlocking once and ends in another RefreshItem.
 */
namespace Tobrellan.Game;

// The card that stands for the item.
public partial class UpgradableObject
{
    const string PriceGround = "Assets/Common/Textures/Device/Common/DeviceCostBg.png";
    const string LockGround = "Assets/Common/Textures/Device/Common/DeviceLockCostImg.png";
    const float PictureSide = 220;   // as drawn

    static readonly Vector3 place = new(0, 98, 0);
    static readonly Color missingGold = Color.Parse("#FF8A70");

    public readonly List<Image> StarImgs = [];
    public SceneObject ItemStars = null!;
    public Image ItemInfoImg = null!;   // the plate with the price
    public Image ItemInfoGoldsImg = null!;
    public Label CostGoldTxt = null!;
    public Label? CostDiamondTxt;
    public Image MaxLevelImg = null!;
    public Image LockImg = null!;
    public SceneObject? reform;

    Image ground = null!;
    Label caption = null!;
    bool looksTooDear;

    void Build()
    {
        var card = Assets.Load<SceneObject>(Template)!.Copy(Object);
        card.Name = "UpgradableObject";
        UObject = card;
        UpgradeBtn = card.Child("UpgradeBtn")!;
        LockBtn = card.Child("LockBtn")!;
        ItemImg = UpgradeBtn.Child("ItemImg")!.Get<Image>()!;
        LockImg = LockBtn.Child("LockImg")!.Get<Image>()!;
        MaxLevelImg = card.Child("MaxLevelImg")!.Get<Image>()!;
        ItemStars = card.Child("ItemStars")!;
        // Fills StarImgs, which the star methods below index by level.
        ItemStars.AllBelow(StarImgs, hidden: true);
        deliveryNode = card.Child("DeliveryNode")!;
        installNode = card.Child("InstallNode")!;
        leftTimeText = deliveryNode.Child("LeftTime")!.Get<Countdown>()!;
        ground = card.Get<Image>()!;
        caption = card.Child("Name")!.Get<Label>()!;
        SetGrey(LockImg, true);
        // Only here: FitTo multiplies the plates' offsets in place, so a second run would push
        // them further out.
        FitTo(Object.Box!.Size);
    }

    // Few things get large cards, many get small ones.
    void FitTo(Vector2 size)
    {
        var card = UObject!.Box!;
        (card.Size, card.Pivot) = (size, new(0.5f, 0.5f + (place.Y / size.Y)));
        UObject.LocalPosition = place;
        // A slot of 300 by 400 gives min(244, 208) = 208. The stars then scale by 208 / 220 *
        // 1.15, about 1.09, and the plates keep zoom 1 with a width of 248.
        var side = Math.Min(size.X - 56, size.Y * 0.52f);
        ItemImg.Object.Box!.Size = LockImg.Object.Box!.Size = new(side);
        ItemStars.LocalScale = MaxLevelImg.Object.Child("Stars")!.LocalScale = new(Math.Clamp(side / PictureSide * 1.15f, 0.9f, 1.7f));
        var zoom = Math.Clamp(side / 300, 1, 1.3f);
        foreach (var plate in new[] { UObject.Child("ItemInfoGoldImg")!, UObject.Child("ItemInfoDiamondImg")!, deliveryNode, installNode })
            (plate.Box!.Width, plate.Box.Offset, plate.LocalScale) = (Math.Min(size.X - 52, 320), plate.Box.Offset * zoom * zoom, new(zoom));
    }

    /// <summary>
    /// The grey material is made at the first call and kept on the picture; later calls only change
    /// its strength.
    /// </summary>
    static void SetGrey(Image picture, bool isGrey) => (picture.Effect ??= WinBase.InstantiateMaterial(WinBase.ESpecialMaterialType.ESMT_Grey))["_Strength"] = isGrey ? 1 : 0;

    /// <summary>
    /// Hides the stars above MaxLevel and greys the rest. RefreshItemStar only ever lights stars,
    /// so Init calls this first.
    /// </summary>
    void DimStars()
    {
        for (var i = 0; i < StarImgs.Count; i++)
        {
            StarImgs[i].Object.Shown = i < MaxLevel;
            SetGrey(StarImgs[i], true);
        }
    }

    /// <summary>Lights as many stars as the item has levels.</summary>
    public virtual void RefreshItemStar(int level)
    {
        // Needs LockBtn to be set already, since a locked item lights none. Level 2 with three
        // stars lights the first two; a level beyond the stars lights them all.
        for (var i = 0; i < level && i < StarImgs.Count && !LockBtn.Shown; i++)
            SetGrey(StarImgs[i], false);
    }

    /// <summary>Reads level and price; an upgrade that costs diamonds has a plate of its own.</summary>
    public void CheckShowDiamondUpgrade()
    {
        // The level comes first because the price depends on it. At the top level no price is
        // read, and the costs keep their last values.
        CheckItemLevel();
        if (ItemLevel != MaxLevel)
            CheckUpgradeCost();
        // From here on ItemInfoImg and the price labels point into the chosen plate, so whatever
        // writes to them has to run after this.
        var plate = UObject!.Child(CostDiamond < 1 ? "ItemInfoGoldImg" : "ItemInfoDiamondImg")!;
        UObject.Child(CostDiamond < 1 ? "ItemInfoDiamondImg" : "ItemInfoGoldImg")!.Shown = false;
        ItemInfoImg = plate.Get<Image>()!;
        ItemInfoGoldsImg = plate.Child("GoldsImg")!.Get<Image>()!;
        CostGoldTxt = plate.Child("CostTxt")!.Get<Label>()!;
        // Null on a plate without a diamond label; RefreshItem then skips that text.
        CostDiamondTxt = plate.Child("diamondTxt")?.Get<Label>();
        UseDenseBtnClickArea();
    }

    public void UseDenseBtnClickArea()
    {
        // The larger button is made once and then kept. It takes the taps in place of the card,
        // whose ground stops taking them.
        if (UseDenseBtn && reform is null)
        {
            reform = Assets.Load<SceneObject>("UIWindow/reformBtn.prefab")!.Copy(Object);
            reform.Name = "reformBtn";
            reform.Get<BtnAniToOtherTarns>()!.TargetTransform = Object;
        }
        ground.TakesTaps = reform is null;
        var button = (reform ?? UObject!).Get<Button>()!;
        // This runs at each refresh; without clearing, one tap would call OnClick several times.
        button.Click.Clear();
        button.Click.Add(OnClick);
    }

    public virtual void RefreshItem()
    {
        // First, because the lines below use the level, the costs and the plate found here.
        CheckShowDiamondUpgrade();
        var isTop = ItemLevel == MaxLevel;
        UpgradeBtn.Shown = !IsLocked;
        LockBtn.Shown = LockImg.Object.Shown = IsLocked;
        LockImg.Sprite = GetStoreSprite(1);   // in grey: a foretaste
        ItemInfoGoldsImg.Object.Shown = ItemStars.Shown = !IsLocked && !isTop;
        MaxLevelImg.Object.Shown = !IsLocked && isTop;
        ShowPlate();
        CostGoldTxt.Text = IsLocked ? "" : $"{CostGold}";
        CostDiamondTxt?.Text = $"{CostDiamond}";
        ItemInfoImg.Object.Child("Lock")?.Shown = IsLocked;
        caption.Text = LanguageManager.Instance.GetText(Wares.NameId(TableID));
        ground.Sprite = Wares.Card(ItemLevel);
        SetGrey(ground, IsLocked);
        if (!IsLocked)
        {
            CheckBtnWidth();
            ItemInfoGoldsImg.Sprite = CityCoin();
            SetItemImg();
        }
        // After the faces are set: it hides the plate again at the top level or while a delivery
        // is under way or waiting.
        ReFreshUI();
        RefreshItemStar(ItemLevel);
    }

    /// <summary>
    /// A locked item is never too dear, and gold equal to the price is enough.
    /// </summary>
    bool IsTooDear => !IsLocked && PlayerRuntimeData.PlayerGolds() < CostGold;

    // Gold also comes and goes while the card is seen.
    public override void OnFrame()
    {
        // The plate is unknown until the first refresh. Comparing with the last painted state
        // avoids loading sprites and tints in each frame.
        if (ItemInfoImg is not null && IsTooDear != looksTooDear)
            ShowPlate();
    }

    void ShowPlate()
    {
        looksTooDear = IsTooDear;
        // A locked card shares the ground of one too dear, but keeps a white price, as IsTooDear
        // is false for it.
        ItemInfoImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(IsLocked || looksTooDear ? LockGround : PriceGround);
        CostGoldTxt.Get<BtnTxtAddShadowOutline>()?.SetNewBtnColor(looksTooDear ? BtnColorType.Red : BtnColorType.Green);
        CostGoldTxt.Tint = looksTooDear ? missingGold : Color.White;
    }

    internal static Sprite? CityCoin() =>
        AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Gold/{PropIcon.OwnGoldCity}.png");

    public void SetItemImg()
    {
        ItemImg.Sprite = GetStoreSprite(ItemLevel);
        ItemImg.Object.LocalScale = Vector3.One;
        // Zero means no correction and leaves the picture where the template has it.
        if (imgFixPos != Vector3.Zero)
            ItemImg.Object.LocalPosition = imgFixPos;
        if (IsUseNativeSize)
            ItemImg.NativeSize();
    }

    public virtual void CheckBtnWidth()
    {
        // With several flags set, IsSuperMax wins over IsMin and IsMin over IsMax. With none, the
        // width from FitTo stays.
        if (IsMax || IsMin || IsSuperMax)
            UObject!.Box!.Width = IsSuperMax ? 440 : IsMin ? 300 : 400;
    }

    /// <summary>Shows once that the item has become usable.</summary>
    public virtual void CheckUnlock()
    {
        var shop = $"{PlayerRuntimeData.PlayerCanSelectShopType()}";
        // The id must be on the panel's unlock list, the card usable and visible, and the
        // animation not yet noted for this shop.
        if (DeviceUpgradePanel.UnlockItemIDs.Contains(TableID) && !IsLocked && UObject!.ShownInTree && !PlayerRuntimeData.CheckHasAniIDs(shop, TableID))
            PlayUnlockAni();
    }

    public virtual void PlayUnlockAni()
    {
        // Noted at the start, so a further CheckUnlock does not play it again while it runs.
        PlayerRuntimeData.AddHasAniIDs($"{PlayerRuntimeData.PlayerCanSelectShopType()}", TableID);
        // The lock face stays on as the parent of the effects, with only its picture hidden.
        // RefreshItem hides it after 0.4 + 1.5 seconds.
        LockBtn.Shown = UpgradeBtn.Shown = true;
        LockImg.Object.Shown = false;
        UpgradeBtn.LocalScale = Vector3.Zero;
        foreach (var effect in new[] { panel.StarPs, panel.UnlockPrefab })
        {
            // A panel without one of the two effects skips it and still opens the card.
            if (effect?.Copy(LockBtn) is not { } shown)
                continue;
            (shown.LocalPosition, shown.Shown) = (new(1, -81, 0), true);
            After(2, shown.Destroy);
        }
        After(0.4, DelayShowAni);
    }

    public void DelayShowAni() => UpgradeBtn.ScaleTo(1, 1.5).Ease(Ease.OutBack).OnDone(RefreshItem);
}
