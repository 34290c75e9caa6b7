namespace Tobrellan.Game;

/// <summary>A press that ends here, wherever the finger is then, hides the canvas around it.</summary>
public class CloseParent : Component, IPress
{
    public void OnPress(PointerData pointer) { }

    public void OnRelease(PointerData pointer)
    {
        if (Object.GetAbove<Canvas>() is { } canvas)
            canvas.Object.Shown = false;
    }
}
