/*
 * Exercises saving, loading and recovery of the player on real files in the data folder. A test
 * changes PlayerRuntimeData, lets a frame run so that the save is written, then reads the file or
 * loads it again. Beside the save the tests meet its spare copy, ending in "~", a new file on its
 * way to becoming the save, ending in ".new", and an unreadable save kept under ".bad". Differing
 * amounts of diamonds show which copy was loaded.
 */
using System.Text.Json.Nodes;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmEventsDataFileManager;
using Tobrellan.Game.DremloFile;

namespace Tobrellan.Tests.Game.Save;

public class SavingTests : PlayerTest
{
    /// <summary>
    /// A gain leads to a write in the next frame, unlike a setting, so tests use it to bring about
    /// a save.
    /// </summary>
    static void Earn(int diamonds) => PlayerRuntimeData.PlayerDiamons(diamonds, true, EExpendTargetType.Undefined, 0, 0);

    static string SaveText => File.ReadAllText(Files.Full(DmFileManager.SaveFile));

    /// <summary>
    /// Decrypts and parses the file anew at each access, so a test that looks at several members or
    /// edits them keeps the node in a variable.
    /// </summary>
    static JsonNode OnTheDisk => JsonNode.Parse(Rijandel.RijndaelDecrypt(SaveText, Settings.Key)!)!;

    /// <summary>
    /// A missing folder and a folder with only a foreign file must both count as having no player
    /// yet, and not as a lost save.
    /// </summary>
    [Test]
    public void ANewPlayerStartsInTheFirstCity([Values("no folder", "a stray save")] string before)
    {
        Forget();
        Directory.Delete(Files.Data, true);
        if (before == "a stray save")
        {
            Directory.CreateDirectory(Files.Data);
            File.WriteAllText(Files.Full("x.save"), "of something else");
        }
        Assert.That(LoadAnew());
        Run.Frames(1);

        var file = OnTheDisk;
        Assert.Multiple(() =>
        {
            Assert.That(SaveText, Does.Match("^[A-Za-z0-9+/]+=*$"));
            Assert.That(file.ToJsonString(), Does.Not.Contain(":null"));
            Assert.That(((string?)file["LocalName"], (int?)file["PlayerEnergy"], (int?)file["LastActiveCity"]), Is.EqualTo(("Vez", 5, 1)));
            // Single also demands that there is exactly one world. Its ten levels start with only
            // the first at 1.
            Assert.That(file["PlayerWorldInfos"]!["Worlds"]!.AsArray().Single()!["Levels"]!.ToJsonString(), Is.EqualTo("[1,0,0,0,0,0,0,0,0,0]"));
            Assert.That(file["DailyRewards"]!["IDs"]!.ToJsonString(), Is.EqualTo("[0,0,0,0,0,0,0]"));
            Assert.That((string?)file["LastResettingTime"], Is.EqualTo("01/05/2026 00:00:00"));
        });
    }

    [Test]
    public void SmallChangesAreSavedWhenTheGameIsLeft()
    {
        PlayerRuntimeData.StartDeliveryRestaurantSlot(7, 7200);
        System.Action[] changes =
        [
            () => PlayerRuntimeData.SpeedUpSingleRestaurantSlotIsDeliveryLeftSec(7),
            () => PlayerRuntimeData.PlayerResettingTime("01/04/2026 00:00:00"),
            () => PlayerRuntimeData.CreatNewChristmasSignDataInfo("a", "b", "c"),
        ];
        foreach (var change in changes)
        {
            // Saving and running a frame clears PlayerNeedSave, so when the flag is up afterwards
            // only this change can have raised it.
            PlayerRuntimeData.Save();
            Run.Frames(1);
            Assert.That(PlayerRuntimeData.PlayerNeedSave, Is.False);
            change();
            Assert.That(PlayerRuntimeData.PlayerNeedSave, $"change {Array.IndexOf(changes, change)}");
        }
    }

    [Test]
    public void TheFileIsWrittenOnceAFrameHoweverMuchChanges()
    {
        var before = PlayerRuntimeData.TimesWritten;
        for (var i = 0; i < 20; i++)
            Earn(1);
        Run.Frames(3);
        // Twenty gains in one frame make one write, and the two further frames find nothing new to
        // save.
        Assert.That(PlayerRuntimeData.TimesWritten, Is.EqualTo(before + 1));

        // A setting raises PlayerNeedSave but does not bring about a write by itself, so the count
        // stays while the flag is up.
        PlayerRuntimeData.PlayerSoundSet(1);
        Run.Frames(1);
        Assert.That((PlayerRuntimeData.TimesWritten, PlayerRuntimeData.PlayerNeedSave), Is.EqualTo((before + 1, true)), "a setting waits for the next save");
    }

