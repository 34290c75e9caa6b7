/*
 * Runs the whole game from its start, either with the services inside the process or through
 * Loopback's real sockets, and checks the requests, the pushes and whether sockets open at all.
 * Start picks the way and waits until the game is initialised. From there WaitFor drives the
 * frames until a condition holds, and Get uses it to turn a call with callbacks into a result.
 * Loopback.Heard holds the requests as they came over the wire, and SocketWatch sees connections
 * from the runtime's own events.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Diagnostics.Tracing;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;
using Tobrellan.Tests.Game;

namespace Tobrellan.Tests.Services;

public class RealWireTests : GameTest
{
    Headless run = null!;
    /// <summary>
    /// Null when the services answer inside the process; WaitFor goes by this too.
    /// </summary>
    Loopback? wire;

    static string Me => Global.FBPFmanager.GetLocalPlayFabID()!;

    [TearDown]
    public void Stop()
    {
        // The wire goes first, so that nothing new arrives for a game that is being taken down.
        wire?.Dispose();
        run.Dispose();
    }

    void Start(bool overSockets)
    {
        Bakery.EnsureReady();
        run = Headless.Start();
        // The order matters: the settings must point at the sockets before GameStart.Run, or the
        // game would sign in by the other way.
        wire = overSockets ? new Loopback() : null;
        GameStart.Run();
        WaitFor(() => Global.GameInitialized);
    }

    // Sockets take real time, however fast the frames go.
    void WaitFor(Func<bool> test)
    {
        // The limit of 120 seconds is real time and not game time. The short sleep gives the
        // socket threads a chance to work, and without sockets it would only slow the test.
        for (var waited = Stopwatch.StartNew(); !test(); run.Frames(1))
        {
            Assert.That(waited.Elapsed.TotalSeconds, Is.LessThan(120));
            if (wire is not null)
                Thread.Sleep(1);
        }
    }

    T Get<T>(Action<Action<T>, Action<ResultError>> call) where T : class
    {
        // One variable takes either outcome. An error is kept as its text, which is not a T, so
        // the cast gives null and the text becomes the failure's message.
        object? outcome = null;
        call(result => outcome = result, error => outcome = error.ErrorMessage);
        WaitFor(() => outcome is not null);
        return outcome as T ?? throw new AssertionException($"{outcome}");
    }

    [Test]
    public void OverHttpTheGameSignsInAndClaimsAMail()
    {
        // Created before the start, so that it also sees the sign-in.
        using var sockets = new SocketWatch();
        Start(overSockets: true);
        // Shows that the watch does notice sockets, which gives weight to the test that expects
        // none.
        Assert.That(sockets.Seen, Is.Not.Empty);
        var mail = Get<GetMailListResult>((done, failed) => ServerApi.GetMailList(new() { userId = Me }, done, failed)).mails![0].mailId;
        Get<ResultEmpty>((done, failed) => ServerApi.UpdateMailStatus(new() { userId = Me, mailIds = [mail], isRead = true, isClaimed = true }, done, failed));
        Get<ResultEmpty>((done, failed) => ServerApi.DeleteMail(new() { userId = Me, mailIds = [mail] }, done, failed));

        var ticket = DmFacebookPlayFabManager.SessionTicket;
        // The game sends other requests too, so these only have to be among them. Each is compared
        // as exact text, with the order of the properties and the clientVersion that the calls
        // above did not set.
        Assert.That(wire!.Heard, Is.SupersetOf(new[]
        {
            $"GET /mail/GetMailList?userId={Me}&lastMailId=0&lang=en {ticket}",
            $$"""PUT /mail/UpdateMailStatus {{ticket}} application/json {"userId":"{{Me}}","mailIds":[{{mail}}],"isRead":true,"isClaimed":true,"clientVersion":"2.0.0"}""",
            $$"""DELETE /mail/DeleteMail {{ticket}} application/json {"userId":"{{Me}}","mailIds":[{{mail}}],"clientVersion":"2.0.0"}""",
        }));
        Assert.That(Get<GetMailListResult>((done, failed) => ServerApi.GetMailList(new() { userId = Me }, done, failed)).mails!.Select(one => one.mailId), Has.No.Member(mail));
    }

    [Test]
    public void OverHttpAMemberJoinsAndHearsHisGuild()
    {
        Start(overSockets: true);
        var guild = GuildManager.Instance;
        guild.GetJoinInfoList();
        WaitFor(() => guild.GetDataJoinInfoList() is not null);
        // Open and without a star limit, so a new player may join.
        var id = guild.GetDataJoinInfoList()!.Find(one => one is { LimitType: "Open", LimitStars: 0 })!.GID;
        // The results of these three calls are not looked at; they are made for the requests they
        // leave in Heard.
        Get<GetTopTeamsResult>((done, failed) => ServerApi.GetTopTeams(new() { limit = 100 }, done, failed));
        Get<ResolveInvitationResult>((done, failed) => ServerApi.RejectInvitation(12, Me, done, failed));
        Get<GetTeamTournamentDataResult>((done, failed) => ServerApi.GetTeamTournamentData(new GetTeamTournamentDataRequest { eventId = 9, userId = Me }, done, failed));
        guild.JoinGuild(id, null, null);
        // The push needs an open link, so the socket must be up before it is sent.
        WaitFor(() => GuildWebSocketHandle.Instance!.SocketStatus());
        // The Chinese text shows that the push keeps its characters through UTF-8 and through JSON
        // nested in JSON.
        PushLink.Send(Me, """{"trigger":"","payload":{"msgId":2000000001,"msgType":"USER_MSG","fromUserId":"A","content":"{\"text\":\"你好\"}","sendTime":1}}""");
        WaitFor(() => guild.DataChat.ChatAttributeList.Exists(row => row is GuildChatAttributeUserMessageText { text: "你好" }));

        var ticket = DmFacebookPlayFabManager.SessionTicket;
        Assert.That(wire!.Heard, Is.SupersetOf(new[]
        {
            $"GET /team/GetTopTeams?limit=100&countryCode= {ticket}",
            $"GET /teamtournament/GetTeamTournamentData/9?userId={Me} {ticket}",
            $$"""DELETE /team/ResolveInvitation {{ticket}} application/json {"userId":"{{Me}}","teamId":12,"join":false,"clientVersion":"2.0.0"}""",
            $$"""PUT /team/JoinTeam {{ticket}} application/json {"userId":"{{Me}}","userKeys":0,"teamId":{{id}},"isInvited":false,"clientVersion":"2.0.0"}""",
        }));
    }

    [Test]
    public void ALinkBringsPushesBreaksAndOpensAgain([Values] bool overSockets)
    {
        Start(overSockets);
        var heard = new List<string>();
        // Nobody is logged in under this id, so the link is refused and the first entry is
        // "failed".
        Open("0123456789ABCDEF");
        WaitFor(() => heard.Count == 1);
        Open(Me);
        PushLink.Send(Me, "你好");
        // Two entries more, "open" and the text, make three.
        WaitFor(() => heard.Count == 3);
        // Breaks the link once. A break is heard as "failed", whereas the Close further down is
        // heard as "closed".
        Faults.Set("/prod", NetFault.DropLink, times: 1);
        WaitFor(() => heard.Count == 4);
        // The fault was set for one time only, so a new link opens and carries pushes again.
        var link = Open(Me);
        PushLink.Send(Me, "again");
        WaitFor(() => heard.Count == 6);
        link.Close();
        run.Seconds(2);
        Assert.That(heard, Is.EqualTo(new[] { "failed", "open", "你好", "failed", "open", "again", "closed" }));

        WebLink Open(string user)
        {
            var opening = Web.Open($"{Settings.Text("chatServer")}/prod?userId={user}");
            opening.Opened.Add(() => heard.Add("open"));
            opening.Message.Add(heard.Add);
            opening.Closed.Add(() => heard.Add("closed"));
            opening.Failed.Add(_ => heard.Add("failed"));
            return opening;
        }
    }

    [Test]
    public void WithTheShippedSettingsNoSocketOpens()
    {
        using var sockets = new SocketWatch();
        Start(overSockets: false);
        PlayerStand.Reach(30);
        Global.JumpSceneAsync(PlayerStand.Map, false);
        // One websocket and one web address are asked for outright, so the test covers direct
        // requests as well as what the game does by itself.
        Web.Open($"{Settings.Text("chatServer")}/prod?userId={Me}");
        Web.Send(new WebRequest("https://nobody.tobrellan.example/"), _ => { });
        run.Seconds(10);
        Assert.That(sockets.Seen, Is.Empty);
    }

    sealed class SocketWatch : EventListener
    {
        /// <summary>
        /// Events are raised on whatever thread does the work, so the queue has to bear several
        /// writers.
        /// </summary>
        public readonly ConcurrentQueue<string?> Seen = [];

        protected override void OnEventSourceCreated(EventSource source)
        {
            // Also called for sources that exist before the listener does, so it does not matter
            // whether the network code has already been used.
            if (source.Name is "System.Net.Sockets" or "System.Net.NameResolution" or "System.Net.Http")
                EnableEvents(source, EventLevel.Informational);
        }

        protected override void OnEventWritten(EventWrittenEventArgs written)
        {
            // Only beginnings count, so an attempt is seen even if it fails later.
            if (written.EventName is "ConnectStart" or "ResolutionStart" or "RequestStart")
                Seen.Enqueue(written.EventName);
        }
    }
}
