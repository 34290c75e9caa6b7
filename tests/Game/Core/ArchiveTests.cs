/*
 * Checks unpacking with ZipManager on small archives written by Pack. Unpack drives the steps of
 * Unzip to their end without any frames. One test looks at where the files land, the other at what
 * a damaged archive leaves behind.
 */
using System.IO.Compression;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Core;

public class ArchiveTests : GameTest
{
    static string Pack(params string[] names)
    {
        var path = Directory.CreateDirectory(Files.Full("inside")).FullName.Replace('\\', '/') + "/all.zip";
        using var archive = ZipFile.Open(path, ZipArchiveMode.Create);
        foreach (var name in names)
        {
            // The entry is closed at the end of each turn, since an archive being created allows
            // one open entry at a time.
            using var entry = new StreamWriter(archive.CreateEntry(name).Open());
            entry.Write(new string('a', 500));
        }
        return path;
    }

    static void Unpack(string path)
    {
        var steps = ZipManager.Unzip(path, true);
        while (steps.MoveNext()) { }
    }

    [Test]
    public void NothingIsWrittenOutsideTheArchivesFolder()
    {
        var told = 0;
        ZipManager.ListenUnzip(() => told++);
        var path = Pack("pics/a.png", "../x.txt");
        Unpack(path);
        // The entry that leads out of the folder is skipped without stopping the rest. The archive
        // is deleted and the listener is told once.
        Assert.That((Files.Exists("inside/pics/a.png"), Files.Exists("x.txt"), File.Exists(path), told), Is.EqualTo((true, false, false, 1)));
    }

    [Test]
    public void ADamagedEntryLetsGoOfTheArchive()
    {
        ZipManager.ListenUnzip(() => Assert.Fail("it did not work"));
        var path = Pack("a.txt");
        var bytes = File.ReadAllBytes(path);
        // In 0xFF the two bits for the block type are both set, a type that deflate does not
        // allow, so reading the entry fails.
        bytes[30 + "a.txt".Length] = 0xFF;   // the first byte behind the entry's head
        File.WriteAllBytes(path, bytes);

        Assert.Throws<IOException>(() => Unpack(path));
        // Opening without sharing fails while another handle is open, which shows that the archive
        // was closed despite the exception.
        Assert.DoesNotThrow(() => File.Open(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None).Dispose());
    }
}
