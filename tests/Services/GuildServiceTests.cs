/*
 * Calls the guild services through the game's ServerApi inside the headless game and checks what
 * they answer about joining, chat, hearts, daily scores, rights and the team tournament. A test
 * starts the player with PlayerStand.Start, joins or founds a guild through JoinOpenOne or Found,
 * moves the clock with Run.Travel or GoTo, and then asks again. MyGuild is a new request at each
 * use, so its answer reflects the moment of the read. Where the guild needs further people,
 * OtherPlayer makes bare calls in the same services and collects the pushes he hears. The
 * tournament tests put the shipped calendar in place before the player starts.
 */
using System.Text.Json;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Tests.Services;

public class GuildServiceTests : ServiceTest
{
    /// <summary>
    /// Sent as userStar when the joinable guilds are listed and as userKeys when one of them is
    /// joined, so that both calls describe the same player.
    /// </summary>
    const int Hungry = 100;

    /// <summary>
    /// Found takes the name and description from here, and OnlyTheLeaderDecides compares the name
    /// with the guild's after others have tried to change it.
    /// </summary>
    static readonly CreateTeamRequest profile = new() { name = "Test Kitchen", type = "Open", avatar = 7, description = "We test." };

    /// <summary>
    /// Sends a request at every read, so two uses in one expression are two answers. Keep the
    /// result in a local where several values must come from one moment. Its teamProfile is null
    /// while the player has no guild.
    /// </summary>
    GetTeamDataResult MyGuild => Get<GetTeamDataResult>((done, failed) => ServerApi.GetTeamData(new() { userId = Me }, done, failed));

    /// <summary>
    /// The player becomes the owner and, at first, the only member. With "Open" others come in at
    /// once, while with "Close" they wait as requests until he resolves them.
    /// </summary>
    CreateTeamResult Found(string type = "Open") => Get<CreateTeamResult>((done, failed) =>
        ServerApi.CreateTeam(new() { ownerId = Me, name = profile.name, type = type, avatar = 7, description = profile.description }, done, failed));

    /// <summary>
    /// Takes the first listed guild of type "Open", because only there does joining need no
    /// consent. First throws when the list holds none, which ends the test at that point.
    /// </summary>
    int JoinOpenOne()
    {
        var open = Get<GetJoinableTeamsResult>((done, failed) => ServerApi.GetJoinableTeams(new() { userStar = Hungry }, done, failed)).teams!.First(team => team.type == "Open");
        Get<JoinTeamResult>((done, failed) => ServerApi.JoinTeam(new() { teamId = open.teamId, userId = Me, userKeys = Hungry }, done, failed));
        return open.teamId;
    }

    [Test]
    public void MatesSpeakTheLanguageThatThePlayerReadsHisMailIn()
    {
        PlayerStand.Start(Run, "de");
        JoinOpenOne();
        // The answer is not used. The request carries the player's language, so it has to go out
        // before the chat is read below.
        Get<GetMailListResult>((done, failed) => ServerApi.GetMailList(new() { userId = Me }, done, failed));
        // The content of a message is JSON inside a string and has to be parsed by itself.
        // Messages without a "text" property are left out, as there are no words to compare.
        var said = MyGuild.messages!.Where(message => message.msgType == "USER_MSG").Select(message => JsonDocument.Parse(message.content!).RootElement).Where(content => content.TryGetProperty("text", out _));
        // Except leaves over the texts that are in neither German list, so a single line in
        // another language makes the result non-empty and shows up in the failure.
        Assert.That(said.Select(content => content.GetProperty("text").GetString()).Except(GuildLists.Shipped.Lines.Concat(GuildLists.Shipped.Welcomes).Select(words => words["de"])), Is.Empty);
    }

