/*
 * Gathers the name and the ordered values of one event, with clientVersion in front, and logs the
 * name on creation. DataAnalysis fills it and passes it to its senders.
 */
namespace Tobrellan.Game;

/// <summary>An event as the social network and the attribution services want it.</summary>
public sealed class DAEventData
{
    public readonly string EventName;
    public readonly OrderedDictionary<string, object?> Params = new() { ["clientVersion"] = Platform.AppVersion };

    public DAEventData(string eventName, params (string Key, object? Value)[] values)
    {
        EventName = eventName;
        Log.Info("[DA] send:" + eventName);
        foreach (var (key, value) in values)
            Add(key, value);
    }

    public (string Key, object? Value)[] Pairs => [.. Params.Select(pair => (pair.Key, pair.Value))];

    /// <summary>
    /// A key given twice keeps its first place and takes the later value.
    /// </summary>
    public void Add(string key, object? value) => Params[key] = value;
}
