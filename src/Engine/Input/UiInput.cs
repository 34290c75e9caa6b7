/*
 * Turns the touches of a frame into calls on scene components. RunFrame comes after Input has
 * updated Touches and Pointer; it leads each finger through Press, Drag and Release, then lets the
 * mouse hover. A press looks up its takers once, by walking from the hit object to its parents,
 * and the finger keeps them until LetGo. Handlers run in the middle of this and may switch Enabled
 * off, so state is changed before they are told, and LetGo may come twice for one finger.
 */
using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Brings presses, clicks and drags to the components that hear them.</summary>
public static class UiInput
{
    /// <summary>So far a finger may stray before it drags.</summary>
    public const float DragDistance = 10;

    static readonly List<PointerData> fingers = [];
    /// <summary>
    /// Fingers that were let go, for the next press to fill again. A component must therefore not
    /// hold on to its PointerData after the release.
    /// </summary>
    static readonly Stack<PointerData> spares = [];
    static readonly Stack<List<Component>> spareLists = [];
    static readonly PointerData mouse = new();
    static SceneObject? hovered;
    static SceneObject? selected;
    static bool enabled = true;

    /// <summary>Off: buttons, lists and the like hear nothing. What is pressed is released at once, without a click.</summary>
    public static bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            if (value)
                return;
            // Handlers called by LetGo may let go of more fingers, so the index is checked against
            // the count again. With three fingers, if the first call ends in none being left, i is
            // 1, the count is 0 and the loop stops.
            for (var i = fingers.Count - 1; i >= 0 && i < fingers.Count; i--)
                LetGo(fingers[i]);
            Hover(null);
        }
    }

    /// <summary>The control that was pressed last, as long as it is shown; a press beside all controls clears it.</summary>
    public static SceneObject? Selected
    {
        // A hidden selection is forgotten on reading, so it does not return when the object is
        // shown again.
        get => selected is { ShownInTree: true } ? selected : selected = null;
        set => selected = value;
    }

    /// <summary>Whether a picture or text of a canvas lies under the touch.</summary>
    public static bool IsOver(Touch touch) => IsOver(touch.Position);

    /// <summary>
    /// Hit shapes do not count here, while ControlAt asks Hits.Top, which falls back on them.
    /// </summary>
    public static bool IsOver(Vector2 point) => Hits.Graphic(point) is not null;

    /// <summary>The picture or text that a press there would hit.</summary>
    public static SceneObject? At(Vector2 point) => Hits.Graphic(point)?.Object;

    /// <summary>The control that a press there would reach.</summary>
    public static SceneObject? ControlAt(Vector2 point) => TakerOf<Control>(Hits.Top(point));

    internal static void Deselect(SceneObject hidden)
    {
        if (ReferenceEquals(selected, hidden))
            selected = null;
    }

    internal static void RunFrame()
    {
        var touches = Touches.All;
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if (Wheel.Owns(touch.Id))
                continue;
            if (touch.Phase == TouchPhase.Began)
            {
                if (enabled)
                    Press(touch);
                continue;
            }
            // Pressed while the UI was off, or let go since: the touch stays without effect until
            // it begins anew.
            if (Find(touch.Id) is not { } finger)
                continue;
            (finger.Point, finger.Delta) = (touch.Position, touch.Delta);
            // Movement goes before the release, so a finger that jumps 12 units and lifts in one
            // frame still drags, which can cost it the click.
            if (touch.Delta != Vector2.Zero)
                Drag(finger);
            if (touch.Phase == TouchPhase.Ended)
                Release(finger);
        }
        FollowMouse();
    }

    /// <summary>Gives the wheel to the list under the point.</summary>
    internal static bool Scroll(Vector2 point, float notches)
    {
        if (TakerOf<IWheel>(Hits.Top(point)) is not { } list)
            return false;
        // A list that is switched off hears nothing but still counts as found, so the result is
        // true either way.
        if (enabled)
            Tell<IWheel, float>(list, notches, static (taker, turned) => taker.OnWheel(turned));
        return true;
    }

    /// <summary>The system took the touch away: no click.</summary>
    internal static void Lose(int touch)
    {
        if (Find(touch) is { } finger)
            LetGo(finger);
    }

    internal static void Reset()
    {
        fingers.Clear();
        hovered = selected = null;
        enabled = true;
    }

    static PointerData? Find(int touch)
    {
        foreach (var finger in fingers)
        {
            if (finger.Touch == touch)
                return finger;
        }
        return null;
    }

    static void Press(in Touch touch)
    {
        var finger = spares.Count > 0 ? spares.Pop() : new PointerData();
        finger.Touch = touch.Id;
        finger.PressPoint = finger.Point = touch.Position;
        finger.Delta = Vector2.Zero;
        finger.Dragging = false;
        finger.Hit = Hits.Top(touch.Position);
        // The three takers may differ: on a button within a list, the button can take press and
        // click while the list takes the drag.
        finger.Pressed = TakerOf<IPress>(finger.Hit);
        finger.Clicked = TakerOf<IClick>(finger.Hit);
        finger.Dragged = TakerOf<IDrag>(finger.Hit);
        // Listed before anything is told, so a handler that switches the UI off lets go of this
        // finger too.
        fingers.Add(finger);
        selected = TakerOf<Control>(finger.Hit) is { } control && control.Get<Control>()!.Usable ? control : null;
        Tell<IGrab, PointerData>(finger.Dragged, finger, static (taker, data) => taker.OnGrab(data));
        Tell<IPress, PointerData>(finger.Pressed, finger, static (taker, data) => taker.OnPress(data));
    }

    static void Drag(PointerData finger)
    {
        if (!finger.Dragging)
        {
            // Measured straight from the press point, not along the path: 6 across and 8 up make
            // exactly 10, and that drags. Without a taker for drags, the click survives any
            // distance.
            if (finger.Dragged == null || Vector2.Distance(finger.PressPoint, finger.Point) < DragDistance)
                return;
            finger.Dragging = true;
            // Something else takes the finger away from what was pressed.
            if (finger.Pressed != finger.Dragged)
                EndPress(finger);
            // The click goes the same way as the press, unless the dragged object is itself the
            // one to be clicked.
            if (finger.Clicked != finger.Dragged)
                finger.Clicked = null;
            Tell<IDrag, PointerData>(finger.Dragged, finger, static (taker, data) => taker.OnDragBegin(data));
        }
        // Also runs in the frame where the drag begins. Delta is then this frame's movement alone:
        // after two moves of 6 it is 6, though the finger is 12 from its press.
        Tell<IDrag, PointerData>(finger.Dragged, finger, static (taker, data) => taker.OnDrag(data));
    }

    static void Release(PointerData finger)
    {
        var clicked = finger.Clicked;
        EndPress(finger);
        // OnRelease may have let the finger go, which clears Clicked. The point is looked up
        // afresh, so a finger that strayed and came back still clicks, and one that lifts
        // elsewhere does not.
        if (clicked != null && finger.Clicked != null && TakerOf<IClick>(Hits.Top(finger.Point)) == clicked)
            Tell<IClick, PointerData>(clicked, finger, static (taker, data) => taker.OnClick(data));
        LetGo(finger);
    }

    // Ends whatever the finger has begun, without a click.
    static void LetGo(PointerData finger)
    {
        // A second call ends here. Otherwise the finger would land in the spares twice and two
        // touches would share it.
        if (!fingers.Remove(finger))
            return;
        finger.Clicked = null;
        EndPress(finger);
        if (finger.Dragging)
        {
            finger.Dragging = false;
            Tell<IDrag, PointerData>(finger.Dragged, finger, static (taker, data) => taker.OnDragEnd(data));
        }
        Tell<IGrab, PointerData>(finger.Dragged, finger, static (taker, data) => taker.OnLetGo(data));
        finger.Hit = finger.Dragged = null;
        spares.Push(finger);
    }

    static void EndPress(PointerData finger)
    {
        var pressed = finger.Pressed;
        // Cleared before the call, so the release is told once even if the handler leads back
        // here.
        finger.Pressed = null;
        Tell<IPress, PointerData>(pressed, finger, static (taker, data) => taker.OnRelease(data));
    }

    static void FollowMouse()
    {
        mouse.Delta = Pointer.Position - mouse.Point;
        mouse.Point = Pointer.Position;
        // Things also come and go under a mouse that rests.
        if (mouse.Delta == Vector2.Zero && Clock.Frame % 10 != 0)
            return;
        var hit = Hits.Top(mouse.Point);
        Aim.Follow(mouse.Point, hit);
        // Aim is followed even while the UI is off, but hovering waits until it is on.
        if (enabled)
            Hover(TakerOf<IHover>(hit));
    }

    static void Hover(SceneObject? next)
    {
        if (hovered == next)
            return;
        var last = hovered;
        hovered = next;
        Tell<IHover, PointerData>(last, mouse, static (taker, data) => taker.OnLeave(data));
        Tell<IHover, PointerData>(next, mouse, static (taker, data) => taker.OnEnter(data));
    }

    /// <summary>The nearest object, from here up, with an active component of this kind.</summary>
    static SceneObject? TakerOf<T>(SceneObject? place) where T : class
    {
        for (; place is not null; place = place.Parent)
        {
            foreach (var component in place.Components)
            {
                if (component is T && component.Active)
                    return place;
            }
        }
        return null;
    }

    static void Tell<T, TData>(SceneObject? taker, TData data, Action<T, TData> call) where T : class
    {
        if (taker == null)
            return;
        // Handlers may add or remove components, so a copy is walked. A handler can also cause
        // another Tell, which then takes a list of its own from the stack.
        var components = spareLists.Count > 0 ? spareLists.Pop() : [];
        components.AddRange(taker.Components);
        foreach (var component in components)
        {
            // Checked at each one's turn, since an earlier handler may have removed or disabled
            // it.
            if (component is not T match || component.Gone || !component.Enabled)
                continue;
            // One failing component is reported and the rest still hear the call.
            try
            {
                call(match, data);
            }
            catch (Exception error)
            {
                Guard.Report(error, component);
            }
        }
        components.Clear();
        spareLists.Push(components);
    }
}
