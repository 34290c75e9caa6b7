/*
 * Puts a stored tint, size and fitting range on one label, if it is still there.
 */
namespace Tobrellan.Game.UIEffectDefine;

[Copied]
public class UIEffectText
{
    public Label? text;
    public Color color = Color.White;
    public int size;
    public bool isBestFit;
    public int minSize;
    public int maxSize;

    public void Refresh()
    {
        if (text.Live() is not { } label)
            return;
        (label.Tint, label.Size) = (color, size);
        // Without isBestFit both limits go in as 0, whatever minSize and maxSize hold.
        label.BestFit(isBestFit ? minSize : 0, isBestFit ? maxSize : 0);
    }
}
