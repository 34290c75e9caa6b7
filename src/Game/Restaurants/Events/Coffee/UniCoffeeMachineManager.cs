namespace Tobrellan.Game;

/// <summary>A machine that holds one portion of a drink, and brews the next as soon as that is taken.</summary>
public class UniCoffeeMachineManager : Component
{
    Stock pot = null!;

    public bool isHaveCoffee => !pot.IsEmpty;

    public void SetUp(Stock stock) => pot = stock;

    public bool IsEmpty() => pot.IsEmpty;

    public void SetMachineComplete() => pot.Fill();
}
