using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game.ConfigureTable;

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
        ExpectLog($"{table}.bytes error");
        ExpectLog("read file error");
    }

    [Test]
    public void ADamagedTableLeavesAllOthersAlone([Values("cut off", "changed", "no text")] string damage)
    {
        Damage(nameof(StoreInfoTable), bytes => damage switch
        {
            "cut off" => bytes[..(bytes.Length / 2)],
            "changed" => [.. bytes[..40], .. bytes[64..], .. bytes[40..64]],
            _ => [.. "not Base64 at all"u8],
        });
        CDManager.LoadConfig();
        Assert.Multiple(() =>
        {
            Assert.That(CDManager.Data<StoreInfoTable>(), Is.Null);
            Assert.That(CDManager.Data<LevelInfoTable>(), Is.Not.Null);
            Assert.That(CDManager.IsLoaded, Is.True);
        });
    }

    [Test]
    public void AfterReloadingEventLevelsAreThereOnce()
    {
        CDManager.LoadConfig();
        CDManager.Reload();
        CDManager.Reload();
        var levels = CDManager.Data<LevelInfoTable>();
        Assert.That(levels.CityLevelInfos.Values.SelectMany(city => city.Values), Is.All.Matches<List<LevelInfo>>(rows => rows.Count <= 3));

        CDManager.Unload();
        Assert.That(CDManager.Data<LevelInfoTable>(), Is.Null);
        Assert.That(CDManager.ExtraHandle<ComboInfoTable>(), Is.Not.Null);
    }
}
