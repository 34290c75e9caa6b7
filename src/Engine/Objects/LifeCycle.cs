/*
 * Takes components through creation, showing, first frame, hiding and destruction. Refresh, Show
 * and Begin compare or set what is shown, tell World, then call OnCreate and OnShow, or OnHide. A
 * component shown for the first time waits in newcomers until RunFirstFrames puts it on the call
 * lists; one that was started before goes back on them at once. Destroy only marks things as gone
 * and takes them off those lists, and BuryDead makes the last calls later. Callbacks may change
 * the tree at any point, so each step checks the component's flags again.
 */
namespace Tobrellan.Engine;

/// <summary>Runs creation, showing, hiding and destruction in their order, and keeps the lists of who is called each frame.</summary>
static class LifeCycle
{
    /// <summary>
    /// Callbacks can lead back into Refresh, so each call takes a list of its own instead of
    /// sharing one.
    /// </summary>
    static readonly Stack<List<Component>> spareLists = [];
    static readonly List<Component> newcomers = [];        // wait for their first frame
    /// <summary>
    /// Holds the round being run, so that newcomers can grow while callbacks run.
    /// </summary>
    static readonly List<Component> batch = [];
    static readonly List<Living> graveyard = [];           // destroyed, OnDestroy still to come

    /// <summary>
    /// These three lists hold started components that are being shown; Enlist and Delist keep them
    /// so.
    /// </summary>
    internal static readonly CallList Steps = new(component => component.OnStep());
    internal static readonly CallList Frames = new(component => component.OnFrame());
    internal static readonly CallList LateFrames = new(component => component.OnLateFrame());

    /// <summary>Brings the subtree in line with what is shown now.</summary>
    public static void Refresh(SceneObject top)
    {
        // A root has no parent to ask, so belonging to a scene decides; an object with neither
        // stays hidden.
        var visible = top.Shown && !top.IsTemplate && !top.Gone && (top.Parent?.ShownInTree ?? top.HomeScene is not null);
        // Switching a child under a hidden parent ends here: it was hidden and stays so.
        if (visible == top.ShownInTree)
            return;

        var components = TakeList();
        // The whole subtree is marked before the first callback, so callbacks never see it half
        // shown.
        Mark(top, visible, components);
        SceneObject.TreeVersion++;
        if (visible)
        {
            BeginAll(components);
        }
        else
        {
            foreach (var component in components)
                Deactivate(component, hidden: true);
        }
        GiveBack(components);
    }

    /// <summary>A scene appears: everything in it is created before anything is shown.</summary>
    public static void Show(List<SceneObject> roots)
    {
        var components = TakeList();
        foreach (var root in roots)
        {
            // Roots that an earlier Refresh already showed are left out. The rest share one list,
            // so OnCreate runs in all of them before the first OnShow.
            if (root.Shown && !root.Gone && !root.ShownInTree)
                Mark(root, true, components);
        }
        SceneObject.TreeVersion++;
        BeginAll(components);
        GiveBack(components);
    }

    /// <summary>A component was added to an object that is shown.</summary>
    public static void Begin(Component component)
    {
        // World learns of it before OnCreate runs, as Mark does for whole subtrees.
        World.Learn(component);
        Create(component);
        Activate(component);
    }

    public static void Activate(Component component)
    {
        if (component.Active || !component.Created || component.Gone || !component.Enabled || !component.Object.ShownInTree)
            return;
        // Set before OnShow, so a nested call from the callback returns at the check above.
        component.Active = true;
        if (component.Started)
            Enlist(component);
        else
            newcomers.Add(component);
        Guard.Run(component, static c => c.OnShow());
    }

    public static void Deactivate(Component component, bool hidden)
    {
        // Comes before the Active check, so routines of components that are switched off stop too
        // when their object is hidden.
        if (hidden)
            component.StopRoutinesOfHidden();
        if (!component.Active)
            return;
        component.Active = false;
        Delist(component);
        Guard.Run(component, static c => c.OnHide());
    }

    public static void Destroy(SceneObject top)
    {
        if (top.Gone)
            return;
        // Taken while the parent is still there; LeaveParent then writes it as the local place of
        // the detached object.
        var place = WorldPlace.Of(top);
        Bury(top);
        top.LeaveParent(place);
        SceneObject.TreeVersion++;
    }

    public static void Destroy(Component component)
    {
        if (component.Gone)
            return;
        // Active is left as it is: BuryDead reads it to tell whether OnHide is still owed.
        component.Gone = true;
        component.Object.Components.Remove(component);
        if (component.Object.ShownInTree)
            World.Forget(component);
        Delist(component);
        component.LetGo();
        graveyard.Add(component);
        SceneObject.TreeVersion++;
    }

    /// <summary>First frames of all newcomers, also of those that they bring along.</summary>
    public static void RunFirstFrames()
    {
        // Components shown by an OnFirstFrame get theirs in a further round of this same call,
        // after the current batch, whatever their order.
        while (newcomers.Count > 0)
        {
            batch.Clear();
            batch.AddRange(newcomers);
            newcomers.Clear();
            batch.Sort(byFirstFrame);
            foreach (var component in batch)
            {
                // One hidden while waiting is dropped here; Activate lists it again when it is
                // next shown.
                if (component.Gone || !component.Active || component.Started)
                    continue;
                // Started and enlisted before the callback, so that Delist works if OnFirstFrame
                // hides or destroys the component.
                component.Started = true;
                Enlist(component);
                Guard.Run(component, static c => c.OnFirstFrame());
            }
        }
        batch.Clear();
    }

