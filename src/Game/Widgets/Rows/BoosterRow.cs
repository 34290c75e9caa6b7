using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A booster to choose, before a level and in its pause: locked, to be bought, in stock, chosen, or running for a time.</summary>
public abstract class BoosterRow : Component
{
    const int MostShown = 99;
    const int DoubleGold = (int)EProp.EP_PropGreenFood, NoBurn = (int)EProp.EP_PropNoBurn;
    const int LevelText = 200065, NeverText = 200333, FromLevelText = 200619;

    static readonly int[] animated = [100201, 100202, 100203, 100204, 100206];

    public int ItemID;
    public int StoreID;
    public int ItemCount;
    public int ItemCost;
    public int ClickCount;
    public bool isInited;
    public List<SceneObject> ItemAni = [];   // the moving icons, in the order above
    public SceneObject? obj;                 // this row's own

    // Found in the first frame
    protected Button itemBtn = null!;
    protected Image BackG = null!, ItemIconImg = null!;
    protected Label ItemCountTxt = null!;
    protected SceneObject mItemBg2 = null!, ItemCountImg = null!, ItemAddImg = null!, UsedImg = null!, DuigouImg = null!, ItemInfinityImg = null!, ItemTimeImg = null!;
    Countdown refreshTime = null!;
    JumpNumberText counting = null!;
    bool isCountingUp;

    /// <summary>What was just bought is chosen already, though the tick waits for its number.</summary>
    protected bool IsChosen => GetItemState() == 1 || isCountingUp;

    protected virtual int Owned => PropManager.GetPropCount(ItemID);

    /// <summary>Whole diamonds, rounded up. In percent, because 30 × 0.8f is a little more than 24.</summary>
    protected int Price => ((ItemCost * (int)MathF.Round(CDManager.Data<StoreInfoTable>().GetDiscount(StoreID) * 100)) + 99) / 100;

    public bool HelpsIn(LevelInfo? level) => Helps(ItemID, level);

    public static bool Helps(int booster, LevelInfo? level) => booster switch
    {
        DoubleGold => PaysForDishes(level),
        NoBurn => level is null || CDManager.Data<MachineInfoTable>().BurnsIn(level),
        _ => true,
    };

    /// <summary>Dishes bring their gold to a goal of gold, and to the purse in cities, but not where combos are the goal.</summary>
    static bool PaysForDishes(LevelInfo? level) => level?.Goal switch
    {
        GoalType.ForGolds => true,
        GoalType.ForComboGolds => false,
        _ => level?.IsCityLevel() == true,
    };

    /// <summary>Rows for those of the boosters that can be bought, by the level that opens them.</summary>
    public static List<T> MakeAll<T>(IEnumerable<BoosterInfo> boosters, SceneObject template, SceneObject list) where T : BoosterRow
    {
        List<T> rows = [];
        foreach (var booster in boosters.OrderBy(row => row.minLevel))
        {
            if (!CDManager.Data<StoreInfoTable>().GetStoreInfoFromPropID(booster.id, out var store, out var count, out var cost, out _))
                continue;
            var row = template.Copy(list).Get<T>()!;
            row.Object.Name = $"BuyItemObjE{rows.Count}";
            row.SetupItem(store, booster.id, count, cost);
            rows.Add(row);
        }
        return rows;
    }

    public void SetupItem(int StoreID, int propID, int Count, int Cost) => (this.StoreID, ItemID, ItemCount, ItemCost) = (StoreID, propID, Count, Cost);

    public int GetItemState() => ClickCount % 2;

    public override void OnFirstFrame()
    {
        ClickCount = 0;
        FindParts();
        RefreshInfo();
        isInited = true;
    }

    public override void OnShow()
    {
        PropManager.PropChangeCb -= OnStockChanged;
        PropManager.PropChangeCb += OnStockChanged;
        if (isInited)
            RefreshInfo();
    }

    // Hiding ends the count without its last word.
    public override void OnHide()
    {
        PropManager.PropChangeCb -= OnStockChanged;
        EndCountingUp();
    }

    // Whatever the shop sells may come while the row is up. What its own dialog sells is counted up when that has closed.
    void OnStockChanged(int came)
    {
        if (came > 0 && isInited && !isCountingUp && !PurchaseItemDialog.IsSelling(ItemID))
            RefreshInfo();
    }

    void FindParts()
    {
        itemBtn = Get<Button>()!;
        BackG = Child("Background")!.Get<Image>()!;
        mItemBg2 = Child("Background/ItemBg2")!;
        ItemIconImg = Child("ItemIconImg")!.Get<Image>()!;
        ItemCountImg = Child("ItemCountImg")!;
        ItemCountTxt = Child("ItemCountImg/ItemCountTxt")!.Get<Label>()!;
        ItemAddImg = Child("ItemCountImg/ItemAddImg")!;
        UsedImg = Child("UsedImg")!;
        DuigouImg = Child("UsedImg/DuigouImg")!;
        ItemInfinityImg = Child("UsedImg/ItemInfinityImg")!;
        ItemTimeImg = Child("ItemTimeImg")!;
        counting = ItemCountTxt.Object.Add<JumpNumberText>();
        refreshTime = Child("ItemTimeImg/ItemTimeTxt")!.Add<Countdown>();
        refreshTime.Over.Add(EndUnlimited);
    }

    public void RefreshInfo(int count = 0)
    {
        itemBtn.Click.Clear();
        if (InfinitePropProgram(ItemID))
            return;
        if (!IsUnlocked)
        {
            SetEnableGrey();
            return;
        }
        ShowIcon();
        ShowAvailable();
    }

