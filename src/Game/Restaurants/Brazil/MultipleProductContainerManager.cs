/*
 * Moves several portions in or out of a Stock with one call and stops at its limits: adding 5
 * where 3 fit adds 3, and taking 5 of 2 takes 2.
 */
namespace Tobrellan.Game;

/// <summary>What a machine has made and still holds, portion by portion.</summary>
public sealed class MultipleProductContainerManager(Stock portions)
{
    public int GetCurrentCount() => portions.Count;
    public int GetMaxCount() => portions.Capacity;
    public bool IsEmpty() => portions.IsEmpty;
    public bool IsFull() => portions.IsFull;

    public void AddProduct(int count)
    {
        for (; count > 0 && !IsFull(); count--)
            portions.Add();
    }

    public void ReduceProduct(int count)
    {
        for (; count > 0 && !IsEmpty(); count--)
            portions.Take();
    }
}
