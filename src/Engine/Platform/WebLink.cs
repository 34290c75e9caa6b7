using System.Net.WebSockets;
using System.Text;

namespace Tobrellan.Engine;

/// <summary>A service's end of a link inside the process. Asked in every frame, it adds the texts that are due; false breaks the link.</summary>
public delegate bool LinkFeed(List<string> texts);

public enum LinkState { Connecting, Open, Ended }

/// <summary>
/// A websocket that listens. Its signals come on the game's thread, a frame after <see cref="Web.Open"/> at the earliest.
/// It ends with exactly one of <see cref="Closed"/> and <see cref="Failed"/>.
/// </summary>
public sealed class WebLink
{
    const int LongestMessage = 1 << 20;

    readonly CancellationTokenSource ended = new();
    readonly List<string> due = [];
    Action? look;   // kept, for it is posted in every frame

    public readonly Signal Opened = new();
    public readonly Signal<string> Message = new();
    public readonly Signal Closed = new();

    /// <summary>It could not be opened, or it broke.</summary>
    public readonly Signal<string> Failed = new();

    public LinkState State { get; private set; }

    public void Close()
    {
        if (End())
            Loop.Post(Closed.Raise);
    }

    internal void Serve(Func<LinkFeed?> open)
    {
        LinkFeed? feed = null;
        Web.NextFrame(look = Look);

        void Look()
        {
            if (State == LinkState.Ended)
                return;
            if (Platform.Reach == Reach.None)
                Fail("no network");
            else if ((feed ??= open()) is null)
                Fail("refused");
            else if (Take(feed!))
                Loop.Post(look!);
        }
    }

    internal void Connect(string address) => _ = Task.Run(() => Listen(address));

    bool Take(LinkFeed feed)
    {
        Begin();
        due.Clear();
        var holds = feed(due);
        foreach (var text in due)
            Tell(text);
        if (!holds)
            Fail("the link broke");
        return holds;
    }

    async Task Listen(string address)
    {
        try
        {
            using var socket = new ClientWebSocket();
            await socket.ConnectAsync(new Uri(address), ended.Token).ConfigureAwait(false);
            Loop.Post(Begin);
            while (await Receive(socket).ConfigureAwait(false) is { } text)
                Loop.Post(() => Tell(text));
            Loop.Post(Close);
        }
        catch (Exception problem) when (problem is WebSocketException or OperationCanceledException or IOException or UriFormatException or ArgumentException)
        {
            Loop.Post(() => Fail(problem.Message));
        }
    }

    // Null when the other side says goodbye
    async Task<string?> Receive(ClientWebSocket socket)
    {
        using var whole = new MemoryStream();
        var piece = new byte[4096];
        while (whole.Length < LongestMessage)
        {
            var came = await socket.ReceiveAsync(piece, ended.Token).ConfigureAwait(false);
            if (came.MessageType == WebSocketMessageType.Close)
                return null;
            whole.Write(piece, 0, came.Count);
            if (came.EndOfMessage)
                return Encoding.UTF8.GetString(whole.ToArray());
        }
        throw new IOException("a message without an end");
    }

    void Begin()
    {
        if (State != LinkState.Connecting)
            return;
        State = LinkState.Open;
        Opened.Raise();
    }

    void Tell(string text)
    {
        if (State == LinkState.Open)
            Message.Raise(text);
    }

    void Fail(string why)
    {
        if (End())
            Failed.Raise(why);
    }

    bool End()
    {
        if (State == LinkState.Ended)
            return false;
        State = LinkState.Ended;
        ended.Cancel();
        return true;
    }
}
