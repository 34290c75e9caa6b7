using System.Text.Json;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>Fetches the remote settings. What was fetched counts from its activation on, and until the game ends.</summary>
public class RemoteConfigClient : Singleton<RemoteConfigClient>
{
    const double Limit = 15;

    static readonly JsonSerializerOptions strict = new(WireJson.Options) { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    ConfigResult? fetched, active;
    DateTime fetchedAt;

    /// <summary>Why the last fetch failed; null when it did not.</summary>
    public string? LastFailure { get; private set; } = "nothing was fetched yet";

    public IEnumerable<string> Keys => active?.Entries.Keys ?? Enumerable.Empty<string>();

    /// <summary>Empty for a key that was not delivered.</summary>
    public string Value(string key) => active?.Entries.GetValueOrDefault(key) ?? "";

    public string? Parameter(string name) => active?.Parameters.GetValueOrDefault(name);

    /// <summary>Values younger than the cache's life are not asked for again. It ends in a later frame either way.</summary>
    public void Fetch(TimeSpan cacheExpiration, Action ended)
    {
        if (LastFailure is null && (Clock.DeviceUtc - fetchedAt).Duration() < cacheExpiration)
        {
            Loop.Post(ended);
            return;
        }
        var request = new ConfigRequest(FirebaseManager.MessagingToken, PlayerRuntimeData.GetAllPlayerKeys(), AnalyticsApp.UserProperties);
        Web.Send(new WebRequest(Settings.Text("configServer") + ConfigRequest.Path, "POST", WireJson.Bytes(request)), answer =>
        {
            LastFailure = Take(answer);
            ended();
        }, Limit);
    }

    public void Activate(Action ended) => Loop.Post(() =>
    {
        active = fetched;
        ended();
    });

    string? Take(WebAnswer answer)
    {
        if (!answer.Ok)
            return $"status {answer.Status} {answer.Error}";
        try
        {
            fetched = JsonSerializer.Deserialize<ConfigResult>(answer.Body, strict) ?? throw new JsonException("The answer is empty");
        }
        catch (JsonException problem)
        {
            return problem.Message;
        }
        fetchedAt = Clock.DeviceUtc;
        foreach (var push in fetched.Pushes.OfType<PushMessage>())
            PushMessaging.MessageReceived.Raise(push);
        return null;
    }
}
