/*
 * Answers the game's request for its configuration with what the calendar sends at this moment.
 * Answer checks the path, reads the body, then gathers Entries, Parameters and Pushes into one
 * result. Only Pushes touches the stored state, which remembers per installation what was pushed.
 * Answer stores that state before it replies, so a push goes out only if its record could be
 * written.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>Sends what the calendar holds as remote keys, game parameters and data pushes.</summary>
public static class ConfigServer
{
    sealed class ConfigState
    {
        /// <summary>By a hash of the installation's token.</summary>
        public Dictionary<long, Told> Pushed { get; set; } = [];
    }

    /// <summary>Every key of the calendar: one that went missing would stay registered in the game.</summary>
    public static Dictionary<string, string> Entries(DateTime now, int keys)
    {
        var entries = new Dictionary<string, string>();
        foreach (var sending in Calendar.Rows.SelectMany(static row => row.Sends).Where(static sending => sending.Channel == Channel.Key))
            entries[sending.Name] = KeyText(sending, isOn: false, []);
        // Runs after the loop above, since it overwrites the entries written there as off: a key
        // ends with flag 1 while its sending runs and with 0 otherwise.
        foreach (var sent in Calendar.Send(Channel.Key, now, keys))
            entries[sent.Sending.Name] = KeyText(sent.Sending, isOn: true, sent.Payload);
        return entries;
    }

    /// <summary>
    /// If two running sendings share a name, the first one wins; without DistinctBy the second
    /// would make ToDictionary throw.
    /// </summary>
    public static Dictionary<string, string> Parameters(DateTime now, int keys) =>
        Calendar.Send(Channel.Parameter, now, keys).DistinctBy(static sent => sent.Sending.Name).ToDictionary(static sent => sent.Sending.Name, static sent => WireJson.Text(sent.Payload));

    internal static WebAnswer Answer(WebRequest request)
    {
        if (new Uri(request.Address).AbsolutePath != ConfigRequest.Path)
            return WebAnswer.Of("", 404);
        if (Read(request) is not { } asked)
            return WebAnswer.Of("", 400);

        var now = Clock.DeviceUtc;
        var file = new StateFile<ConfigState>("config.json");
        var result = new ConfigResult(Entries(now, asked.Keys), Parameters(now, asked.Keys), Pushes(file, asked, now));
        return file.Store() ? new WebAnswer(200, WireJson.Bytes(result)) : WebAnswer.Of("", 500);
    }

    static ConfigRequest? Read(WebRequest request)
    {
        try
        {
            // A missing body becomes empty input, which throws JsonException, and the JSON text
            // null gives null. Answer turns both into a 400.
            return JsonSerializer.Deserialize<ConfigRequest>(request.Body ?? [], WireJson.Options);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    static string KeyText(Sending sending, bool isOn, JsonObject payload)
    {
        payload["flag"] = isOn ? 1 : 0;
        payload["TriggerType"] = sending.Trigger;
        payload["AutoShowTriggerCount"] = sending.Count;
        return WireJson.Text(payload);
    }

    static List<PushMessage> Pushes(StateFile<ConfigState> file, ConfigRequest asked, DateTime now)
    {
        var due = Calendar.Send(Channel.Push, now, asked.Keys);
        // Leaves before State is read, so that Store then has nothing to write.
        if (due.Count == 0 || string.IsNullOrEmpty(asked.PushToken))
            return [];
        var installation = Hash.Text(asked.PushToken);
        var told = file.State.Pushed[installation] = file.State.Pushed.GetValueOrDefault(installation) ?? [];
        return [.. due.Where(told.IsNews).Select(AsPush)];
    }

    static PushMessage AsPush(Sent sent) => new(sent.Sending.Name, sent.Payload.ToDictionary(static item => item.Key, static item => $"{item.Value}"));
}
