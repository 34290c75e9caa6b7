/*
 * Holds the settings and the two lists of copies, waiting and in use, for one template. It has no
 * logic: SpawnPool moves the copies between the lists and applies the limits.
 */
namespace Tobrellan.Game;

/// <summary>A template of a <see cref="SpawnPool"/> with its copies and limits.</summary>
public class PrefabPool
{
    public float AutoDespawnTime;      // seconds; 0: never
    public List<SceneObject> Despawned = [];
    public int DespawnMaxLimit;        // 0: any number may wait
    /// <summary>
    /// Copies that AddPrefab makes in advance.
    /// </summary>
    public int InitDespawnCount;
    public SceneObject? Prefab;
    /// <summary>
    /// Written by AddPrefab from the template; a returned copy gets this scale back.
    /// </summary>
    public Vector3 PrefabScale;
    public List<SceneObject> Spawned = [];
    public int SpawnMaxLimit;          // 0: no limit
    /// <summary>
    /// The most copies that one round of tidying destroys.
    /// </summary>
    public int TidyCount;
    /// <summary>
    /// Tidying stops when no more than this many wait.
    /// </summary>
    public int TidyDespawnMinCount;
    public float TidyDespawnTime;

    public PrefabPool() { }

    public PrefabPool(
        SceneObject prefab, int initDespawnCount, int spawnMaxLimit, float autoDespawnTime, int despawnMaxLimit,
        float tidyDespawnTime, int tidyDespawnMinCount, int tidyCount)
    {
        Prefab = prefab;
        InitDespawnCount = initDespawnCount;
        SpawnMaxLimit = spawnMaxLimit;
        AutoDespawnTime = autoDespawnTime;
        DespawnMaxLimit = despawnMaxLimit;
        TidyDespawnTime = tidyDespawnTime;
        TidyDespawnMinCount = tidyDespawnMinCount;
        TidyCount = tidyCount;
    }
}
