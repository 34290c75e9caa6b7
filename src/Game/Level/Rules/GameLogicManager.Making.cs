/*
 * Puts food on the places of a kitchen and works out which dish it makes up. Finished food goes
 * through Make, which both MakeRestaurantProduct overloads wrap; raw food gathers through
 * MakeRestaurantFreshProduct and is later cooked into one dish or moved whole to another place.
 * Callers pass game ids, which TableId turns into table ids for the region of the level before a
 * dish is looked up. An empty place needs a plate from LayPlate before a product can be made on
 * it.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.Item;

namespace Tobrellan.Game;

// Putting food on places: pans, plates, cups.
public partial class GameLogicManager
{
    const string plateName = "IngredientGroup";

    /// <summary>
    /// Unlike the overload with ProductObj, this one lays a smaller plate on cupcake plates,
    /// flashes only where the place has Flashes set, and hides the picture of a device that asks
    /// for it.
    /// </summary>
    public bool MakeRestaurantProduct(SceneObject ParentObj, int GameID, bool IsAchievement, bool IsUsecCookDown, bool useMulit, bool playElastic)
    {
        if (!Make(ParentObj, GameID, IsAchievement, useMulit, playElastic, smallOnCakePans: true, out var product, out var wasEmpty))
            return false;
        if (IsUsecCookDown && wasEmpty && ParentObj.Get<DmProductContainer>()!.Flashes)
            ShowFlash(product);
        if (ParentObj.Get<DmDevice>() is { HideImgOnWork: true } device)
            device.HideDevImg();
        return true;
    }

    public bool MakeRestaurantProduct(SceneObject ParentObj, int GameID, out SceneObject? ProductObj, bool IsAchievement, bool IsUsecCookDown, bool useMulit, bool playElastic)
    {
        if (!Make(ParentObj, GameID, IsAchievement, useMulit, playElastic, smallOnCakePans: false, out ProductObj, out var wasEmpty))
            return false;
        if (IsUsecCookDown && wasEmpty)
            ShowFlash(ProductObj);
        return true;
    }

    static int TableId(int gameId) => CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(PlayerRuntimeData.LevelRegion, gameId);

    static void ShowFlash(SceneObject? product)
    {
        if (product?.Child("FlashPot") is { } flash)
            flash.Shown = true;
    }

    /// <summary>
    /// False means that no product was added: the parent has no container, holds this food already,
    /// or MakeProduct gave nothing. On success wasEmpty tells callers a first food from an
    /// addition.
    /// </summary>
    bool Make(SceneObject parent, int gameId, bool isAchievement, bool useMulti, bool playElastic, bool smallOnCakePans, out SceneObject? product, out bool wasEmpty)
    {
        (product, wasEmpty) = (null, false);
        if (parent.Get<DmProductContainer>() is not { } place)
            return false;
        var food = TableId(gameId);

        // The plate would refuse the second of a kind, but the dish on it would be spoiled.
        if (!place.IsEmpty() && place.CheckContainsIngredient(food))
            return false;
        if (isAchievement)
            PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_UsedIngredients, food, 1);

        // Read before the plate is laid and the product added, since the steps below depend on the
        // state before them.
        wasEmpty = place.IsEmpty();
        List<int> foods = [food];
        if (wasEmpty)
        {
            var isCakePan = smallOnCakePans && place.DeviceType == ESnackDeviceType.CupCake_CookedPlate;
            LayPlate(parent, place, isCakePan ? 0.9f : 1);
        }
        else
        {
            // The dish is looked up by all the food together, in rising order: 7 put on a plate
            // with 5 and 9 gives 5, 7, 9.
            foods.AddRange(place.GetIngredientIDs()!);
            foods.Sort();
        }

        var dish = ProductManager.GetProductIDByIngredients(foods);
        product = ProductManager.MakeProduct(food, place.GetIngredientGroup()!, useMulti, false);
        if (product is null)
            return false;
        place.AddProduct(product, dish, false);
        if (wasEmpty && playElastic)
            PlayElasticAnimation(product);
        return true;
    }

    /// <summary>
    /// Gives the place its ingredient group, which is why callers take GetIngredientGroup as not
    /// null afterwards.
    /// </summary>
    static void LayPlate(SceneObject parent, DmProductContainer place, float scale)
    {
        var holder = new SceneObject(plateName, parent)
        {
            LocalPosition = parent.Child("meatcenter")?.LocalPosition ?? Vector3.Zero,
            LocalScale = new(scale),
        };
        var plate = holder.Add<IngredientGroup>();
        place.SetIngredientGroup(plate);
        plate.Init();
    }

    // Raw food that waits to be cooked as a whole

    public void MakeRestaurantFreshProduct(SceneObject ParentObj, int GameID)
    {
        if (ParentObj.Get<DmProductContainer>() is not { } place)
            return;
        var wasEmpty = place.IsEmpty();
        if (wasEmpty)
            LayPlate(ParentObj, place, 1);
        if (ProductManager.MakeProduct(TableId(GameID), place.GetIngredientGroup()!, false, false) is not { } product)
            return;
        // The raw list takes the game id, not the table id; FreshDish converts the list when the
        // dish is wanted.
        place.AddFreshProduct(product, GameID);
        if (wasEmpty)
            PlayElasticAnimation(product);
    }

    public bool CookFreshProductToRealProduct(DmProductContainer FreshContainer, DmProductContainer TargetContainer)
    {
        // A dish id of 0 stops here with the raw food untouched. Any other id is kept in dish,
        // because the next step clears the place it was read from.
        if (FreshDish(FreshContainer) is not (not 0 and var dish))
            return false;
        FreshContainer.DestroyCurrentProduct(false);
        ProductManager.CookFreshFood(dish, TargetContainer.Object);
        return true;
    }

    int FreshDish(DmProductContainer place) => ProductManager.GetProductIDByIngredients(place.FreshIngredientList.ConvertAll(TableId));

    /// <summary>
    /// Moves raw food only when it makes up a dish. The plate is copied and the list handed on
    /// before the old place is cleared, because both come from there.
    /// </summary>
    public bool PutPreFreshContainToTargetFreshContain(DmProductContainer PreContainer, DmProductContainer TargetContainer)
    {
        if (FreshDish(PreContainer) == 0 || PreContainer.GetIngredientGroup() is not { } old)
            return false;
        var copy = old.Copy(TargetContainer.Object);
        copy.Name = old.Name;
        copy.LocalPosition = TargetContainer.Object.Child("meatcenter")?.LocalPosition ?? Vector3.Zero;
        var plate = copy.Get<IngredientGroup>()!;
        TargetContainer.SetIngredientGroup(plate);
        TargetContainer.SetFreshProductIDList(PreContainer.FreshIngredientList);
        // The plate is shifted by the difference between the two places: going from order 5 to
        // order 12 passes 7. An object without a sprite counts as 0.
        plate.ReCheckSortOrder((TargetContainer.Object.Get<SceneSprite>()?.Order ?? 0) - (PreContainer.Object.Get<SceneSprite>()?.Order ?? 0));
        PreContainer.DestroyCurrentProduct(false);
        PreContainer.ResetFreshProductInfo(true);
        return true;
    }

    /// <summary>Adds food to the first place that holds the one wished for and not yet this one.</summary>
    public bool PriorityAddSlotToContainer(SceneObject[] objArray, int prioritySlot, int slot)
    {
        foreach (var each in objArray)
        {
            // A hidden object, or one without a container, ends the whole search instead of being
            // passed over, so the order of objArray matters.
            if (!each.ShownInTree || each.Get<DmProductContainer>() is not { } place)
                return false;
            if (place.IsEmpty() || place.HaveIngredient(slot, true) || !place.HaveIngredient(prioritySlot, true))
                continue;
            MakeRestaurantProduct(each, slot, true, PropManager.IsUseCutDownCookTime, false, true);
            // The place held food already, so Make plays no animation of its own; the whole plate
            // bounces here instead.
            PlayElasticAnimation(place.GetIngredientGroup());
            return true;
        }
        return false;
    }

    // What the player may use

    public bool CheckDeviceIngredientItemCanUse(bool isDevice, int itemId) => CheckDeviceIngredientItemCanUse(isDevice, itemId, out _);

    /// <summary>
    /// Level comes back as the player's own level of the device or food, whatever the answer. The
    /// answer itself rests on the lowest usable level from the tables, which CanUseItem compares
    /// with the game level.
    /// </summary>
    public bool CheckDeviceIngredientItemCanUse(bool isDevice, int itemId, out int Level)
    {
        var shop = PlayerRuntimeData.LevelRegion;
        if (isDevice)
        {
            var machines = CDManager.Data<MachineInfoTable>();
            Level = PlayerRuntimeData.PlayerDeviceLevel(shop, itemId);
            return CanUseItem(machines.GetDeviceMinUsaleLevel(machines.GetPlayerCurrentDeviceTableIDFormGameID(shop, itemId)));
        }
        Level = PlayerRuntimeData.PlayerIngredientLevel(shop, itemId);
        return CanUseItem(CDManager.Data<IngredientInfoTable>().GetUsableLevel(TableId(itemId)));
    }
}
