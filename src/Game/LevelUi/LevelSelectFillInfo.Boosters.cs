using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

public partial class LevelSelectFillInfo
{
    const int RadioBooster = 100206;
    const int ShortPatience = 20;

    /// <summary>One row for each booster that can be taken into a level, by the level that opens it.</summary>
    public void InitLevelItemList()
    {
        selectPanelItems.Clear();
        if (Content is not { } list || CDManager.Data<BoosterInfoTable>() is not { } boosters)
            return;
        var template = AssetsManager.Load("Assets/CommonPanel/Prefab/LevelSelect/SelectItemToggle.prefab");
        foreach (var booster in boosters.BoosterInfo.Where(row => row.type == (int)EItemType.IT_UsableBeforeInGameScene && row.DisplayType != 0).OrderBy(row => row.minLevel))
        {
            if (CDManager.Data<StoreInfoTable>()?.StoreInfo.Find(store => store.itemId == booster.id) is not { } store || template?.Copy(list) is not { } made)
                continue;
            made.Name = $"BuyItemObjE{PropItems.Count}";
            PropItems.Add(made);
            if (made.Get<SelectPanelItem>() is not { } item)
                continue;
            item.SetupItem(store.id, booster.id, store.itemCount, store.price);
            selectPanelItems.Add(item);
        }
        ShowRecommonedUI();
    }

    public void ShowRecommonedUI()
    {
        var choice = GetShowRecommonedIndex();
        if (choice >= 0 && choice < selectPanelItems.Count)
            selectPanelItems[choice].SetShowRecommendTip();
        ResetPropContentPosition(Math.Max(choice, 0));
    }

    int GetShowRecommonedIndex() => CurLevelInfo switch
    {
        { goals.gold: > 0 } => 0,
        { goals.likes: >= 1 } => AgainstImpatience,
        { goals.dishes: >= 1, limits.timer: > 0 } or { goals.dishes: >= 1, limits.noAwayVistors: true } => 1,
        { goals.dishes: >= 1 } => 2,
        { goals.combo: > 0 } => 3,
        { goals.time: > 0 } => 1,
        { goals.rainbowHeart: >= 1 } => AgainstImpatience,
        _ => -1,
    };

    int AgainstImpatience =>
        CurLevelInfo!.orders.maxWait < ShortPatience && CurLevelInfo.id >= CDManager.Data<BoosterInfoTable>().GetUsableMinLevel(RadioBooster) ? 4 : 1;

    public void RefreshLevelItemList()
    {
        foreach (var item in selectPanelItems)
            item.Live()?.RefreshInfo();
    }

    public void RefreshLevelItemPos() => ResetPropContentPosition(0);

    /// <summary>Rolls the list until the row can be seen.</summary>
    public void ResetPropContentPosition(int itemIndex)
    {
        if (levelItemSelectScroll is not { } scroll || selectPanelItems.Count < 2)
            return;
        Layout.Now(scroll.Object);
        scroll.Position = new Vector2(Math.Clamp(itemIndex / (float)(selectPanelItems.Count - 1), 0, 1), 1);
    }

    public void ResponsePanelOpenAnimFinish() { }

    public void OnClosed()
    {
        foreach (var item in selectPanelItems)
        {
            if (item.Live() is { IsUsed: true })
                item.SelectItemOnClick();
        }
    }

    public void ClearPropItems()
    {
        foreach (var row in PropItems)
            row.Live()?.Destroy();
        PropItems.Clear();
        selectPanelItems.Clear();
    }

    public void ClearAll() => ClearPropItems();

    public List<SelectPanelItem> GetselectPanelItems() => selectPanelItems;

    public SelectPanelItem? GetselectPanelItem(int propId) => selectPanelItems.Find(item => item.itemID == propId);

    public void CloseLimitItem()
    {
        if (World.Find("LimitItem") is { } bubble)
            bubble.Shown = false;
    }
}
