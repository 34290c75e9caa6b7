/*
 * Moves the city's background under one finger and zooms the main camera under two, keeping the
 * limits of movement in step with the view. OnCreate measures the parent and the background, and
 * OnFirstFrame works out the part of the parent's size that zoom must not scale. After that
 * OnFrame handles pinches, while the drag methods pass single-finger drags to the base class.
 * ContentLocalMove moves the content by code, within limits that CalculateBounds renews from the
 * current sizes.
 */
using static Tobrellan.Game.PlayerStatus;

namespace Tobrellan.Game;

/// <summary>Drags a large background and zooms the camera with two fingers. Nothing moves while the player is being taught.</summary>
public class DmScrollRect : ScrollBox
{
    public const float maxMagn = 1.7f;
    public const float minMagn = 0.5f;

    /// <summary>
    /// Half height of the camera at which Value is 1. The limits divided by it give 2.75 / 5.5 =
    /// 0.5 and 9.35 / 5.5 = 1.7, the same as minMagn and maxMagn, so a change to one pair calls for
    /// the other.
    /// </summary>
    const float UsualSize = 5.5f;
    const float MaxSize = 9.35f;
    const float MinSize = 2.75f;

    public Box? UICanvas;
    public bool IsMoving;               // by code
    public float MaxHorizontal, MaxVertical;
    public float BG_X, BG_Y;
    public int TouchNumber;
    public float orthoZoomSpeed = 0.01f;
    public Vector2 ParentSize;
    public float Value;
    public Vector2 CameraCanvasOffset;
    public Action? DisplayFinishedCB;

    static bool IsTaught => PlayerGS == EPlayerGameStatus.EPGS_Study;

    Box? Parent => Content.Object.Parent?.Box;

    public override void OnCreate()
    {
        base.OnCreate();
        UICanvas = World.Tagged("UICanvas")?.Box;
        if (Parent is { } parent)
        {
            ParentSize = parent.Size;
            // The height stays and the width follows the screen: a height of 1000 at an aspect
            // ratio of 1.5 becomes 1500 wide. OnFrame scales from this size, so it must be the one
            // for Value 1.
            ParentSize.X = ParentSize.Y * DifferentDeviceTool.AspectRatio;
            parent.Size = ParentSize;
        }
        if (Content.Object.Child("MainCityLongBg")?.Box is { } background)
            (BG_X, BG_Y) = (background.Width, background.Height);
        CalculateBounds();
    }

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        var ground = GroundSize();
        CameraCanvasOffset = new Vector2(Content.Width - (ground.X - 100) * 0.5f, Content.Height - (ground.Y - 100) / 3);
    }

    public override void OnFrame()
    {
        if (IsTaught || Touches.All.Count != 2)
            return;
        var (one, other) = (Touches.All[0], Touches.All[1]);
        var before = Vector2.Distance(one.Position - one.Delta, other.Position - other.Delta);
        var now = Vector2.Distance(one.Position, other.Position);
        var camera = Camera.Main;
        // Fingers moving apart make before - now negative, which lowers the half height and zooms
        // in. A spread from 200 to 300 at speed 0.01 takes 1 off, so 5.5 becomes 4.5.
        camera.HalfHeight = Math.Clamp(camera.HalfHeight + (before - now) * orthoZoomSpeed, MinSize, MaxSize);
        Value = camera.HalfHeight / UsualSize;
        if (Parent is { } parent)
            parent.Size = CameraCanvasOffset + (ParentSize - CameraCanvasOffset) * Value;
        CalculateBounds();
    }

    public Vector3 ClampMovePos(Vector3 target)
    {
        CalculateBounds();
        return new Vector3(Clamp(target.X, MaxHorizontal), Clamp(target.Y, MaxVertical), 0);

        // Math.Clamp would throw if the range were negative, as it is when the view is larger than
        // the background.
        static float Clamp(float value, float range) => MathF.Max(MathF.Min(value, range), -range);
    }

    public void ContentLocalMove(Vector3 target, float duration, Action? callback)
    {
        IsMoving = true;
        var place = ClampMovePos(target);
        SetContentActive(true);
        // An earlier move of the content must end first, or two tweens would set its place at
        // once.
        Tweens.Kill(Content.Object);
        Log.Warn($"Move to Pos {place}");
        Content.MoveLocalTo(place, duration).OnDone(() =>
        {
            // The callback still finds IsMoving true.
            callback?.Invoke();
            IsMoving = false;
        });
    }

    public void SetContentActive(bool active) => Content.Object.LocalScale = active ? Vector3.One : Vector3.Zero;

    public void SetMoving(bool moving) => IsMoving = moving;

    public void AddDisplayFinishedCB(Action callback) => DisplayFinishedCB += callback;

    /// <summary>The city stands: its bars come.</summary>
    public void DisplayFinshed()
    {
        UIManager.ShowPanelsInCity();
        var calls = DisplayFinishedCB;
        // Emptied before the calls, so each callback runs once and one added during them waits for
        // the next time.
        DisplayFinishedCB = null;
        calls?.Invoke();
    }

    public override void OnDragBegin(PointerData pointer)
    {
        if (IsTaught)
            return;
        if (Touches.All.Count <= 1)
            base.OnDragBegin(pointer);
        CalculateBounds();
    }

    public override void OnDrag(PointerData pointer)
    {
        if (IsTaught)
            return;
        var fingers = Touches.All.Count;
        if (fingers >= 2)
        {
            TouchNumber = fingers;
        }
        else if (TouchNumber >= 2)
        {
            // One finger of a pinch was lifted: the content must not jump to the other.
            TouchNumber = fingers;
            base.OnDragBegin(pointer);
        }
        else
        {
            base.OnDrag(pointer);
        }
    }

    public override void OnDragEnd(PointerData pointer)
    {
        if (!IsTaught)
            base.OnDragEnd(pointer);
    }

    protected override void PlaceContent(Vector2 offset)
    {
        if (!IsTaught)
            base.PlaceContent(offset);
    }

    void CalculateBounds()
    {
        if (Object.Box is not { } own)
            return;
        // Turns the canvas size into this object's own units, so its box covers the canvas at any
        // scale; a scale of zero would divide by zero.
        if (UICanvas.Live() is { } canvas && Object.LocalScale.X != 0)
            own.Size = canvas.Size * (canvas.Object.LocalScale.X / Object.LocalScale.X);
        (MaxHorizontal, MaxVertical) = (BG_X / 2 - own.Width / 2, BG_Y / 2 - own.Height / 2);
    }

    Vector2 GroundSize()
    {
        var boxes = new List<Box>();
        Content.Object.Child("MainCityLongBg/Grounds")?.AllBelow(boxes);
        var size = Vector2.Zero;
        foreach (var box in boxes)
        {
            if (box.Name.Contains("Ground"))
                size += box.Size;
        }
        return size;
    }
}
