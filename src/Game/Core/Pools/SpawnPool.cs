/*
 * Hands out copies of registered templates and takes them back for reuse. AddPrefab must come
 * first; Spawn then moves a copy from Despawned to Spawned or makes one, and Despawn moves it back
 * or destroys it. Templates are found by name, so the names within a pool must differ and a copy
 * must keep its name while it is out. Timed returns and tidying run as coroutines of this
 * component.
 */
namespace Tobrellan.Game;

/// <summary>A pool with limits, automatic return and tidying. The oldest copy goes out first, and stays where it lay.</summary>
public class SpawnPool : Component
{
    /// <summary>
    /// Compared with a squared distance, so scales count as equal when they lie less than 0.00001
    /// apart.
    /// </summary>
    const float SameScale = 1e-10f;

    readonly List<PrefabPool> _prefabPools = [];
    readonly List<SceneObject> _spawned = [];

    public string PoolName = "";

    public void AddPrefab(PrefabPool prefabPool)
    {
        if (_prefabPools.Contains(prefabPool))
        {
            Log.Error($"The pool of {prefabPool.Prefab!.Name} is there already");
            return;
        }
        // The scale is noted before any copy exists, as PutBack restores it.
        prefabPool.PrefabScale = prefabPool.Prefab!.LocalScale;
        _prefabPools.Add(prefabPool);
        for (var i = 0; i < prefabPool.InitDespawnCount; i++)
        {
            var made = Make(prefabPool, Vector3.Zero, Quaternion.Identity, Object);
            made.Shown = false;
            prefabPool.Despawned.Add(made);
        }
        Run(Tidy(prefabPool));
    }

    public void DelPrefab(PrefabPool prefabPool)
    {
        // Only the registration goes. The copies stay as they are, and Despawn no longer finds a
        // pool for them.
        if (!_prefabPools.Remove(prefabPool))
            Log.Error($"There is no pool of {prefabPool.Prefab!.Name}");
    }

    public SceneObject? Spawn(SceneObject template) => Spawn(template.Name);
    public SceneObject? Spawn(SceneObject template, SceneObject parent) => Spawn(template.Name, Vector3.Zero, Quaternion.Identity, parent);
    public SceneObject? Spawn(SceneObject template, Vector3 position, Quaternion rotation) => Spawn(template.Name, position, rotation, Object);
    public SceneObject? Spawn(SceneObject template, Vector3 position, Quaternion rotation, SceneObject parent) => Spawn(template.Name, position, rotation, parent);
    public SceneObject? Spawn(string name) => Spawn(name, Vector3.Zero, Quaternion.Identity, Object);
    public SceneObject? Spawn(string name, Vector3 position, Quaternion rotation) => Spawn(name, position, rotation, Object);

    public SceneObject? Spawn(string name, Vector3 position, Quaternion rotation, SceneObject parent)
    {
        // Null means an unknown template or a full pool: with SpawnMaxLimit 3 and three copies
        // out, the fourth call gets nothing. Callers must be ready for that.
        if (PoolOf(name) is not { } pool || pool.SpawnMaxLimit > 0 && pool.Spawned.Count >= pool.SpawnMaxLimit)
            return null;

        // Position, rotation and parent apply only to a new copy. A reused one hangs below the
        // pool, where PutBack left it, so the caller must place it.
        var spawned = pool.Despawned.Count > 0 ? Reuse(pool) : Make(pool, position, rotation, parent);
        pool.Spawned.Add(spawned);
        if (pool.AutoDespawnTime > 0)
            Run(DespawnLater(spawned, pool.AutoDespawnTime));
        _spawned.Add(spawned);
        return spawned;
    }

    /// <summary>
    /// Gives back the copy that has been out longest, since Spawn adds at the end of the list.
    /// </summary>
    public void Despawn(string name)
    {
        if (PoolOf(name) is { Spawned: [var oldest, ..] } && oldest != null)
            Despawn(oldest);
    }

    public void Despawn(SceneObject? instance)
    {
        // Removing from Spawned is also the test: a copy given back already, or one from
        // elsewhere, is not in the list and nothing happens.
        if (instance == null || PoolOf(instance.Name) is not { } pool || !pool.Spawned.Remove(instance))
            return;
        // With DespawnMaxLimit 2 and two copies waiting, the third is destroyed instead of kept.
        if (pool.DespawnMaxLimit != 0 && pool.Despawned.Count >= pool.DespawnMaxLimit)
            instance.Destroy();
        else
            PutBack(pool, instance);
        _spawned.Remove(instance);
    }

    public void DespawnAll()
    {
        foreach (var pool in _prefabPools)
        {
            foreach (var spawned in pool.Spawned)
            {
                if (spawned != null)
                    PutBack(pool, spawned);
            }
            pool.Spawned.Clear();
        }
        _spawned.Clear();
    }

    public void Clean()
    {
        // The coroutines stop first, so that no pending return or tidying works on lists that are
        // being emptied. The templates stay registered.
        StopAll();
        foreach (var pool in _prefabPools)
        {
            foreach (var copy in (SceneObject[])[.. pool.Spawned, .. pool.Despawned])
                copy.Destroy();
            pool.Spawned.Clear();
            pool.Despawned.Clear();
        }
        _spawned.Clear();
    }

    PrefabPool? PoolOf(string name) => _prefabPools.Find(pool => pool.Prefab!.Name == name);

    static SceneObject Reuse(PrefabPool pool)
    {
        var oldest = pool.Despawned[0];
        pool.Despawned.RemoveAt(0);
        oldest.Shown = true;
        return oldest;
    }

    // Copies bear the template's name, by which they find back.
    static SceneObject Make(PrefabPool pool, Vector3 position, Quaternion rotation, SceneObject parent)
    {
        var made = pool.Prefab!.Copy(parent);
        made.Position = position;
        made.Rotation = rotation;
        made.Name = pool.Prefab.Name;
        return made;
    }

    void PutBack(PrefabPool pool, SceneObject instance)
    {
        pool.Despawned.Add(instance);
        if (instance.Parent != Object)
            instance.SetParent(Object);
        // Checked after the change of parent, which can alter the local scale.
        if (Vector3.DistanceSquared(instance.LocalScale, pool.PrefabScale) >= SameScale)
            instance.LocalScale = pool.PrefabScale;
        instance.Shown = false;
    }

    IEnumerator<Wait> DespawnLater(SceneObject instance, float seconds)
    {
        yield return Wait.Seconds(seconds);
        // A copy that is not out when the time has passed is left alone, because Despawn does not
        // find it in Spawned.
        Despawn(instance);
    }

    // Copies that somebody else destroyed go without counting.
    static IEnumerator<Wait> Tidy(PrefabPool pool)
    {
        while (true)
        {
            yield return Wait.Seconds(pool.TidyDespawnTime);
            pool.Despawned.RemoveAll(copy => copy == null);
            // With TidyCount 2, TidyDespawnMinCount 5 and eight copies waiting, the first round
            // leaves six, the second five, and later rounds none fewer. The longest waiting go
            // first.
            for (var i = 0; i < pool.TidyCount && pool.Despawned.Count > pool.TidyDespawnMinCount; i++)
            {
                pool.Despawned[0].Destroy();
                pool.Despawned.RemoveAt(0);
            }
        }
    }
}
