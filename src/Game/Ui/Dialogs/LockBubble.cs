namespace Tobrellan.Game;

/// <summary>What a locked button answers: why, in a bubble beside it that goes by itself.</summary>
public sealed class LockBubble : Component
{
    const string Template = "Assets/CommonPanel/Prefab/Common/LockBubble.prefab";
    const float Edge = 300;      // a button this near to the left edge or the top gets its bubble beside or below it
    const float Gap = 52;        // room for the tail
    const float Margin = 16;

    public static LockBubble? Shown;

    public SceneObject Plate = null!;
    public SceneObject Tail = null!;
    public UIText Words = null!;

    /// <summary>Answers at the button that was pressed last; without one, in the middle.</summary>
    public static void Tell(int text)
    {
        Shown.Live()?.Object.Destroy();
        var top = UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top);
        Shown = top is null ? null : AssetsManager.LoadInstance(Template, top)?.Get<LockBubble>();
        if (Shown is not { } bubble)
            return;

        bubble.Words.ChangeKey(text, true);
        if (UiInput.Selected?.Box is { } button)
            bubble.PointAt(button, top!.Box!);
        else
            bubble.Tail.Shown = false;
        bubble.Pop(PassingWords.SecondsToRead(LanguageManager.Instance.GetText(text)));
    }

    void PointAt(Box button, Box view)
    {
        var middle = view.FromScreen(OnScreen(button));
        var (way, turn) = middle.Y > view.High.Y - Edge / 2 ? (-Vector2.UnitY, 180)
            : middle.X < view.Low.X + Edge ? (Vector2.UnitX, -90)
            : (Vector2.UnitY, 0);
        var tip = middle + way * button.Size / 2;
        var half = Plate.Box!.Size / 2;
        var room = half + new Vector2(Margin);

        Object.Box!.Offset = tip;
        Plate.Box.Offset = Vector2.Clamp(tip + way * (half + new Vector2(Gap)), view.Low + room, view.High - room) - tip;
        Tail.LocalAngles = new Vector3(0, 0, turn);
    }

    static Vector2 OnScreen(Box button)
    {
        Camera? camera = null;
        for (var place = button.Object; place is not null && camera is null; place = place.Parent)
            camera = place.Get<Canvas>()?.Camera;
        var corners = button.Corners();
        return (camera ?? Camera.Main).ToScreen((corners.LowLeft + corners.HighRight) / 2);
    }

    void Pop(double seconds)
    {
        Object.LocalScale = Vector3.Zero;
        Tweens.Line(Object)
            .Then(Object.ScaleTo(1, 0.25).Ease(Ease.OutBack))
            .Wait(seconds)
            .Then(Object.ScaleTo(0, 0.15).Ease(Ease.InQuad))
            .OnDone(Object.Destroy);
    }
}
