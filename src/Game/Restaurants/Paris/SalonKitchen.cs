using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The grand salon and its heirs: a pot fills the salad bowl, which tosses for all plates; meat lies on a bed; apples wait in their pot;
/// cheese is scored by itself and baked for all plates.
/// </summary>
public abstract class SalonKitchen : EarlyKitchen
{
    const int duckSalad = 1, meat = 5, cheese = 10, crust = 13;
    const int pans = 6;   // a device: how many stand on the stove
    const int bedFirst = 2006;   // a hint

    public SimpleProductManager duckSaladPot = null!;
    public SaladTosser duckSaladMaker = null!;
    public MultipleNumContainerCtrl applePotCtrl = null!;
    public SimpleProductManager? cheeseMaker;
    public DmProductContainer cheeseMachine = null!;

    PlaceRow Stove => Row("2.pans");
    PlaceRow CheeseOven => Row("3.pans");

    protected override int Count(PlaceRow row, int level) => base.Count(row, row == Stove ? Level(pans) : level);

    protected override void Ready()
    {
        cheeseMachine = Food(new Spot(CheeseOven, 0))!;
        cheeseMaker = SlotFor(Food(cheese))?.Get<SimpleProductManager>();
        cheeseMaker?.SetAutoWorkCallBack(ScoreCheese);
        duckSaladPot.SetChangeIdleConditionCallBack(duckSaladMaker.IsEmpty);
        duckSaladPot.SetAutoWorkCallBack(MakeDuckSaladPotWork);
    }

    // Duck salad

    public void MakeDuckSaladPotWork() => duckSaladPot.AddSlotToTarget(FillBowl);

    void FillBowl()
    {
        if (!duckSaladMaker.IsEmpty())
            return;
        duckSaladMaker.AddSlot();
        PlayElasticAnimation(duckSaladMaker.Object);
        MakeDuckSaladPotWork();
    }

    /// <summary>A batch that found the bowl full waits to be asked for.</summary>
    public void DuckSaladPotOnClick()
    {
        if (!duckSaladPot.IsDone() || !duckSaladMaker.IsEmpty())
            return;
        VoiceManager.PlayPutBreadSound(true);
        duckSaladPot.RestState();
        FillBowl();
    }

    public void StartDuckSaladMaker() => duckSaladMaker.AddSlotToTarget(() =>
    {
        Note(duckSaladMaker.Object);
        VoiceManager.PlayPutBreadSound(true);
        Lay(Food(duckSalad), Row("1.plates"), Fill.All);
    });

    // Meat needs a bed to lie on.
    protected override void Refused(Spot from, int food)
    {
        if (from.Row == Stove && food == Food(meat) && Walk(Row("2.plates")).Any(plate => Food(plate)!.IsEmpty()))
            Hint(bedFirst, At(from));
    }

    public void ApplePotOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Cheese

    void ScoreCheese() => cheeseMaker!.AddSlotToTarget(AddCheeseSlotToDevicContainer);

    void AddCheeseSlotToDevicContainer()
    {
        Note(cheeseMaker!.Object);
        VoiceManager.PlayPutBreadSound(true);
        Lay([Food(cheese), Food(crust)], CheeseOven);
        ScoreCheese();
    }

    public void CheesePotOnClick()
    {
        if (cheeseMaker?.IsDone() == true && cheeseMachine.IsEmpty())
            cheeseMaker.GiveSlotToTarget();
    }

    public void AddCheeseSlotToContainer(DmTouchData touchData) => Send(Find(touchData));

    // What the bot sees

    public override List<int> SeenIn(Spot spot) =>
        spot.Row.name == nameof(duckSaladMaker) ? (duckSaladMaker.IsEmpty() ? [] : [Food(duckSalad)]) : base.SeenIn(spot);

    public override bool LooksReady(Spot spot) => spot.Row.name == nameof(duckSaladMaker) ? duckSaladMaker.IsLoaded : base.LooksReady(spot);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (duckSaladPot.IsDone() && duckSaladPot.IsActive && duckSaladMaker.IsEmpty())
            yield return new(duckSaladPot.Object);
    }
}