    [Test]
    public void AnHourBringsHeartsAndADayBringsLife()
    {
        PlayerStand.Start(Run);
        // Before he joins, the player has no guild profile but already three invitations.
        Assert.That((MyGuild.teamProfile, Invitations().Count), Is.EqualTo(((Team?)null, 3)));
        var id = JoinOpenOne();
        var (guild, members) = (MyGuild.teamProfile!, MyGuild.teamMembers!);
        // The size in the profile must agree with the member list, and the player must be in that
        // list exactly once.
        Assert.That((guild.teamId, guild.curSize, members.Count(member => member.userId == Me)), Is.EqualTo((id, members.Count, 1)));
        Assert.That((guild.curSize, MyGuild.messages!.Count), Is.EqualTo((guild.curSize, 30)));
        Assert.That(guild.curSize, Is.InRange(19, 30));

        // The id of this message serves twice: Take names it when hearts are claimed, and the end
        // of the test counts the messages that came after it.
        var asked = Get<SendHelpRequestResult>((done, failed) => ServerApi.SendHelpRequest(new() { teamId = id, userId = Me }, done, failed)).msgId;
        Assert.That(Hearts(), Is.EqualTo((0, 0)));
        // The steps add up from the request: no helper at once, three after 9 minutes, and five
        // after 1 hour and 9 minutes.
        Run.Travel(TimeSpan.FromMinutes(9));
        Assert.That(Hearts(), Is.EqualTo((3, 0)));
        Run.Travel(TimeSpan.FromHours(1));
        Assert.That(Hearts(), Is.EqualTo((5, 0)));
        // The second claim runs only if the first gave no error, so null means that both went
        // through. Together they take 2 + 3 = 5, which is all that came.
        Assert.That(Take(2).Error ?? Take(3).Error, Is.Null);
        // Hearts runs after the refused claim, so the pair also shows that a refusal leaves the
        // claimed count at 5.
        Assert.That((Take(1).Error is null, Hearts()), Is.EqualTo((false, (5, 5))), "no more than came");

        // Goes to 23:59 of tomorrow. From the 1st at 14:00, the date plus two days is the 3rd at
        // 00:00, and one minute less is the 2nd at 23:59, so the guild has had nearly the whole
        // day to check in.
        Run.Travel(Clock.DeviceUtc.Date.AddDays(2).AddMinutes(-1) - Clock.DeviceUtc);
        var day = Get<GetTeamCheckInDataResult>((done, failed) => ServerApi.GetTeamCheckInData(new() { teamId = id, userId = Me }, done, failed));
        // The guild's score is the sum over those who checked in. The player's own is 0 because he
        // has not done so himself.
        Assert.That((day.teamScore, day.score), Is.EqualTo((day.checkedInTeamMembers!.Sum(member => member.score), 0)));
        Assert.That(day.teamScore, Is.InRange(18, 60));
        Assert.That(MyGuild.messages!.Count(message => message.msgId > asked), Is.GreaterThan(10));

        (int, int) Hearts()
        {
            // Single throws unless there is exactly one open request, so a request that vanished
            // or was doubled fails here. The pair returned is the number of helpers and the number
            // of hearts already claimed.
            var request = Get<GetHelpRequestResult>((done, failed) => ServerApi.GetHelpRequests(new() { teamId = id, userId = Me }, done, failed)).messages!.Single();
            var content = JsonDocument.Parse(request.content!).RootElement;
            return (content.GetProperty("helpers").GetArrayLength(), content.GetProperty("helpClaimed").GetInt32());
        }

        (ResultEmpty? Result, ResultError? Error) Take(int hearts) => Ask<ResultEmpty>((done, failed) => ServerApi.ClaimHelp(Me, asked, hearts, done, failed));
    }

