namespace Tobrellan.Game;

/// <summary>A short red message that rises and fades. While one is seen, others are dropped.</summary>
public class MessageDig : Component
{
    const string Template = "Assets/CommonPanel/Prefab/Dialogs/MessageDialog.prefab";
    const float Rise = 70;

    static readonly Color red = new(1, 0, 0);

    public static SceneObject? DigObj;
    static bool isCanStart = true;

    // One that went with its scene never told that it is over.
    static bool IsFree => isCanStart || DigObj == null;

    public static void MakeMessage(SceneObject? Parent, int ID)
    {
        if (Parent != null && IsFree)
            MakeMessage(Parent, LanguageManager.Instance.GetText(ID));
    }

    public static void MakeMessage(SceneObject? Parent, string Message)
    {
        if (Parent == null || !IsFree)
            return;
        if (DigObj == null)
            DigObj = AssetsManager.LoadInstance(Template, Parent);
        if (DigObj is not { } message)
            return;
        isCanStart = false;
        message.LocalPosition = Vector3.One;
        if (message.GetBelow<Label>() is { } text)
            (text.Tint, text.Text) = (red, Message);
        message.Shown = true;
        var line = Tweens.Line(message).Then(message.MoveLocalYTo(1 + Rise, 1).Ease(Ease.Linear));
        if (message.Child("Text")?.Get<Label>() is { } fading)
            line.Then(fading.FadeTo(0, 0.3));
        line.OnDone(() =>
        {
            isCanStart = true;
            message.Destroy();
        });
    }
}
