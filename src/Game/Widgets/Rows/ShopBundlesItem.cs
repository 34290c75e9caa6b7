/*
 * Fills a bundle's card from what PackSale lists for its treasureId, keeping the diamond count
 * apart and putting the other goods into a row of cells. Fill has to run before
 * SetDoubleDiamondState, which only writes the count that Fill stored.
 */
namespace Tobrellan.Game;

/// <summary>The card of a bundle in the shop: its diamonds, large, and the rest in a line.</summary>
public class ShopBundlesItem : Component
{
    const float Margin = 60;

    // From the template
    public int treasureId;
    public SceneObject doubleDiamondGo = null!, Items = null!, Row = null!;
    public Label saleOffText = null!, diamonTxt = null!;
    public Image giftImg = null!;
    public Button BoughtBtn = null!;

    public int diamondCount;

    public virtual void Fill(float width)
    {
        var contents = PackSale.ContentsOf(treasureId);
        var others = contents.FindAll(static goods => !goods.IsDiamonds);
        diamondCount = contents.Find(static goods => goods.IsDiamonds).Count;
        Object.Box!.Width = width;
        // Cells are added but not taken away, so a refill with fewer goods hides the surplus
        // below.
        while (Items.Count < others.Count)
            Row.Copy(Items);
        for (var i = 0; i < Items.Count; i++)
        {
            Items[i].Shown = i < others.Count;
            if (i < others.Count)
                Items[i].Get<NormalItem>()!.FillInfo(others[i].Id, others[i].Count, false);
        }
        // Shrinks but does not enlarge: four cells 200 wide in a width of 660 get 600 / 800 =
        // 0.75.
        Items.LocalScale = new Vector3(Math.Min(1, (width - Margin) / (Math.Max(1, others.Count) * Row.Box!.Width)));
    }

    public void SetDoubleDiamondState(bool isDoubleDiamond)
    {
        diamonTxt.Text = $"{diamondCount * (isDoubleDiamond ? 2 : 1)}";
        saleOffText.Text = $"{diamondCount}";
        doubleDiamondGo.Shown = isDoubleDiamond;
    }
}
