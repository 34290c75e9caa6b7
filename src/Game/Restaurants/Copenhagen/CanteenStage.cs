/*
 * Plays a fixed course through the canteen and checks its outcome. Enter prepares the player's
 * progress and opens the scene; the later steps find places by name, tap them on the screen and
 * wait for the food. Each step builds on the one before, so their order matters, and the last
 * expects two foods in the first bowl.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The harbour canteen with all its machines: a kitchen of the later kind, long before its city is reached.</summary>
public sealed class CanteenStage : Stage
{
    const int lastLevel = 10561201;

    static Kitchen Canteen => (Kitchen)GameLogicManager.InScene!;

    protected override void Play()
    {
        Step("enter its last level", Enter);
        Step("start meat, potatoes and meatballs", () => Touch("IngredientSlots#1", "DeviceList", "IngredientSlots#5", "IngredientSlots#9"));
        Step("turn the meatballs", () =>
        {
            Until(() => Place("3.pans").ProductNeedChangeSide);
            Touch("3.pans");
        });
        Step("fill the plates", () =>
        {
            // Only the meatballs are waited for; meat and potatoes have to be ready by then as
            // well.
            Until(() => !Place("3.pans").Working);
            Touch("1.pans", "2.pans", "3.pans", "IngredientSlots#6", "IngredientSlots#10");
        });
        Expect("foods in the first bowl", () => Place("3.plates").GetIngredientFoodList()!.Count, 2);
    }

    void Enter()
    {
        PlayerStand.Start(Run, Language);
        var level = CDManager.Data<LevelInfoTable>().GetLevelInfo(lastLevel)!;
        PlayerRuntimeData.PlayerSelectedWorld = level.cityId;
        // Worlds are made from 1 up to and including the level's own city.
        for (var city = 1; city <= level.cityId; city++)
            PlayerRuntimeData.MakeWorldInfoIfNull(city);
        (PlayerRuntimeData.PlayerSelectedLevel, PlayerRuntimeData.LevelInfo) = (level.lvl, level);
        PlayerRuntimeData.MakeShopInfoIfNull(level.region);
        PlayerRuntimeData.LastEnterMaxLevel(level.lvl, level.cityId);
        Scenes.Replace($"GameScene{level.region}");
        Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning);
        Seconds(3);
    }

    static DmProductContainer Place(string name) => Canteen.Target(name)!.Get<DmProductContainer>()!;

    void Touch(params string[] places)
    {
        foreach (var place in places.Select(name => Canteen.Target(name)!))
        {
            // The tap aims at the offset of the hit shape, which need not be the origin of the
            // object.
            Run.Tap(Camera.Main.ToScreen(place.ToWorldPoint(new(place.Get<HitShape>()!.Offset, 0))));
            Seconds(0.3);
        }
    }
}
