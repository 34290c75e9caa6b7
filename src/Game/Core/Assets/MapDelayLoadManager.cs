/*
 * Queues map places by priority and has a coroutine load one of them per frame. A
 * MapDelayLoadObject signs in on its first frame; AddToManager files it under its number and
 * starts LoadItems unless that is running. Both sides share items and isLoading, so whatever stops
 * the coroutine must also reset isLoading, as Clear does, or BeginLoad would start nothing again.
 */
namespace Tobrellan.Game;

/// <summary>Makes the registered places of a map, one a frame: the lowest number first, within it the newest.</summary>
public class MapDelayLoadManager : Component
{
    /// <summary>
    /// The end of the search, itself left out: Lowest tries 1, 2 and 3, and 4 means that none of
    /// them is waiting.
    /// </summary>
    public const int MaxPrior = 4;

    static MapDelayLoadManager? _instance;

    readonly Dictionary<int, List<MapDelayLoadObject>> items = [];
    bool isLoading;

    public static MapDelayLoadManager Instance =>
        _instance = _instance.Live() ?? new SceneObject(nameof(MapDelayLoadManager)).Add<MapDelayLoadManager>();

    public override void OnCreate() => Object.KeepAcrossScenes();

    public void AddToManager(MapDelayLoadObject item, int prior)
    {
        if (!items.TryGetValue(prior, out var list))
            items[prior] = list = [];
        if (!list.Contains(item))
            list.Add(item);
        // Remove looks under item.Prior, so it takes the item from that list and leaves the entry
        // just made under prior.
        if (prior != item.Prior)
        {
            Log.Warn("[MapDelayLoadManager] Old Item Exist! " + item.Name);
            Remove(item);
        }
        if (items.Count > 0)
            BeginLoad();
    }

    public bool Remove(MapDelayLoadObject item) => items.TryGetValue(item.Prior, out var list) && list.Remove(item);

    public void BeginLoad()
    {
        if (isLoading)
            return;
        isLoading = true;
        Run(LoadItems(), nameof(LoadItems));
    }

    public void Clear()
    {
        Stop(nameof(LoadItems));
        items.Clear();
        isLoading = false;
    }

    public IEnumerator<Wait> LoadItems()
    {
        // Asked again only after a list has run empty: a 1 that arrives while the 2s are loading
        // waits for the last 2.
        while (Lowest() is var prior and < MaxPrior)
        {
            var list = items[prior];
            while (list.Count > 0)
            {
                var newest = list[^1];
                if (newest != null)
                    newest.Load();
                list.Remove(newest!);
                yield return Wait.Frame;
            }
            items.Remove(prior);
            yield return Wait.Frame;
        }
        isLoading = false;
    }

    int Lowest()
    {
        var prior = 1;
        while (prior < MaxPrior && !items.ContainsKey(prior))
            prior++;
        return prior;
    }
}
