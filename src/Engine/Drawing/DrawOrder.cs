/*
 * Keeps one flat list of sorted items, built by walking the scenes' trees and giving each item the
 * DrawGroup of its surroundings. Refresh is the centre: it gathers when the tree or a grouping
 * component changed, otherwise looks for moved items, then sorts if a key may differ and settles
 * the groups' alpha. GatherAgain and SortAgain only set flags, so many changes between two reads
 * cost one pass. Items and keys run in parallel, and the groups are reused from one gathering to
 * the next.
 */
namespace Tobrellan.Engine;

/// <summary>
/// Everything that is drawn or can be hit, from the bottom up: by camera, layer, order, depth and tree.
/// Gathered again only when the tree changes, sorted again only when a key does.
/// </summary>
static class DrawOrder
{
    static readonly List<DrawGroup> groups = [];
    static readonly List<Canvas> sorters = [];
    static readonly List<Component> watchers = [];      // hear when they come into view and leave it
    static Sorted[] items = new Sorted[256];
    static SortKey[] keys = new SortKey[256];
    static int count, groupCount;
    static int seenTree = -1;
    static bool gatherAgain, sortAgain;

    /// <summary>Brought up to date by the call. Walk it backwards for the topmost first.</summary>
    public static ReadOnlySpan<Sorted> Items
    {
        get
        {
            Refresh();
            return items.AsSpan(0, count);
        }
    }

    /// <summary>As they were last brought up to date: for the middle of a drawing.</summary>
    public static ReadOnlySpan<Sorted> LastItems => items.AsSpan(0, count);

    /// <summary>Up to date too, without sorting anything.</summary>
    public static List<Component> Watchers
    {
        get
        {
            // Gathering leaves sortAgain set, so the next Refresh still sorts what was found here.
            if (IsOld)
                Gather();
            return watchers;
        }
    }

    static bool IsOld => gatherAgain || seenTree != SceneObject.TreeVersion;

    /// <summary>A canvas, fader, clip or camera began or ceased to count.</summary>
    public static void GatherAgain() => gatherAgain = true;

    public static void SortAgain() => sortAgain = true;

    public static void Refresh()
    {
        if (IsOld)
            Gather();
        else
            NoticeMoves();
        if (sortAgain)
            Sort();
        // A group is made after the one above it, so going forwards each finds that one's alpha
        // settled: 0.5 below 0.5 gives 0.25. Fader.Alpha raises no flag, hence this runs on every
        // call.
        for (var i = 0; i < groupCount; i++)
            groups[i].Settle();
    }

    public static void Reset()
    {
        // Clearing the slots lets go of the old items; the array itself stays for reuse.
        Array.Clear(items, 0, count);
        groups.Clear();
        sorters.Clear();
        watchers.Clear();
        count = groupCount = 0;
        seenTree = -1;
    }

    static void Gather()
    {
        seenTree = SceneObject.TreeVersion;
        gatherAgain = false;
        sortAgain = true;
        var before = count;
        count = groupCount = 0;
        sorters.Clear();
        watchers.Clear();
        // The order of the scenes sets TreePlace, so where all other keys are equal the active
        // scene lies lowest and the kept one on top.
        GatherScene(Scenes.Active);
        foreach (var scene in Scenes.Loaded)
        {
            if (scene != Scenes.Active && scene != Scenes.Kept)
                GatherScene(scene);
        }
        GatherScene(Scenes.Kept);
        if (count < before)
            Array.Clear(items, count, before - count);
        // Spare groups stay in the pool, but emptied, so that they do not hold on to canvases,
        // faders or clips that are gone.
        for (var i = groupCount; i < groups.Count; i++)
            groups[i].Start(null);
    }

    static void GatherScene(Scene scene)
    {
        foreach (var root in scene.Roots)
        {
            if (root.ShownInTree)
                Gather(root, DrawGroup.None);
        }
    }

    static void Gather(SceneObject place, DrawGroup group)
    {
        Clip? clip = null;
        // Groups come before items, so a picture belongs to the canvas or fader on its own object
        // whichever component stands first. A clip is only remembered, as it takes effect for the
        // children.
        foreach (var component in place.Components)
        {
            if (component.Kind.GroupsPictures && component.Enabled)
                group = Group(group, component, place, ref clip);
        }
        foreach (var component in place.Components)
        {
            if (component.Kind.IsSorted)
                Put((Sorted)component, group);
            if (component.Kind.HasInView)
                watchers.Add(component);
        }
        // The clip's own picture stays whole.
        if (clip is not null)
        {
            group = NewGroup(group);
            group.Clip = clip;
            group.Clipped = group;
        }
        foreach (var child in place.Children)
        {
            if (child.ShownInTree)
                Gather(child, group);
        }
    }

