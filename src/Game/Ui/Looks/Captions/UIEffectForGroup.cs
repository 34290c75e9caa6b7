/*
 * Passes one call on to all entries of its lists: a bool goes to the pictures, a UIEffectColor to
 * the texts, and the overload with both does the texts first.
 */
using Tobrellan.Game.UIEffectDefine;

namespace Tobrellan.Game;

/// <summary>One caption style for several texts, and several pictures greyed at once.</summary>
public class UIEffectForGroup : Component
{
    public List<Image> responseImgs = [];
    public List<UIEffectForText> responseTxts = [];

    public void Refresh(bool isGrey)
    {
        foreach (var image in responseImgs)
            CommonDefine.Common.setImgGray(image, isGrey);
    }

    public void Refresh(UIEffectColor color)
    {
        foreach (var text in responseTxts)
            text.SetNewBtnColor(color);
    }

    public void Refresh(UIEffectColor color, bool isGrey)
    {
        Refresh(color);
        Refresh(isGrey);
    }
}
