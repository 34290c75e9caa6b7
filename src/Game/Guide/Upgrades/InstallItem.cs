namespace Tobrellan.Game;

/// <summary>A device or an ingredient on the card of its level, with its stars.</summary>
public partial class InstallItem : Component
{
    public Image itemIcon = null!;
    public Image[] starArray = [];

    public void Init(int slotID)
    {
        var wares = Wares.Of(slotID);
        Show(slotID, wares.Level(wares.Shop(slotID), slotID % 100));
    }

    public void Show(int slotID, int level)
    {
        itemIcon.Sprite = Wares.Of(slotID).Picture(slotID, level);
        Get<Image>()!.Sprite = Wares.Card(level);
        for (var i = 0; i < starArray.Length; i++)
            starArray[i].Object.Shown = i < level;
    }
}
