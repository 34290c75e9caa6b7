/*
 * Fills a prize slot with the icon that the booster table names for the item, and writes its count
 * as x3 for three.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A prize with its count.</summary>
public sealed class RewardPlace : Component
{
    // From the template
    public Image Icon = null!;
    public Label Count = null!;

    public void Show(int item, int count)
    {
        Icon.Sprite = MapTemplates.PropIcon(CDManager.Data<BoosterInfoTable>().GetPropUseImgByID(item, true));
        Count.Text = $"x{count}";
    }
}
