using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Level;

namespace Tobrellan.Tests.Game.Restaurants;

/// <summary>A restaurant, worked by taps on its places. They go by their names in the kitchen's file: "CakeOvens 2".</summary>
public abstract class RestaurantTest : LevelTest
{
    protected Headless Run = null!;

    [TearDown]
    public void Leave() => Run?.Dispose();

    /// <summary>A late level that has all of the restaurant, with guests who wait and nothing that ends it.</summary>
    protected void Open(int region, int upgrades = 1, params int[] boosters)
    {
        OpenLevel(Dev.KitchenTrial.LevelsOf(region)[^1], upgrades, boosters);
        (GameModeBase.MaxTime, GameModeBase.MaxWaitTime) = (GameModeBase.MaxTime > 0 ? 900 : 0, 900);
        GameModeBase.IsCanBurned = GameModeBase.IsCanAbandon = true;
    }

    protected void OpenLevel(int level, int upgrades = 1, params int[] boosters)
    {
        Run = Headless.Start();
        ShareTables();
        new SceneObject("Voice").Add<VoiceManager>();
        Assert.That(Dev.Level.EnterUpgraded(Run, level, upgrades, boosters));
        Run.Frames(2);
    }

    /// <summary>A tutorial opens between the making of the kitchen and its first frame.</summary>
    protected void OpenLesson(int level)
    {
        var opened = false;
        Run = Headless.Start(nextFrame: () =>
        {
            if (!opened && (opened = GameLogicManager.InScene is not null))
                BeginnerGuideManager.SetTutorialOpening(true);
            Loop.Frame(1 / 60.0);
        });
        ShareTables();
        Assert.That(Dev.Level.EnterUpgraded(Run, level, 2));
        Run.Seconds(1);
    }

    protected static SceneObject Place(string name) => World.Find("Places")!.Below(name)!;
    protected static DmProductContainer Food(string name) => Place(name).Get<DmProductContainer>()!;
    protected static int[] On(string name) => [.. Food(name).GetIngredientFoodList()?.Select(food => food % 100) ?? []];

    protected static int CookTime(int device) =>
        CDManager.Data<MachineInfoTable>().GetDeviceProductTime(TableId(device), PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, device));

    protected static int BurnTime(int device) => CDManager.Data<MachineInfoTable>().GetDeviceOvercookTime(TableId(device));

    static int TableId(int device) => CDManager.Data<MachineInfoTable>().GetPlayerCurrentDeviceTableIDFormGameID(PlayerRuntimeData.LevelRegion, device);

    /// <summary>On its picture, and long enough before the next tap not to be a double one.</summary>
    protected void Tap(string name)
    {
        Run.Tap(PointOf(name));
        Run.Seconds(0.3);
    }

    protected void TapTwice(string name)
    {
        Run.Tap(PointOf(name));
        Run.Seconds(0.08);
        Tap(name);
    }

    protected static Vector2 PointOf(string name) => Camera.Main.ToScreen(Place(name).Position + new Vector3(0, 0.4f, 0));

    /// <summary>The next guest who orders wants only this.</summary>
    protected void Order(int dish)
    {
        Run.Until(() => Guests.CurOnSeatCustomer.Exists(guest => guest.IsShowMenuOver), 30, "a guest who has ordered");
        foreach (var demand in Guests.CurOnSeatCustomer.SelectMany(guest => guest.DemandList))
            demand.DemandProductID = dish;
    }
}
