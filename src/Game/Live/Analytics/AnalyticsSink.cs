namespace Tobrellan.Game;

public enum Receiver
{
    Analytics,
    Social,
    FirstAttribution,
    SecondAttribution,
}

public readonly record struct SentEvent(Receiver Receiver, string Name, (string Key, object? Value)[] Values)
{
    public object? this[string key] => Array.Find(Values, value => value.Key == key).Value;
}

/// <summary>Where all reports end. The last ones stay in memory; nothing is sent or stored.</summary>
public static class AnalyticsSink
{
    const int Kept = 500;

    /// <summary>The oldest first.</summary>
    public static List<SentEvent> Events = [];

    public static void Take(Receiver receiver, string name, params (string Key, object? Value)[] values)
    {
        if (Events.Count == Kept)
            Events.RemoveAt(0);
        Events.Add(new(receiver, name, values));
    }
}
