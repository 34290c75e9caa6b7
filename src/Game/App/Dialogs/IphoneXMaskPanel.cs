/*
 * Hangs itself under the canvas's "XMask" node, or under the canvas itself if that is missing, and
 * is shown and hidden without animation.
 */
namespace Tobrellan.Game;

/// <summary>Covers the edges of a screen with a notch.</summary>
public class IphoneXMaskPanel : WinBase
{
    public override void Init()
    {
        base.Init();
        var canvas = World.Tagged("UICanvas");
        Object.SetParent(canvas?.Child("XMask") ?? canvas);
    }

    public override void Open()
    {
        base.Open();
        Object.Shown = true;
    }

    public override void Close()
    {
        base.Close();
        Object.Shown = false;
    }
}
