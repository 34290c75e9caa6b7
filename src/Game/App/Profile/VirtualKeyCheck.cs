/*
 * Moves a panel up by the height of its input field while the keyboard is open, and back when it
 * closes. Init must run first, as it notes the two positions that OnKeyboard moves between; a
 * repeated state is ignored.
 */
namespace Tobrellan.Game;

/// <summary>Lifts a panel above an on-screen keyboard, for a host that has one. The desktop has none.</summary>
public class VirtualKeyCheck : Component
{
    public bool mKeyboardIsOpen;
    public InputField? mInputField;
    public SceneObject? PanelTrans;
    public Vector2 UpPos, NomalPos;

    public bool needMove => PanelTrans != null;

    public void Init(SceneObject? parent, InputField inputField)
    {
        (PanelTrans, mInputField) = (parent, inputField);
        NomalPos = parent?.Box?.Offset ?? Vector2.Zero;
        // A panel resting at 20 with a field 80 high goes up to 100.
        UpPos = NomalPos + new Vector2(0, inputField.Object.Box!.Size.Y);
    }

    public void OnKeyboard(bool isVisible)
    {
        if (isVisible == mKeyboardIsOpen)
            return;
        mKeyboardIsOpen = isVisible;
        if (needMove)
            Tweens.To(PanelTrans!.Box!, box => box.Offset.Y, (box, y) => box.Offset = box.Offset with { Y = y }, (isVisible ? UpPos : NomalPos).Y, 0.5);
    }
}