    /// <summary>Tells this frame's dead that they are gone.</summary>
    public static void BuryDead()
    {
        // Counts by index because callbacks may destroy more; those join the end and are handled
        // in this pass.
        for (var i = 0; i < graveyard.Count; i++)
        {
            // A type pattern ignores Living's == operator, so components that already equal null
            // still match.
            if (graveyard[i] is not Component component)
                continue;
            if (component.Active)
            {
                component.Active = false;
                Guard.Run(component, static c => c.OnHide());
            }
            // One that was never shown had no OnCreate and gets no OnDestroy.
            if (component.Created)
                Guard.Run(component, static c => c.OnDestroy());
        }
        graveyard.Clear();
    }

    /// <summary>Calls every living component that was created, shown or not.</summary>
    public static void TellAll(Action<Component> call)
    {
        var components = TakeList();
        foreach (var scene in Scenes.Loaded)
        {
            foreach (var root in scene.Roots)
                root.AllBelow(components, hidden: true);
        }
        // The list was filled beforehand, so callbacks may change the tree; those destroyed
        // meanwhile are skipped.
        foreach (var component in components)
        {
            if (component.Created && !component.Gone)
                Guard.Run(component, call);
        }
        GiveBack(components);
    }

    /// <summary>
    /// Drops what is waiting without calling it: OnHide and OnDestroy still owed are not run.
    /// </summary>
    public static void Reset()
    {
        newcomers.Clear();
        graveyard.Clear();
        Steps.Clear();
        Frames.Clear();
        LateFrames.Clear();
    }

    static void Mark(SceneObject place, bool visible, List<Component> components)
    {
        place.ShownInTree = visible;
        if (visible)
            World.Learn(place);
        else
            World.Forget(place);
        foreach (var component in place.Components)
        {
            components.Add(component);
            if (visible)
                World.Learn(component);
            else
                World.Forget(component);
        }
        foreach (var child in place.Children)
        {
            // A child switched off is already marked hidden with all below it, so both directions
            // can pass it by.
            if (child.Shown)
                Mark(child, visible, components);
        }
    }

    static void BeginAll(List<Component> components)
    {
        var inOrder = true;
        // Only components still to be created count; if all of those have order 0, tree order
        // stands and no sort is needed.
        foreach (var component in components)
            inOrder &= component.Created || component.Kind.CreateOrder == 0;
        if (!inOrder)
            StableSort(components);
        for (var i = 0; i < components.Count; i++)
            Create(components[i]);
        // A second pass, so every OnCreate here comes before the first OnShow.
        for (var i = 0; i < components.Count; i++)
            Activate(components[i]);
    }

    static void StableSort(List<Component> components)
    {
        // Insertion sort: nearly all have order 0 and stay where they are.
        for (var i = 1; i < components.Count; i++)
        {
            var moving = components[i];
            var place = i;
            // Only a greater order is passed, so equals keep tree order: 0, 5, -1, 0 becomes -1,
            // 0, 0, 5.
            for (; place > 0 && components[place - 1].Kind.CreateOrder > moving.Kind.CreateOrder; place--)
                components[place] = components[place - 1];
            components[place] = moving;
        }
    }

    static void Create(Component component)
    {
        // An earlier OnCreate may have hidden the object; creation then waits until it is shown.
        // Enabled is not asked.
        if (component.Created || component.Gone || !component.Object.ShownInTree)
            return;
        component.Created = true;
        Guard.Run(component, static c => c.OnCreate());
    }

    static void Bury(SceneObject place)
    {
        place.Gone = true;
        if (place.ShownInTree)
            World.Forget(place);
        foreach (var component in place.Components)
        {
            if (component.Gone)
                continue;
            component.Gone = true;
            if (place.ShownInTree)
                World.Forget(component);
            Delist(component);
            component.LetGo();
            graveyard.Add(component);
        }
        // Cleared only after the loop, which needs it to know whether World had these components.
        place.ShownInTree = false;
        // Hidden children are buried too, unlike in Mark.
        foreach (var child in place.Children)
            Bury(child);
    }

    static void Enlist(Component component)
    {
        if (component.Kind.HasStep)
            Steps.Add(component);
        if (component.Kind.HasFrame)
            Frames.Add(component);
        if (component.Kind.HasLateFrame)
            LateFrames.Add(component);
    }

    static void Delist(Component component)
    {
        // Before its first frame a component is on no call list. One hidden and then destroyed
        // passes here twice.
        if (!component.Started)
            return;
        if (component.Kind.HasStep)
            Steps.Remove(component);
        if (component.Kind.HasFrame)
            Frames.Remove(component);
        if (component.Kind.HasLateFrame)
            LateFrames.Remove(component);
    }

    static readonly Comparison<Component> byFirstFrame = (a, b) =>
    {
        // Lower orders go first, -10 before 0; equal ones follow the tree.
        var order = a.Kind.FirstFrameOrder.CompareTo(b.Kind.FirstFrameOrder);
        return order != 0 ? order : World.TreeOrder(a, b);
    };

    static List<Component> TakeList() => spareLists.Count > 0 ? spareLists.Pop() : [];

    static void GiveBack(List<Component> list)
    {
        // Emptied first, so a spare list keeps no components alive.
        list.Clear();
        spareLists.Push(list);
    }
}
