/*
 * Loads objects ahead of time and hands each out once. AddToPool fills the store,
 * GetObjFromPoolByPath takes from it, RestPool destroys what still waits. The first manager
 * survives changes of scene, and its waiting copies with it as its children.
 */
namespace Tobrellan.Game;

/// <summary>Keeps one hidden copy of a template for each path.</summary>
public class ObjectPoolManager : Component
{
    static ObjectPoolManager? instance;

    readonly Dictionary<string, SceneObject> UnUsedDic = [];

    public static ObjectPoolManager? Instance => instance;

    public override void OnCreate()
    {
        // A later manager, such as one in a scene that is entered again, removes itself and leaves
        // the first in place.
        if (instance.Live() is not null)
        {
            Object.Destroy();
            return;
        }
        instance = this;
        Object.KeepAcrossScenes();
    }

    public void AddToPool(List<string> paths)
    {
        foreach (var path in paths)
        {
            if (AssetsManager.LoadInstance(path) is not { } made)
                continue;
            made.SetParent(Object, keepWorld: true);
            made.Shown = false;
            UnUsedDic[path] = made;
        }
    }

    public SceneObject? GetObjFromPoolByPath(string path)
    {
        // Taking a copy removes its entry, so the next call for this path gets null until
        // AddToPool runs again.
        if (!UnUsedDic.Remove(path, out var kept) || kept == null)
            return null;
        kept.Shown = true;
        return kept;
    }

    public void RestPool()
    {
        foreach (var kept in UnUsedDic.Values)
            kept.Destroy();
        UnUsedDic.Clear();
    }
}
