namespace Tobrellan.Game;

/// <summary>A tub of ice cream: one scoop at a time. The cook-time booster fills it at once.</summary>
public class RedSquareIceCreamResICSprCtrl : MovingPart
{
    const float digging = 0.3f;   // seconds

    public bool isWorkingDone = true;   // the scoop is free

    Stock? scoops;   // none while the tub is not bought

    public int RemainCount => scoops?.Count ?? 0;
    public int MaxCount => scoops?.Capacity ?? 0;
    public bool IceCreamBoxIsEmpty() => RemainCount == 0;

    public void SetUp(Stock stock)
    {
        scoops = stock;
        stock.Fill();
        PropManager.IsUsingProp_CookTime += AddAllIceCream;
    }

    public override void OnDestroy() => PropManager.IsUsingProp_CookTime -= AddAllIceCream;

    public void AddAllIceCream() => scoops?.Fill();

    /// <summary>A scoop has left. Answers whether it was the last one.</summary>
    public bool DigIceCreamInBox()
    {
        Run(Dig());
        return IceCreamBoxIsEmpty();
    }

    IEnumerator<Wait> Dig()
    {
        isWorkingDone = false;
        Motion?.Play("dig");
        yield return Wait.Seconds(digging);
        isWorkingDone = true;
    }
}
