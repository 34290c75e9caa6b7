/*
 * Prepares the kitchen that the cooking tests share. OpenKitchen runs before each test and sets
 * the tables, a new save, the level and a menu with two food templates. A test then creates places
 * with Place, puts food on them with Lay and lets time pass with Seconds. Lay needs the menu, so
 * it works only after the setup.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DremloFile;

namespace Tobrellan.Tests.Game.Cooking;

/// <summary>The steakhouse with a running level, without guests: places and food as a test lays them.</summary>
public abstract class CookingTest : GameTest
{
    protected const int Steak = 1, Corn = 2, Grill = 2, Plates = 1;

    static Dictionary<string, ConfigureData>? tables;   // reading them takes longer than most of these tests

    protected DmProductManager Menu = null!;

    [SetUp]
    public void OpenKitchen()
    {
        // The first test loads the tables and the later ones get the same objects, so a row
        // changed by one test is still changed in the next.
        if (tables is null)
            LoadTables();
        CDManager.Configuries = tables ??= CDManager.Configuries;
        PlayerRuntimeData.SaveDataRef = new DmSaveData().SaveDataItem;
        PlayerRuntimeData.MakeWorldInfoIfNull(1);
        PlayerRuntimeData.LevelInfo = CDManager.Data<LevelInfoTable>().LevelInfo.Find(level => level.region == 2);
        // Stops at once if no level of region 2 was found, before a test fails for a less clear
        // reason.
        Assert.That(PlayerRuntimeData.LevelRegion, Is.EqualTo(2));
        GameInstance.LevelCurrentStatus = EGameStatus.EGSRunning;
        Menu = new SceneObject("ProductManagerObj", new SceneObject("GameManagerSlotObject")).Add<DmProductManager>();
        // The templates must be in place before Initialize. Steak counts down on a device and corn
        // does not.
        Menu.Ingredients = [Template(Steak, cooks: true), Template(Corn)];
        Menu.Initialize();
    }

    static SceneObject Template(int food, bool cooks = false)
    {
        // The hidden parent keeps the template itself out of the scene.
        var template = new SceneObject("food " + food, new SceneObject("templates") { Shown = false });
        template.Add<SceneSprite>();
        _ = new SceneObject("CountDown", template);
        var product = template.Add<DmProduct>();
        product.IngredientGameID = food;
        product.IsCanCountDown = cooks;
        product.DeviceID = 2000200 + Grill;
        product.NormalSprites = new Sprite?[3];
        return template;
    }

    protected static DmProductContainer Place(int device, bool isPlate = false)
    {
        var thing = new SceneObject("place");
        thing.Add<SceneSprite>();
        thing.Add<Tobrellan.Game.DmTouch.TouchResponser>();
        var place = thing.Add<DmProductContainer>();
        place.DeviceID = device;
        place.IsProduct = isPlate;
        return place;
    }

    protected DmProduct Lay(DmProductContainer place, int food)
    {
        if (place.IsEmpty())
            IngredientGroup.LayOn(place, Vector3.Zero);
        // The dish id is worked out from the food already there plus the new piece: corn laid on
        // steak asks for 3000201 and 3000202 and gets 6010203.
        var id = 3000200 + food;
        var product = Menu.MakeProduct(id, place.GetIngredientGroup()!, false, false)!;
        place.AddProduct(product, Menu.GetProductIDByIngredients([.. place.GetIngredientIDs()!, id]), false);
        return product.Get<DmProduct>()!;
    }

    /// <summary>
    /// Counts 60 frames to a second and rounds to whole frames, so 0.29 becomes 17 frames.
    /// </summary>
    protected static void Seconds(double seconds) => Frames((int)Math.Round(seconds * 60));
}
