using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The saloons: biscuits out of their jars; steaks, with sides that bake behind an iron door; a kettle of beans for all bowls; root beer.</summary>
public abstract class WestKitchen : SlotKitchen
{
    const int wholeJar = 10;   // more than any holds

    public WestworldBiscuitsMachineManager[] biscuitsMachineManagers = [];
    public WestworldSteakOvenManager[] steakOvenManagers = [];

    WestworldSteakOvenManager? OvenAt(Spot spot) => At(spot).Get<WestworldSteakOvenManager>();

    protected override void Ready()
    {
        foreach (var jar in Walk(Row(nameof(biscuitsMachineManagers))))
            At(jar).Get<WestworldBiscuitsMachineManager>()!.Biscuits = StockAt(jar);
    }

    // Biscuits

    /// <summary>Only an empty jar is filled again.</summary>
    public void BiscuitsSlotOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        var jar = biscuitsMachineManagers[touchData.annexParam - 1];
        if (!jar.IsEmpty())
            return;
        jar.AddProduct(wholeJar);
        PlayElasticAnimation(jar.Object);
    }

    public void BiscuitsMachineOnClick(DmTouchData touchData)
    {
        Answer(touchData);
        var jar = biscuitsMachineManagers[touchData.annexParam - 1];
        if (!jar.IsEmpty() && Lay(touchData.annexParam, File.PlatesOf(1)!) > 0)
            jar.ReduceProduct(1);
    }

    // Steaks and their sides

    /// <summary>A fire hands on its steak. A hot oven is opened by one tap; each one after that takes a side out.</summary>
    public void SteakMachineOnClick(DmTouchData touchData)
    {
        var spot = Find(touchData);
        if (OvenAt(spot) is not { } oven)
        {
            Send(spot);
            return;
        }
        if (oven.IsDone() && !oven.GetOvenLidState())
        {
            oven.OpenOvenLid();
            return;
        }
        if (oven.IsEmpty() || Lay(spot.Row.FoodOf(spot.Index), File.PlatesOf(2)!) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        oven.ReduceProduct(1);
    }

    protected override bool Takes(Spot to, int food) =>
        OvenAt(to)?.IsEmpty() != false && At(to).Get<WestworldBiscuitsMachineManager>()?.IsEmpty() != false;

    // Beans

    public void BeanMachineOnClick(DmTouchData touchData) => Send(Find(touchData));

    // What can be seen

    public override List<int> SeenIn(Spot spot) => OvenAt(spot) is { } oven && !oven.IsEmpty() ? [spot.Row.FoodOf(spot.Index)] : base.SeenIn(spot);

    public override bool LooksReady(Spot spot) => OvenAt(spot) is { } oven ? !oven.IsEmpty() : base.LooksReady(spot);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        foreach (var oven in steakOvenManagers)
            if (oven.Object.Shown && oven.IsDone() && !oven.GetOvenLidState())
                yield return new(oven.Object, IsUrgent: true);
    }
}