    static DrawGroup Group(DrawGroup above, Component component, SceneObject place, ref Clip? clip)
    {
        if (component is Clip cut)
        {
            clip = cut;
            return above;
        }
        // A canvas and a fader on one object share one group; the first of them makes it and the
        // second finds it by its object.
        var group = above.Canvas?.Object == place || above.Fader?.Object == place ? above : NewGroup(above);
        if (component is Fader fader)
        {
            group.Fader = fader;
        }
        else if (component is Canvas canvas)
        {
            group.Canvas = canvas;
            group.Camera = canvas.Camera ?? group.Camera;
            if (canvas.OwnSorting || group.Sorting is null)
            {
                group.Sorting = canvas;
                // A canvas that sorts for itself, or has no sorting one above, leaves the clips
                // above it behind. Clips further down start a new chain.
                group.Clipped = null;
                canvas.SeenDepth = SortKey.Depth(place.Position.Z);
                sorters.Add(canvas);
            }
        }
        return group;
    }

    static DrawGroup NewGroup(DrawGroup above)
    {
        if (groupCount == groups.Count)
            groups.Add(new DrawGroup());
        var group = groups[groupCount++];
        group.Start(above);
        return group;
    }

    static void Put(Sorted item, DrawGroup group)
    {
        if (count == items.Length)
        {
            Array.Resize(ref items, count * 2);
            Array.Resize(ref keys, count * 2);
        }
        item.Group = group;
        // The place in the walk, kept through sorting, decides between items whose other keys are
        // equal.
        item.TreePlace = count;
        items[count++] = item;
    }

    /// <summary>
    /// Finds keys that went stale without a change of the tree: first the depth of the sorting
    /// canvases, then each item whose object has moved since it was last settled.
    /// </summary>
    static void NoticeMoves()
    {
        foreach (var canvas in sorters)
        {
            var depth = SortKey.Depth(canvas.Object.Position.Z);
            sortAgain |= depth != canvas.SeenDepth;
            canvas.SeenDepth = depth;
        }
        for (var i = 0; i < count; i++)
        {
            var item = items[i];
            if (item.SeenPlace == item.Object.PlaceVersion)
                continue;
            item.Settle();
            // Once a sort is due no key is compared: Sort makes them all anew, and after a
            // gathering through Watchers the old keys no longer match the items.
            sortAgain |= !sortAgain && !KeyOf(item).SameAs(keys[i]);
        }
    }

    static void Sort()
    {
        sortAgain = false;
        var inOrder = true;
        for (var i = 0; i < count; i++)
        {
            items[i].Settle();
            keys[i] = KeyOf(items[i]);
            // Strictly rising keys show that the order still holds, which spares the sort.
            inOrder = inOrder && (i == 0 || keys[i - 1].CompareTo(keys[i]) < 0);
        }
        if (!inOrder)
            Array.Sort(keys, items, 0, count);
    }

    /// <summary>
    /// A scene picture, or the one found for a hit shape, brings its own layer, order and depth,
    /// unless it follows a sorting canvas. Everything else takes those of its sorting canvas, so
    /// that within one canvas only TreePlace decides; without a canvas it gets the usual layer,
    /// order 0 and its own depth.
    /// </summary>
    static SortKey KeyOf(Sorted item)
    {
        var group = item.Group;
        var camera = (group.Camera ?? Camera.Main).Rank;
        var picture = item as SceneVisual ?? (item is Visual ? null : PictureOf(item));
        if (picture is not null && !(picture.FollowsCanvas && group.Sorting is not null))
            return SortKey.Of(camera, picture.LayerRank, picture.Order, picture.Object.ToWorld.M43, item.TreePlace);
        return group.Sorting is { } canvas
            ? SortKey.Of(camera, canvas.LayerRank, canvas.Order, canvas.Object.ToWorld.M43, item.TreePlace)
            : SortKey.Of(camera, Layers.UsualRank, 0, item.Object.ToWorld.M43, item.TreePlace);
    }

    // A shape to be hit has no layer of its own: it lies where its picture is seen.
    static SceneVisual? PictureOf(Sorted shape) =>
        shape.Object.Get<SceneVisual>() ?? (shape.Group.Sorting is null ? shape.Object.GetBelow<SceneVisual>() : null);
}
