namespace Tobrellan.Game;

/// <summary>A jar of biscuits. It holds as many as its level.</summary>
public class WestworldBiscuitsMachineManager : Component
{
    public Stock? Biscuits;   // none while the player does not have the jar

    public bool IsEmpty() => Biscuits?.IsEmpty != false;

    public void AddProduct(int count)
    {
        while (count-- > 0 && Biscuits?.IsFull == false)
            Biscuits.Add();
    }

    public void ReduceProduct(int count)
    {
        while (count-- > 0)
            Biscuits?.Take();
    }
}
