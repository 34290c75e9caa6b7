using System.Text;

namespace Tobrellan.Engine;

public sealed record WebRequest(string Address, string Method = "GET", byte[]? Body = null)
{
    public Dictionary<string, string> Headers { get; } = [];

    /// <summary>The body's kind, for services that insist on one.</summary>
    public string BodyKind { get; init; } = "application/json";
}

/// <summary>What came back. Without an answer the status is 0 and <see cref="Error"/> says why.</summary>
public sealed record WebAnswer(int Status, byte[] Body, string Error = "")
{
    /// <summary>A service inside the process cannot answer yet; it is asked again in the next frame.</summary>
    public static readonly WebAnswer Later = new(0, [], "later");

    public bool Ok => Status is >= 200 and < 300;

    public string Text => Encoding.UTF8.GetString(Body);

    public static WebAnswer Of(string text, int status = 200) => new(status, Encoding.UTF8.GetBytes(text));

    public static WebAnswer Failed(string error) => new(0, [], error);
}

/// <summary>
/// Talks to services. Answers come on the game's thread, a frame later at the earliest, and exactly once.
/// Services that live inside the process register here by the start of their address.
/// </summary>
public static class Web
{
    static readonly List<(string Start, Func<WebRequest, WebAnswer?> Answer)> inside = [];
    static readonly Lazy<HttpClient> outside = new(static () => new HttpClient { Timeout = Timeout.InfiniteTimeSpan });

    /// <summary>Names the service for an address that nobody has registered, or null to send outside. It outlasts new games.</summary>
    public static Func<string, Func<WebRequest, WebAnswer?>?>? FindService { get; set; }

    /// <summary>The same for links. The function gets the address, and refuses with null.</summary>
    public static Func<string, Func<string, LinkFeed?>?>? FindLinkService { get; set; }

    /// <summary>
    /// Requests whose address begins like this are answered by the function, on the game's thread.
    /// When it answers null the sender waits until its limit, as for a server that is silent.
    /// </summary>
    public static void Register(string addressStart, Func<WebRequest, WebAnswer?> answer)
    {
        inside.RemoveAll(known => known.Start == addressStart);
        inside.Add((addressStart, answer));
        inside.Sort(static (a, b) => b.Start.Length - a.Start.Length);
    }

    /// <param name="request">What to send.</param>
    /// <param name="answered">Gets the answer, or the failure.</param>
    /// <param name="limit">Seconds to wait.</param>
    public static void Send(WebRequest request, Action<WebAnswer> answered, double limit = 30)
    {
        if (Platform.Reach == Reach.None)
            NextFrame(() => answered(WebAnswer.Failed("no network")));
        else if (ServiceAt(request.Address) is { } service)
            NextFrame(() => Answer(request, service, answered, Clock.RealNow + limit));
        else
            _ = SendOutside(request, answered, limit);
    }

    /// <summary>The same for code that awaits.</summary>
    public static Task<WebAnswer> Send(WebRequest request, double limit = 30)
    {
        var result = new TaskCompletionSource<WebAnswer>();
        Send(request, result.SetResult, limit);
        return result.Task;
    }

    /// <summary>Begins to open a websocket; listen to its signals right away.</summary>
    public static WebLink Open(string address)
    {
        var link = new WebLink();
        var open = FindLinkService?.Invoke(address);
        if (open is not null || Platform.Reach == Reach.None)
            link.Serve(() => open?.Invoke(address));
        else
            link.Connect(address);
        return link;
    }

    internal static void Reset() => inside.Clear();

    static Func<WebRequest, WebAnswer?>? ServiceAt(string address) =>
        inside.Find(known => address.StartsWith(known.Start, StringComparison.Ordinal)).Answer ?? FindService?.Invoke(address);

    // What a click posts would still run in the click's own frame.
    internal static void NextFrame(Action act)
    {
        var sent = Clock.Frame;
        Loop.Post(Try);

        void Try()
        {
            if (Clock.Frame == sent)
                Loop.Post(Try);
            else
                act();
        }
    }

    static void Answer(WebRequest request, Func<WebRequest, WebAnswer?> service, Action<WebAnswer> answered, double until)
    {
        var answer = Ask(request, service);
        var isLater = ReferenceEquals(answer, WebAnswer.Later);
        if (isLater && Clock.RealNow + Clock.Tolerance < until)
            NextFrame(() => Answer(request, service, answered, until));
        else if (isLater || answer is null)
            GiveUpAt(until, answered);
        else
            answered(answer);
    }

    static WebAnswer? Ask(WebRequest request, Func<WebRequest, WebAnswer?> service)
    {
        try
        {
            return service(request);
        }
        catch (Exception problem)
        {
            Log.Error($"{request.Address}: the service failed: {problem}");
            return WebAnswer.Of("", 500);
        }
    }

    static void GiveUpAt(double until, Action<WebAnswer> answered)
    {
        if (Clock.RealNow + Clock.Tolerance >= until)
            answered(WebAnswer.Failed("no answer in time"));
        else
            NextFrame(() => GiveUpAt(until, answered));
    }

    static async Task SendOutside(WebRequest request, Action<WebAnswer> answered, double limit)
    {
        var answer = await Task.Run(() => Fetch(request, limit)).ConfigureAwait(false);
        Loop.Post(() => answered(answer));
    }

    static async Task<WebAnswer> Fetch(WebRequest request, double limit)
    {
        try
        {
            using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(limit));
            using var message = new HttpRequestMessage(new HttpMethod(request.Method), request.Address);
            if (request.Body is { } body)
                message.Content = new ByteArrayContent(body) { Headers = { ContentType = new(request.BodyKind) } };
            foreach (var (name, value) in request.Headers)
                message.Headers.TryAddWithoutValidation(name, value);

            using var response = await outside.Value.SendAsync(message, patience.Token).ConfigureAwait(false);
            return new WebAnswer((int)response.StatusCode, await response.Content.ReadAsByteArrayAsync(patience.Token).ConfigureAwait(false));
        }
        catch (OperationCanceledException)
        {
            return WebAnswer.Failed("no answer in time");
        }
        catch (Exception problem) when (problem is HttpRequestException or IOException or UriFormatException or InvalidOperationException or FormatException or NotSupportedException)
        {
            return WebAnswer.Failed(problem.Message);
        }
    }
}