    [Test]
    public void ADayHasTwentyPlacesAndOneForEachPlayerWhereverHeGoes()
    {
        PlayerStand.Start(Run);
        var first = JoinOpenOne();
        // One minute before midnight of the same day, so that the two minutes further down are
        // enough to reach the next day.
        Run.Travel(Clock.DeviceUtc.Date.AddDays(1).AddMinutes(-1) - Clock.DeviceUtc);
        Get<CheckInTeamResult>((done, failed) => ServerApi.CheckInTeam(new() { teamId = first, userId = Me, score = 2 }, done, failed));
        var home = Day(first);
        // The player checks in when the others have had their day, and still his score of 2 counts
        // while the list keeps to its limit of 20.
        Assert.That((home.checkedInTeamMembers!.Count <= 20, home.score), Is.EqualTo((true, 2)));

        Get<LeaveTeamResult>((done, failed) => ServerApi.LeaveTeam(new() { userId = Me }, done, failed));
        // The guild he just left is excluded, since it may well be the first in the list again.
        var other = Get<GetJoinableTeamsResult>((done, failed) => ServerApi.GetJoinableTeams(new() { userStar = Hungry }, done, failed)).teams!.First(team => team.type == "Open" && team.teamId != first).teamId;
        Get<JoinTeamResult>((done, failed) => ServerApi.JoinTeam(new() { teamId = other, userId = Me, userKeys = Hungry }, done, failed));
        var away = Day(other);
        // The score belongs to the player and his day, so the new guild shows him his 2. The list
        // belongs to the guild where he checked in, so he is missing from this one.
        Assert.That((away.score, away.checkedInTeamMembers!.Exists(member => member.userId == Me)), Is.EqualTo((2, false)), "done for today, and not counted twice");
        // From 23:59 to 00:01: the new day starts without a score.
        Run.Travel(TimeSpan.FromMinutes(2));
        Assert.That(Day(other).score, Is.Zero);

        GetTeamCheckInDataResult Day(int team) => Get<GetTeamCheckInDataResult>((done, failed) => ServerApi.GetTeamCheckInData(new() { teamId = team, userId = Me }, done, failed));
    }

    [Test]
    public void PagesOfTheChatLeadBackWithoutGapOrRepetition()
    {
        PlayerStand.Start(Run);
        var id = JoinOpenOne();
        // The newest page, oldest message first, so all[0] is where the next page back has to
        // begin.
        var all = MyGuild.messages!.ConvertAll(message => message.msgId);
        // Each round asks for what came before the oldest id known and puts it in front, which
        // moves all[0] back for the next round. With 30 messages a page this gives 30 + 2 * 30 =
        // 90 ids. A gap in the paging would not change that count, but an overlap would lower the
        // distinct one.
        for (var page = 0; page < 2; page++)
            all.InsertRange(0, Get<GetMessagesResult>((done, failed) => ServerApi.GetMessages(new() { teamId = id, userId = Me, msgId = all[0], past = true }, done, failed)).messages!.Select(message => message.msgId));
        Assert.That((all.Count, all.Distinct().Count()), Is.EqualTo((90, 90)));
        Assert.That(all, Is.Ordered);
        Run.Frames(200);
        // The newest page must still be the last 30 ids after the frames have run, so reading or
        // waiting does not make the chat up anew.
        Assert.That(MyGuild.messages!.ConvertAll(message => message.msgId), Is.EqualTo(all[^30..]), "what was said stays said");
    }

