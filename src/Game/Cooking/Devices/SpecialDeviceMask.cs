/*
 * Picks the picture and position of a mask by the player's level of a device or ingredient, as
 * My_Type says. The first frame looks the level up through GetItemLevel and applies both.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A picture over a device that changes with its level.</summary>
public partial class SpecialDeviceMask : Component
{
    public enum Type
    {
        Device = 0,
        Ingredient = 1,
    }

    public Type My_Type;
    public int ShopType;
    public int DeviceGameID;
    public int IngredientGameID;
    public List<Sprite> DeviceSprites = [];
    public SceneSprite? spriteRenderer;
    public Vector2 Pos1 = new(0.012f, -0.05f);
    public Vector2 Pos2 = new(-0.015f, 0.01f);
    public Vector2 Pos3 = new(0.042f, 0);
    public List<Vector2> MaskPosList = [];
    public int itemLevel = -1;
    public int _tableId;

    /// <summary>
    /// Looked up on first use and then kept; 0 means not known yet, so a result of 0 is looked up
    /// again.
    /// </summary>
    public int TableID => _tableId != 0 ? _tableId : _tableId = My_Type == Type.Ingredient
        ? CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(ShopType, IngredientGameID)
        : CDManager.Data<MachineInfoTable>().GetPlayerCurrentDeviceTableIDFormGameID(ShopType, DeviceGameID);

    /// <summary>
    /// A level of 1 or more set beforehand is taken as it is, without asking the player's data.
    /// </summary>
    public int GetItemLevel() => itemLevel >= 1 ? itemLevel : itemLevel = My_Type == Type.Ingredient
        ? PlayerRuntimeData.PlayerIngredientLevel(ShopType, IngredientGameID)
        : PlayerRuntimeData.PlayerDeviceLevel(ShopType, DeviceGameID);

    public override void OnFirstFrame()
    {
        spriteRenderer = Get<SceneSprite>();
        MaskPosList.AddRange([Pos1, Pos2, Pos3]);
        var level = GetItemLevel();
        // Level 2 takes the second entry of both lists. A level outside either list leaves picture
        // and position as they were.
        if (level < 1 || level > DeviceSprites.Count || level > MaskPosList.Count || spriteRenderer is null)
            return;
        spriteRenderer.Sprite = DeviceSprites[level - 1];
        Object.LocalPosition = new(MaskPosList[level - 1], 0);
    }
}
