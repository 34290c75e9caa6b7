/*
 * Keeps the number of sweets in a bowl and shows as many portion objects as that number says.
 * Changes pass through one setter, which redraws at once.
 */
namespace Tobrellan.Game;

/// <summary>A bowl of sweets that are ready.</summary>
public sealed class CandyLandCandyContainerCtrl : Component
{
    public int currentCount;
    public int maxCount = 3;

    public override void OnCreate() => SetRiceSprites();

    public void SetRiceSprites()
    {
        var sweets = GetProductRootObjTrans();
        // Without a portions object the comparison with null is false, so nothing is drawn.
        for (var index = 0; index < sweets?.Count; index++)
            sweets[index].Shown = index < currentCount;
    }

    /// <summary>
    /// The cap lets a caller ask for more than fits: 10 added to 1 gives 3.
    /// </summary>
    public void AddProduct(int count) => Set(Math.Min(maxCount, currentCount + count));
    public void ReduceProduct(int count) => Set(Math.Max(0, currentCount - count));

    void Set(int count)
    {
        currentCount = count;
        SetRiceSprites();
    }

    public bool IsEmpty() => currentCount < 1;
    public bool IsFull() => currentCount >= maxCount;
    public int GetCurrentCount() => currentCount;
    public int GetMaxCount() => maxCount;
    public SceneObject? GetProductRootObjTrans() => Child(Kitchen.PortionsName);
}
