namespace Tobrellan.Game;

[Pending]
public partial class AdsChestItem : Component
{
    public int PropID;
    public int ChestGroup;

    public Sprite? GetPropSprite() => null;
    public void ReOpenChest() { }
}
