/*
 * Tests the clients that talk to the game's servers by answering their web requests locally. A
 * handler registered for the base address either records what was sent or returns a prepared
 * answer, and frames must run before callbacks arrive. Two tables drive the main tests: one pairs
 * calls with the exact request expected, the other pairs broken answers with the error they must
 * become. The prediction service and the older queued client have tests of their own, with
 * handlers on their own addresses.
 */
using System.Text;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Tests.Services;

namespace Tobrellan.Tests.Game.Net;

public class ServerApiTests : ServiceTest
{
    /// <summary>
    /// Closing field of most request bodies below, inserted into raw strings whose single braces
    /// are plain JSON.
    /// </summary>
    const string Version = "\"clientVersion\":\"2.0.0\"";

    /// <summary>
    /// Each entry pairs a call with its method, path and body, in the order they are sent. An event
    /// id left unset goes out as -1, and the caller's event name "other" gives way to fruitrun.
    /// Text in addresses is escaped, so "a/b é" becomes a%2Fb%20%C3%A9 and cannot add a path
    /// segment.
    /// </summary>
    static readonly (Action Call, string Sent)[] calls =
    [
        (() => ServerApi.GetServerTime(null, null), "GET /event/GetServerTime"),
        (() => ServerApi.GetTournamentData(new() { userKeys = 35 }, null, null), "GET /event/GetTournamentData/-1"),
        (() => ServerApi.GetRainbowRushData(new() { userKeys = 35 }, null, null), "GET /event/GetEventData/rainbowrush/-1?userKeys=35&clientVersion=2.0.0"),
        (() => ServerApi.GetGoldenHatUserData(new() { userId = "U", eventId = 7 }, null, null), "GET /event/GetGoldenHatUserData/U/7?autoJoin=True&eventDetail=False"),
        (() => ServerApi.GetFruitRunUserData(new() { userId = "U", eventName = "other", eventId = 7, autoJoin = false, eventDetail = true }, null, null),
            "GET /event/GetEventUserData/fruitrun/7?userId=U&autoJoin=False&eventDetail=True"),
        (() => ServerApi.UpdateSuperChefUserScore(new() { userId = "U", eventId = 7, score = 90 }, null, null),
            $$"""PUT /event/UpdateEventUserScore {"userId":"U","eventName":"superchef","eventId":7,"score":90,{{Version}}}"""),
        (() => ServerApi.GrantTournamentUserRewards(new() { userId = "U", eventId = 7 }, null, null),
            $$"""PUT /event/GrantEventUserRewards {"userId":"U","eventId":7,"eventName":null,{{Version}}}"""),
        (() => ServerApi.GetJackpotData(new() { eventId = 1 }, null, null), "GET /event/GetJackpotData/1?userId="),
        (() => ServerApi.CommitError(new("U", "C", 404, "a \"b\" \\"), null, null),
            """POST /event/CommitError {"userId":"U","ClientErrorId":"C","ServerErrorId":"404","Msg":"a \"b\" \\"}"""),
        (() => ServerApi.GetLeaderboard(new() { name = "a/b é" }, null, null), "GET /leaderboard/GetLeaderboard/a%2Fb%20%C3%A9"),
        (() => ServerApi.GetUserFriends(new() { userId = "a&b=c d" }, null, null), "GET /user/GetUserFriends?userId=a%26b%3Dc%20d"),
        (() => ServerApi.InstallReferral(new() { userId = "U", referrerId = "R", platform = "P" }, null, null),
            $$"""POST /user/InstallReferral {"referrerId":"R","userId":"U","platform":"P","lang":"zh","countryCode":null,"review":null,{{Version}}}"""),
        (() => ServerApi.SendGuildGiftPurchaseEvent("U", 3, "pack", new() { ["100401"] = 5 }, null, null),
            $$$"""POST /gameevent/SendGameEvent {"userId":"U","teamId":3,"eventName":"EVENT_GUILD_GIFT","eventParams":{"productId":"pack","gifts":{"100401":5}},{{{Version}}}}"""),
        (() => ServerApi.GetSeasonData(new() { eventId = 103 }, null, null), "GET /season/GetSeasonData/103"),
        (() => ServerApi.GetMailList(new() { userId = "U", lastMailId = 4 }, null, null), "GET /mail/GetMailList?userId=U&lastMailId=4&lang=zh"),
        (() => ServerApi.DeleteMail(new() { userId = "U", mailIds = [1, 2] }, null, null), $$"""DELETE /mail/DeleteMail {"userId":"U","mailIds":[1,2],{{Version}}}"""),
    ];

    /// <summary>
    /// A failure may show in the HTTP status or in the code inside the body; either is enough. A
    /// body saying 200 under status 500 gives "HTTP 500", while a body saying 500 under status 200
    /// gives its own message. Without an answer the status is 0. A body that cannot be read keeps
    /// the HTTP status, so an error here can carry 200.
    /// </summary>
    static readonly (WebAnswer? Answer, int Status, string Message, int Code)[] failures =
    [
        (WebAnswer.Of("""{ "code": 400, "errorMessage": "x", "errorCode": 7 }""", 400), 400, "x", 7),
        (WebAnswer.Of("""{ "code": 200 }""", 500), 500, "HTTP 500", 0),
        (WebAnswer.Of("""{ "code": 500, "errorMessage": "y", "errorCode": 8 }"""), 500, "y", 8),
        (null, 0, "no answer in time", 0),
        (WebAnswer.Of("<html>", 400), 400, "Unhandled exception: ", 0),
        (WebAnswer.Of("""{ "code": 200, "da"""), 200, "Unhandled exception: ", 0),
        (WebAnswer.Of("""{ "code": 200, "data": { "events": 3 } }"""), 200, "Unhandled exception: ", 0),
        (WebAnswer.Of("null"), 200, "Unhandled exception: ", 0),
    ];

