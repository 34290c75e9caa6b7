/*
 * Remembers which remote keys act at which moment, and lets them act when it comes. TryRegister
 * parses a key's value, and Register files the key under its moment with a repeat count, or takes
 * it out when its flag is 0. Trigger picks the keys that are due and TriggerEvents passes each on,
 * first to the listeners of Handed and then to HandOver.
 */
using System.Text.Json;

namespace Tobrellan.Game;

// Which key acts at which moment
public partial class RemoteConfigManager
{
    // For each moment its keys, and at every how manyth time they act
    readonly Dictionary<ConfigTriggerType, SortedDictionary<string, int>> _eventTriggers = [];
    readonly Dictionary<ConfigTriggerType, int> _eventTriggerCount = Enum.GetValues<ConfigTriggerType>().ToDictionary(static type => type, static _ => 0);

    /// <summary>Every key that is handed to its feature, by name.</summary>
    public readonly Signal<string> Handed = new();

    public void Trigger(ConfigTriggerType type)
    {
        Log.Info($"Remote keys for {type}, after {string.Join(", ", _eventTriggerCount)}");
        var count = _eventTriggerCount[type];
        // The count is that of earlier calls, so at the first, 0, each key acts. A key with 3 acts
        // at calls 1, 4 and 7; one with 0 acts every time, and is tested first because a remainder
        // by 0 throws. The keys are copied to a list before any feature runs.
        if (_eventTriggers.TryGetValue(type, out var keys))
            TriggerEvents([.. keys.Where(key => key.Value == 0 || count % key.Value == 0).Select(static key => key.Key)]);
        _eventTriggerCount[type]++;
    }

    public void TriggerEvents(List<string> keys)
    {
        foreach (var key in keys)
        {
            Log.Info($"The remote key {key} acts");
            Handed.Raise(key);
            // "WeekendPack_2" goes to the title "WeekendPack", but its value is read under the
            // full key.
            HandOver(key.Split('_')[0], Service.Value(key));
        }
    }

    bool TryRegister(string key)
    {
        Log.Info($"The remote key {key} is {Service.Value(key)}");
        try
        {
            Register(key, RemoteValue.Parse(Service.Value(key)));
            return true;
        }
        catch (JsonException problem)
        {
            Log.Warn($"[RemoteConfigManager] Key is {key},Error Message is {problem.Message}");
            // False makes ApplyRemoteSettings stop at this key, before the later ones and before
            // the GameStart trigger.
            return false;
        }
    }

    void Register(string key, RemoteValue value)
    {
        var isOn = value.Int("flag") != 0;
        var name = value.Text("TriggerType");
        // A name that matches no moment counts as GameStart.
        var type = Enum.GetValues<ConfigTriggerType>().FirstOrDefault(known => $"{known}" == name, ConfigTriggerType.GameStart);
        if (!isOn)
        {
            _eventTriggers.GetValueOrDefault(type)?.Remove(key);
            return;
        }
        var count = value.Int("AutoShowTriggerCount");
        _eventTriggers.TryAdd(type, new(StringComparer.Ordinal));
        // Replaces an earlier count, so a key fetched again is not filed twice under the same
        // moment.
        _eventTriggers[type][key] = count;
    }
}
