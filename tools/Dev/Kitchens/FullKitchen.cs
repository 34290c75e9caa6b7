/*
 * Brings a headless kitchen into a busy state without playing it. Once guests have had time to
 * come, the stocks are filled, and then each row's shown places are visited: machines are set
 * going, and empty containers get foods. The place's number picks the foods and, on pans, the
 * stage of cooking, so that neighbours vary where there is a choice. The kitchen must be in scene
 * before Fill is called.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>Fills the running kitchen for a picture: every plate has a dish, pans are cooking, done and burnt, and all machines work.</summary>
static class FullKitchen
{
    static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;

    public static void Fill(Headless run)
    {
        run.Seconds(12);   // guests come in
        Kitchen.FillStocks();
        foreach (var row in Kitchen.File.Rows)
        {
            var places = row.Points.Select((_, index) => (At: World.Find("Places")!.Below(Kitchen.PlaceName(Kitchen.File, row, index)), Holds: row.FoodOf(index)));
            // Hidden and missing places drop out before the numbering, so 0 is the first place
            // that shows.
            foreach (var (index, place) in places.Where(place => place.At is { ShownInTree: true }).Index())
                Fill(row, index, place.At!, place.Holds);
        }
        run.Seconds(1.4);
    }

    static void Fill(PlaceRow row, int index, SceneObject place, int holds)
    {
        if (place.Get<BaseProductManager>() is { } machine)
            machine.AddSlotToTarget(null);
        else if (!row.HasContainers && place.Child(MachineMotion.Path)?.Get<MachineMotion>() is { Watched: [] } motion)
            motion.Tells = () => MachineMotion.Stage.Working;
        // Leaves alone what play has already filled, or what shows foods by other means.
        if (place.Get<DmProductContainer>() is not { } container || !container.IsEmpty() || Kitchen.SeenIn(new(row, index)).Count > 0)
            return;
        foreach (var food in FoodsFor(row, index, holds))
            Kitchen.MakeRestaurantProduct(place, food, false, false, false, false);
        // Pan 0 goes on cooking, and all later ones are done; pan 2 is then burnt on top of that.
        if (row.Kind == PlaceKind.pan && index > 0)
            container.SetProductComplete();
        if (row.Kind == PlaceKind.pan && index == 2)
            container.SetProductBurn();
    }

    // The richest dishes first
    static List<int> FoodsFor(PlaceRow row, int index, int holds)
    {
        var file = Kitchen.File;
        // A pan takes foods whose fire is this row; other rows take dishes whose last leg ends
        // here and, unless it is a cup or holds nothing of its own, that contain the food the
        // place holds.
        List<List<int>> choices = row.Kind == PlaceKind.pan
            ? [.. file.Foods.Where(food => file.FireOf(food.Number) == row).Select(food => food.n)]
            : [.. file.Dishes.Where(dish => file.LastLegOf(dish.Foods)?.Row == row && (row.Kind == PlaceKind.cup || holds == 0 || dish.Foods.Contains(holds))).Select(dish => file.InOrder(dish.Foods) ?? []).OrderByDescending(dish => dish.Count)];
        // Starts over when places outnumber choices: with 3 choices, place 4 gets choice 1. No
        // choice leaves the place empty.
        return choices.Count == 0 ? [] : choices[index % choices.Count];
    }
}