    [Test]
    public void OnlyTheLeaderDecides()
    {
        PlayerStand.Start(Run);
        var id = Found().teamProfile!.teamId;
        var guest = new OtherPlayer(Run, "guest");
        var stranger = new OtherPlayer(Run, "stranger");
        // The guild is open, so the guest is a member at once: the founder and he make 2.
        Assert.That(guest.Get<JoinTeamResult>("PUT", ApiCalls.JoinTeam, new JoinTeamRequest { teamId = id, userId = guest.Id }).teamMembers!.Count, Is.EqualTo(2));
        Run.Seconds(2);

        // The guest is a member without being the leader, and the stranger is not a member at all.
        // Both must get 403 for every act that is the leader's.
        foreach (var other in new[] { guest, stranger })
        {
            Assert.That(new[]
            {
                other.Try("PUT", ApiCalls.UpdateTeamProfile, new UpdateTeamProfileRequest { teamId = id, name = "Mine", type = "Open" }),
                other.Try("POST", ApiCalls.InviteUsers, new InviteUsersRequest { teamId = id, users = [stranger.Id] }),
                other.Try("DELETE", ApiCalls.ResolveRequest, new ResolveRequestRequest { teamId = id, userId = stranger.Id, join = true }),
            }, Is.All.EqualTo(403));
        }
        // The guest signs with his own ticket but names the leader as the one who leaves. A member
        // may not put out somebody else.
        Assert.That(guest.Try("DELETE", ApiCalls.LeaveTeam, new LeaveTeamRequest { userId = Me }), Is.EqualTo(403));
        Assert.That(stranger.Try("POST", ApiCalls.SendMessage, new SendMessageRequest { teamId = id, userId = stranger.Id, text = "Hello" }), Is.EqualTo(403));

        // The same call from the leader, with the guest's id, does remove him.
        Get<LeaveTeamResult>((done, failed) => ServerApi.LeaveTeam(new() { userId = guest.Id }, done, failed));
        Run.Seconds(2);
        // The last push the guest hears is about his own leaving, so he has to be told although he
        // is no longer a member.
        Assert.That((guest.Heard[^1].fromUserId, guest.Heard[^1].content!.Contains("EVENT_LEAVE_TEAM")), Is.EqualTo((guest.Id, true)), "he is told");
        // Only the founder is left, and the name is still the one he chose, so the refused updates
        // changed nothing.
        Assert.That((MyGuild.teamMembers!.Count, MyGuild.teamProfile!.teamName), Is.EqualTo((1, profile.name)));
    }

    [Test]
    public void TwoPeopleOfOneFolderTalkAndGive()
    {
        PlayerStand.Start(Run);
        var id = Found().teamProfile!.teamId;
        var friend = new OtherPlayer(Run, "friend");
        friend.Get<JoinTeamResult>("PUT", ApiCalls.JoinTeam, new JoinTeamRequest { teamId = id, userId = friend.Id });
        Run.Seconds(2);
        // Drops what he heard about his own joining, so that the counts and indexes below start at
        // the first message sent here.
        friend.Heard.Clear();

        // The tags and quotes show that a text passes through JSON and the push without being
        // changed.
        var said = Get<SendMessageResult>((done, failed) => ServerApi.SendTextMessage("<b>Hello \"you\"</b>", Me, id, done, failed)).msgId;
        // An amount that the sender makes up. The check below wants the push to name the gift
        // without this number.
        var gift = new Dictionary<string, int> { ["100401"] = 1_000_000 };
        Get<ResultEmpty>((done, failed) => ServerApi.SendGuildGiftPurchaseEvent(Me, id, "guild_pack5", gift, done, failed));
        Run.Seconds(2);
        Assert.That(friend.Heard.Count, Is.EqualTo(2));
        Assert.That((friend.Heard[0].msgId, JsonDocument.Parse(friend.Heard[0].content!).RootElement.GetProperty("text").GetString()), Is.EqualTo((said, "<b>Hello \"you\"</b>")));
        Assert.That(friend.Heard[1].content, Does.Contain("EVENT_GUILD_GIFT").And.Not.Contain("1000000"), "the server says what a gift holds");

        // The second push is the gift, and its id is what the friend claims. Asking twice answers
        // 200 both times, so a repeated call is not an error.
        var claim = new InteractMessageRequest { msgId = friend.Heard[1].msgId, userId = friend.Id };
        Assert.That((friend.Try("POST", ApiCalls.InteractMessage, claim), friend.Try("POST", ApiCalls.InteractMessage, claim)), Is.EqualTo((200, 200)));
        Assert.That(MyGuild.messages!.Find(message => message.msgId == said)!.fromUserId, Is.EqualTo(Me));
        // Leaves time for a second delivery, so that the count of one means something.
        Run.Seconds(3);
        Assert.That(friend.Heard.Count(message => message.msgId == said), Is.EqualTo(1), "nothing is told twice");

        // Twenty minutes without a call from the friend, but with his link open, still count as
        // online. After the link is closed, the same twenty minutes make him offline, so it is the
        // link that decides.
        Run.Travel(TimeSpan.FromMinutes(20));
        Run.Seconds(2);
        Assert.That(MyGuild.teamMembers!.Find(member => member.userId == friend.Id)!.online, Is.EqualTo(1), "he says nothing, but his game is open");
        friend.Link.Close();
        Run.Travel(TimeSpan.FromMinutes(20));
        Run.Seconds(2);
        Assert.That(MyGuild.teamMembers!.Find(member => member.userId == friend.Id)!.online, Is.Zero);
    }

