/*
 * Holds two pairs of open and close sprites, each of which may be null.
 */
namespace Tobrellan.Game;

[Pending]
public partial class CupCakeOpenAndCloseAni : Component
{
    public Sprite? SkinOpenSprite;
    public Sprite? SkinCloseSprite;
    public Sprite? BLOpenSprite;
    public Sprite? BLCloseSprite;

    public void ChangeCloseSkin(bool IsOpen) { }
}
