/*
 * Checks that saves and version files of earlier games are read and brought up to date. Start
 * changes the live record into what an old game would have left, writes it, forgets what is in
 * memory and loads it, so the repairs run as at a real start. The tests then look at the record
 * for what was moved, mended or left alone. The last test needs no save and goes straight to the
 * reader and writer of version files.
 */
using Tobrellan.Engine;
using Tobrellan.Game.DremloFile;
using static Tobrellan.Game.PlayerRuntimeData;

namespace Tobrellan.Tests.Game.Save;

public class OldSaveTests : PlayerTest
{
    /// <summary>Starts the game with the save that an older version left.</summary>
    static void Start(Action<DmSaveData.TableItem> change)
    {
        // The order matters: the record must be on the disk before Forget drops it, and loading
        // must come after, or the repairs would not see the old values.
        change(Record);
        DmFileManager.Instance.Write(DmFileManager.SaveFile);
        Forget();
        Assert.That(LoadAnew(), Is.True);
    }

    /// <summary>
    /// The gifts and the first entry are mended for 0.8.7 only, the highest level also for 0.9.12
    /// and 1.0.0. A version that cannot be read is left alone like a new one.
    /// </summary>
    [TestCase("0.8.7", 2, 1, 3)]
    [TestCase("1.0.0", 0, 0, 3)]
    [TestCase("0.9.12", 0, 0, 3)]
    [TestCase("1.10.0", 0, 0, 9)]
    [TestCase("nonsense", 0, 0, 9)]
    public void OnlyOlderVersionsAreMended(string version, int gifts, int entered, int highest)
    {
        Start(save =>
        {
            save.TbAppVersion = version;
            save.SpecialOfferEndTime = 1;
            // The sixth city claims level 9 with a list of 3 levels, and a repair brings it down
            // to 3. The fifth has the same values and must keep its 9.
            save.PlayerWorldInfos!.Worlds = [.. Enumerable.Range(1, 6).Select(city => new DmSaveData.WorldInfo(city) { Levels = [1, 0, 0], LastEnterMaxLevel = 9 })];
        });
        Assert.That((Record.BoughtGift, Record.FI!.firstEnterGame, Record.PlayerWorldInfos![5].LastEnterMaxLevel), Is.EqualTo((gifts, entered, highest)));
        Assert.That(Record.PlayerWorldInfos[4].LastEnterMaxLevel, Is.EqualTo(9));
    }

    [Test]
    public void TheOldYachtMovesIn()
    {
        Start(save => save.Home = new()
        {
            LastActivieRoom = 3,
            HomeItems = [new() { ID = 7001001, Skins = [1, 1], UsingSkin = 2 }, new() { ID = 7001002, Skins = [0, 0] }, new() { ID = 7004002, Skins = [0], Count = 4 }],
        });
        var item = Record.YachtInfo.ActivatedYachtItems.Single();
        Assert.That((item.Id, item.UsingSkinIndex, Record.YachtInfo.LastUnlockedRoom(), Record.SlotMachineFreeTimes), Is.EqualTo((7001001, 2, 1, 4)));   // rooms follow from the tasks, and it has none
        Assert.That(Record.Home, Is.Null);

        // Skins are counted from 1, and 2 marks the one in use. Skin 6 does not exist in the list
        // of three, so afterwards none is marked.
        item.UseSkin(3);
        Assert.That(item.Skins, Is.EqualTo(new[] { 1, 1, 2 }));
        item.UseSkin(6);
        Assert.That(item.Skins, Is.EqualTo(new[] { 1, 1, 1 }));
    }

    [Test]
    public void TheOldEventMapIsTakenOverOnce()
    {
        // Map 72 becomes restaurant 702, which takes over the two levels and the VIP mark.
        Start(save => save.ActivityMapInfo = new() { EventID = 1, MapID = 72, Levels = new() { [1] = 2, [2] = 1 }, IsVip = true });
        Assert.That((GetActivityMapInfo()!.EventID, GetActivityMapInfo()!.LastEnteredRestaurantId), Is.EqualTo((1, 702)));
        Assert.That(GetActivityRestaurantInfo(702), Has.Property("IsVip").True.And.Property("Levels").Count.EqualTo(2));
        SetActivityPurchaseVip(702);
        CancelActivityPurchaseVip(702);
        // If the old map were taken over again at this start, its VIP mark would come back.
        Restart();
        Assert.That(GetActivityRestaurantInfo(702)!.IsVip, Is.False);
    }

    [Test]
    public void VersionFilesAreReadAndWritten()
    {
        var path = Files.Full("version.ini");
        // The empty line is skipped, the missing fifth field is written as 0 and the sixth is
        // dropped. Of the hash the first six characters are used, and of "7+build" the part before
        // the plus.
        File.WriteAllText(path, "configure,abcdef0123,2048,1.2.3\n\nassetinfos.ini,x,1,7+build,5,more\n");
        var version = new DmVersion();
        Assert.That(new DmVersionFile().Read(path, version), Is.True);
        Assert.That((version.GetConfigHashShort(), version.GetAssetInfoVersion()), Is.EqualTo(("abcdef", "7")));

        var written = new StringWriter { NewLine = "\n" };
        version.Packet(written);
        Assert.That(written.ToString(), Is.EqualTo("configure,abcdef0123,2048,1.2.3,0\nassetinfos.ini,x,1,7+build,5\n"));
        // Two fields are too few, and the reader throws instead of filling in the rest.
        File.WriteAllText(path, "configure,abcdef0123");
        Assert.Throws<FormatException>(() => new DmVersionFile().Read(path, version));
    }
}
