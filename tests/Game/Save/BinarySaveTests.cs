/*
 * Checks that a statistics file from an earlier game still loads when parts of it are missing or
 * unknown. The test takes a stored file, removes one part, adds a name that the classes do not
 * have, and puts it where the game reads it. Then it counts one more start of a level, saves, and
 * reads the written JSON. A missing part must begin from nothing while the others keep their
 * counts.
 */
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Json.Nodes;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Game.Save;

public class BinarySaveTests : EngineTest
{
    static readonly LevelInfo bakery = new() { id = 10010011, region = 1, subLvl = 1 };

    /// <summary>Its classes may have got a new list, table or record since a player's file was written, or lost one.</summary>
    [TestCase("", 2, 4)]
    [TestCase("_missionDataCollection", 1, 4)]
    [TestCase("_regionDataCollection", 2, 1)]
    [TestCase("_regionDataCollection.1._missionStartedCount", 2, 1)]
    public void WhatAFileLacksIsAsInANewOne(string lacking, int startsOfLevel, int startsInRestaurant)
    {
        // The file holds 1 start of this level and 3 in its restaurant. With one more start that
        // makes 2 and 4, and a part that was removed gives 1 instead.
        var file = JsonNode.Parse(File.ReadAllText(Beside("earlier/beginner/data/statistics.bin")))!;
        file["Value"]!["_ofANewerGame"] = new JsonArray(1, 2);
        var place = lacking.Split('.');
        // Walks to the parent of the last name and removes that name there. For
        // "_regionDataCollection.1._missionStartedCount" it goes to the entry "1" and takes only
        // its count away.
        place[..^1].Aggregate(file["Value"]!, (at, name) => at[name]!).AsObject().Remove(place[^1]);
        Files.Write("data/statistics.bin", Encoding.UTF8.GetBytes(file.ToJsonString()));

        // The reset has to come after the file is written, so that Instance is made anew from it.
        Statics.Reset();
        PlayerStatistics.Instance.OnMissionStarted(bakery);
        PlayerStatistics.Instance.Save();
        var written = JsonNode.Parse(Files.Read("data/statistics.bin"))!["Value"]!;
        Assert.That((int)written["_missionDataCollection"]!["10010011"]!["_missionStartedCount"]!, Is.EqualTo(startsOfLevel));
        Assert.That((int)written["_regionDataCollection"]!["1"]!["_missionStartedCount"]![0]!, Is.EqualTo(startsInRestaurant));
    }

    /// <summary>
    /// The compiler fills in the path of this source file, so callers must leave the second
    /// argument out.
    /// </summary>
    static string Beside(string file, [CallerFilePath] string me = "") => Path.Combine(Path.GetDirectoryName(me)!, file);
}