    [SetUp]
    public void Start()
    {
        // The language chosen here is the "zh" that the expected requests in the table contain.
        PlayerStand.Start(Run, "zh");
        Run.Seconds(1);
    }

    (GetInGameEventsResult? Result, ResultError? Error) Answered(WebAnswer? answer)
    {
        // Tests call this repeatedly, so a later registration has to replace the earlier one. A
        // null answer plays the server that does not reply.
        Web.Register(ServerApiSettings.BaseUrl, _ => answer);
        return Ask<GetInGameEventsResult>((done, failed) => ServerApi.GetInGameEvents(new(), done, failed));
    }

    [Test]
    public void EachCallSendsExactlyThisWithTheNewestTicket()
    {
        var sent = new List<WebRequest>();
        Web.Register(ServerApiSettings.BaseUrl, request =>
        {
            sent.Add(request);
            return WebAnswer.Of("""{ "code": 200 }""");
        });
        // Changed after start-up, so the check on the headers below fails if a call uses a ticket
        // remembered from earlier.
        DmFacebookPlayFabManager.SessionTicket = "renewed";
        foreach (var (call, _) in calls)
            call();
        Run.Frames(2);

        // Compares the whole sequence, so a missing, extra or reordered request fails too. Trim
        // removes the blank left behind when there is no body.
        Assert.That(sent.Select(request => $"{request.Method} {request.Address[ServerApiSettings.BaseUrl.Length..]} {Encoding.UTF8.GetString(request.Body ?? [])}".Trim()),
            Is.EqualTo(calls.Select(call => call.Sent)));
        // Single throws unless the ticket is the only header.
        Assert.That(sent.Select(request => $"{request.Headers.Single()}"), Is.All.EqualTo("[authToken, renewed]"));
    }

    [Test]
    public void EveryFailureEndsInOneErrorCallback()
    {
        foreach (var (answer, status, message, code) in failures)
        {
            var error = Answered(answer).Error!;
            Assert.That((error.HttpCode, error.ErrorCode), Is.EqualTo((status, code)));
            // Only the beginning is compared, because the text of the exception follows the
            // prefix.
            Assert.That(error.ErrorMessage, Does.StartWith(message));
        }

        Platform.Reach = Reach.None;
        ResultError? atOnce = null;
        // No frame runs before the assertion, so without a network the error must be reported
        // within the call itself.
        ServerApi.GetServerTime(null, error => atOnce = error);
        Assert.That((atOnce!.HttpCode, atOnce.ErrorMessage), Is.EqualTo((404, "CanRequest")));
    }

    [Test]
    public void AnswersAreReadLenientlyAndASuccessAlwaysHasARecord()
    {
        Assert.That(Answered(WebAnswer.Of("""{ "code": 200 }""")).Result, Is.Not.Null);
        Assert.That(Answered(WebAnswer.Of("""{ "code": 200, "data": null }""")).Result, Is.Not.Null);
        // Property names differ in case from the record's, "new" is an unknown field, and the time
        // is above 2,147,483,647, too large for an int.
        var read = Answered(WebAnswer.Of("""{ "code": 200, "data": { "servertime": 4000000000, "new": 1, "events": [{ "eventname": "a", "config": { "FRAMEID": 9 } }] } }""")).Result!;
        Assert.That((read.ServerTime, read.events![0].EventName, read.events[0].ConvertConfig<MixGiftData>().frameId), Is.EqualTo((4000000000, "a", 9)));
    }

    [Test]
    public void ThePredictionServiceGetsNoTicket()
    {
        WebRequest? sent = null;
        Settings.Override("predictionToken", "token");
        // The conditional is there to store the request within an expression; the handler then
        // gives the same answer every time.
        Web.Register(ServerApiSettings.predictionUrl, request => (sent = request) is null ? null : WebAnswer.Of("""{ "prediction": { "predictedValue": "1.5" } }"""));
        Assert.That(Get<Prediction>((done, failed) => ServerApi.RequstPrediction(new(), done, failed)).prediction!.predictedValue, Is.EqualTo("1.5"));
        // The token travels at the end of the address, and the session ticket must not go along as
        // a header.
        Assert.That((sent!.Address.EndsWith("/predict/token"), sent.Headers.Count), Is.EqualTo((true, 0)));
    }

    [Test]
    public void TheOldestClientWorksThroughItsQueue()
    {
        var (rpc, told, sendings) = (TbRpc.Instance(), new List<string>(), 0);
        // The first six sendings fail, which is enough for "a" to give up; "b" then gets through.
        // The serial number returned rises with each sending.
        Web.Register(TbRpc.cWebServer, request => ++sendings <= 6 ? WebAnswer.Of("", 500) : WebAnswer.Of($$"""{ "serialNumber": {{sendings}}, "gold": 5 }"""));
        int Send(string opcode) => rpc.Send(new(opcode, null, (status, result) => told.Add($"{opcode} {status} {result?.Pop("gold")}")));
        // A second "a" is turned away while the first is waiting, so its callback is never told.
        Assert.That(new[] { Send("a"), Send("a"), Send("b") }, Is.EqualTo(new[] { TbRpc.Queued, TbRpc.AlreadyQueued, TbRpc.Queued }));
        // The queue moves only when Update is called, so the test calls it by hand in every frame.
        for (var frame = 0; frame < 30; frame++, Run.Frames(1))
            rpc.Update();
        Assert.That(told, Is.EqualTo(new[] { "a EMS_NetworkError ", "b EMS_Success 5" }));
    }
}
