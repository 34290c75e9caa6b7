namespace Tobrellan.Game;

// A pointer at what to buy next, one for each page.
public partial class DeviceUpgradePanel
{
    static readonly Vector2 besideRow = new(10, -37);
    static readonly (int Key, int Bound)[] stages = [(1, 10), (2, 200), (3, 100000)];   // level, recommendation, price

    public void RefreshRecommendTips()
    {
        Recommend(RecommendDeviceTip, DeviceGroup, DeviceObjList);
        Recommend(RecommendFoodTip, IngredientGroup, IngredientObjList);
    }

    public void HideRecomentdTips()
    {
        foreach (var tip in new[] { RecommendDeviceTip, RecommendFoodTip })
            if (tip.Live() is { } shown)
                shown.Shown = false;
    }

    void Recommend(SceneObject? tip, SceneObject shelf, IReadOnlyList<UpgradableObject> rows)
    {
        if (tip == null)
            return;
        tip!.Shown = false;
        var found = GetRecomentItemIndex(rows);
        if (found < 0)
            return;
        CurRecommendObj = rows[found];
        Layout.Now(shelf);
        tip.SetParent(shelf, keepWorld: false);
        tip.LocalPosition = CurRecommendObj.Object.LocalPosition + new Vector3(besideRow, 0);
        tip.SetParent(CurRecommendObj.UpgradeBtn.Parent, keepWorld: true);
        tip.LocalScale = Vector3.One;
        tip[0].LocalPosition = new(-besideRow.X, (CurRecommendObj.Object.Box!.Size.Y / 2) - besideRow.Y, 0);   // its sign stands on the card
        tip.Shown = true;
    }

    /// <summary>-1 when nothing can be bought.</summary>
    public int GetRecomentItemIndex(IReadOnlyList<UpgradableObject> rows)
    {
        var left = new List<int>();
        for (var i = 0; i < rows.Count; i++)
            if (CanRecommend(rows[i]))
                left.Add(i);
        foreach (var (key, bound) in stages)
        {
            if (left.Count < 2)
                break;
            // When all values lie above the bound, the earlier choice stands.
            if (GetRecomentItemIndexes(key, bound, left, rows) is { Count: > 0 } lowest)
                left = lowest;
        }
        return left.Count > 0 ? left[0] : -1;
    }

    // The bakery's first lessons are about its plate and oven: one upgrade of each is enough there.
    bool CanRecommend(UpgradableObject row) =>
        row.ItemLevel <= 2 && row.ItemLevel < row.MaxLevel && !row.IsOrdered && PlayerLastEnterLevel >= row.MinCanUseLevel
        && !(Region == 1 && row.ItemLevel >= 2 && row is Item.UpgradableDevice { DeviceGameID: 1 or 2 });

    /// <summary>Those whose value is the lowest, in their order.</summary>
    public List<int> GetRecomentItemIndexes(int orderType, int minValue, List<int> lastResults, IReadOnlyList<UpgradableObject> rows)
    {
        var within = lastResults.FindAll(i => rows[i].GetOrderValue(orderType) <= minValue);
        var lowest = within.Count == 0 ? 0 : within.Min(i => rows[i].GetOrderValue(orderType));
        return within.FindAll(i => rows[i].GetOrderValue(orderType) == lowest);
    }
}
