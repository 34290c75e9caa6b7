/*
 * Uses the shrinking of PressScale on its own object, and finds the control there if none is set.
 */
namespace Tobrellan.Game;

/// <summary>Shrinks its control while it is pressed.</summary>
public class BtnAni : PressScale
{
    public Control? selectable;

    bool _isPlayingAnimation;

    protected override Control? Watched => selectable;

    public override void OnPress(PointerData pointer)
    {
        _isPlayingAnimation = true;
        base.OnPress(pointer);
    }

    public override void OnRelease(PointerData pointer)
    {
        // A release without a press before it must not reach the base, which would let the object
        // swell and free the map.
        if (!_isPlayingAnimation)
            return;
        _isPlayingAnimation = false;
        base.OnRelease(pointer);
    }

    protected override void Find() => selectable = selectable.Live() ?? Get<Control>();
}
