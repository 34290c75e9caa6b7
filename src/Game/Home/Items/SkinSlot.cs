/*
 * Holds the parts of one cell in the row of skins and changes the cell's ground when it is chosen.
 */
namespace Tobrellan.Game;

/// <summary>One look of an item in the row of skins.</summary>
public sealed class SkinSlot : Component
{
    const string Grounds = "Assets/CommonPanel/Texture/Task/Common/";

    public Image Icon = null!;
    public UIText Style = null!;
    public SceneObject Owned = null!;
    public SceneObject PriceTip = null!;
    public Label CostText = null!;
    public int Skin;

    /// <summary>
    /// The ground is the Image on the slot's own object, which must have one; Icon is left alone.
    /// </summary>
    public void Mark(bool chosen) => Get<Image>()!.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(Grounds + (chosen ? "taskitemiconbg2.png" : "taskitemiconbg.png"));
}
