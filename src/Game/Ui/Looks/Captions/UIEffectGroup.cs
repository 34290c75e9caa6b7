/*
 * Switches a set of texts, pictures, shadows and outlines to the look with the given index, in
 * that order.
 */
using Tobrellan.Game.UIEffectDefine;

namespace Tobrellan.Game;

/// <summary>Looks by number: each list has one entry for each of them.</summary>
public class UIEffectGroup : Component
{
    public List<UIEffectTextGroup> listEffectText = [];
    public List<UIEffectImageGroup> listEffectImage = [];
    public List<UIEffectShadowGroup> listEffectShadow = [];
    public List<UIEffectOutlineGroup> listEffectOutline = [];

    public void Refresh(int index)
    {
        if (index < 0)
            return;
        At(listEffectText)?.group.ForEach(static look => look.Refresh());
        At(listEffectImage)?.group.ForEach(static look => look.Refresh());
        At(listEffectShadow)?.group.ForEach(static look => look.Refresh());
        At(listEffectOutline)?.group.ForEach(static look => look.Refresh());

        // A list too short for the index gives null and is skipped: index 2 changes a list of
        // three entries and leaves one of two alone.
        T? At<T>(List<T> states) where T : class => index < states.Count ? states[index] : null;
    }
}
