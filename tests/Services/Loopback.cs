/*
 * Puts one HttpListener before each of four services and overrides the settings, so that the game
 * reaches them through sockets. Requests arrive on pool threads, InGame posts the work to the
 * game's loop, and the answer is written back outside it. The game's frames must therefore keep
 * running while a call is under way, or it never gets its answer. Create it before the game reads
 * the settings, and dispose it to stop listening.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;
using WebRequest = Tobrellan.Engine.WebRequest;

namespace Tobrellan.Tests.Services;

/// <summary>The local services behind real HTTP and a real websocket on 127.0.0.1, with the settings pointing at them.</summary>
sealed class Loopback : IDisposable
{
    readonly List<HttpListener> listeners = [];

    /// <summary>Verb, address, "authToken", the body's kind and the body of what the game's server was sent.</summary>
    public readonly ConcurrentQueue<string> Heard = [];

    public Loopback()
    {
        foreach (var setting in (string[])["backend", "gameServer", "configServer", "chatServer"])
        {
            // Port 0 lets the system pick a free port. HttpListener needs a definite one in its
            // prefix, so the probe finds it and lets it go before the listener takes it.
            using var probe = new TcpListener(IPAddress.Loopback, 0);
            probe.Start();
            var place = $"{probe.LocalEndpoint}";
            probe.Stop();
            var listener = new HttpListener { Prefixes = { $"http://{place}/" } };
            listener.Start();
            listeners.Add(listener);
            Settings.Override(setting, $"{(setting == "chatServer" ? "ws" : "http")}://{place}");
            _ = Task.Run(async () =>
            {
                // Neither task is awaited, so a websocket that stays open does not hold up the
                // next request.
                while (await listener.GetContextAsync() is { } context)
                    _ = context.Request.IsWebSocketRequest ? Link(context) : Answer(context, setting);
            });
        }
    }

    public void Dispose() => listeners.ForEach(listener => listener.Abort());

    // The services belong to the game's thread.
    static Task<T> InGame<T>(Func<T> act)
    {
        // Without this option the awaiting code could go on inside SetResult, and so on the game's
        // thread.
        var result = new TaskCompletionSource<T>(TaskCreationOptions.RunContinuationsAsynchronously);
        Loop.Post(() => result.SetResult(act()));
        return result.Task;
    }

    async Task Answer(HttpListenerContext context, string setting)
    {
        var (came, body) = (context.Request, new MemoryStream());
        await came.InputStream.CopyToAsync(body);
        var request = new WebRequest(came.Url!.AbsoluteUri, came.HttpMethod, body.ToArray());
        foreach (var name in came.Headers.AllKeys)
            request.Headers[name!] = came.Headers[name]!;
        // Recorded before the answer goes out, so whoever has his answer finds his request in
        // Heard.
        if (setting == "gameServer")
            Heard.Enqueue($"{came.HttpMethod} {came.RawUrl} {came.Headers["authToken"]} {came.ContentType} {Encoding.UTF8.GetString(request.Body!)}".Trim());
        var answer = await InGame(() => LocalServices.Behind(setting)(request)!);
        context.Response.StatusCode = answer.Status;
        context.Response.Close(answer.Body, willBlock: false);
    }

    static async Task Link(HttpListenerContext context)
    {
        // No feed means that the link is refused, which the client sees as 401 instead of an
        // upgrade.
        if (await InGame(() => PushLink.Open(context.Request.Url!.AbsoluteUri)) is not { } feed)
        {
            context.Response.StatusCode = 401;
            context.Response.Close();
            return;
        }
        using var socket = (await context.AcceptWebSocketAsync(null)).WebSocket;
        // Each round lets the feed fill the list on the game's thread, sends it from here and
        // empties it. A false from the feed ends the link, without a closing handshake.
        for (var texts = new List<string>(); await InGame(() => feed(texts)); texts.Clear())
            foreach (var text in texts)
                await socket.SendAsync(Encoding.UTF8.GetBytes(text), System.Net.WebSockets.WebSocketMessageType.Text, true, default);
        socket.Abort();
    }
}
