/*
 * Turns taps into laying, serving and discarding food, and keeps the drink cups filled.
 * OnTouchHandle picks a handler by the tap's source; laying runs through StartAddSlotToContainer,
 * Lay and Put, while serving runs through Serve. A tap's ingredientGourp counts from 1 and is
 * lowered by one for look-ups. Its annexParam is a slot id where food is laid, but a place number
 * from 1 where food is served or discarded. Walks through places stop at the first hidden one,
 * which fits a set-up that shows places from the front.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

public partial class GameLogicManagerBaseNew
{
    public override void OnTouchHandle(DmTouchData TouchData)
    {
        if (!CanTouch())
            return;
        switch (TouchData.srcType)
        {
            case ETouchItemType.ETIT_Device:
                DeviceTouch(TouchData);
                break;
            case ETouchItemType.ETIT_DeviceContainer:
                DeviceContainerTouch(TouchData);
                break;
            case ETouchItemType.ETIT_Container:
                ContainerTouch(TouchData);
                break;
            case ETouchItemType.ETIT_Slot:
                SlotTouch(TouchData);
                break;
        }
    }

    public virtual void DeviceTouch(DmTouchData touchData) => StartAddSlotToContainer(touchData);

    public virtual void DeviceContainerTouch(DmTouchData touchData)
    {
        // A double tap discards before the kitchen's own hook is asked; a single tap lays food
        // only when that hook declines it.
        if (touchData.TType == ETouchCType.ETCDouble)
            DeletedProduct(touchData);
        else if (!OnDeviceContainerTouch(touchData))
            StartAddSlotToContainer(touchData);
    }

    /// <summary>For kitchens with devices of their own: true when the tap is dealt with.</summary>
    public virtual bool OnDeviceContainerTouch(DmTouchData touchData) => false;

    public virtual void SlotTouch(DmTouchData touchData)
    {
        // The hook is asked only once the slot is known to exist, so overrides can count on
        // finding it.
        if (SlotOf(touchData) is not { } slot || OnSlotTouch(touchData))
            return;
        if (slot.Get<BaseProductManager>() is not { } machine)
        {
            // The result is ignored, so the slot bounces even when no place took the food.
            StartAddSlotToContainer(touchData);
            PlayElasticAnimation(slot.Object);
        }
        else if (machine.IsIdle() && IsContainer(touchData.targetType) && CheckContainer(touchData))
        {
            VoiceManager.PlayPutBreadSound(true);
            // The laying is handed to the machine as an action instead of being run here, so the
            // machine decides when it happens.
            machine.AddSlotToTarget(() => StartAddSlotToContainer(touchData));
        }
    }

    public virtual bool OnSlotTouch(DmTouchData touchData) => false;

    public virtual void ContainerTouch(DmTouchData touchData)
    {
        // The double tap is tested first, so it discards a drink as well instead of serving it.
        if (touchData.TType == ETouchCType.ETCDouble)
            DeletedProduct(touchData);
        else if (touchData.ingredientGourp == DrinkSlotGroupId)
            PassDrink2Customer(touchData);
        else
            PassFood2Customer(touchData);
    }

    // Laying food

    public virtual bool StartAddSlotToContainer(DmTouchData touchData)
    {
        // The sound comes before any check, so a tap that lays nothing is heard too.
        VoiceManager.PlayPutBreadSound(true);
        return IsContainer(touchData.targetType)
            && GetContainerGroup(touchData.ingredientGourp - 1, touchData.targetId) is { } places
            && AddSlotToContainer(places, touchData, true);
    }

    /// <summary>
    /// The flash needs the caller's consent, the cook-time prop and a target that is a device
    /// place; the variant below asks for the prop alone.
    /// </summary>
    public bool AddSlotToContainer(List<DmProductContainer> tragetArray, DmTouchData touchData, bool showFlash) =>
        Lay(tragetArray, touchData, showFlash && GetProductCutDownState(touchData.annexParam, touchData.targetType));

    public bool AddSlotToContainerShowFlash(List<DmProductContainer> tragetArray, DmTouchData touchData) =>
        Lay(tragetArray, touchData, PropManager.IsUseCutDownCookTime);

    /// <summary>Fills the first place that fits, or with "all" every one up to the first hidden place.</summary>
    bool Lay(List<DmProductContainer> places, DmTouchData tap, bool flash)
    {
        if (SlotOf(tap) is not { } slot)
            return false;
        var done = false;
        foreach (var place in places)
        {
            // Set-up shows as many places as the device has portions, from the front, so nothing
            // usable follows a hidden one.
            if (!place.Object.ShownInTree)
                break;
            // The last test matches the place to the slot: one that needs an empty place passes
            // over filled ones, and the other kind passes over empty ones.
            if (place.Working || place.ProductIsBurned() || !CouldAddSlot(tap.ingredientGourp, tap.annexParam, place) || place.IsEmpty() != slot.IsNeedTargetEmpty)
                continue;
            // Too few foods in the place ends the whole tap instead of moving on: with a link
            // count of 2, a place holding one food refuses. The list can be relied on here because
            // the test above let only filled places through for such slots.
            if (!slot.IsNeedTargetEmpty && slot.TargetItemLinkCount >= 1 && place.GetIngredientFoodList()!.Count < slot.TargetItemLinkCount)
                return false;
            done = Put(place, slot, tap, flash);
            if (tap.targetType != ETouchItemType.ETIT_AllContainer)
                break;
        }
        return done;
    }

    bool Put(DmProductContainer place, DmIngredient slot, DmTouchData tap, bool flash)
    {
        // Must be read before the product is made, since the making fills the place and both later
        // uses ask how it was before.
        var wasEmpty = place.IsEmpty();
        // A place already on the multi list stays on it; an empty one starts it only for a slot
        // marked so and a tap aimed at a device place.
        var multi = ProductManager.checkUseingMulityList(place.GetIngredientFoodList(), place)
            || (wasEmpty && slot.IsUseMulity && tap.targetType == ETouchItemType.ETIT_DeviceContainer);
        var made = MakeRestaurantProduct(place.Object, tap.annexParam, true, flash, multi, !slot.IsNotElastic);
        if (wasEmpty && !slot.IsNotElastic)
            PlayElasticAnimation(place.GetIngredientGroup());
        return made;
    }

    public bool GetProductCutDownState(int slotId, ETouchItemType targetType) =>
        PropManager.IsUseCutDownCookTime && targetType is not (ETouchItemType.ETIT_Container or ETouchItemType.ETIT_AllContainer);

    /// <summary>Whether some dish of the group holds this ingredient and all that lies there.</summary>
    public bool CouldAddSlot(int ingredientGourp, int slotId, DmProductContainer productContainer)
    {
        // Besides answering, this leaves the ingredient's table id in the shared one-element list,
        // even when the place is empty and the answer is given early.
        unCoExis[0] = CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(GameModeBase.ShopType, slotId);
        if (productContainer.GetIngredientFoodList() is not { Count: > 0 } foods)
            return true;
        // The same ingredient is refused a second time before the dishes of the group are
        // searched.
        return !foods.Contains(unCoExis[0]) && ProductManager.CouldAddSlot(ingredientGourp, unCoExis[0], foods);
    }

    public bool CheckNeedMake(DmTouchData touchData) => IsContainer(touchData.targetType) && CheckContainer(touchData);

    /// <summary>Kitchens whose machines make food for a place override what starts them.</summary>
    public bool CheckContainer(DmTouchData touchData) => false;

    public bool CheckSingleContainer(DmProductContainer tmpContainer, bool needEmpty, int slotId)
    {
        if (!tmpContainer.Object.ShownInTree)
            return false;
        // When an empty place is needed, only an empty one passes. Otherwise an empty one fails,
        // and a filled one passes if it lacks the ingredient.
        return needEmpty || tmpContainer.IsEmpty() ? needEmpty && tmpContainer.IsEmpty() : !tmpContainer.HaveIngredient(slotId, true);
    }

    // Serving and throwing away

    bool Serve(DmProductContainer place)
    {
        // Handed over by reference: if it is still null after the call, no customer took the food
        // and the place is left as it is.
        SceneObject? taken = null;
        AfterPassedCustomer(place, ref taken, false, null, -1, true);
        if (taken is null)
            return false;
        ShowDevice(place);
        return true;
    }

    static void ShowDevice(DmProductContainer place)
    {
        // Only devices that hide their picture while at work need it back once the place is
        // cleared.
        if (place.Get<DmDevice>() is { HideImgOnWork: true } device)
            device.ShowDevImg();
    }

    public void PassFood2Customer(DmTouchData touchData)
    {
        if (GetProductContainer(touchData.ingredientGourp - 1, touchData.Param, touchData.annexParam - 1) is { } place)
            Serve(place);
    }

    /// <summary>Whichever cup is tapped, the first full one goes out and is filled again.</summary>
    public virtual void PassDrink2Customer(DmTouchData touchData)
    {
        var cups = GetContainerGroup(DrinkSlotGroupId - 1, DrinkContainerId) ?? [];
        for (var cup = 0; cup < cups.Count && cups[cup].Object.ShownInTree; cup++)
        {
            // Cups being filled or empty are passed over, so the first ready cup is served, not
            // the tapped one.
            if (cups[cup].Working || cups[cup].IsEmpty())
                continue;
            if (Serve(cups[cup]))
                Refill(cups[cup], cup);
            else
                VoiceManager.PlayPutBreadSound(true);
            // Only one cup is offered for each tap: if nobody wants it, the others would fare no
            // better, so the sound is the only answer.
            return;
        }
    }

    void Refill(DmProductContainer cup, int index)
    {
        Pour(cup);
        DrinkManager?.PlayPourWaterInTurnAni(index);
    }

    void Pour(DmProductContainer cup) => MakeRestaurantProduct(cup.Object, DrinkSlotId, true, PropManager.IsUseCutDownCookTime, true, true);

    public virtual void DeletedProduct(DmTouchData touchData)
    {
        var isDrink = touchData.ingredientGourp == DrinkSlotGroupId;
        if (isDrink && !DrinkCanDiscard)
            return;
        // Three things stop it: no such place, a device still cooking there, or a drink with
        // nothing added. A plain drink would only be replaced by the same drink.
        if (GetProductContainer(touchData.ingredientGourp - 1, touchData.Param, touchData.annexParam - 1) is not { } place
            || (touchData.srcType == ETouchItemType.ETIT_DeviceContainer && place.Working)
            || (isDrink && place.GetIngredientFoodList() is not { Count: > 1 }))
            return;
        place.DestroyCurrentProduct(true);
        // A discarded drink is poured anew at once, so the cup does not stay empty; the index
        // counts from 0 again.
        if (isDrink)
            Refill(place, touchData.annexParam - 1);
        ShowDevice(place);
    }

    public virtual void DrinkMachineAutoWork()
    {
        if (DrinkManager is not { isWorking: false, Object.ShownInTree: true } machine)
            return;
        var cups = new List<SceneObject?>();
        foreach (var cup in GetContainerGroup(DrinkSlotGroupId - 1, filledAtStart) ?? [])
        {
            if (!cup.Object.ShownInTree)
                break;
            // Full cups are kept as null so that positions still match the cups: full, empty,
            // empty gives null, second, third. The entry must be added before pouring, because
            // after it the cup is no longer empty.
            cups.Add(cup.IsEmpty() ? cup.Object : null);
            if (cup.IsEmpty())
                Pour(cup);
        }
        if (cups.Exists(cup => cup is not null))
            machine.PlayPourWaterInTurnAni(cups);
    }
}
