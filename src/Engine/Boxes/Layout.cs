namespace Tobrellan.Engine;

/// <summary>Lays out rows, columns, grids and fitted boxes: at the end of a frame in which something changed, or at once.</summary>
public static class Layout
{
    // Boxes that keep pushing each other are left alone until the next frame.
    const int MostRounds = 8;

    static List<SceneObject> waiting = [];
    static List<SceneObject> running = [];

    /// <summary>Lays out the shown object and all below it at once.</summary>
    public static void Now(SceneObject top)
    {
        if (!top.ShownInTree)
            return;
        if (top.Box is { Arrangers: > 0 })
            Run(top);
        RunBelow(top);
    }

    /// <summary>Lays out what waits for it around the object, so that its size can be read.</summary>
    internal static void Settle(SceneObject place)
    {
        while (place.Parent is { Box.Arrangers: > 0 } higher)
            place = higher;
        if (place is { Box.LayoutIsOld: true, ShownInTree: true })
            Run(place);
    }

    /// <summary>The object would like another size, came, went or changed its place among its siblings.</summary>
    internal static void Changed(SceneObject? place)
    {
        if (place is null)
            return;
        if (place.Parent is { Box.Arrangers: > 0 } above)
            place = above;
        else if (place.Box is not { Arrangers: > 0 })
            return;
        while (place.Parent is { Box.Arrangers: > 0 } higher)
            place = higher;
        if (place.Box!.LayoutIsOld || !place.ShownInTree)
            return;
        place.Box.LayoutIsOld = true;
        waiting.Add(place);
    }

    internal static void RunFrame()
    {
        for (var round = 0; round < MostRounds && waiting.Count > 0; round++)
        {
            (waiting, running) = (running, waiting);
            foreach (var top in running)
            {
                if (top.Box!.LayoutIsOld && top.ShownInTree)
                    Run(top);
                top.Box.LayoutIsOld = false;
            }
            running.Clear();
        }
    }

    internal static void Reset()
    {
        waiting.Clear();
        running.Clear();
    }

    /// <summary>What the object asks for: by its layout item, else by its texts, pictures and rows.</summary>
    internal static Wish WishOf(SceneObject place, int axis)
    {
        float min = 0, preferred = 0, grow = 0;
        LayoutItem? item = null;
        foreach (var component in place.Components)
        {
            if (component is LayoutItem { Enabled: true } own)
            {
                item = own;
            }
            else if (component is LayoutGroup { Enabled: true } group)
            {
                var wish = group.WishOn(axis);
                min = MathF.Max(min, wish.Min);
                preferred = MathF.Max(preferred, wish.Preferred);
                grow = MathF.Max(grow, wish.Grow);
            }
            else if (component is IPreferredSize sized and not LayoutGroup)
            {
                preferred = MathF.Max(preferred, axis == 0 ? sized.PreferredWidth : sized.PreferredHeight);
            }
        }
        if (item is not null)
        {
            min = Told(axis == 0 ? item.MinWidth : item.MinHeight, min);
            preferred = Told(axis == 0 ? item.PreferredWidth : item.PreferredHeight, preferred);
            grow = Told(axis == 0 ? item.GrowX : item.GrowY, grow);
        }
        return new Wish(min, MathF.Max(min, preferred), grow);

        static float Told(float told, float known) => told >= 0 ? told : known;
    }

    // Rows in rows were laid out along with the outermost one.
    static void RunBelow(SceneObject place)
    {
        foreach (var child in place.Children)
        {
            if (!child.Shown)
                continue;
            if (child.Box is { Arrangers: > 0 } && place.Box is not { Arrangers: > 0 })
                Run(child);
            RunBelow(child);
        }
    }

    static void Run(SceneObject top)
    {
        // What it changes itself is no reason to run again.
        top.Box!.LayoutIsOld = true;
        for (var axis = 0; axis < 2; axis++)
        {
            Measure(top, axis);
            Arrange(top, axis);
        }
        top.Box.LayoutIsOld = false;
    }

    // From the bottom up.
    static void Measure(SceneObject place, int axis)
    {
        if (place.Box is not { Arrangers: > 0 })
            return;
        foreach (var child in place.Children)
        {
            if (child.Shown)
                Measure(child, axis);
        }
        foreach (var component in place.Components)
        {
            if (component is LayoutGroup { Active: true } group)
                group.Measure(axis);
        }
        foreach (var component in place.Components)
        {
            if (component is Fit { Active: true } fit)
                fit.Measure(axis);
        }
    }

    // From the top down.
    static void Arrange(SceneObject place, int axis)
    {
        if (place.Box is not { Arrangers: > 0 })
            return;
        foreach (var component in place.Components)
        {
            if (component is LayoutGroup { Active: true } group)
                group.Arrange(axis);
        }
        foreach (var child in place.Children)
        {
            if (child.Shown)
                Arrange(child, axis);
        }
    }
}
