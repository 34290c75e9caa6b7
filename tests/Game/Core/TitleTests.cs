/*
 * Runs the title as a player sees it: start, film, news, quitting and the way into the first level
 * or the city. Begin and End frame each test with a fresh headless run, and one test calls them
 * itself to act out a restart. Most tests go through Start, which waits for the title to be ready;
 * those that look at something during the start call GameStart.Run directly. Input goes through
 * taps and keys, and the results are read from labels, scenes, files and the log.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DremloFile;
using Tobrellan.Game.GameNotifications;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.Core;

/// <summary>The real title, from the first picture to the play button and away from it.</summary>
public class TitleTests : GameTest
{
    Headless run = null!;

    [SetUp]
    public void Begin()
    {
        run = Headless.Start();
        Assets.Open(Bakery.EnsureReady());
    }

    [TearDown]
    public void End() => run.Dispose();

    /// <summary>
    /// Only for tests in which nothing holds the title up, as the wait ends after ten seconds. The
    /// two seconds more let it settle before the first tap.
    /// </summary>
    void Start()
    {
        GameStart.Run();
        run.Until(() => Global.GameInitialized, 10, "the play button");
        run.Seconds(2);
    }

    static bool PlayIsOffered => Global.Instance.Live()?.PlayBtn.Live() is { Usable: true, Object.ShownInTree: true };

    void Arrive(string scene)
    {
        run.Until(() => Scenes.Active.Name == scene, 10, scene);
        // Gives the new scene a few frames before the test goes on.
        run.Frames(3);
    }

    [Test]
    public void AFreshGameOffersToPlayWhateverTheNetDoes([Values] bool online)
    {
        if (!online)
            Platform.Reach = Reach.None;
        // Broken in both cases, so even with a connection no content can be fetched and the game
        // must start from what it has.
        ContentServer.IsBroken = true;
        Start();
        Assert.That(PlayIsOffered);
        Assert.That(Global.IsLogoAnimEnd);
        Assert.That(World.Find("LogoBg/MainLogo/VersionText")!.Get<Label>()!.Text, Is.EqualTo("v:2.0.0"));
    }

    [Test]
    public void TheFilmBeforeTheFirstLevelEndsByItself()
    {
        Start();
        run.Tap("LocalLoginBtn/LocalLoginBtn");
        run.Seconds(1);
        var words = World.Find("GameStartAnims(Clone)/Words/Text")!.Get<Label>()!;
        var lines = new HashSet<string>();
        // Looks at the text in each frame, for 1200 frames at most, and stops once the film itself
        // has started the jump. The set keeps each text once, so four different ones are expected
        // however long they stand.
        for (var left = 20 * 60; left > 0 && !Global.IsJumpingScene; left--)
        {
            lines.Add(words.Text);
            run.Frames(1);
        }
        Assert.That(lines, Has.Count.EqualTo(4));
        Arrive("GameScene1");
    }

    [Test]
    public void EscAsksBeforeItEndsTheGame()
    {
        Start();
        run.Key(Key.Escape);
        run.Seconds(1);
        run.Tap("QuitGamePanel/BG/CanCelBtn");
        run.Seconds(1);
        Assert.That(UIManager.CheckPanelOpeningByName("QuitGamePanel"), Is.False);
        // Cancelling must leave no request to quit behind, or the later check would pass without
        // the second button.
        Assert.That(Loop.QuitAsked, Is.False);

        run.Key(Key.Escape);
        run.Seconds(1);
        run.Tap("QuitGamePanel/BG/QuitBtn");
        Assert.That(Loop.QuitAsked);
    }

    [Test]
    public void TheFirstPressOfPlayLeadsIntoARestaurantAndAfterARestartToTheCity()
    {
        Start();
        run.Tap("LocalLoginBtn/LocalLoginBtn");
        run.Until(() => World.Find("RightPanel/DebugBtn") is not null, 2, "the way past the film");
        run.Tap("RightPanel/DebugBtn");
        Arrive("GameScene1");
        run.Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning, 20, "the level");
        Loop.Quit();
        // Quitting has written the save. It is read before End disposes the run and put into the
        // next one before the title starts, so that Play finds a player who has begun and leads to
        // the city.
        var save = Files.Read(DmFileManager.SaveFile)!;
        End();

        Begin();
        Files.Write(DmFileManager.SaveFile, save);
        Start();
        run.Tap("LocalLoginBtn/LocalLoginBtn");
        Arrive("City1_LosAngeles");
    }

    [Test]
    public void AServiceThatThrowsKeepsNobodyFromPlaying()
    {
        GameStart.Run();
        run.Until(() => Global.Instance != null, 10);
        // The list holds only nulls, which makes the announcements fail while the title starts;
        // the failure is logged and the play button must come all the same.
        Web.Register(Settings.Text("gameServer"), _ => WebAnswer.Of("""{ "code": 200, "status": "ok", "data": { "announcements": [null, null] } }"""));
        run.Until(() => PlayIsOffered, 10, "the play button");
        ExpectLog("The start goes on without announcements");
        Assert.That(Global.GameInitialized);
    }

    /// <summary>
    /// The game's version is 2.0.0, so the value of least decides about an update: 2.0.0 can be
    /// closed, 2.0.1 cannot.
    /// </summary>
    static Announcement Announcement(int type, int priority, string body, string least = "") => new()
    {
        type = (AnnouncementTypes)type,
        priority = priority,
        body = body,
        config = new() { minClientVersion = least, maxClientVersion = "2.1.0" },
    };

    /// <summary>
    /// Null while no news is shown, which lets the tests wait for the panel.
    /// </summary>
    static string? News => World.Find("FourceUpdatePanel/BG/Message")?.Get<Label>()!.Text;

    [Test]
    public void NewsComeInTheirOrderOnceInARun()
    {
        // The update comes first in spite of its priority 9; the other two follow by rising
        // priority, 1 before 5.
        GameEventService.Extra = [Announcement(0, 5, "last"), Announcement(0, 1, "first"), Announcement(1, 9, "update", "2.0.0")];
        GameStart.Run();
        foreach (var body in (string[])["update", "first", "last"])
        {
            run.Until(() => News == body, 10, body);
            run.Seconds(1);
            // Play stays withheld until the last piece of news is closed.
            Assert.That((News, PlayIsOffered), Is.EqualTo((body, false)));
            run.Key(Key.Escape);
        }
        run.Until(() => PlayIsOffered, 2);

        run.Seconds(1);
        // Loads the title again within the same run; news shown a second time would keep the play
        // button away.
        Global.Instance.RefreshScene();
        run.Seconds(4);
        Assert.That(PlayIsOffered);
    }

    [Test]
    public void AForcedUpdateCannotBeLeft()
    {
        GameEventService.Extra = [Announcement(1, 1, "update", "2.0.1")];
        GameStart.Run();
        run.Until(() => News is not null, 10);
        run.Seconds(1);
        // Esc must not close the panel, and there is no close button either.
        run.Key(Key.Escape);
        run.Seconds(2);
        Assert.That((News, PlayIsOffered), Is.EqualTo(("update", false)));
        Assert.That(World.Find("FourceUpdatePanel/BG/CloseBtn"), Is.Null);
    }

    [Test]
    public void ADamagedTableCostsNoProgress()
    {
        PlayerStand.Start(run, reached: 9);
        PlayerRuntimeData.Save();
        // The save has to be on the disk before its bytes are read for the later comparison.
        run.Seconds(1);
        Files.ForceToDisk();
        var save = File.ReadAllBytes(Files.Full(DmFileManager.SaveFile));

        // Files in the authors' folder come before those in packs.
        var tables = Directory.CreateDirectory(Files.Full("content/Assets/ConfigureABData")).FullName;
        File.WriteAllText(Path.Combine(tables, "DailyTaskInfoTable.bytes"), "not a table");
        Assets.Open(Bakery.EnsureReady(), Files.Full("content"));
        // Reads the tables again, now with the damaged one. The second after it gives a save the
        // time to happen, and forcing it to disk would bring any change into the compared bytes.
        CDManager.Reload();
        run.Seconds(1);
        Files.ForceToDisk();

        ExpectLog("DailyTaskInfoTable.bytes error");
        ExpectLog("read file error");
        Assert.That(File.ReadAllBytes(Files.Full(DmFileManager.SaveFile)), Is.EqualTo(save));
        Assert.That(UIManager.CheckPanelOpeningByName("SaveErrorPanel"), Is.False);
    }

    [Test]
    public void ThePlayerIsAskedAboutEachReminderOnlyUntilHeHasAnswered()
    {
        var opened = 0;
        // Counts openings of the reminder panel by the end of their log line.
        void Count(LogEntry entry) => opened += entry.Text.EndsWith("= NotificationsSetPanel") ? 1 : 0;
        Start();
        Log.Written += Count;
        Tobrellan.Game.CommonDefine.Common.CheckNotification(GameNotificationType.GNT_SlotMachine);
        // Stands for the player's answer; the second check must then open nothing, so the count
        // stays at one.
        Prefs.Set("GameNotificationType_GNT_SlotMachine", 1);
        Tobrellan.Game.CommonDefine.Common.CheckNotification(GameNotificationType.GNT_SlotMachine);
        // Log.Written would otherwise go on calling Count after the test.
        Log.Written -= Count;
        Assert.That(opened, Is.EqualTo(1));
    }
}
