namespace Tobrellan.Game;

/// <summary>A new device or ingredient out of its box, with its stars.</summary>
public partial class InstallItem : Component
{
    public Image itemIcon = null!;
    public Image[] starArray = [];

    public void Init(int slotID)
    {
        var wares = Wares.Of(slotID);
        var level = wares.Level(wares.Shop(slotID), slotID % 100);
        itemIcon.Sprite = wares.Picture(slotID, level);
        for (var i = 0; i < starArray.Length; i++)
            starArray[i].Object.Shown = i < level;
    }
}
