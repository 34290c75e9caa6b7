namespace Tobrellan.Game;

/// <summary>A kitchen in which every cup has a coffee machine of its own. It pours as soon as the cup stands there.</summary>
public abstract class CupCoffeeKitchen : ListKitchen
{
    const int coffee = 12;

    CupCoffeeManager[] machines = [];

    protected T[] SetUpCoffee<T>() where T : CupCoffeeManager
    {
        T[] found = [.. Places(Drinks!).Select(cup => cup.Get<T>()!)];
        foreach (var machine in found)
            machine.SetUp(NewRun(Drinks!.device, StopPouring));
        machines = found;
        return found;
    }

    protected override bool Squashes(Spot to, int food) => food != coffee || !machines[to.Index].IsFirst;

    protected override void Laid(Spot to, int food)
    {
        if (food == coffee)
            machines[to.Index].PlayPourCoffeeInTurnAni();
    }

    void StopPouring()
    {
        if (!Array.Exists(machines, machine => machine.Working))
            VoiceManager.PlayPourWater(false);
    }
}
