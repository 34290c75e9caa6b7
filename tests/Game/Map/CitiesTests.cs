/*
 * Checks the shipped city maps against the configuration tables and against what the generator
 * script draws from its descriptions. The first test enters each of 16 cities and compares
 * buttons, buildings, bars and the ship with the tables. The others follow a first restaurant's
 * reward across a restart, compare the marks that remember which levels were shown, and run the
 * generator in a process of its own to compare its text with the built asset.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Map;

/// <summary>Maps as the generator makes them from descriptions.</summary>
public class CitiesTests : MapTest
{
    [Test]
    public void AMapAgreesWithTheTablesAndItsShipSailsIn([Range(1, 16)] int city)
    {
        PlayerStand.Start(Run);
        PlayerStand.Travel(city, level: 0);
        EnterMap(Tobrellan.Game.CommonDefine.Common.GetCitySceneName(city));
        var levels = CDManager.Data<LevelInfoTable>();
        Assert.That(City.levelBtns, Has.Count.EqualTo(levels.GetMaxLevelInCity(city)));
        // Level 0 has shop 0, so level 1 counts as the beginning of the first restaurant. If
        // levels 1 to 5 belong to shop 1 and level 6 to shop 2, begins holds (1, 1) and (2, 6).
        int ShopOf(int level) => level < 1 ? 0 : levels.GetRestaurantFromMainLevel(city, level);
        var begins = Enumerable.Range(1, City.levelBtns.Count).Where(level => ShopOf(level) != ShopOf(level - 1)).Select(level => (ShopOf(level), level));
        // unlockLevel is the level before the restaurant's own first one, so a house with
        // unlockLevel 0 begins at level 1. The order of the buildings counts too.
        Assert.That(City.buildings.Where(house => house.IsRestaurant).Select(house => (house.shopType, house.unlockLevel + 1)), Is.EqualTo(begins));
        foreach (var house in City.buildings)
        {
            Assert.That(Vector3.Distance(house.Object.LocalPosition, City.levelBtns[house.unlockLevel + 1].Object.LocalPosition), Is.LessThan(500), house.Name);
            Assert.That(house.NameId, Is.Positive, house.Name);
            Assert.That(house.Get<BuildingArt>()!.Dish is not null, Is.EqualTo(house.IsRestaurant), house.Name);
            Assert.That(house.IsRestaurant, Is.EqualTo(house.shopType > 0 && Ship.GetShipPathItem(house.shopType) is not null), house.Name);
        }

        // The bars are measured in canvas units, so world distances are divided by the canvas's
        // scale before they are compared.
        const float leftBars = 490, rightBars = 260;
        var (edges, unit) = (CameraHandle.Instance!.Camera2D!.Edges!.Value, World.Tagged("MapCanvas")!.LocalScale.X);
        Assert.That(City.levelBtns.Values.Select(level => (level.Object.Position.X - edges.Corner.X) / unit), Is.All.InRange(leftBars, (edges.Width / unit) - rightBars),
            "a level is never below the bars at the sides for good");

        Run.Until(() => MapIsFree, 15, "the ship's arrival");
        Assert.That(Vector3.Distance(Ship.Ship!.LocalPosition, Ship.GetOriginPos(ShopOf(1))), Is.LessThan(1));
        Assert.That(ScissorsOf(1) is not null, Is.EqualTo(city > 1), "only the first city is open from the start");
    }

    [TestCase(2)]
    [TestCase(9)]
    public void ACitysFirstRestaurantPaysItsRewardOnce(int city)
    {
        PlayerStand.EnterMap(Run, "en", reached: 0, city);
        Run.Until(() => ScissorsOf(1) is not null, 10, "the scissors");
        // The watch has to begin before the tap, because it counts from what the player owns at
        // this moment.
        var given = Watch(Building(1).UnlockRewardsBoxID);
        Tap(ScissorsOf(1)!);
        Run.Seconds(3);
        Assert.That(given(), Is.Not.Empty.And.All.EqualTo(1));

        // The scene is named because the default is another city's map. The same watch goes on
        // over the restart, so a reward paid a second time would read 2.
        KillAndComeBack(scene: Scenes.Active.Name);
        Run.Seconds(3);
        Assert.That((ScissorsOf(1), City.levelBtns[1].Islock), Is.EqualTo(((SceneObject?)null, false)));
        Assert.That(given(), Is.All.EqualTo(1));
    }

    [Test]
    public void TheFirstLightOfALevelAboveAHundredDoesNotCountForTheNextCity()
    {
        PlayerStand.Start(Run);
        // The level is above 100 on purpose: with marks of city times 100 plus level, 5 and 120
        // would make 620 and pass the 601 of the next city's first level.
        PlayerRuntimeData.SetLevelShow(PlayerRuntimeData.LevelShowMark(5, 120));
        Assert.That(PlayerRuntimeData.GetLevelShowId(-1), Is.LessThan(PlayerRuntimeData.LevelShowMark(6, 1)));
        Assert.That(PlayerRuntimeData.GetLevelShowId(5), Is.Positive);
    }

    [TestCase("los-angeles")]
    [TestCase("london")]
    public void WhatIsShippedIsWhatTheDescriptionGives(string city)
    {
        var redraw = Path.Combine(Templates.Folder!, "..", "tools", "Art", "redraw");
        var made = Path.Combine(Files.Temp, city);
        var start = new ProcessStartInfo("python3", [redraw, "city", city, made]) { RedirectStandardOutput = true };
        try
        {
            using var generator = Process.Start(start)!;
            // The output is read to its end before the wait, since a child that fills its pipe
            // would block and never exit.
            Assert.That(generator.StandardOutput.ReadToEnd(), Does.Not.Contain("hides levels"));
            generator.WaitForExit();
        }
        catch (Win32Exception)
        {
            // Process.Start throws this when python3 can't be started. Ignore throws as well, so
            // the comparison below isn't reached.
            Assert.Ignore("Only those who draw maps need Python.");
        }
        Assert.That(File.ReadAllText(Path.Combine(made, $"{city}-layout.json")), Is.EqualTo(Assets.Load<string>($"art/map/built/{city}-layout.json")));
    }
}
