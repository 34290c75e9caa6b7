/*
 * Takes taps through IClick and only logs them; the tint is cleared after the base setup.
 */
namespace Tobrellan.Game;

/// <summary>Draws nothing and swallows taps.</summary>
public class EmptyClicker : Graphic, IClick
{
    public override void OnCreate()
    {
        base.OnCreate();
        Tint = default;
    }

    public void OnClick(PointerData pointer) => Log.Info("You clicked the magic box");
}
