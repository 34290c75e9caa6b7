namespace Tobrellan.Game;

/// <summary>Who listens to the keys of one type of message. Listeners of a key all take the same arguments.</summary>
public class MessageEvent
{
    readonly Dictionary<string, Delegate> dicDelegates = [];

    public void AddListener(string key, Delegate listener) =>
        dicDelegates[key] = Delegate.Combine(dicDelegates.GetValueOrDefault(key), listener)!;

    /// <summary>The listeners in their order, as they are now.</summary>
    public bool GetListener(string key, out Delegate[] listeners)
    {
        var known = dicDelegates.TryGetValue(key, out var all);
        listeners = all?.GetInvocationList() ?? [];
        return known;
    }

    public void RemoveListener(string key) => dicDelegates.Remove(key);

    /// <summary>Removes the listener once, however often it was added.</summary>
    public void RemoveListener(string key, Delegate listener)
    {
        if (!dicDelegates.TryGetValue(key, out var all))
            return;
        if (Delegate.Remove(all, listener) is { } rest)
            dicDelegates[key] = rest;
        else
            dicDelegates.Remove(key);
    }
}
