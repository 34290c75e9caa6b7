/*
 * Takes the ranked events from sign-up through scoring and result to the reward, and checks what
 * the service says at each stage. The short helpers wrap one call each for the player, and GoTo
 * sets the clock by the start and end of the run that the calendar gives. The calendar must be the
 * shipped one before the player starts.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Tests.Services;

public class RankedServiceTests : ServiceTest
{
    GetEventDataResult Event(string name) => Get<GetEventDataResult>((done, failed) => ServerApi.GetEventData(new() { eventName = name }, done, failed));

    /// <summary>
    /// Without joins this only looks; with it the player is put into a group if he has none.
    /// </summary>
    GetEventUserDataResult Standing(string name, int run, bool joins = false) => Get<GetEventUserDataResult>((done, failed) =>
        ServerApi.GetEventUserData(new() { userId = Me, eventName = name, eventId = run, autoJoin = joins }, done, failed));

    void Score(string name, int run, int score) => Get<UpdateEventUserScoreResult>((done, failed) =>
        ServerApi.UpdateEventUserScore(new() { userId = Me, eventName = name, eventId = run, score = score }, done, failed));

    (ResultEmpty? Result, ResultError? Error) Claim(string name, int run) => Ask<ResultEmpty>((done, failed) =>
        ServerApi.GrantEventUserRewards(new() { userId = Me, eventName = name, eventId = run }, done, failed));

    void GoTo(DateTime utc) => Run.Travel(utc - Clock.DeviceUtc);

    [TestCase("goldenhat", 30, 10)]
    [TestCase("tournament", 30, 10)]
    [TestCase("rainbowrush", 30, 10)]
    [TestCase("fruitrun", 7, 7)]
    public void ARunGoesFromSignUpToTheNextOne(string name, int players, int paid)
    {
        Calendar.UseShipped();
        PlayerStand.Start(Run);
        var row = Calendar.Rows.Single(row => row.Sends.Exists(sending => sending.Name == name));
        var next = row.Next(Clock.DeviceUtc);
        GoTo(next.Start.AddHours(5));
        var data = Event(name);
        Assert.That((data.eventStatus, data.eventId, data.rewards!.Count), Is.EqualTo(("ACTIVE", next.Number, paid)));
        // The times must survive a trip through float unchanged, since a float cannot hold every
        // large whole number.
        Assert.That(new[] { data.startTime, data.endTime, data.resultTime }, Is.All.Matches<long>(time => (long)(float)time == time));
        // Looking does not sign him up: the group is 0 and has no users.
        Assert.That((Standing(name, next.Number).groupId, Standing(name, next.Number).groupUsers), Is.EqualTo((0, (List<GroupUser>?)null)));

        var joined = Standing(name, next.Number, joins: true);
        Assert.That((joined.groupUsers!.Count, joined.groupUsers.Sum(user => user.currentScore)), Is.EqualTo((players, 0)));
        Assert.That(Claim(name, next.Number).Error, Is.Not.Null, "nothing to claim yet");
        GoTo(next.End.AddHours(-1));
        Score(name, next.Number, 100);
        // The lower score comes second on purpose: the standing must keep 100 and not fall to 40.
        Score(name, next.Number, 40);
        var late = Standing(name, next.Number);
        Assert.That((late.currentScore, late.rewards, late.groupUsers!.Max(user => user.currentScore)), Is.EqualTo((100, (object?)null, late.groupUsers!.Max(user => user.currentScore))));
        Assert.That(late.groupUsers!.Count(user => user.currentScore > 0), Is.GreaterThan(players / 2));

        // Five minutes after the end the result is pending and no rewards are shown; at eleven
        // minutes both are there.
        GoTo(next.End.AddMinutes(5));
        Assert.That((Event(name).eventStatus, Standing(name, next.Number).rewards), Is.EqualTo(("PENDING", (object?)null)));
        GoTo(next.End.AddMinutes(11));
        Assert.That((Event(name).eventStatus, Standing(name, next.Number).rewards!.Count), Is.EqualTo(("RESULT_READY", paid)));
        var scores = Standing(name, next.Number).groupUsers!.ConvertAll(user => user.currentScore);
        // Ten hours and more after the result the scores must be the same as before.
        GoTo(next.End.AddHours(11));
        Assert.That(Standing(name, next.Number).groupUsers!.ConvertAll(user => user.currentScore), Is.EqualTo(scores), "nobody plays on");

        // The values are taken from left to right, so the standing is read after both claims. The
        // second claim gives no error, and no rewards are left to show.
        Assert.That((Claim(name, next.Number).Error, Claim(name, next.Number).Error, Standing(name, next.Number).rewards), Is.EqualTo(((object?)null, (object?)null, (object?)null)));
    }

    /// <summary>
    /// A claimed reward leaves no letter, an unclaimed one leaves exactly one.
    /// </summary>
    [TestCase(true, 0)]
    [TestCase(false, 1)]
    public void ARewardThatNobodyTookComesAsOneMailWithTheNextRun(bool isClaimed, int letters)
    {
        Calendar.UseShipped();
        // With no circulars the inbox holds nothing that would disturb the count of letters.
        MailService.Circulars = [];
        PlayerStand.Start(Run);
        var next = Calendar.Row("GoldenHat")!.Next(Clock.DeviceUtc);
        GoTo(next.Start.AddHours(5));
        Standing("goldenhat", next.Number, joins: true);
        Score("goldenhat", next.Number, 100_000);
        GoTo(next.End.AddHours(1));
        if (isClaimed)
            Claim("goldenhat", next.Number);
        // Twenty-two days after the start the next run is on, which is when the old reward is
        // sent.
        GoTo(next.Start.AddDays(22));
        // Asking twice shows that the letter is not written again with each request.
        for (var i = 0; i < 2; i++)
            Assert.That(Event("goldenhat").eventId, Is.EqualTo(next.Number + 1));
        var mails = Get<GetMailListResult>((done, failed) => ServerApi.GetMailList(new() { userId = Me }, done, failed)).mails!;
        // Repeat gives an empty list for 0 letters, so one comparison serves both cases.
        Assert.That(mails.Select(mail => (mail.mailType, mail.rewards!["100401"])), Is.EqualTo(Enumerable.Repeat(("EVENT", 60), letters)));
    }
}
