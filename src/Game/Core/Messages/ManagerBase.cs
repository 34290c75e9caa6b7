/*
 * Keeps a list of listeners for each event number and passes an event to them in the order they
 * registered. It is a MonoBase itself, so one manager can be registered with another and hand
 * events down.
 */
namespace Tobrellan.Game;

/// <summary>Hands events on to whoever registered for their number.</summary>
public class ManagerBase : MonoBase
{
    public Dictionary<int, List<MonoBase>> Dic = [];

    public void AddEvent(int eventCode, MonoBase mono)
    {
        if (!Dic.TryGetValue(eventCode, out var listeners))
            Dic[eventCode] = listeners = [];
        // Nothing checks for duplicates: a listener added twice is called twice.
        listeners.Add(mono);
    }

    public void AddEvent(int[] eventCodes, MonoBase mono) => Array.ForEach(eventCodes, code => AddEvent(code, mono));

    public void RemoveEvent(int eventCode, MonoBase mono)
    {
        if (!Dic.TryGetValue(eventCode, out var listeners))
            Log.Warn($"Nobody listens to event {eventCode}");
        else if (listeners.Count == 1)
            Dic.Remove(eventCode);
        else
            listeners.Remove(mono);
    }

    public void RemoveEvent(int[] eventCodes, MonoBase mono) => Array.ForEach(eventCodes, code => RemoveEvent(code, mono));

    public override void Execute(int eventCode, object? message)
    {
        if (!Dic.TryGetValue(eventCode, out var listeners))
        {
            Log.Warn($"Nobody listens to event {eventCode}");
            return;
        }
        // The loop walks a copy, since a listener may add or remove events while it runs, which
        // would break a loop over the list itself. One removed meanwhile is still called this
        // time.
        foreach (var listener in listeners.ToArray())
            listener.Execute(eventCode, message);
    }
}
