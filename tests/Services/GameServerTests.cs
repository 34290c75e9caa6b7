/*
 * Sends requests from the game to the local services and checks what is answered, what ends up in
 * their folder, and how the game copes when the answers are late, broken or missing. Most tests
 * start a player, send a call through ServerApi or a bare WebRequest, and compare the reply with
 * the stored files or a second call. Ask and Get turn the callbacks of a call into a result to be
 * compared. The last test puts it together: a level is won under a lasting fault and must still be
 * there after the game has been killed.
 */
using System.Text;
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Tests.Services;

public class GameServerTests : ServiceTest
{
    /// <summary>
    /// The path and text of each file in the services' folder, so that two snapshots show any file
    /// added, removed or changed.
    /// </summary>
    static Dictionary<string, string> Stored() =>
        Directory.GetFiles(ServicesFolder.Place, "*", SearchOption.AllDirectories).ToDictionary(file => file, File.ReadAllText);

    (ResultEmpty? Result, ResultError? Error) SetFrame(int frame) =>
        Ask<ResultEmpty>((done, failed) => ServerApi.UpdateUserAvatarFrame(new() { userId = Me, avatarFrame = frame }, done, failed));

    /// <summary>
    /// Asks the service again, so that the answer is what was stored and not what the game
    /// remembers.
    /// </summary>
    int Frame() => Get<GetUserProfileResult>((done, failed) => ServerApi.GetUserProfile(new() { userId = Me }, done, failed)).userProfile!.avatarFrame;

    [Test]
    public void GameAndServicesKnowOnlyTheWire()
    {
        // The two assemblies must not refer to each other in either direction, so nothing but
        // requests and answers passes between them.
        var (game, services) = (typeof(Global).Assembly, typeof(LocalServices).Assembly);
        Assert.That(game.GetReferencedAssemblies().Select(other => other.Name), Has.None.EqualTo(services.GetName().Name));
        Assert.That(services.GetReferencedAssemblies().Select(other => other.Name), Has.None.EqualTo(game.GetName().Name));
    }

    /// <summary>
    /// A missing or unknown ticket gives 401, a valid one used for another user 403, and a body
    /// that cannot be read 400. ME and own are replaced below by the player's id and ticket.
    /// </summary>
    [TestCase(null, """{"userId":"ME","avatarFrame":5}""", 401)]
    [TestCase("made up", """{"userId":"ME","avatarFrame":5}""", 401)]
    [TestCase("own", """{"userId":"0123456789ABCDEF","avatarFrame":5}""", 403)]
    [TestCase("own", """{"userId":"ME","avatarFrame":"five"}""", 400)]
    [TestCase("own", "null", 400)]
    public void WhatIsRefusedChangesNoFile(string? ticket, string body, int status)
    {
        var log = new StringBuilder();
        // A named function, so that the same handler can be taken off again below.
        void Keep(LogEntry entry) => log.AppendLine(entry.Text);
        Log.Written += Keep;
        PlayerStand.Start(Run);
        Run.Seconds(1);
        // The snapshot is taken after a second of play, so that what the start itself writes is
        // already in it.
        var (own, before) = (DmFacebookPlayFabManager.SessionTicket, Stored());
        // Built by hand, because ServerApi takes typed values and could not send a body such as
        // "five" or null.
        var request = new WebRequest(ServerApiSettings.GetFullUrl(ApiCalls.UpdateUserAvatarFrame), "PUT", Encoding.UTF8.GetBytes(body.Replace("ME", Me)));
        if (ticket is not null)
            request.Headers["authToken"] = ticket.Replace("own", own);
        var answer = 0;
        Web.Send(request, came => answer = came.Status);
        Run.Frames(2);
        // Taken off before the checks, so that a failing one does not leave the handler in the
        // shared log.
        Log.Written -= Keep;

        Assert.That(answer, Is.EqualTo(status));
        Assert.That(Stored(), Is.EqualTo(before));
        // The player's ticket may appear neither in the log nor in any stored file.
        Assert.That(log + string.Concat(before.Values), Does.Not.Contain(own));
    }

    /// <summary>
    /// Being answered and being stored are separate: when the answer is lost, the game sees a
    /// failure although the new frame has been written.
    /// </summary>
    [TestCase(NetFault.Slow, true, true)]
    [TestCase(NetFault.Silent, false, false)]
    [TestCase(NetFault.Error, false, false)]
    [TestCase(NetFault.Nonsense, false, false)]
    [TestCase(NetFault.AnswerLost, false, true)]
    public void AFaultStrikesAsOftenAsItIsTold(NetFault fault, bool isAnswered, bool isStored)
    {
        PlayerStand.Start(Run);
        // Set for one time and for this call alone, so reading the profile is not hit, and the
        // next change to 6 goes through.
        Faults.Set("AvatarFrame", fault, times: 1);
        Assert.That(SetFrame(5).Result is not null, Is.EqualTo(isAnswered));
        Assert.That(Frame() == 5, Is.EqualTo(isStored));
        Assert.That((SetFrame(6).Error, Frame()), Is.EqualTo(((ResultError?)null, 6)));
    }

