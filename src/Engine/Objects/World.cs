/*
 * Keeps indexes of scene objects by name and tag and of components by type, and answers searches
 * from them. Learn and Forget maintain the indexes, while the searches only read them and settle
 * the order with TreeOrder. The lists themselves stand in the order of learning, so each search
 * either looks for the foremost match or sorts what it hands out. Searches by type go through
 * TypesOf, which caches the indexed types that fit a wanted class or interface.
 */
namespace Tobrellan.Engine;

/// <summary>Looks up what is shown in all loaded scenes: the active scene first, kept objects last.</summary>
public static class World
{
    static readonly Dictionary<string, List<SceneObject>> byName = [];
    static readonly Dictionary<string, List<SceneObject>> byTag = [];
    static readonly Dictionary<Type, List<Component>> byType = [];
    static readonly Dictionary<Type, List<Type>> matches = [];

    /// <summary>The object at a path. The first name may stand at any depth.</summary>
    public static SceneObject? Find(string path)
    {
        // "/a/b/c/" becomes "a/b/c": the index gives all objects named "a", and each is asked for
        // its child at "b/c". Of several matches the foremost shown one wins.
        path = path.Trim('/');
        var slash = path.IndexOf('/');
        if (!byName.TryGetValue(slash < 0 ? path : path[..slash], out var starts))
            return null;
        SceneObject? best = null;
        foreach (var start in starts)
        {
            var match = slash < 0 ? start : start.Child(path[(slash + 1)..]);
            if (match is { ShownInTree: true } && (best is null || TreeOrder(match, best) < 0))
                best = match;
        }
        return best;
    }

    public static SceneObject? Tagged(string tag)
    {
        SceneObject? best = null;
        if (byTag.TryGetValue(tag, out var tagged))
        {
            foreach (var match in tagged)
            {
                if (best is null || TreeOrder(match, best) < 0)
                    best = match;
            }
        }
        return best;
    }

    public static void AllTagged(string tag, List<SceneObject> list)
    {
        if (!byTag.TryGetValue(tag, out var tagged))
            return;
        // Sorts only the part added here; what the caller's list held before keeps its place.
        var start = list.Count;
        list.AddRange(tagged);
        if (tagged.Count > 1)
            list.Sort(start, tagged.Count, ObjectOrder.Instance);
    }

    public static T? First<T>() where T : class
    {
        Component? best = null;
        // T may be an interface or a base class, so the lists of several types can take part. A
        // list may also be empty, once its components are forgotten.
        foreach (var type in TypesOf(typeof(T)))
        {
            foreach (var match in byType[type])
            {
                if (best is null || TreeOrder(match, best) < 0)
                    best = match;
            }
        }
        return best as T;
    }

    public static void All<T>(List<T> list) where T : class
    {
        var start = list.Count;
        foreach (var type in TypesOf(typeof(T)))
        {
            foreach (var match in byType[type])
                list.Add((match as T)!);
        }
        if (list.Count - start > 1)
            list.Sort(start, list.Count - start, ComponentOrder<T>.Instance);
    }

    /// <summary>Below zero when a stands before b: by scene, then depth first, then by component.</summary>
    internal static int TreeOrder(Component a, Component b) =>
        ReferenceEquals(a.Object, b.Object)
            ? a.Object.Components.IndexOf(a).CompareTo(b.Object.Components.IndexOf(b))
            : TreeOrder(a.Object, b.Object);

    internal static int TreeOrder(SceneObject a, SceneObject b)
    {
        if (ReferenceEquals(a, b))
            return 0;
        // Lifts the deeper one until both stand at the same depth. With a at depth 3 and b at
        // depth 1, a goes up two steps; if that ends at b, then b is above a and comes first,
        // which gives 1.
        int depthA = Depth(a), depthB = Depth(b);
        var (upA, upB) = (a, b);
        for (; depthA > depthB; depthA--)
            upA = upA.Parent!;
        for (; depthB > depthA; depthB--)
            upB = upB.Parent!;
        if (ReferenceEquals(upA, upB))
            return ReferenceEquals(upA, a) ? -1 : 1;   // one stands below the other
        // Climbs in step until both have the same parent or are both roots. Siblings then compare
        // by Index, and roots of different scenes by the rank of their scene.
        while (!ReferenceEquals(upA.Parent, upB.Parent))
        {
            upA = upA.Parent!;
            upB = upB.Parent!;
        }
        if (upA.Parent is null && !ReferenceEquals(upA.HomeScene, upB.HomeScene))
            return Scenes.Rank(upA.HomeScene).CompareTo(Scenes.Rank(upB.HomeScene));
        return upA.Index.CompareTo(upB.Index);
    }

    internal static void Learn(SceneObject place)
    {
        Put(byName, place.Name, place);
        if (place.Tag.Length > 0)
            Put(byTag, place.Tag, place);
    }

    /// <summary>
    /// Looks under the present name and tag, so it must run before either changes, with Learn after
    /// the change. An object whose name was never learned throws here.
    /// </summary>
    internal static void Forget(SceneObject place)
    {
        byName[place.Name].Remove(place);
        if (place.Tag.Length > 0)
            byTag[place.Tag].Remove(place);
    }

    internal static void Learn(Component component)
    {
        var type = component.Kind.Type;
        if (!byType.TryGetValue(type, out var list))
        {
            byType[type] = list = [];
            // A new type may fit a wanted type whose answer is already cached, so all answers are
            // dropped. Forget leaves emptied lists in place, and so the cached types remain valid
            // keys of byType.
            matches.Clear();
        }
        list.Add(component);
    }

    internal static void Forget(Component component)
    {
        if (byType.TryGetValue(component.Kind.Type, out var list))
            list.Remove(component);
    }

    internal static void Reset()
    {
        byName.Clear();
        byTag.Clear();
        byType.Clear();
        matches.Clear();
    }

    static void Put(Dictionary<string, List<SceneObject>> index, string key, SceneObject place)
    {
        if (!index.TryGetValue(key, out var list))
            index[key] = list = [];
        list.Add(place);
    }

    /// <summary>
    /// Hands out the cached list itself, which callers may only read. An empty answer is cached as
    /// well and lasts until a new type is learned.
    /// </summary>
    static List<Type> TypesOf(Type wanted)
    {
        if (matches.TryGetValue(wanted, out var types))
            return types;
        matches[wanted] = types = [];
        foreach (var type in byType.Keys)
        {
            if (wanted.IsAssignableFrom(type))
                types.Add(type);
        }
        return types;
    }

    static int Depth(SceneObject place)
    {
        var depth = 0;
        for (var above = place.Parent; above is not null; above = above.Parent)
            depth++;
        return depth;
    }

    sealed class ObjectOrder : IComparer<SceneObject>
    {
        public static readonly ObjectOrder Instance = new();
        public int Compare(SceneObject? a, SceneObject? b) => TreeOrder(a!, b!);
    }

    /// <summary>
    /// T can be an interface that says nothing of Component, hence the casts; everything sorted
    /// here comes from byType and is a Component.
    /// </summary>
    sealed class ComponentOrder<T> : IComparer<T> where T : class
    {
        public static readonly ComponentOrder<T> Instance = new();
        public int Compare(T? a, T? b) => TreeOrder((a as Component)!, (b as Component)!);
    }
}
