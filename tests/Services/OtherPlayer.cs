/*
 * Plays a second person by sending requests with his own ticket, past the game's ServerApi. The
 * constructor logs him in and opens his chat link, whose pushes gather in Heard while frames run.
 * Try gives only the status, and Get unwraps the data or fails the test.
 */
using System.Text.Json;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Tests.Services;

/// <summary>Somebody else who plays in the same services folder, by his bare calls.</summary>
sealed class OtherPlayer
{
    readonly Headless run;
    readonly BackendLoginResult login;

    public OtherPlayer(Headless run, string name)
    {
        this.run = run;
        // The login must come first, because the link's address needs the Id and later calls need
        // the ticket from it.
        login = JsonSerializer.Deserialize<BackendLoginResult>(Send(new($"{Settings.Text("backend")}/login/Custom", "POST", WireJson.Bytes(new BackendLoginRequest("", name, true)))).Body)!;
        Link = Web.Open($"{Settings.Text("chatServer")}/prod?userId={Id}");
        // Only the payload of a push is kept, read as a Message.
        Link.Message.Add(text => Heard.Add(JsonDocument.Parse(text).RootElement.GetProperty("payload").Deserialize<Message>(WireJson.Options)!));
    }

    public string Id => login.PlayFabId;
    public WebLink Link { get; }
    public List<Message> Heard { get; } = [];

    /// <summary>The status: 200, or what the server answers to somebody who may not.</summary>
    public int Try(string verb, string path, Request request) => Ask(verb, path, request).Status;

    public T Get<T>(string verb, string path, Request request)
    {
        var answer = Ask(verb, path, request);
        return answer.Ok ? JsonDocument.Parse(answer.Body).RootElement.GetProperty("data").Deserialize<T>(WireJson.Options)! : throw new AssertionException($"{path}: {answer.Status} {answer.Text}");
    }

    WebAnswer Ask(string verb, string path, Request request) =>
        Send(new(Settings.Text("gameServer") + path, verb, WireJson.Bytes(request)) { Headers = { [WireHeaders.AuthToken] = login.SessionTicket } });

    WebAnswer Send(WebRequest request)
    {
        WebAnswer? answer = null;
        Web.Send(request, came => answer = came);
        // The answer comes through a callback, so the game has to be run until it is there.
        run.Until(() => answer is not null, 10, request.Address);
        return answer!;
    }
}
