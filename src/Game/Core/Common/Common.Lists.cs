/*
 * Draws by weight, shuffles, compares lists and switches, replaces or clears scene objects. The
 * methods keep no state between calls; RandomByDic only adds up the weights and leaves the choice
 * to Draw. The scene helpers accept objects that are already gone where their parameter may be
 * null, and then log instead of throwing.
 */
namespace Tobrellan.Game.CommonDefine;

/// <summary>Chance, lists and the switches of scene objects.</summary>
public static partial class Common
{
    /// <summary>A key by its weight.</summary>
    public static T? RandomByDic<T>(Dictionary<T, float> map) where T : notnull => Draw(map, map.Values.Sum());

    /// <summary>
    /// The sum must be that of the weights. With a = 1, b = 0, c = 3 and a draw of 2.5, a leaves
    /// 1.5, b is passed over and c brings it below 0, so c is returned. No positive weight gives
    /// the default: null, or 0 for an int.
    /// </summary>
    internal static T? Draw<T>(IEnumerable<KeyValuePair<T, float>> weights, float sum) where T : notnull
    {
        var rest = Rand.Float(0, sum);
        var last = default(T);
        foreach (var (key, weight) in weights)
        {
            if (weight <= 0)
                continue;
            // Kept in case rounding leaves rest at 0 or a little more after the last key; the last
            // one with a chance is then returned.
            last = key;
            rest -= weight;
            if (rest < 0)
                break;
        }
        return last;
    }

    /// <summary>The same items in any order.</summary>
    public static List<T> RandomSortList<T>(List<T> list)
    {
        var sorted = new List<T>(list.Count);
        // The + 1 lets an item land at the end too; without it the first item would stay last for
        // good. The given list is not changed.
        foreach (var item in list)
            sorted.Insert(Rand.Int(0, sorted.Count + 1), item);
        return sorted;
    }

    /// <summary>
    /// True for an empty listB, and repeats are not counted: [1, 2] contains all of [1, 1].
    /// </summary>
    public static bool ContainsAll(List<int> listA, List<int> listB) => listB.TrueForAll(listA.Contains);

    /// <summary>
    /// A missing file gives 0, just as an empty one does.
    /// </summary>
    public static long GetFileSize(string path) => new FileInfo(path) is { Exists: true } file ? file.Length : 0;

    // Scene objects

    /// <summary>Null when the object had one before.</summary>
    public static T? AddComponent<T>(SceneObject thing) where T : Component, new() => thing.Get<T>() is null ? thing.Add<T>() : null;

    /// <summary>A fresh component in place of the old one.</summary>
    public static T ReAddComponent<T>(SceneObject thing) where T : Component, new()
    {
        thing.Get<T>()?.Destroy();
        return thing.Add<T>();
    }

    /// <summary>
    /// Switches the whole object the component sits on, not the component alone.
    /// </summary>
    public static bool setActive(Component? target, bool state) => setActive(target.Live()?.Object, state);

    public static bool setActive(SceneObject? target, bool state)
    {
        if (target == null)
        {
            Log.Warn("Nothing to show or hide: the object is gone");
            return false;
        }
        target!.Shown = state;
        return true;
    }

    public static void DestroyAllChild(SceneObject? parent)
    {
        if (parent == null)
        {
            Log.Info("[DestroyAllChild]  Destroy Parent Is Null");
            return;
        }
        // Backwards, so that a child leaving the list at once does not shift those still to come.
        for (var i = parent!.Count - 1; i >= 0; i--)
            parent[i].Destroy();
    }
}
