namespace Tobrellan.Game;

/// <summary>Keeps hidden copies of templates for the next use: customers, coins, dishes. The newest goes out first.</summary>
public static class PoolTools
{
    const string Holder = "ObjsPool";

    static readonly Dictionary<string, List<SceneObject>> Pool = [];
    static SceneObject? pool;   // goes with its scene

    /// <summary>Fills the pool up to so many copies.</summary>
    public static void CachePools(SceneObject template, int count, string? key = null)
    {
        var name = KeyOf(template, key);
        if (Pool.TryGetValue(name, out var kept))
            count -= kept.Count;
        for (; count > 0; count--)
            RecycleObj(name, Make(template, name));
    }

    public static void RecycleObj(SceneObject thing, ObjType type = ObjType.None) => RecycleObj(thing.Name, thing, type);

    /// <summary>Puts the object back. One that lies there already stays there once, or two would get the same.</summary>
    public static void RecycleObj(string key, SceneObject thing, ObjType type = ObjType.None)
    {
        thing.Shown = false;
        if (pool.Live() is not { } holder)
            pool = holder = new SceneObject(Holder);
        thing.SetParent(holder, keepWorld: true);
        if (!Pool.TryGetValue(key, out var kept))
            Pool[key] = kept = [];
        if (!kept.Contains(thing))
            kept.Add(thing);
    }

    /// <summary>Takes the newest object of the key out of the pool, or makes a new one. With <paramref name="isInstance"/> off it only looks at it.</summary>
    public static SceneObject GetObj(SceneObject template, string? key = null, bool isInstance = true)
    {
        var name = KeyOf(template, key);
        if (Pool.TryGetValue(name, out var kept))
        {
            while (kept.Count > 0)
            {
                var newest = kept[^1];
                if (!isInstance && newest != null)
                    return newest;
                kept.RemoveAt(kept.Count - 1);
                if (newest != null)
                    return Ready(newest, name);
            }
        }
        return Ready(Make(template, name), name);
    }

    public static void ClearItem() => Pool.Clear();

    public static void ResetObjAttribute(ObjType type, SceneObject thing) { }

    static string KeyOf(SceneObject template, string? key) => string.IsNullOrEmpty(key) ? template.Name : key;

    static SceneObject Make(SceneObject template, string name)
    {
        var made = template.Copy(null);
        made.Name = name;
        return made;
    }

    static SceneObject Ready(SceneObject thing, string name)
    {
        thing.Shown = true;
        thing.Name = name;
        return thing;
    }
}
