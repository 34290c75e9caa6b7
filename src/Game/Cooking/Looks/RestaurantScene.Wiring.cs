/*
 * Gives the drawn places their behaviour in two passes. Wire comes first and sets up food
 * containers, tap responders, ingredient data and pouring machines; it may look up the places of
 * other rows in placesOf, so those must be drawn already. Furnish comes second: it adds what the
 * kitchen file lists inside its rows, then completes trays and machines. Numbers a tray or machine
 * already has are kept, because the defaults are tested before they are replaced.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

// What makes the places work: responders, containers, machines, and what the file has inside its rows.
sealed partial class RestaurantScene
{
    void Wire(PlaceRow row, SceneObject[] places)
    {
        foreach (var (index, place) in places.Index())
        {
            if (place.Get<DmProductContainer>() is { } food)
                SetUp(food, row);
            if (file.TakesTaps(row))
                BuildTap(place, new(row, index));
            // The index goes into FoodOf because the food is looked up for each place of the row;
            // a place without one gets no DmIngredient.
            if (row.Kind == PlaceKind.slot && file.FoodOf(row.FoodOf(index)) is { } ingredient)
                Describe(place.Add<DmIngredient>(), ingredient);
        }
        if (row.pour is "turn" or "connect")
            BuildBottle(row, places);
    }

    void SetUp(DmProductContainer food, PlaceRow row)
    {
        food.DeviceID = row.device;
        food.IsProduct = row.Kind == PlaceKind.plate;
        food.showCompleteVoice = row.Kind == PlaceKind.pan;
        if (row.Kind == PlaceKind.plate && !file.Foods.Exists(other => file.FireOf(other.Number) == row))
            food.DeviceType = Item.ESnackDeviceType.Common_Store;   // what was cooked elsewhere is done, though a machine's clock may belong to the plate
        if (row.pour == "self")
            food.AutoProductTemplate = Assets.Load<SceneObject>($"kitchens/{region}/food-{row.fills}");
    }

    void BuildTap(SceneObject place, Spot spot)
    {
        DrawTapArea(place, spot.Row, spot.Index);
        var (touch, tap) = (place.Add<TouchResponser>(), file.TapOf(spot));
        (touch.TObjType, touch.ID, touch.srcType, touch.targetType) = (tap.TOType, tap.Param, tap.srcType, tap.targetType);
        (touch.ingredientGourp, touch.annexParam, touch.targetId) = (tap.ingredientGourp, tap.annexParam, tap.targetId);
        touch.IsResponseDT = KitchenFile.TakesDoubleTaps(spot.Row);
    }

    void Describe(DmIngredient slot, FoodRow food)
    {
        slot.IsUseMulity = file.TargetOf(food.Number) is { Kind: PlaceKind.pan };
        // For a pan the food's own turns decides; for other targets only the word "empty" in the
        // file demands an empty one.
        slot.IsNeedTargetEmpty = slot.IsUseMulity ? !food.turns : file.IntoOf(food) == "empty";
        // A least of 2 is passed on as 2, while 0 becomes -1, so that no count is set.
        slot.TargetItemLinkCount = food.least > 0 ? food.least : -1;
    }

    // On a machine of the device if there is one, else on the first cup.
    void BuildBottle(PlaceRow row, SceneObject[] cups)
    {
        // placesOf is complete by now, so the prop may come later in the file than its cups.
        var machine = file.Rows.Find(other => other.Kind == PlaceKind.prop && other.device == row.device) is { } own ? placesOf[own][0] : cups[0];
        var bottle = machine.Get<ProductInTurnMachineManager>() ?? machine.Add<ProductInTurnMachineManager>();
        (bottle.deviceGameID, bottle.srList) = (row.device, [.. cups.Select(cup => cup.Get<SceneSprite>()!)]);
    }

    // When all places are there, so that the parts of one may name another.
    void Furnish(PlaceRow row, SceneObject[] places)
    {
        foreach (var (index, place) in places.Index())
        {
            // Has to run before the Get calls below, which look for trays and machines that the
            // row's parts may bring.
            row.Parts.Furnish(place, scene);
            var food = row.Kind == PlaceKind.slot ? file.FoodOf(row.FoodOf(index)) : null;
            food?.Parts.OnSlot.Furnish(place, scene);
            Watch(row, place);
            if (place.Get<MultipleNumContainerCtrl>() is { } tray)
                Equip(tray, row);
            if (place.Get<BaseProductManager>() is not { } machine)
                continue;
            // Zero means that no ingredient was named. A slot then uses its food, and other kinds
            // the larger of fills and gives: 0 and 12 make 12.
            if (machine.ingredientID == 0)
                machine.ingredientID = food?.Number ?? Math.Max(row.fills, row.gives);
            if (machine.deviceID == -1 && row.device != 0)
                machine.deviceID = row.device;
            place.Get<DmProductContainer>()?.ctrProduct = false;   // the machine's clock counts
            Equip(machine, file.LookOf(row, index));
        }
    }
}