    /// <summary>
    /// In ten hours three neighbours find either guild. In the open one they are members, 1 + 3 = 4
    /// with nobody waiting; in the closed one the founder stays alone and the three wait as
    /// requests.
    /// </summary>
    [TestCase("Open", true)]
    [TestCase("Close", false)]
    public void NeighboursFindANewGuild(string type, bool comeIn)
    {
        PlayerStand.Start(Run);
        var id = Found(type).teamProfile!.teamId;
        Run.Travel(TimeSpan.FromHours(10));
        var waiting = Get<GetTeamRequestsResult>((done, failed) => ServerApi.GetTeamRequests(new() { teamId = id, limit = 30 }, done, failed)).users!;
        Assert.That((MyGuild.teamMembers!.Count, waiting.Count), Is.EqualTo(comeIn ? (4, 0) : (1, 3)));
        // An open guild has no requests, so there is nothing to accept or reject.
        if (comeIn)
            return;
        Get<ResolveRequestResult>((done, failed) => ServerApi.AcceptRequest(id, waiting[0].userId, done, failed));
        Get<ResolveRequestResult>((done, failed) => ServerApi.RejectRequest(id, waiting[1].userId, done, failed));
        // The accepted one is in, while neither the rejected one nor the third, who still waits,
        // has become a member.
        Assert.That(MyGuild.teamMembers!.ConvertAll(member => member.userId), Is.EquivalentTo([Me, waiting[0].userId]));
    }

    [Test]
    public void ATournamentLiftsAGuildThatIsHelped()
    {
        Calendar.UseShipped();
        PlayerStand.Start(Run);
        var next = Calendar.Row(CupRun.Row)!.Next(Clock.DeviceUtc);
        // The player joins five hours before the start, so his guild is already his when the
        // groups are formed.
        GoTo(next.Start.AddHours(-5));
        var id = JoinOpenOne();
        // Before the start the answer already carries the number of the coming run, but no data
        // for the player.
        Assert.That((Cup().eventStatus, Cup().eventId, Cup().userData), Is.EqualTo(("INACTIVE", next.Number, (GetTeamTournamentUserDataResult?)null)));
        GoTo(next.Start.AddHours(1));
        // The league is kept to compare with after the end. The group has ten guilds, and the
        // player's own stands first in it.
        var (begun, league) = (Cup(), Cup().userData!.groupLeague);
        Assert.That((begun.eventStatus, begun.userData!.groupTeams!.Count, begun.userData.groupTeams[0].teamId), Is.EqualTo(("ACTIVE", 10, id)));
        GoTo(next.End.AddHours(-1));
        Get<UpdateTeamTournamentUserScoreResult>((done, failed) => ServerApi.UpdateTeamTournamentUserScore(new() { userId = Me, eventId = next.Number, teamId = id, newScore = 5000 }, done, failed));
        Assert.That(Claim().Error, Is.Not.Null, "too early");
        // The states follow the clock: five minutes after the end the run is still PENDING, an
        // hour after it the result is ready.
        GoTo(next.End.AddMinutes(5));
        Assert.That(Cup().eventStatus, Is.EqualTo("PENDING"));
        GoTo(next.End.AddHours(1));
        var ended = Cup().userData!;
        // groupLeague stays the league in which the run was played, while teamLeague is where the
        // guild goes from here, one higher after its win.
        Assert.That((Cup().eventStatus, ended.groupLeague, ended.teamLeague, ended.rewardsClaimed), Is.EqualTo(("RESULT_READY", league, league + 1, false)));
        Assert.That(ended.groupTeams!.MaxBy(team => team.currentScore)!.teamId, Is.EqualTo(id));
        // By now the next run is the current one, but Claim still names the old number. Both
        // claims come back without an error, so a repeated one does no harm to the caller.
        GoTo(next.Start.AddDays(21.5));
        Assert.That((Cup().eventId, Claim().Error, Claim().Error), Is.EqualTo((next.Number + 1, (ResultError?)null, (ResultError?)null)), "an old reward waits");

        GetTeamTournamentDataResult Cup() => Get<GetTeamTournamentDataResult>((done, failed) => ServerApi.GetTeamTournamentData(Me, done, failed));

        (ClaimTeamTournamentRewardsResult?, ResultError? Error) Claim() => Ask<ClaimTeamTournamentRewardsResult>((done, failed) =>
            ServerApi.ClaimTeamTournamentUserRewards(new() { userId = Me, eventId = next.Number }, done, failed));
    }

