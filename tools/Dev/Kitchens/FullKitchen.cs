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
            var places = row.Points.Select((_, index) => World.Find("Places")!.Below(Kitchen.PlaceName(Kitchen.File, row, index))).Where(place => place is { ShownInTree: true });
            foreach (var (index, place) in places.Index())
                Fill(row, index, place!);
        }
        run.Seconds(1.4);
    }

    static void Fill(PlaceRow row, int index, SceneObject place)
    {
        if (place.Get<BaseProductManager>() is { } machine)
            machine.AddSlotToTarget(null);
        else if (!row.HasContainers && place.Child(MachineMotion.Path)?.Get<MachineMotion>() is { Watched: [] } motion)
            motion.Tells = () => MachineMotion.Stage.Working;
        if (place.Get<DmProductContainer>() is not { } container || !container.IsEmpty())
            return;
        foreach (var food in FoodsFor(row, index))
            Kitchen.MakeRestaurantProduct(place, food, false, false, false, false);
        if (row.Kind == PlaceKind.pan && index > 0)
            container.SetProductComplete();
        if (row.Kind == PlaceKind.pan && index == 2)
            container.SetProductBurn();
    }

    // The richest dishes first
    static List<int> FoodsFor(PlaceRow row, int index)
    {
        var file = Kitchen.File;
        List<List<int>> choices = row.Kind == PlaceKind.pan
            ? [.. file.Foods.Where(food => file.FireOf(food.Number) == row).Select(food => food.n)]
            : [.. file.Dishes.Where(dish => file.FoodOf(dish.Foods[0])!.line == row.Line).Select(dish => file.InOrder(dish.Foods) ?? []).OrderByDescending(dish => dish.Count)];
        return choices.Count == 0 ? [] : choices[index % choices.Count];
    }
}
