/*
 * Creates, finds and removes SpawnPools by name. Each pool sits on an object of its own below this
 * manager, and the dictionary is the only register of them.
 */
namespace Tobrellan.Game;

/// <summary>The pools by name. Assets asks here before it copies a template.</summary>
public class PoolManager : MonoSingleton<PoolManager>
{
    readonly Dictionary<string, SpawnPool> _pools = [];

    public SpawnPool? GetSpawnPool(string name) => _pools.GetValueOrDefault(name);

    public Dictionary<string, SpawnPool> GetPools() => _pools;

    public bool ContainsKey(string name) => _pools.ContainsKey(name);

    public bool ContainsValue(SpawnPool pool) => _pools.ContainsValue(pool);

    public bool CreatePool(string name)
    {
        if (_pools.ContainsKey(name))
        {
            Log.Error($"The pool {name} is there already");
            return false;
        }
        // The object's name gets a suffix, the key does not: "Coin" is found as "Coin" and its
        // object is called "CoinPool".
        var pool = new SceneObject(name + "Pool", Object).Add<SpawnPool>();
        pool.PoolName = name;
        _pools[name] = pool;
        return true;
    }

    public bool RemovePool(string name)
    {
        if (!_pools.Remove(name, out var pool))
        {
            Log.Error($"There is no pool {name}");
            return false;
        }
        // Clean comes first because spawned copies may hang below other parents, where destroying
        // the pool's object would not reach them.
        pool.Clean();
        pool.Object.Destroy();
        return true;
    }

    /// <summary>
    /// Without a match FirstOrDefault gives a pair whose key is null, and the pool's own name is
    /// tried instead.
    /// </summary>
    public bool RemovePool(SpawnPool pool) => RemovePool(_pools.FirstOrDefault(known => known.Value == pool).Key ?? pool.PoolName);

    public void CleanPool()
    {
        foreach (var pool in _pools.Values)
            pool.Object.Destroy();
        _pools.Clear();
    }
}
