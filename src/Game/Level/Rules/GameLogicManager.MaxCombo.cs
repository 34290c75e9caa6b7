namespace Tobrellan.Game;

// The choice after a full combo.
public partial class GameLogicManager
{
    public const float DelayItemChange = 1;

    public int Max5ItemIdx;
    public double CheckMax5Time;

    /// <summary>Sends every seated customer off as if served.</summary>
    public void BombClick()
    {
        IsClearAllDemand = true;
        CusManager.Live()?.ChangeCustomersDemandStatusOnSeat(true);
    }

    public void ItemChoiceButtClick() => Max5ItemIdx = 0;

    public void UpdateMax5ItemIdx()
    {
        if (Max5ItemIdx == 0 || Clock.Now < CheckMax5Time)
            return;
        CheckMax5Time += DelayItemChange;
        Max5ItemIdx++;
    }
}
