/*
 * Passes messages from senders to listeners inside the game. A message type leads to a
 * MessageEvent, which keeps the combined delegate of each key; registering creates that entry,
 * while sending and removing only look it up. Sending takes a snapshot of the listeners and calls
 * them one after the other, at once and on the sender's thread. A message that nobody listens to
 * is dropped without a word.
 */
namespace Tobrellan.Game;

/// <summary>
/// Lets features talk without knowing each other: by a type, a key and up to four arguments. Only listeners with exactly
/// these arguments are called. Every change of scene removes all listeners.
/// </summary>
public class MessageManager : Singleton<MessageManager>
{
    readonly Dictionary<string, MessageEvent> dicEvents = [];

    /// <summary>
    /// The overloads differ only in the number of arguments and share one store. All listeners of a
    /// key must have the same delegate type, as Delegate.Combine throws on a mix.
    /// </summary>
    public void RegisterMessage(string type, string key, Action listener) => RegisterGetEvent(type).AddListener(key, listener);

    public void RegisterMessage<T1>(string type, string key, Action<T1> listener) => RegisterGetEvent(type).AddListener(key, listener);

    public void RegisterMessage<T1, T2>(string type, string key, Action<T1, T2> listener) => RegisterGetEvent(type).AddListener(key, listener);

    public void RegisterMessage<T1, T2, T3>(string type, string key, Action<T1, T2, T3> listener) => RegisterGetEvent(type).AddListener(key, listener);

    public void RegisterMessage<T1, T2, T3, T4>(string type, string key, Action<T1, T2, T3, T4> listener) => RegisterGetEvent(type).AddListener(key, listener);

    public void DispatchMessage(string type, string key)
    {
        foreach (var listener in Listeners(type, key))
        {
            if (listener.GetType() == typeof(Action))
                ((Action)listener)();
        }
    }

    public void DispatchMessage<T1>(string type, string key, T1 value1)
    {
        foreach (var listener in Listeners(type, key))
        {
            // The types are compared exactly, without conversion. T1 comes from the type the
            // sender's expression has at compile time: sending 1 reaches an Action<int>, but
            // neither an Action<long> nor an Action<object>.
            if (listener.GetType() == typeof(Action<T1>))
                ((Action<T1>)listener)(value1);
        }
    }

    public void DispatchMessage<T1, T2>(string type, string key, T1 value1, T2 value2)
    {
        foreach (var listener in Listeners(type, key))
        {
            if (listener.GetType() == typeof(Action<T1, T2>))
                ((Action<T1, T2>)listener)(value1, value2);
        }
    }

    public void DispatchMessage<T1, T2, T3>(string type, string key, T1 value1, T2 value2, T3 value3)
    {
        foreach (var listener in Listeners(type, key))
        {
            if (listener.GetType() == typeof(Action<T1, T2, T3>))
                ((Action<T1, T2, T3>)listener)(value1, value2, value3);
        }
    }

    public void DispatchMessage<T1, T2, T3, T4>(string type, string key, T1 value1, T2 value2, T3 value3, T4 value4)
    {
        foreach (var listener in Listeners(type, key))
        {
            if (listener.GetType() == typeof(Action<T1, T2, T3, T4>))
                ((Action<T1, T2, T3, T4>)listener)(value1, value2, value3, value4);
        }
    }

    /// <summary>
    /// Listeners that live longer than this call must register again to hear anything.
    /// </summary>
    public void RemoveMessage() => dicEvents.Clear();

    public void RemoveMessage(string type) => dicEvents.Remove(type);

    public void RemoveMessage(string type, string key) => dicEvents.GetValueOrDefault(type)?.RemoveListener(key);

    /// <summary>
    /// Delegates are equal when target and method are equal, so a method of the same object
    /// matches. A lambda written out a second time does not; keep the one that was registered.
    /// </summary>
    public void RemoveMessage(string type, string key, Action listener) => Remove(type, key, listener);

    public void RemoveMessage<T1>(string type, string key, Action<T1> listener) => Remove(type, key, listener);

    public void RemoveMessage<T1, T2>(string type, string key, Action<T1, T2> listener) => Remove(type, key, listener);

    public void RemoveMessage<T1, T2, T3>(string type, string key, Action<T1, T2, T3> listener) => Remove(type, key, listener);

    public void RemoveMessage<T1, T2, T3, T4>(string type, string key, Action<T1, T2, T3, T4> listener) => Remove(type, key, listener);

    /// <summary>
    /// Creates the entry when the type is new, so it never returns null.
    /// </summary>
    public MessageEvent RegisterGetEvent(string type)
    {
        if (!dicEvents.TryGetValue(type, out var known))
            dicEvents[type] = known = new MessageEvent();
        return known;
    }

    /// <summary>
    /// Looks the type up without creating it, so removing from an unknown type does nothing.
    /// </summary>
    void Remove(string type, string key, Delegate listener) => dicEvents.GetValueOrDefault(type)?.RemoveListener(key, listener);

    // A copy: whoever is called may register, remove and send.
    Delegate[] Listeners(string type, string key) =>
        dicEvents.TryGetValue(type, out var known) && known.GetListener(key, out var listeners) ? listeners : [];
}