    /// <summary>The look and the tap of a booster that the player has come to.</summary>
    protected abstract void ShowAvailable();

    public abstract void OnAddItemBtnClick();

    protected void ShowStock(bool isThere)
    {
        ItemCountTxt.Object.Shown = isThere;
        ItemAddImg.Shown = !isThere;
        SetItemCount(Owned);
        ShowChosen(GetItemState() == 1);
        itemBtn.Click.Add(isThere ? SelectItemOnClick : OnAddItemBtnClick);
    }

    void ShowIcon()
    {
        if (obj == null && ItemAni.ElementAtOrDefault(Array.IndexOf(animated, ItemID)) is { } motion)
            obj = motion.Copy(ItemIconImg.Object);
        ItemIconImg.Sprite = LevelIcons.Prop(ItemID);
        ItemIconImg.Enabled = obj == null;
    }

    // Choosing

    public void SelectItemOnClick()
    {
        VoiceManager.PlayTouch(true);
        LimitItemAni.CloseOpenBubble();
        if (isCountingUp)
            EndCountingUp();
        else
            Choose(GetItemState() == 0);
    }

    protected void Choose(bool on)
    {
        if (on != (GetItemState() == 1))
            ClickCount++;
        ShowChosen(on);
    }

    protected void ShowChosen(bool on)
    {
        BackG.Alpha = on ? 0 : 1;
        mItemBg2.Shown = UsedImg.Shown = on;
        ItemCountImg.Shown = !on;
    }

    // Buying

    protected void OfferPurchase(int price, QuickBuyType from)
    {
        VoiceManager.PlayTouch(true);
        LimitItemAni.CloseOpenBubble();
        var offer = new UIParam().SetSingParam("propID", ItemID).SetSingParam("cost", price);
        (UIManager.OpenPanel("PurchaseItemDialog", offer) as PurchaseItemDialog)?.SetQuickBuyType(from);
    }

    /// <summary>Counts up to what was bought, then ticks the row.</summary>
    protected void ShowPurchase()
    {
        PurchaseItemDialog.sIsPurchasing = false;
        isCountingUp = Owned > 0;
        CountUp(0, EndCountingUp);
        if (!ItemCountTxt.Object.ShownInTree)
            EndCountingUp();
    }

    protected void CountUp(int from, System.Action? done)
    {
        if (Owned < 1)
            return;
        RefreshInfo();
        ItemAddImg.Shown = false;
        ItemCountTxt.Object.Shown = true;
        counting.CurrentTarget = -1;   // it would not count to the same number twice
        counting.ChangeTargetWithAnim(from, Owned, SetItemCount, done);
    }

    void EndCountingUp()
    {
        if (!isCountingUp)
            return;
        isCountingUp = false;
        counting.StopJumpText();
        SetItemCount(Owned);
        Choose(true);
    }

    public void SetItemCount(int num) => ItemCountTxt.Text = Math.Min(num, MostShown).ToString();

    // Unlimited for a time

    /// <summary>Shows the time that is left. False when the booster has none.</summary>
    public virtual bool InfinitePropProgram(int ItemID)
    {
        var isRunning = PropManager.GetInfinitePropStatus(ItemID);
        ItemTimeImg.Shown = ItemInfinityImg.Shown = isRunning;
        DuigouImg.Shown = !isRunning;
        if (!isRunning)
            return false;
        ShowIcon();
        ShowChosen(true);
        var end = PropManager.GetInfinitePropEndTime(ItemID);
        refreshTime.Ask(() => end - (Global.GetLocalTime().Ticks / TimeSpan.TicksPerSecond));
        return true;
    }

    void EndUnlimited()
    {
        Choose(false);
        RefreshInfo();
    }

    // Locked

    public bool IsUnlocked => UnlockLevel() is (var city, var level) && PlayerRuntimeData.PlayerPassedMaxLevel(city) + 1 >= level;

    (int City, int Level)? UnlockLevel()
    {
        var levels = CDManager.Data<LevelInfoTable>();
        var id = CDManager.Data<BoosterInfoTable>().GetUsableMinLevel(ItemID);
        return id > 0 ? (levels.GetCityFromTable(id), levels.GetMainLevelFromTable(id)) : null;
    }

    public void SetEnableGrey()
    {
        ShowChosen(false);
        ItemCountImg.Shown = false;
        obj.Live()?.Destroy();
        ItemIconImg.Enabled = true;
        ItemIconImg.Sprite = LevelIcons.Load("Prop/Normal/prop_lock");
        Child("Locked")!.Shown = true;
        var shape = Child("Locked/Shape")!.Get<Image>()!;
        shape.Sprite = LevelIcons.Prop(ItemID);
        shape.Effect = WinBase.InstantiateMaterial(WinBase.ESpecialMaterialType.ESMT_Grey);
        shape.Effect["_Strength"] = 1;
        Child("Locked/LevelTxt")!.Get<Label>()!.Text = UnlockLevel() is (_, var level) ? string.Format(Text(LevelText), level) : "";
        itemBtn.Click.Add(ShowMessage);
    }

    /// <summary>Tells where the booster opens.</summary>
    public void ShowMessage()
    {
        var bubble = Child("ItemIconImg/LimitItem")!;
        if (!bubble.Get<LimitItemAni>()!.Toggle())
            return;
        bubble.Child("LimitTxt")!.Get<Label>()!.Text = UnlockLevel() is (var city, var level)
            ? string.Format(Text(FromLevelText), Text(CDManager.Data<CityInfoTable>().GetCityNameTextID(city)), level)
            : Text(NeverText);
    }

    static string Text(int id) => LanguageManager.Instance.GetText(id);
}
