using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The restaurants of the fifth to the eighth city and their heirs: the operations of a slot kitchen under the names that these use.</summary>
public abstract class EarlyKitchen : SlotKitchen
{
    public SceneObject[] deviceList = [];   // machines that stand by themselves

    /// <summary>The cups of the last pour; null for one that was full.</summary>
    public List<SceneObject?> emptyCupList => LastPour;

    // Laying

    /// <summary>Moves what is done in a pan on to these places, or to where its row sends it.</summary>
    public bool DeviceContainerToContainer(DmTouchData touchData, SceneObject[]? targets, bool showFlash)
    {
        if (Find(touchData) is var from && !Has(from) || Food(from)?.CouldTakeSlot() != true)
            return false;
        if (targets is null)
            return Send(from);
        var dish = Food(from)!.GetIngredientGroupID();
        if (!AddSlotToContainer(targets, from.Row.Line, Lying(from)[0], touchData.targetType, showFlash, true))
            return false;
        Food(from)!.DestroyCurrentProduct(false);
        Emptied(from, dish, Left.Moved);
        return true;
    }

    public void MakeRestaurant(SceneObject obj, int slotId) => MakeRestaurantProduct(obj, slotId, true, PropManager.IsUseCutDownCookTime, false, true);

    public override void DeletedProduct(DmTouchData touchData)
    {
        if (Do(As(ETouchCType.ETCDouble, touchData)) && Find(touchData).Row.Kind == PlaceKind.pan)
            VoiceManager.PlayPutBreadSound(true);
    }

    // Asking

    public bool CloudAddSlot(int ingredientGourp, int slotId, DmProductContainer productContainer) =>
        CouldAddSlot(ingredientGourp, slotId, productContainer)
        && (productContainer.IsEmpty() || productContainer.GetIngredientFoodList()!.Count >= (File.FoodOf(slotId)?.least ?? 0));

    public bool checkNeedMake(DmTouchData touchData) => touchData.targetType switch
    {
        ETouchItemType.ETIT_DeviceContainer => checkDeviceContainer(touchData),
        ETouchItemType.ETIT_Container or ETouchItemType.ETIT_AllContainer => checkContainer(touchData),
        _ => false,
    };

    public bool checkDeviceContainer(DmTouchData touchData) => CheckDeviceContainer(touchData);
    public bool checkContainer(DmTouchData touchData) => CheckContainer(touchData);

    public bool checkSingleContainer(SceneObject obj, bool needEmpty, int slotId) => CheckSingleContainer(obj, needEmpty, slotId);

    public int getSkinIdByIngredientGourp(int ingredientGourp) => GetSkinIdByIngredientGourp(ingredientGourp);
    public bool GetProductCountDownState(int slotId, ETouchItemType targetType) => GetProductCutDownState(slotId, targetType);

    // Drinks

    public void StartAutoMakeing() => WaterPotOnClick();
    public virtual void WaterPotOnClick() => DrinkMachineAutoWork();

    // Waste of machines that keep their food themselves

    public void AddThrowCount(SceneObject node)
    {
        TrashBinContrl._instance.Live()?.ChangeTrashBinSkin();
        if (!PropManager.IsCanTrash)
            PlayerLevelData.CurAbandonCount++;
        FailReason?.AbandonPos = node.Position;
    }

    public void AddBurnCount(SceneObject node)
    {
        if (!GameModeBase.IsCanBurned)
            PlayerLevelData.CurBurnedCount++;
        if (FailReason is { } panel)
            (panel.IngredientTarget, panel.AbandonPos) = (node, node.Position);
    }

    static GameFailReasonPanel? FailReason => UIManager.GetPanelByName<GameFailReasonPanel>("GameFailReasonPanel");
}
