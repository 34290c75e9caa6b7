/*
 * Loads the saved folders of two players of an earlier game and checks that nothing they own is
 * lost and that play goes on. Start puts a folder on the test's disk and brings the game to its
 * title. The test then compares the belongings, walks to the kitchen, wins a level with a bot and
 * looks at which lessons were shown. At last it starts again from the files just written and
 * expects the same belongings.
 */
using System.Runtime.CompilerServices;
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Save;

/// <summary>The folders in "earlier" were written by the game when it had one city, and neither lessons nor a yacht to visit.</summary>
public class EarlierGameTests : MapTest
{
    static readonly DateTime nextMorning = Headless.FirstDay.AddHours(20);

    readonly List<int> heard = [];

    [TestCase("beginner", "118 gold, 0 diamonds, 1 tickets, 3 keys, 3 stars, 2 upgrades, levels 2221000000, yacht 0, boosters ", 1015, TestName = "A beginner is taught on from level 4")]
    [TestCase("middle", "4199 gold, 123 diamonds, 41 tickets, 40 keys, 120 stars, 52 upgrades, levels 4444444444444444444444444444444444444444, yacht 2, boosters 100102x3 100201x3 100202x3 100203x3 100204x3 100206x5", 1023, TestName = "A player in the third restaurant only learns of the yacht")]
    public void ItsPlayersGoOnWhereTheyWere(string player, string owned, int firstLesson)
    {
        // The test cases may share one instance of the class, and lessons of the case before would
        // spoil the minimum.
        heard.Clear();
        Start(nextMorning, FilesOf(Path.Combine(Beside("earlier"), player)));
        Assert.That(Told(Belongings.Now), Is.EqualTo(owned));

        Assert.That(new Traveller(Run, null, []).GoToKitchen());
        new LevelBot(Run, 1, 0.9f).Play();
        Run.Seconds(5);
        // Min throws if no lesson was shown, so this also fails when the player is taught nothing.
        Assert.That((GameModeBase.GameWin, heard.Min()), Is.EqualTo((true, firstLesson)));

        var after = Belongings.Now;
        // FilesOf reads the disk into memory before Start begins, so the new run cannot touch the
        // files before they are copied.
        Start(Clock.DeviceUtc.AddMinutes(1), FilesOf(Files.Data));
        Assert.That(Belongings.Now, Is.EqualTo(after));
    }

    static string Told(Belongings own) =>
        $"{own.Golds} gold, {own.Diamonds} diamonds, {own.Tickets} tickets, {own.Keys} keys, {own.Stars} stars, {own.Upgrades.Sum(level => level - '1')} upgrades, levels {own.Levels}, yacht {own.Furniture}, boosters {own.Boosters}";

    static string Beside(string file, [CallerFilePath] string me = "") => Path.Combine(Path.GetDirectoryName(me)!, file);

    static Dictionary<string, byte[]> FilesOf(string folder) =>
        Directory.GetFiles(folder, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(folder, file), File.ReadAllBytes);

    void Start(DateTime utc, Dictionary<string, byte[]> disk)
    {
        Run = Pupil.Start(utc: utc, shown: heard.Add);
        foreach (var (file, bytes) in disk)
            Files.Write(file, bytes);
        // The run has started before the files are written, so the preferences must be read again
        // before the title is reached.
        Prefs.Reload();
        PlayerStand.ReachTitle(Run);
    }
}
