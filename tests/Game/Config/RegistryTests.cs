/*
 * Loads the game's tables from a folder of copies in which single files can be spoiled or
 * replaced. CopyTables fills a new temporary folder before each test, Damage changes one file
 * there and opens the assets with that folder in front of the packs, and Delete removes it. The
 * tests then load through CDManager or start the whole game, and look at which tables are there,
 * what the player sees and what happens to the save.
 */
using System.IO.Compression;
using System.Text;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DremloFile;

namespace Tobrellan.Tests.Game.Config;

/// <summary>Reading tables, whole and damaged.</summary>
public class RegistryTests : GameTest
{
    string folder = "";

    [SetUp]
    public void CopyTables()
    {
        folder = Directory.CreateTempSubdirectory("tables-").FullName;
        Assets.Open(Bakery.EnsureReady());
        foreach (var path in Assets.WithLabel("Label_Config"))
        {
            // The copies keep their paths from the packs, since a file in the folder replaces the
            // packed one of the same path.
            Directory.CreateDirectory(Path.Combine(folder, Path.GetDirectoryName(path)!));
            File.WriteAllBytes(Path.Combine(folder, path), Assets.Load<byte[]>(path)!);
        }
    }

    [TearDown]
    public void Delete() => Directory.Delete(folder, true);

    // Files in the authors' folder come before those in packs.
    void Damage(string table, Func<byte[], byte[]> change)
    {
        var path = Path.Combine(folder, $"Assets/ConfigureABData/{table}.bytes");
        File.WriteAllBytes(path, change(File.ReadAllBytes(path)));
        Assets.Open(Bakery.EnsureReady(), folder);
        // Both messages are announced before anything is loaded; reading starts only in the test
        // itself.
        ExpectLog($"{table}.bytes error");
        ExpectLog("read file error");
    }

    [Test]
    public void ADamagedTableLeavesAllOthersAlone([Values("cut off", "changed", "no text")] string damage)
    {
        // Three kinds of damage: half the file is missing, 24 bytes have moved to the end while
        // the length stays, or the content is plain text.
        Damage(nameof(DailyTaskInfoTable), bytes => damage switch
        {
            "cut off" => bytes[..(bytes.Length / 2)],
            "changed" => [.. bytes[..40], .. bytes[64..], .. bytes[40..64]],
            _ => [.. "not Base64 at all"u8],
        });
        foreach (var load in (System.Action[])[() => CDManager.LoadConfig(), CDManager.Reload])
        {
            load();
            Assert.That(CDManager.Data<DailyTaskInfoTable>(), Is.Null);
            // One of the 57 tables is missing, and loading still counts as finished.
            Assert.That((CDManager.IsLoaded, CDManager.Configuries!.Values.Count(table => table.TableObject is not null)), Is.EqualTo((true, 56)));
        }
    }

    [Test]
    public void TheKeyComesFromTheSettings()
    {
        const string other = "00000000001111111111222222222233";
        File.WriteAllText(Path.Combine(folder, "settings.json"), $$"""{ "key": "{{other}}" }""");
        Assets.Open(Bakery.EnsureReady(), folder);
        using var written = new StringWriter();
        new DmSaveData().Packet(written);
        // The text is readable with this key only if Packet took its key from settings.json.
        Assert.That(Rijandel.RijndaelDecrypt(written.ToString(), other), Does.Contain("PlayerEnergy"));
    }

    [TestCase(nameof(CityInfoTable))]
    [TestCase(nameof(LevelInfoTable))]
    [TestCase(nameof(MultiLanguageInfoTable))]
    public void WithoutAWorldTheGameSaysSoAndLeavesThePlayerAlone(string table)
    {
        using var run = Headless.Start();
        Damage(table, bytes => bytes[..100]);
        // Written before the start, so that the game finds a player it could overwrite.
        Files.Write(DmFileManager.SaveFile, "the player"u8);

        GameStart.Run();
        // Clock.Scale at 0 means that game time has stopped behind the panel.
        run.Until(() => World.Find("FilesErrorPanel") is not null && Clock.Scale == 0, 20, "the game stands still");
        var labels = new List<Label>();
        World.Find("FilesErrorPanel")!.AllBelow(labels, hidden: false);
        Assert.That(labels.Select(label => label.Text), Is.Not.Empty.And.All.Not.Empty);
        run.Tap("FilesErrorPanel/BG/ExitBtn");
        Assert.That(Loop.QuitAsked);
        Loop.Quit();
        // Read after Quit, so a save made on leaving would be noticed as well.
        Assert.That(File.ReadAllText(Files.Full(DmFileManager.SaveFile)), Is.EqualTo("the player"));
    }

    // As the files are: Base64 around a cipher around Base64 around gzip.
    static byte[] Pack(string json)
    {
        using var zipped = new MemoryStream();
        // The zip stream has to be closed before ToArray, because gzip writes its last bytes on
        // closing.
        using (var zip = new GZipStream(zipped, CompressionLevel.Fastest))
            zip.Write(Encoding.UTF8.GetBytes(json));
        return Encoding.ASCII.GetBytes(Rijandel.RijndaelEncrypt(Convert.ToBase64String(zipped.ToArray()), Settings.Key));
    }

    [Test]
    public void AfterReloadingEventLevelsAreThereOnce()
    {
        // One event level replaces the shipped event table, which makes a second copy of it easy
        // to see.
        File.WriteAllBytes(Path.Combine(folder, "Assets/ConfigureABData/ActivityLevelInfoTable.bytes"),
            Pack("""{ "ActivityLevelInfo": [{ "id": 17010051, "cityId": 71, "region": 701, "lvl": 5, "subLvl": 1 }] }"""));
        Assets.Open(Bakery.EnsureReady(), folder);
        CDManager.LoadConfig();
        CDManager.Reload();
        // Event levels are added to LevelInfoTable, so rows left over from an earlier load would
        // pile up with each Reload.
        CDManager.Reload();
        var levels = CDManager.Data<LevelInfoTable>();
        Assert.That(levels.GetLevelInfo(17010051), Is.Not.Null);
        Assert.That(levels.CityLevelInfos[71][5], Is.EqualTo(new[] { levels.GetLevelInfo(17010051) }));
        // A main level has at most three sub-levels; more rows would mean that some were added
        // twice.
        Assert.That(levels.CityLevelInfos.Values.SelectMany(city => city.Values), Is.All.Matches<List<LevelInfo>>(rows => rows.Count <= 3));

        CDManager.Unload();
        Assert.That(CDManager.Data<LevelInfoTable>(), Is.Null);
        // ExtraHandle still delivers a table after Unload, when Data no longer does.
        Assert.That(CDManager.ExtraHandle<ComboInfoTable>(), Is.Not.Null);
    }
}
