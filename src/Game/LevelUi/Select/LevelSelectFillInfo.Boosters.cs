/*
 * Builds the row of boosters for the current level, marks the recommended one and scrolls to it.
 * InitLevelItemList clears the old rows, makes new ones and ends with ShowRecommonedUI. Scrolling
 * stays locked from then until ResponsePanelOpenAnimFinish. PropItems and selectPanelItems
 * describe the same rows in the same order and must be filled and cleared together.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The boosters to take along, and the one that suits the level.
public partial class LevelSelectFillInfo
{
    const string RowTemplate = "Assets/CommonPanel/Prefab/LevelSelect/SelectItemToggle.prefab";
    const int MusicBooster = 100206;
    const int ShortPatience = 20;

    public List<SceneObject> PropItems = [];
    public List<SelectPanelItem> selectPanelItems = [];

    public void InitLevelItemList()
    {
        ClearPropItems();
        CDManager.Data<BoosterInfoTable>().GetItemFromConfineWithType((int)EItemType.IT_UsableBeforeInGameScene, out var boosters);
        DataAnalysis.shopEnterSource = EShopEnterSource.LEVEL_START_MENU_BOOST;
        // Boosters with DisplayType 0 get no row at all, so they do not count in the indexes used
        // below.
        selectPanelItems = BoosterRow.MakeAll<SelectPanelItem>(boosters.Where(row => row.DisplayType != 0), AssetsManager.Load(RowTemplate)!, Content);
        foreach (var row in selectPanelItems)
        {
            row.isCity = !IsReplayGame;
            // A row that does not help here is hidden but stays in the list, so recommended
            // indexes count hidden rows too.
            row.Object.Shown = row.HelpsIn(CurLevelInfo);
            PropItems.Add(row.Object);
        }
        ShowRecommonedUI();
    }

    public void ShowRecommonedUI()
    {
        var choice = GetShowRecommonedIndex();
        // Without a recommendation the index is -1: the list goes to its first row, and the next
        // line finds no row to mark.
        ResetPropContentPosition(Math.Max(choice, 0));
        selectPanelItems.ElementAtOrDefault(choice)?.SetShowRecommendTip();
    }

    /// <summary>
    /// The first matching arm wins, so a level with both gold and dishes gets index 0. For dishes
    /// alone, the third row is chosen only if it exists and is shown, otherwise the second. A null
    /// level falls through to -1.
    /// </summary>
    public int GetShowRecommonedIndex() => CurLevelInfo switch
    {
        { goals.gold: > 0 } => 0,
        { goals.likes: >= 1 } => AgainstImpatience,
        { goals.dishes: >= 1, limits.timer: > 0 } or { goals.dishes: >= 1, limits.noAwayVistors: true } => 1,
        { goals.dishes: >= 1 } => selectPanelItems is [_, _, { Object.Shown: true }, ..] ? 2 : 1,
        { goals.combo: > 0 } => 3,
        { goals.time: > 0 } => 1,
        { goals.rainbowHeart: >= 1 } => AgainstImpatience,
        _ => -1,
    };

    /// <summary>
    /// Index 4 needs guests that wait less than 20 and a level that has reached the music booster's
    /// minimum; a maxWait of exactly 20 gives 1. The level is not null here, because only arms that
    /// matched one ask.
    /// </summary>
    int AgainstImpatience =>
        CurLevelInfo!.orders.maxWait < ShortPatience && CurLevelInfo.id >= CDManager.Data<BoosterInfoTable>().GetUsableMinLevel(MusicBooster) ? 4 : 1;

    public void RefreshLevelItemList()
    {
        foreach (var row in selectPanelItems.FindAll(row => row.isInited))
            row.RefreshInfo();
    }

    public void RefreshLevelItemPos() => Content.OffsetXTo(0, 0.05);

    /// <summary>Rolls the list until the row can be seen, and holds it there until the panel has opened.</summary>
    public void ResetPropContentPosition(int itemIndex)
    {
        LetListScroll(false);
        if (Content.Get<Row>() is not { } layout || Content.Count == 0)
            return;
        // Counts the shown rows up to and including the wanted one, since hidden rows take no
        // width.
        var rows = Enumerable.Range(0, Math.Clamp(itemIndex + 1, 0, Content.Count)).Count(place => Content[place].Shown);
        // Three rows of width 100, spacing 10 and padding 5 on both sides need 330. In a view 250
        // wide the offset becomes -80; if everything fits, Math.Min keeps it at 0.
        var needed = (rows * Content[0].Box!.Width) + ((rows - 1) * layout.Spacing) + layout.Padding.Left + layout.Padding.Right;
        Content.Box!.Offset = Content.Box.Offset with { X = Math.Min(0, Content.Parent!.Box!.Width - needed) };
    }

    public void ResponsePanelOpenAnimFinish() => LetListScroll(true);

    void LetListScroll(bool on) => levelItemSelectScroll.Horizontal = levelItemSelectScroll.Inertia = on;

    public void OnClosed()
    {
        // FindAll picks the rows before the first click, so a state changed by a click does not
        // affect which rows are visited.
        foreach (var row in selectPanelItems.FindAll(row => row.isInited && row.GetItemState() == 1))
            row.SelectItemOnClick();
    }

    public void ClearPropItems()
    {
        foreach (var row in PropItems)
            row.Live()?.Destroy();
        PropItems.Clear();
        selectPanelItems.Clear();
    }

    public void ClearAll() => ClearPropItems();

    /// <summary>
    /// Hands out the list itself, not a copy. The next InitLevelItemList puts a new list in its
    /// place, so callers should not hold on to it.
    /// </summary>
    public List<SelectPanelItem> GetselectPanelItems() => selectPanelItems;

    public SelectPanelItem? GetselectPanelItem(int propId) => selectPanelItems.Find(item => item.itemID == propId);

    public void CloseLimitItem() => LimitItemAni.CloseOpenBubble();
}
