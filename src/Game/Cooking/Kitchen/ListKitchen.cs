using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The restaurants of the form "list" and their heirs: what they ask of their rows, under their own names.</summary>
public abstract class ListKitchen : SlotKitchen
{
    public bool CheckCanUseLevel(int deviceId, int level) => Level(deviceId) >= level;

    /// <summary>A dish is complete when a guest wants it; there is no other test.</summary>
    public bool ProductIsComplete(DmTouchData touchData) => true;

    /// <summary>Whether an ingredient has another look in the pans of its line than on their plates.</summary>
    public virtual bool IsUseMulity(int ingredientGourp, int slotId) => File.TargetOf(slotId) is { Kind: PlaceKind.pan } pans && pans.Line == ingredientGourp;

    /// <summary>Whether an ingredient is laid down without a squash of its own.</summary>
    public virtual bool CheckIsNotNeedElastic(int ingredientGourp, int slotId) => false;

    /// <param name="ingredientGourp">From 0.</param>
    public bool CheckDeviceContainerHaveEmpty(int ShopType, int ingredientGourp) =>
        Array.Exists(ContainerList.ElementAtOrDefault(ingredientGourp).deviceList ?? [], pan => pan.Shown && pan.Get<DmProductContainer>()!.IsEmpty());

    protected override bool Squashes(Spot to, int food) => !CheckIsNotNeedElastic(to.Row.Line, food);
}
