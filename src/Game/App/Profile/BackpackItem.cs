/*
 * Shows one stack of a booster with its picture and count; a click opens the details of that
 * booster. BackpackPanel calls Init for each tile.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>One stack in the backpack.</summary>
public class BackpackItem : Component
{
    public Image ItemImg = null!;
    public Label CountTxt = null!;
    public int ItemID, ItemCount;

    public override void OnCreate() => Get<Button>()!.Click.Add(OnBackpackItemClick);

    public void Init(int ID, int Count)
    {
        (ItemID, ItemCount) = (ID, Count);
        ItemImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Common.PropItemIconPath}prop_{ID}.png");
        CountTxt.Text = $"x{Count}";
    }

    public void OnBackpackItemClick()
    {
        // The booster is set before the panel opens, so that it opens with the right content.
        UIManager.GetPanelByName<PropInfoPanel>("PropInfoPanel")?.SetPropID(ItemID, IsLock: false);
        UIManager.OpenPanel("PropInfoPanel");
    }
}
