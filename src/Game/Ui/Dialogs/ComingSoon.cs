namespace Tobrellan.Game;

/// <summary>
/// What a button says whose panel or scene is not in the game: a bubble beside it that goes by itself. The button opens its
/// panel as soon as there is a template for it.
/// </summary>
public sealed class ComingSoon : Component
{
    const string Template = "Assets/CommonPanel/Prefab/Common/ComingSoon.prefab";
    const double Stay = 1.6;
    const float Edge = 300;      // a button this near to the left edge or the top gets its bubble beside or below it
    const float Gap = 52;        // room for the tail
    const float Margin = 16;

    public static ComingSoon? Shown;

    public SceneObject Plate = null!;
    public SceneObject Tail = null!;
    public UIText Words = null!;

    public static bool Lacks(string panel) => !AssetsManager.CheckAssetExist(UIManager.GetWindowPath(panel, null));

    /// <summary>For what the player asks for with a tap: opens the panel, or answers at the button.</summary>
    public static WinBase? OpenPanel(string panel, UIParam? param = null) => Answers(panel) ? null : UIManager.OpenPanel(panel, param);

    /// <summary>True, and the player told, when the panel is not in the game.</summary>
    public static bool Answers(string panel)
    {
        if (!Lacks(panel))
            return false;
        Tell();
        return true;
    }

    /// <summary>Answers at the button that was pressed last; without one, in the middle.</summary>
    public static void Tell()
    {
        Shown.Live()?.Object.Destroy();
        var top = UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top);
        Shown = top is null ? null : AssetsManager.LoadInstance(Template, top)?.Get<ComingSoon>();
        if (Shown is not { } bubble)
            return;

        if (UiInput.Selected?.Box is { } button)
            bubble.PointAt(button, top!.Box!);
        else
            bubble.Tail.Shown = false;
        bubble.Pop();
    }

    /// <summary>The same bubble, for what is in the game but still locked.</summary>
    public static void TellWhy(int text)
    {
        Tell();
        Shown.Live()?.Words.ChangeKey(text, true);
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

    void Pop()
    {
        Object.LocalScale = Vector3.Zero;
        Tweens.Line(Object)
            .Then(Object.ScaleTo(1, 0.25).Ease(Ease.OutBack))
            .Wait(Stay)
            .Then(Object.ScaleTo(0, 0.15).Ease(Ease.InQuad))
            .OnDone(Object.Destroy);
    }
}
