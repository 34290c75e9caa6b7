/*
 * Splits the player's boosters into stacks and shows each as a BackpackItem tile. RefreshInfo
 * rebuilds the whole list at every filling, and a text appears if there is nothing to show.
 */
namespace Tobrellan.Game;

/// <summary>The boosters that the player owns, in stacks.</summary>
public class BackpackPanel : TopPanel
{
    public const int EmptyTxtID = 200131;
    const int FullStack = 99;

    // From the template
    public ScrollList Content = null!;
    public SceneObject Tile = null!;
    public Label EmptyTxt = null!;

    public Dictionary<int, int> PropsDic = [];
    public List<(int Prop, int Count)> ItemsList = [];

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;
    protected override bool ClosesOnBackdrop => true;

    protected override void Fill() => RefreshInfo();

    public void RefreshInfo()
    {
        // The list outlives an opening; without this the old stacks would stay beside the new
        // ones.
        ClearItems();
        PlayerRuntimeData.GetHaveAllProp(out PropsDic);
        foreach (var (prop, count) in PropsDic)
        {
            // A count of 250 gives stacks of 99, 99 and 52; a count of 0 gives none.
            for (var left = count; left > 0; left -= FullStack)
                ItemsList.Add((prop, Math.Min(left, FullStack)));
        }
        EmptyTxt.Object.Shown = ItemsList.Count == 0;
        EmptyTxt.Text = Words.Of(EmptyTxtID);
        // Tiles look up their stack by index, so ItemsList must be complete before this call.
        Content.InitScrollList(Tile, ItemsList.Count, (index, tile) => tile.Get<BackpackItem>()!.Init(ItemsList[index].Prop, ItemsList[index].Count), -1);
    }

    public void ClearItems() => ItemsList.Clear();
}
