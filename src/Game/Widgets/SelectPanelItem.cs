/*
 * Runs a booster's button in one of three states: locked, ready to be chosen, or to be bought.
 * RefreshInfo picks the state from the owned count and the player's progress, and gives the button
 * the handler that fits it. A tap on a ready booster toggles IsUsed, which UseProp reads later to
 * decide whether one is spent. The ids have to be set before OnFirstFrame, which draws the first
 * state.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A booster before a level: tap to take it along, buy it, or see which level opens it.</summary>
public partial class SelectPanelItem : Component
{
    const int MostShown = 99;
    const int GuidePrice = 20;

    public static bool IsTutorial;

    public int itemID;
    public int StoreID;
    public int ItemCount;
    public int ItemCost;
    /// <summary>
    /// Odd means switched on: after the third tap 3 % 2 is 1. IsUsed follows from it at each tap.
    /// </summary>
    public int ClickCount;
    public bool isShowRecommend;
    public bool isInited;
    public bool isCity = true;
    public Image? BackG;
    public Image? ItemIconImg;
    public Label? ItemCountTxt;
    public SceneObject? ItemCountImg;
    public SceneObject? ItemAddImg;
    public SceneObject? UsedImg;
    public SceneObject? recommendTip;
    public Label? LockTxt;
    public Sprite? NormalLook;
    public Sprite? ChosenLook;
    public Sprite? LockedLook;

    public bool IsUsed { get; private set; }

    Button Button => Get<Button>()!;

    public int GetItemState() => ClickCount % 2;

    public void SetupItem(int StoreID, int propID, int Count, int Cost) => (this.StoreID, itemID, ItemCount, ItemCost) = (StoreID, propID, Count, Cost);

    public override void OnFirstFrame()
    {
        ClickCount = 0;
        BackG ??= Get<Image>();
        RefreshInfo();
        isInited = true;
    }

    /// <summary>
    /// Only remembers the wish; the tip appears at the next RefreshInfo that finds the booster
    /// open.
    /// </summary>
    public void SetShowRecommendTip() => isShowRecommend = true;

    public void ShowRecommendUI() => Show(recommendTip, true);

    public void RefreshInfo(int count = 0)
    {
        var owned = PropManager.GetPropCount(itemID);
        // A handler is added again below, so without this a tap would run one for each refresh.
        Button.Click.Clear();
        ShowPicture();
        if (!IsOpen(out _))
        {
            Show(ItemCountImg, false);
            Show(ItemAddImg, false);
            Show(UsedImg, false);
            Paint(LockedLook);
            Button.Click.Add(ShowMessage);
            ShowLock();
            return;
        }
        Show(LockTxt?.Object, false);
        Show(UsedImg, IsUsed);
        // While IsTutorial is set, an owned booster counts as missing, so that the tap leads to
        // the purchase.
        var isThere = owned >= 1 && !IsTutorial;
        Show(ItemCountImg, isThere && !IsUsed);
        Show(ItemAddImg, !isThere);
        // Caps only the text: 250 owned are shown as 99.
        if (ItemCountTxt is not null)
            ItemCountTxt.Text = Math.Min(owned, MostShown).ToString();
        Button.Click.Add(isThere ? SelectItemOnClick : OnAddItemBtnClick);
        Show(recommendTip, isShowRecommend);
        Paint(IsUsed ? ChosenLook : NormalLook);
    }

    public void SelectItemOnClick()
    {
        VoiceManager.PlayTouch(true);
        ClickCount++;
        IsUsed = GetItemState() == 1;
        Show(UsedImg, IsUsed);
        Show(ItemCountImg, !IsUsed);
        Paint(IsUsed ? ChosenLook : NormalLook);
    }

    /// <summary>Play was pressed: what is switched on is spent and works in the level.</summary>
    public void UseProp()
    {
        if (IsUsed)
            PropManager.UseProp(itemID, isCity ? BoostUsedLocation.LEVEL_START : BoostUsedLocation.LEVEL_REPLAY, 1, PropManager.GetInfinitePropStatus(itemID));
    }

    public virtual void OnAddItemBtnClick()
    {
        VoiceManager.PlayTouch(true);
        // The discount is a factor, 1 without a table, and fractions round up: 25 at 0.7 is 17.5
        // and costs 18.
        var price = IsTutorial ? GuidePrice : (int)Math.Ceiling(ItemCost * (CDManager.Data<StoreInfoTable>()?.GetDiscount(StoreID) ?? 1));
        UIManager.OpenPanel("PurchaseItemDialog", new UIParam().SetSingParam("propID", itemID).SetSingParam("cost", price));
    }

    public void ShowMessage() => VoiceManager.PlayTouch(true);

    public void SelectPropQuickBuyRefresh()
    {
        RefreshInfo();
        // SelectItemOnClick toggles, so without the test of IsUsed a booster already chosen would
        // be switched off.
        if (!IsUsed && PropManager.GetPropCount(itemID) > 0)
            SelectItemOnClick();
    }

    public void ReceiveOnePropRefresh() => RefreshInfo();

    /// <summary>
    /// Level 8 opens once 7 is passed in its city, as 7 + 1 &gt;= 8. An id of 0, also used when the
    /// table is missing, keeps the booster locked and gives level 0.
    /// </summary>
    bool IsOpen(out int level)
    {
        var id = CDManager.Data<BoosterInfoTable>()?.GetUsableMinLevel(itemID) ?? 0;
        var levels = CDManager.Data<LevelInfoTable>();
        level = id == 0 ? 0 : levels.GetMainLevelFromTable(id);
        return id != 0 && PlayerRuntimeData.PlayerPassedMaxLevel(levels.GetCityFromTable(id)) + 1 >= level;
    }

    void ShowPicture()
    {
        if (ItemIconImg is not null && CDManager.Data<BoosterInfoTable>()?.GetPropUseImgByID(itemID, true) is { } name)
            ItemIconImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Prop/Normal/{name}.png");
    }

    void ShowLock()
    {
        IsOpen(out var level);
        Show(LockTxt?.Object, true);
        if (LockTxt is not null)
            LockTxt.Text = string.Format(LanguageManager.Instance.GetText(200064), level);
    }

    void Paint(Sprite? look)
    {
        // Without a sprite for the state, the last look stays.
        if (BackG is not null && look is not null)
            BackG.Sprite = look;
    }

    static void Show(SceneObject? thing, bool on)
    {
        if (thing is not null)
            thing.Shown = on;
    }
}
