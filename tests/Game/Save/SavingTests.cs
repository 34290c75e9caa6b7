using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.DremloFile;

namespace Tobrellan.Tests.Game.Save;

public class SavingTests : PlayerTest
{
    static void Earn(int diamonds) => PlayerRuntimeData.PlayerDiamons(diamonds, true, EExpendTargetType.Undefined, 0, 0);

    [Test]
    public void ANewPlayerStartsInTheFirstCity()
    {
        Restart();
        Assert.Multiple(() =>
        {
            Assert.That(Record.LocalName, Is.EqualTo("Vez"));
            Assert.That(Record.PlayerEnergy, Is.EqualTo(5));
            Assert.That(Record.PlayerTickets, Is.EqualTo(1));
            Assert.That(Record.LastActiveCity, Is.EqualTo(1));
            Assert.That(Record.PlayerWorldInfos!.Worlds.Single().Levels, Is.EqualTo(new[] { 1, 0, 0, 0, 0, 0, 0, 0, 0, 0 }));
            Assert.That(Record.DailyRewards!.IDs, Is.EqualTo(new int[7]));
            Assert.That(Record.LastResettingTime, Is.EqualTo("01/05/2026 00:00:00"));
        });
    }

    [Test]
    public void TheFileIsWrittenOnceAFrameHoweverMuchChanges()
    {
        var before = PlayerRuntimeData.TimesWritten;
        for (var i = 0; i < 20; i++)
            Earn(1);
        Run.Frames(3);
        Assert.That(PlayerRuntimeData.TimesWritten, Is.EqualTo(before + 1));

        PlayerRuntimeData.PlayerSoundSet(1);
        Run.Frames(1);
        Assert.That((PlayerRuntimeData.TimesWritten, PlayerRuntimeData.PlayerNeedSave), Is.EqualTo((before + 1, true)), "a setting waits for the next save");
    }

    [Test]
    public void WhatIsEarnedInTheLastFrameIsKept()
    {
        Earn(30);
        Restart();
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(30));
    }

    [TestCase("")]
    [TestCase("half a sa")]
    public void ADamagedSaveGivesWayToTheOneBefore(string content)
    {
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

    [Test]
    public void AnUnreadablePlayerIsNeverReplacedByANewOne()
    {
        Forget();
        foreach (var copy in (string[])[DmFileManager.SaveFile, DmFileManager.SaveFile + "~"])
            File.WriteAllText(Files.Full(copy), "lost");

        ExpectLog("Read file");
        for (var start = 0; start < 2; start++)
        {
            Assert.That(PlayerRuntimeData.Load(false), Is.False);
            PlayerRuntimeData.Save();
            Run.Frames(1);
            Forget();
        }
        Assert.That(File.ReadAllText(Files.Full(DmFileManager.SaveFile + ".bad")), Is.EqualTo("lost"));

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
        Run.Until(() => World.First<SaveErrorPanel>() is not null && Clock.Scale == 0, 20, "the game stands still");
        Run.Seconds(5);
        Run.Tap("SaveErrorPanel/BG/ExitBtn");
        Assert.That(Loop.QuitAsked);
        Assert.That(Files.Exists(DmFileManager.SaveFile), Is.False, "nothing took the save's place");
    }

    [Test]
    public void AFullDiskStopsNobodyAndTheNextSaveCatchesUp()
    {
        Directory.CreateDirectory(Files.Full(DmFileManager.SaveFile + ".new"));
        ExpectLog("could not be written");
        Earn(5);
        Run.Frames(1);
        Assert.That(PlayerRuntimeData.PlayerNeedSave, Is.True);

        Directory.Delete(Files.Full(DmFileManager.SaveFile + ".new"));
        Loop.Pause(true);
        PlayerRuntimeData.Save();
        Loop.Pause(false);
        Run.Frames(1);
        Assert.That(PlayerRuntimeData.PlayerNeedSave, Is.False);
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
        cloud.SaveTimeStamp = "1700000000.5";
        cloud.LocalSaveTimeStamp = "1";
        cloud.PlayerWorldInfos!.Add(new(1) { Levels = [2, 1, 0] });
        cloud.PlayerWorldInfos.Add(new(2) { Levels = [1] });
        cloud.LastActiveCity = 2;
        PlayerRuntimeData.ServerData = cloud;
        Assert.That(PlayerRuntimeData.IsNeedPlayerConfirmReplace(), Is.True);

        PlayerRuntimeData.ReplaceServerDataToLocal(false);
        Restart();
        Assert.That((PlayerRuntimeData.PlayerLocalName(), PlayerRuntimeData.PlayerDiamons(), PlayerRuntimeData.CanSelectWorld()), Is.EqualTo(("Maya", 12, 2)));
        Assert.That(PlayerRuntimeData.GetLocalSaveTimeStamp(), Is.EqualTo("1700000000.5"));
    }

    [Test]
    public void AKilledGameLeavesACompletePlayer()
    {
        for (var round = 0; round < 3; round++)
            KilledSaver.Check(Files.Full($"killed{round}"), milliseconds: 60 * round);
    }
}
