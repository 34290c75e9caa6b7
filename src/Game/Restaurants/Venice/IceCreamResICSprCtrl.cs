namespace Tobrellan.Game;

/// <summary>A tub of one flavour. It stays full as long as the cook-time booster works.</summary>
public class IceCreamResICSprCtrl : Component
{
    public Stock Scoops = new([]);

    public int MaxCount => Scoops.Capacity;
    public int RemainCount => Scoops.Count;

    public bool IceCreamBoxIsEmpty() => Scoops.IsEmpty;
    public void AddAllIceCream() => Scoops.Fill();

    public override void OnFrame()
    {
        if (PropManager.IsUseCutDownCookTime && RemainCount < MaxCount)
            AddAllIceCream();
    }
}
