/*
 * Sorts taps by the type of thing they came from and turns them into the actions of the kitchen's
 * file. Dispatch picks a touch method, and these end in Do, with the tap marked as single or
 * double where plates are served or food is thrown away. Other methods answer whether a food may
 * be laid, finding the target row from the tap's line and target type.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The later restaurants: a tap tells the line, what of it was tapped, and the place within.</summary>
public abstract class LineKitchen : Kitchen
{
    /// <summary>The ingredient that was asked about last.</summary>
    protected readonly List<int> unCoExis = [];

    protected override void Dispatch(DmTouchData tap)
    {
        // A tap from any other source type does nothing.
        switch (tap.srcType)
        {
            case ETouchItemType.ETIT_Device:
                DeviceTouch(tap);
                break;
            case ETouchItemType.ETIT_DeviceContainer:
                DeviceContainerTouch(tap);
                break;
            case ETouchItemType.ETIT_Container:
                ContainerTouch(tap);
                break;
            case ETouchItemType.ETIT_Slot:
                SlotTouch(tap);
                break;
        }
    }

    public virtual void DeviceTouch(DmTouchData touchData) => Do(touchData);
    public virtual void SlotTouch(DmTouchData touchData) => Do(touchData);

    public virtual void DeviceContainerTouch(DmTouchData touchData)
    {
        if (touchData.TType == ETouchCType.ETCDouble)
            DeletedProduct(touchData);
        else
            Do(touchData);
    }

    public virtual void ContainerTouch(DmTouchData touchData)
    {
        // The double tap is tested first, so it discards from cups as well as plates. A tap for
        // which no cup is found goes the way of food.
        if (touchData.TType == ETouchCType.ETCDouble)
            DeletedProduct(touchData);
        else if (Find(touchData) is { Row.Kind: PlaceKind.cup })
            PassDrink2Customer(touchData);
        else
            PassFood2Customer(touchData);
    }

    /// <summary>
    /// Sets the tap type itself, so a caller need not hand in a double tap.
    /// </summary>
    public virtual void DeletedProduct(DmTouchData touchData) => Do(As(ETouchCType.ETCDouble, touchData));
    public virtual void PassDrink2Customer(DmTouchData touchData) => Do(As(ETouchCType.ETCSingle, touchData));
    public void PassFood2Customer(DmTouchData touchData) => Do(As(ETouchCType.ETCSingle, touchData));

    /// <summary>Lays the food that a tap names where the tap says, whatever was tapped.</summary>
    public virtual bool StartAddSlotToContainer(DmTouchData touchData)
    {
        // Sounds before the laying is tried, so it is heard even when there is no target or
        // nothing fits and the result is false.
        VoiceManager.PlayPutBreadSound(true);
        return TargetOf(touchData) is { } to && Lay(touchData.annexParam, to, FillOf(touchData)) > 0;
    }

    /// <summary>
    /// Asks about the same row that StartAddSlotToContainer would fill, but lays nothing.
    /// </summary>
    public virtual bool CheckNeedMake(DmTouchData touchData) => TargetOf(touchData) is { } to && HasRoom(to, touchData.annexParam);

    protected static Fill FillOf(DmTouchData tap) => tap.targetType == ETouchItemType.ETIT_AllContainer ? Fill.All : Fill.One;

    protected virtual PlaceRow? TargetOf(DmTouchData tap) => tap.targetType switch
    {
        ETouchItemType.ETIT_DeviceContainer => File.Rows.Find(row => row.Line == tap.ingredientGourp && row.Kind == PlaceKind.pan),
        ETouchItemType.ETIT_Container or ETouchItemType.ETIT_AllContainer => File.PlatesOf(tap.ingredientGourp),
        _ => null,
    };

    public bool GetProductCutDownState(int slotId, ETouchItemType targetType) =>
        PropManager.IsUseCutDownCookTime && targetType is not (ETouchItemType.ETIT_Container or ETouchItemType.ETIT_AllContainer);

    /// <summary>Whether some dish of the group holds this ingredient and all that lies there.</summary>
    public bool CouldAddSlot(int ingredientGourp, int slotId, DmProductContainer productContainer)
    {
        // The list is reused and holds one food after each call, also when the answer is no.
        unCoExis.Clear();
        unCoExis.Add(FoodId(slotId));
        if (productContainer.GetIngredientFoodList() is not { Count: > 0 } foods)
            return true;
        // A food that already lies there is refused before the dishes are asked.
        return !foods.Contains(unCoExis[0]) && ProductManager.CouldAddSlot(ingredientGourp, unCoExis[0], foods);
    }

    /// <summary>
    /// With needEmpty, a shown and empty container is enough. Without it, the container must hold
    /// something, but not yet this ingredient.
    /// </summary>
    public bool CheckSingleContainer(DmProductContainer tmpContainer, bool needEmpty, int slotId) =>
        tmpContainer.Object.ShownInTree && tmpContainer.IsEmpty() == needEmpty && (needEmpty || !tmpContainer.HaveIngredient(slotId, true));

    /// <summary>
    /// The highest line number of the rows, not their count; 0 when the file has no rows.
    /// </summary>
    protected int Lines => File.Rows.Select(row => row.Line).DefaultIfEmpty().Max();
    protected PlaceRow? Drinks => File.Rows.Find(row => row.fills != 0);
}