    // Levels a day that somebody wins for each of fifty guilds, and the place where most of them end
    [TestCase(0, 8)]
    [TestCase(8, 3)]
    [TestCase(20, 1)]
    public void ItIsPeopleWhoDecideTheCup(int wins, int place)
    {
        Calendar.UseShipped();
        PlayerStand.Start(Run);
        var cup = CupRun.Of(Calendar.Row(CupRun.Row)!.Next(Clock.DeviceUtc).Number)!;
        GoTo(cup.Run.Start.AddMinutes(10));
        var guilds = Get<GetTopTeamsResult>((done, failed) => ServerApi.GetTopTeams(new() { limit = 100 }, done, failed)).teams!;
        var players = new List<OtherPlayer>();
        // Only open guilds with a free place can be joined without consent. Each gets a player of
        // its own, named after the guild so that no two share a login.
        foreach (var guild in guilds.Where(static guild => guild.type == "Open" && guild.curSize < guild.maxSize).Take(50))
        {
            var player = new OtherPlayer(Run, $"player {guild.teamId}");
            player.Get<JoinTeamResult>("PUT", ApiCalls.JoinTeam, new JoinTeamRequest { teamId = guild.teamId, userId = player.Id, userKeys = 1000 });
            // Wins a day times three, times cup.Points: 8 wins become 24 times the points, 20
            // become 60 times. The cast drops the fraction.
            player.Get<UpdateTeamTournamentUserScoreResult>("PUT", ApiCalls.UpdateTeamTournamentUserScore,
                new UpdateTeamTournamentUserScoreRequest { userId = player.Id, teamId = guild.teamId, eventId = cup.Run.Number, newScore = (int)(wins * 3 * cup.Points) });
            players.Add(player);
        }
        // The places are read only after the result time, when the scores of the run are settled.
        GoTo(cup.ResultTime.AddMinutes(1));
        var places = players.ConvertAll(player =>
        {
            var group = player.Get<GetTeamTournamentUserDataResult>("GET", $"{ApiCalls.GetTeamTournamentUserData}/{player.Id}?teamId=0&eventId={cup.Run.Number}", new Request()).groupTeams!;
            // The player's own guild is first in the group, so its place is one more than the
            // number of guilds with a higher score. Two ahead give place 3, and equals share a
            // place.
            return 1 + group.Count(rival => rival.currentScore > group[0].currentScore);
        });
        // More than half must reach the place, not all, since the rivals differ from group to
        // group. The message lists every place, so a failure shows the spread.
        Assert.That(places.Count(reached => reached == place), Is.GreaterThan(players.Count / 2), string.Join(' ', places));
    }

    List<Invitation> Invitations() => Get<GetTeamInvitationsResult>((done, failed) => ServerApi.GetTeamInvitations(new() { userId = Me, limit = 30 }, done, failed)).invitations!;

    /// <summary>
    /// Travel wants a span, so the absolute time is measured from the device clock at the moment of
    /// the call.
    /// </summary>
    void GoTo(DateTime utc) => Run.Travel(utc - Clock.DeviceUtc);
}
