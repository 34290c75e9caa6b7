/*
 * Loads the message template under a given parent and runs one tween line on it: rise, wait for
 * the reading time, fade, destroy. DigObj holds the latest message, so that the next call can
 * remove it first.
 */
namespace Tobrellan.Game;

/// <summary>A short red message that rises, stays until it is read, and fades. The next one takes its place.</summary>
public class MessageDig : Component
{
    const string Template = "Assets/CommonPanel/Prefab/Dialogs/MessageDialog.prefab";
    const float Rise = 70;

    static readonly Color red = new(1, 0, 0);

    public static SceneObject? DigObj;

    public static void MakeMessage(SceneObject? Parent, int ID) => MakeMessage(Parent, LanguageManager.Instance.GetText(ID));

    public static void MakeMessage(SceneObject? Parent, string Message)
    {
        if (Parent == null)
            return;
        DigObj.Live()?.Destroy();
        DigObj = AssetsManager.LoadInstance(Template, Parent);
        if (DigObj is not { } message)
            return;
        message.LocalPosition = Vector3.One;
        message.Shown = true;
        // The message starts at y 1, so the target of 1 + Rise lifts it by exactly 70.
        var line = Tweens.Line(message).Then(message.MoveLocalYTo(1 + Rise, 0.5)).Wait(PassingWords.SecondsToRead(Message));
        if (message.GetBelow<Label>() is { } text)
        {
            (text.Tint, text.Text) = (red, Message);
            // Joins the line after the wait; without a label the message is destroyed as soon as
            // the wait ends.
            line.Then(text.FadeTo(0, 0.3));
        }
        line.OnDone(message.Destroy);
    }
}
