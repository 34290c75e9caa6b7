using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>What a click of the mouse would reach. It is drawn a little lighter, and the window shows a hand over it.</summary>
public static class Aim
{
    // Plates and backdrops are buttons too, only to swallow taps.
    const float LargestControl = Screen.Width * Screen.Height / 6;

    // Walls and floors would flash at every move of the mouse.
    const float WidestLit = 12;

    static SceneObject? lit;

    /// <summary>Null where a click does nothing, and for fingers, which aim at nothing.</summary>
    public static SceneObject? Target { get => field.Live(); private set; }

    internal static SceneObject? Lit => Pointer.Held ? null : lit.Live();

    /// <summary>The mouse is in the window, and no finger has touched since it moved.</summary>
    internal static bool HasMouse { get; set; }

    internal static void Follow(Vector2 point, SceneObject? hit)
    {
        var inView = point is { X: >= 0 and <= Screen.Width, Y: >= 0 and <= Screen.Height };
        Target = HasMouse && inView && hit is not null ? TakerOf(hit) : null;
        // The outline of a house lies beside its pictures.
        var isOutline = Target is { Parent: not null } && Target.Get<HitShape>() is not null && Target.Get<Control>() is not null;
        var isWall = Target?.Get<HitShape>() is { Bounds.Width: > WidestLit };
        lit = isOutline ? Target!.Parent : isWall ? null : Target;
    }

    internal static void Reset()
    {
        Target = lit = null;
        HasMouse = false;
    }

    static SceneObject? TakerOf(SceneObject hit)
    {
        for (var place = hit; place is not null; place = place.Parent)
        {
            foreach (var component in place.Components)
            {
                if (component is Control { Active: true } control)
                    return Answers(control) ? place : null;
            }
        }
        // Kitchens read the taps on their shapes themselves.
        return hit.Get<HitShape>() is null ? null : hit;
    }

    static bool Answers(Control control)
    {
        if (!UiInput.Enabled || !control.Usable)
            return false;
        if (control.Object.Box is { } box && box.Size.X * box.Size.Y > LargestControl)
            return false;
        return control is not Button { Click.Count: 0 } || HasOtherEar(control);
    }

    static bool HasOtherEar(Control control)
    {
        foreach (var component in control.Object.Components)
        {
            if (component is IPress or IClick && !ReferenceEquals(component, control))
                return true;
        }
        return false;
    }
}