    [Test]
    public void ARequestWaitsWhileAnotherGameIsInTheFolder()
    {
        PlayerStand.Start(Run);
        var isDone = false;
        // Holding the lock stands for the other game. The request neither fails nor gets done
        // within a second, and goes through one frame after the release.
        using (ServicesFolder.TryLock())
        {
            ServerApi.UpdateUserAvatarFrame(new() { userId = Me, avatarFrame = 5 }, _ => isDone = true, null);
            Run.Seconds(1);
            Assert.That(isDone, Is.False);
        }
        Run.Frames(1);
        Assert.That(isDone);
    }

    [Test]
    public void ADeletedAccountLeavesNothingAndItsTicketEnds()
    {
        PlayerStand.Start(Run);
        // Kept in a local, as the id is still needed for the search after the account is gone.
        var me = Me;
        SetFrame(5);
        SetFrame(6);
        Get<ResultEmpty>((done, failed) => ServerApi.DeleteUser(new() { userId = me }, done, failed));
        // The id may be left neither in the name of a file nor in its text.
        Assert.That(Stored().Select(file => file.Key + file.Value), Has.None.Contains(me));
        Assert.That(SetFrame(7).Error!.HttpCode, Is.EqualTo(401));
    }

    [Test]
    public void TheWelcomeIsAnnouncedOnceToWhoComesBack()
    {
        Calendar.UseShipped();
        PlayerStand.EnterMap(Run, "zh", reached: 3);
        // Single also demands that there is exactly one.
        Assert.That(Announcements(ServerApiSettings.GetAnnouncementLanguageCode()).Single().body, Does.Contain("电脑"), "as the player chose, whatever the device speaks");
        Run.Travel(TimeSpan.FromDays(8));
        Assert.That(Announcements("en-US"), Is.Empty);
    }

    [Test]
    public void OneAnnouncementAStartIsEnough()
    {
        Calendar.UseShipped();
        // Goes to a day after the start of the next festival, so that something is there to be
        // announced whatever the date of the test.
        Run.Travel(Calendar.Rows.Find(static row => row.Name == "Festival")!.Next(Clock.DeviceUtc)!.Start.AddDays(1) - Clock.DeviceUtc);
        PlayerStand.EnterMap(Run, "en", reached: 35);
        // ToArray runs the three requests once and in order. Two announcements are waiting and
        // each request gets one of them, so the third comes back empty.
        var told = Enumerable.Range(0, 3).Select(_ => Announcements("en").Count).ToArray();
        Assert.That(told, Is.EqualTo((int[])[1, 1, 0]));
    }

    List<Announcement> Announcements(string lang) =>
        Get<GetAnnouncementResult>((done, failed) => ServerApi.GetAnnouncements(new() { userId = Me, lang = lang }, done, failed)).announcements!;

    [TestCase("offline")]
    [TestCase("Slow")]
    [TestCase("Silent")]
    [TestCase("Error")]
    [TestCase("Nonsense")]
    [TestCase("AnswerLost")]
    public void UnderEachFaultALevelIsWonAndSaved(string fault)
    {
        Calendar.UseShipped();
        // The fault stays in force from the start of the player to the end of the test, through
        // travelling, playing and saving.
        Scenario.Use(fault);
        PlayerStand.Start(Run, reached: 6);
        Assert.That(new Traveller(Run, null, [], 1).GoToKitchen());
        // Noted before playing, since winning changes what is selected.
        var played = (Level: PlayerRuntimeData.PlayerSelectedLevel, Star: PlayerRuntimeData.LevelInfo!.subLvl);
        new LevelBot(Run, 1, 1).Play(300);
        // Time for requests without an answer to be given up; the player must not be left with a
        // dialog that waits for them.
        Run.Seconds(20);
        Assert.That((GameModeBase.GameWin, IsOpen("BusynessDialog")), Is.EqualTo((true, false)));

        KillAndComeBack();
        // After the kill the level is read from what was saved, and must stand one higher than
        // before it was played.
        Assert.That(PlayerRuntimeData.PlayerLevelInfoByCity(1, played.Level), Is.EqualTo(played.Star + 1));
    }
}
