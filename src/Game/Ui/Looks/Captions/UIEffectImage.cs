/*
 * Puts a stored tint, sprite and grey state on one picture, and does nothing if the picture is
 * gone. A null sprite is assigned as well.
 */
namespace Tobrellan.Game.UIEffectDefine;

[Copied]
public class UIEffectImage
{
    public Image? image;
    public Color color = Color.White;
    public Sprite? sprite;
    public bool isGray;

    public void Refresh()
    {
        if (image.Live() is not { } picture)
            return;
        (picture.Tint, picture.Sprite) = (color, sprite);
        CommonDefine.Common.setImgGray(picture, isGray);
    }
}
