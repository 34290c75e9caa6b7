/*
 * Runs the same account-making loop in this process and in a second one on one shared folder, then
 * compares the stored accounts and game users to show that no change was lost.
 */
using System.Diagnostics;
using Tobrellan.Services;
using Tobrellan.Tests.Game;

namespace Tobrellan.Tests.Services;

public class SharedFolderTests : GameTest
{
    [Test]
    public void TwoProcessesInOneFolderLoseNoChange()
    {
        var folder = Directory.CreateTempSubdirectory("tobrellan-shared-");
        using var other = Process.Start(new ProcessStartInfo("dotnet", [typeof(SecondGame).Assembly.Location, SecondGame.Order, folder.FullName]) { RedirectStandardOutput = true })!;
        SecondGame.Run(folder.FullName, "first", ready: () =>
        {
            // Holds this loop back until the other process prints the order word; null means its
            // output has ended, so an early exit there cannot block the test.
            while (other.StandardOutput.ReadLine() is not (null or SecondGame.Order))
                continue;
        });
        other.WaitForExit();

        var (people, users) = (AccountServer.People(), new StateFile<GameState>("game.json").State.Users);
        folder.Delete(recursive: true);
        Assert.That((other.ExitCode, people.Count), Is.EqualTo((0, 2 * SecondGame.Accounts)));
        Assert.That(users.Keys, Is.EquivalentTo(people.Select(person => person.Id)));
    }
}