    [Test]
    public void WhatIsEarnedInTheLastFrameIsKept()
    {
        Earn(30);
        // No frame runs between the gain and the restart, so the 30 can only survive if leaving
        // the game writes them.
        Restart();
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(30));
    }

    [TestCase("")]
    [TestCase("half a sa")]
    public void ADamagedSaveGivesWayToTheOneBefore(string content)
    {
        // Two saves are needed: the second, with 31, leaves the first, with 30, as the spare copy.
        // Finding 30 after the damage therefore proves that the spare was read.
        Earn(30);
        Run.Frames(1);
        Earn(1);
        Run.Frames(1);
        Forget();
        File.WriteAllText(Files.Full(DmFileManager.SaveFile), content);

        ExpectLog("makes no sense");
        Assert.That(PlayerRuntimeData.Load(false), Is.True);
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(30));
    }

    /// <summary>Leaves 31 diamonds in a save that was tampered with, and 30 in its spare copy.</summary>
    void Tamper(string path, string json)
    {
        Earn(30);
        Run.Frames(1);
        Earn(1);
        Run.Frames(1);
        var (record, steps) = (OnTheDisk, path.Split('.'));
        // An empty path replaces the whole record. Otherwise the walk takes every step but the
        // last and sets the last: "PlayerWorldInfos.Worlds.0.Levels" goes through
        // PlayerWorldInfos, Worlds and its first element, then assigns Levels. "0" is the only
        // step taken as an array index.
        if (path == "")
            record = JsonNode.Parse(json)!;
        else
            steps[..^1].Aggregate(record, (node, step) => step == "0" ? node[0]! : node[step]!)[steps[^1]] = JsonNode.Parse(json);
        Forget();
        File.WriteAllText(Files.Full(DmFileManager.SaveFile), Rijandel.RijndaelEncrypt(record.ToJsonString(), Settings.Key));
    }

    /// <summary>
    /// The number tells which copy must win. Without usable worlds or levels, or with an unknown
    /// city, the save gives way to the spare with 30. Null lists or entries in the achievements and
    /// the exchange are mended, and the player keeps the 31.
    /// </summary>
    [TestCase("", "{}", 30)]
    [TestCase("PlayerWorldInfos", "null", 30)]
    [TestCase("PlayerWorldInfos.Worlds", "[]", 30)]
    [TestCase("PlayerWorldInfos.Worlds.0.Levels", "null", 30)]
    [TestCase("LastActiveCity", "999", 30)]
    [TestCase("AchieventData.ASDNode", "[null]", 31)]
    [TestCase("AchieventData.ASDNode", "null", 31)]
    [TestCase("PlayerLastCityExchange.ExchangeList", "[null]", 31)]
    [TestCase("PlayerLastCityExchange.ExchangeList", "null", 31)]
    public void ASaveThatIsNoRecordIsMendedOrGivesWay(string path, string json, int diamonds)
    {
        Tamper(path, json);
        // The two outcomes log different messages, so this also tells a mended save from a
        // rejected one.
        ExpectLog(diamonds == 30 ? "makes no sense" : "The save");
        Assert.That(LoadAnew(), Is.True);
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(diamonds));
    }

    [Test]
    public void TheSpareCopyStaysUntilALevelHasBegun()
    {
        // Writes the value the save already has, which leaves a sound save with 31 and a spare
        // with 30.
        Tamper("PlayerDiamons", "31");
        var spare = Files.Full(DmFileManager.SaveFile + "~");
        var before = File.ReadAllText(spare);
        LoadAnew();
        Run.Frames(1);
        Assert.That(File.ReadAllText(spare), Is.EqualTo(before));

        // Until a level has begun, writes after a load must leave the spare alone, as it may be
        // the better copy. From here on the next write renews it.
        GameModeBase.Initialize(PlayerRuntimeData.LevelInfo);
        Earn(1);
        Run.Frames(1);
        Assert.That(File.ReadAllText(spare), Is.Not.EqualTo(before));
    }

    [Test]
    public void ASaveThatCannotBeOpenedOnceIsLeftAlone()
    {
        Tamper("PlayerDiamons", "31");
        // The cloud's copy is on offer, yet it must not replace a save that is merely locked for
        // the moment. The 31 at the end show that the local save was kept.
        PlayerRuntimeData.ServerData = new DmSaveData().SaveDataItem;
        ExpectLog("could not be read");
        ExpectLog("Read file");
        // FileShare.None refuses every other opening while the handle is held. The using covers
        // only the assertion below, so the file is free again for the restart.
        using (File.Open(Files.Full(DmFileManager.SaveFile), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.That(LoadAnew(), Is.False);

        Assert.That(Restart(), Is.True);
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(31));
    }

    [Test]
    public void ThePlayerIsToldOnceThatSavingFails()
    {
        Forget();
        PlayerStand.Start(Run);
        // A folder under the name of the new file stands in the way, so each write fails while the
        // save itself stays untouched.
        Directory.CreateDirectory(Files.Full(DmFileManager.SaveFile + ".new"));
        ExpectLog("could not be written");
        Earn(5);
        Run.Seconds(1);
        Run.Tap("SaveFailedDialog/BG/OkBtn");
        // The second gain makes saving fail again after the dialog was closed. It must not come
        // back.
        Earn(5);
        Run.Seconds(2);
        Assert.That(World.First<SaveFailedDialog>(), Is.Null);
    }

    [Test]
    public void AnUnreadablePlayerIsNeverReplacedByANewOne()
    {
        Forget();
        foreach (var copy in (string[])[DmFileManager.SaveFile, DmFileManager.SaveFile + "~"])
            File.WriteAllText(Files.Full(copy), "lost");

        ExpectLog("Read file");
        // The second start meets what the first has left behind. It must refuse as well, and the
        // Save in between must not put an empty player in place of the lost one.
        for (var start = 0; start < 2; start++)
        {
            Assert.That(PlayerRuntimeData.Load(false), Is.False);
            PlayerRuntimeData.Save();
            Run.Frames(1);
            Forget();
        }
        Assert.That(File.ReadAllText(Files.Full(DmFileManager.SaveFile + ".bad")), Is.EqualTo("lost"));

        // With both local copies unreadable, the cloud's copy is what lets the load succeed. The 8
        // diamonds tell it from a new player.
        PlayerRuntimeData.ServerData = new DmSaveData().SaveDataItem;
        PlayerRuntimeData.ServerData.PlayerDiamons = 8;
        Assert.That(PlayerRuntimeData.Load(false), Is.True, "the cloud's copy helps");
        Assert.That(Restart(), Is.True);
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(8));
    }

    [Test]
    public void APlayerWhoseSaveIsLostCanOnlyQuit()
    {
        Forget();
        File.WriteAllText(Files.Full(DmFileManager.SaveFile), "lost");
        File.Delete(Files.Full(DmFileManager.SaveFile + "~"));

        ExpectLog("Read file");
        GameStart.Run();
        // Clock.Scale at 0 means that game time stands still behind the panel, so nothing can be
        // played without a save.
        Run.Until(() => World.First<SaveErrorPanel>() is not null && Clock.Scale == 0, 20, "the game stands still");
        Run.Seconds(5);
        Run.Tap("SaveErrorPanel/BG/ExitBtn");
        Assert.That(Loop.QuitAsked);
        // Also shows that the unreadable file no longer stands under the save's name.
        Assert.That(Files.Exists(DmFileManager.SaveFile), Is.False, "nothing took the save's place");
    }

    [Test]
    public void AFullDiskStopsNobodyAndTheNextSaveCatchesUp()
    {
        var (before, successes) = (SaveText, 0);
        // Counts messages of success, since a failed write must not report one. The same method is
        // taken off the log again below, or it would go on counting.
        void Count(LogEntry entry) => successes += entry.Text.Contains("Write success!") ? 1 : 0;
        Log.Written += Count;
        Directory.CreateDirectory(Files.Full(DmFileManager.SaveFile + ".new"));
        ExpectLog("could not be written");
        Earn(5);
        Run.Frames(1);
        Log.Written -= Count;
        // PlayerNeedSave must stay up after a failure, because that is what makes the next save
        // carry the missed change.
        Assert.That((PlayerRuntimeData.PlayerNeedSave, SaveText, successes), Is.EqualTo((true, before, 0)));

        Directory.Delete(Files.Full(DmFileManager.SaveFile + ".new"));
        Earn(1);
        Run.Frames(1);
        // 5 from the failed write and 1 earned since make 6, all in one file.
        Assert.That((PlayerRuntimeData.PlayerNeedSave, (int?)OnTheDisk["PlayerDiamons"]), Is.EqualTo((false, 6)));
    }

    [Test]
    public void ADeletedPlayerDoesNotComeBack()
    {
        Earn(30);
        Run.Frames(2);
        PlayerRuntimeData.Save();
        PlayerRuntimeData.ForbidSaveData = true;
        PlayerRuntimeData.SaveDataRef = null;
        DmFileManager.Instance.DeleteSaveFile();
        DmFileManager.IsLoadedSave = false;
        // In this frame the save asked for above would be written. Forbidding saves, dropping the
        // record and deleting the files must all come before it, to show that the pending request
        // does not bring the player back.
        Run.Frames(1);
        Assert.That(Directory.GetFiles(Files.Data, "DmPlayerSave*"), Is.Empty);

        Assert.That(PlayerRuntimeData.Load(true), Is.True);
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.Zero);
    }

    [Test]
    public void TheCloudsCopyTakesThePlayersPlace()
    {
        Earn(30);
        var cloud = new DmSaveData().SaveDataItem;
        cloud.PlayerDiamons = 12;
        cloud.LocalName = "Maya";
        // The two stamps differ so that the last assertion can tell which one becomes the local
        // stamp: it must be SaveTimeStamp, not the "1".
        cloud.SaveTimeStamp = "1700000000.5";
        cloud.LocalSaveTimeStamp = "1";
        cloud.PlayerWorldInfos!.Add(new(1) { Levels = [2, 1, 0] });
        cloud.PlayerWorldInfos.Add(new(2) { Levels = [1] });
        cloud.LastActiveCity = 2;
        PlayerRuntimeData.ServerData = cloud;
        // Two players with differing progress: the local one has 30 diamonds, the cloud's has a
        // second city. Such a case is put to the player first.
        Assert.That(PlayerRuntimeData.IsNeedPlayerConfirmReplace(), Is.True);

        PlayerRuntimeData.ReplaceServerDataToLocal(false);
        Restart();
        Assert.That((PlayerRuntimeData.PlayerLocalName(), PlayerRuntimeData.PlayerDiamons(), PlayerRuntimeData.CanSelectWorld()), Is.EqualTo(("Maya", 12, 2)));
        Assert.That(PlayerRuntimeData.GetLocalSaveTimeStamp(), Is.EqualTo("1700000000.5"));
    }

    [Test]
    public void WithTheCloudsCopyComeItsLessonsAndNoRankedEvent()
    {
        // Two forced groups, 1001 to 1002 and then 1011, and an optional chain 2001, 2002, 2003
        // whose last lesson waits for another trigger than the first two. A new player thus begins
        // at 1001 and 2001.
        UseTable(new TutorialInfoTable
        {
            TutorialInfo =
            [
                new() { id = 1001, groupId = 1, nextId = 1002 }, new() { id = 1002, groupId = 1 }, new() { id = 1011, groupId = 2 },
                new() { id = 2001, nextId = 2002, trigger = 1 }, new() { id = 2002, nextId = 2003, trigger = 1 }, new() { id = 2003, trigger = 2 },
            ],
        });
        var guide = BeginnerGuideManager.Instance;
        PlayerRuntimeData.DelayLoad(false, true);
        Assert.That((guide.CurrentForceID, guide.OptTutorialIDs.Single()), Is.EqualTo((1001, 2001)));
        // These events and the tournament's reward belong to the player about to be replaced, so
        // none of them may be left afterwards.
        foreach (var ranked in (ActivityEventType[])[ActivityEventType.tournament, ActivityEventType.goldenhat, ActivityEventType.rainbowrush])
            DmEventsDataFile.Instance.AddEvents(new() { EventTypeId = (int)ranked });
        TournamentActivity.Instance.EActivityStatus = EventActivityStatus.IsCanGetReward;

        var cloud = PlayerRuntimeData.ServerData = new DmSaveData().SaveDataItem;
        cloud.ForceTutorials = new() { BGNodes = [new() { ID = 1002, GroupId = 1, Status = 1 }] };
        cloud.OptionalTutorials = [2002];
        cloud.FruitRunInfo = new() { eventId = 4, myScore = 70 };
        PlayerRuntimeData.ReplaceServerDataToLocal(false);
        // The cloud has 1002 and 2002 done, so the guide must move on to 1011 and 2003. Only the
        // trigger of 2003 may still have lessons waiting, or old ones would start again.
        Assert.That((guide.CurrentForceID, guide.OptTutorialIDs.Single()), Is.EqualTo((1011, 2003)));
        Assert.That(guide.AllOptTutorialIdDict.Where(waiting => waiting.Value.Count > 0).Select(waiting => waiting.Key), Is.EqualTo(new[] { TriggerType.EnterGameScene }));
        Assert.That(TournamentActivity.Instance.GetActivityStatus(), Is.EqualTo(EventActivityStatus.None));

        Restart();
        // The run of event 4 with its score of 70 came with the cloud's copy and is reset to -1
        // and 0, so a ranked event does not carry over.
        Assert.That((DmEventsDataFile.Instance.Count, Record.FruitRunInfo!.eventId, Record.FruitRunInfo.myScore), Is.EqualTo((0, -1, 0)));
    }

    [Test]
    public void AKilledGameLeavesACompletePlayer() => Kill(3);

    /// <summary>
    /// Explicit keeps this out of ordinary runs. It is the test above with 200 rounds in place of
    /// 3.
    /// </summary>
    [Test, Explicit("takes minutes")]
    public void SoDoTwoHundredKills() => Kill(200);

    // Each round goes on with what the one before has left.
    static void Kill(int kills)
    {
        var chance = Rand.New(kills);
        for (var round = 0; round < kills; round++)
            KilledSaver.Check(Files.Full("killed"), chance.Int(0, 120));
    }
}
