/*
 * Checks that a saved file outlives damage, interruption and failed writes. Files.Write goes
 * through name.new and keeps the file before as name~, while Files.Load hands candidates to a
 * reader until one is accepted. The tests put the folder into the state that a crash would leave,
 * then look at what Read and Load give back.
 */
using System.Diagnostics;
using System.Text;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

public class FilesTests : EngineTest
{
    static byte[] Bytes(string text) => Encoding.UTF8.GetBytes(text);

    // A save is valid when it begins with "save".
    static string? ReadSave(byte[] bytes) => Encoding.UTF8.GetString(bytes) is var text && text.StartsWith("save") ? text : null;

    [Test]
    public void TheFileBeforeIsKept()
    {
        Files.Write("player", Bytes("save 1"));
        Files.Write("player", Bytes("save 2"));
        Assert.That(Files.Read("player"), Is.EqualTo(Bytes("save 2")));
        Assert.That(Files.Read("player~"), Is.EqualTo(Bytes("save 1")));
    }

    [Test]
    public void ADamagedFileGivesWayToTheOneBeforeAndIsNotLost()
    {
        Files.Write("player", Bytes("save 1"));
        Files.Write("player", Bytes("save 2"));
        File.WriteAllText(Files.Full("player"), "\0\0\0");
        File.WriteAllText(Files.Full("player.new"), "sav");   // broken off as well

        ExpectLog("player");
        // ReadSave returns null for both player and player.new, which leaves player~; the refused
        // bytes are kept as player.bad.
        Assert.That(Files.Load("player", ReadSave), Is.EqualTo("save 1"));
        Assert.That(Files.Read("player.bad"), Is.EqualTo(new byte[3]));

        Files.Write("player", Bytes("save 3"));
        Assert.That(Files.Read("player~"), Is.EqualTo(Bytes("save 1")), "nothing unreadable replaces the good copy");
    }

    [Test]
    public void AReplacementThatWasBrokenOffIsFinished()
    {
        Files.Write("player", Bytes("save 1"));
        Files.Write("player", Bytes("save 2"));
        // What Windows leaves when the process ends between its two steps.
        File.Move(Files.Full("player"), Files.Full("player.old"));
        // player is missing now, and player.new must win over both player.old and player~.
        File.WriteAllText(Files.Full("player.new"), "save 3");

        Assert.That(Files.Exists("player"));
        Assert.That(Files.Load("player", ReadSave), Is.EqualTo("save 3"));
    }

    [Test]
    public void WhatIsDeletedDoesNotComeBack()
    {
        Files.Write("player", Bytes("save 1"));
        Files.Write("player", Bytes("save 2"));
        Files.Delete("player");
        // Load could fall back on the spare, so Delete has to remove that too.
        Assert.That(Files.Load("player", ReadSave), Is.Null);
    }

    [Test]
    public void AFailedWriteSaysSoAndKeepsTheOldFile()
    {
        Files.Write("player", Bytes("save 1"));
        // A folder in the place of player.new makes opening that file fail.
        Directory.CreateDirectory(Files.Full("player.new"));

        ExpectLog("could not be written");
        Assert.That(Files.Write("player", Bytes("save 2")), Is.False);
        Assert.That(Files.Read("player"), Is.EqualTo(Bytes("save 1")));
    }

    [Test]
    public void OnlyWhatIsOnTheDiskBecomesTheSpare()
    {
        var folder = Directory.CreateTempSubdirectory("tobrellan-power-").FullName;   // not the passing one, which no disk need keep
        var file = Path.Combine(folder, "player");
        try
        {
            for (var save = 1; save <= 200; save++)
            {
                Files.Write(file, Bytes($"save {save}"));
                // Saves 1, 51, 101 and 151 are forced to the disk; for the others the test expects
                // nothing of the spare.
                if (save % 50 != 1)
                    continue;
                Files.ForceToDisk();
                Files.Write(file, Bytes($"save {save}, played on"));
                // The save just forced out is the one that the next write must keep.
                Assert.That(Files.Read(file + "~"), Is.EqualTo(Bytes($"save {save}")));
            }
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    [Test]
    public void AKilledProcessLeavesAWholeFile()
    {
        var path = Files.Full("killed");
        for (var round = 0; round < 5; round++)
        {
            // Starts the test assembly as a process of its own, because killing the writer must
            // not end the test run.
            using var writer = Process.Start(new ProcessStartInfo("dotnet", [typeof(FilesTests).Assembly.Location, path])
            {
                RedirectStandardOutput = true,
            })!;
            // Waiting for fifty lines makes the kill fall into running work.
            for (var written = 0; written < 50; written++)
                Assert.That(writer.StandardOutput.ReadLine(), Is.Not.Null, "the writer works until it is killed");
            writer.Kill();
            writer.WaitForExit();

            var bytes = Files.Read(path)!;
            // A version is 300,000 equal bytes, so one byte that differs from the first would
            // betray a half-replaced file.
            Assert.That(bytes, Has.Length.EqualTo(300_000));
            Assert.That(bytes, Is.All.EqualTo(bytes[0]), "old or new, never a mixture");
        }
    }
}
