/*
 * Leads a pizza from the pan to the guest. MakeFreshPizza lays ingredients in a pan,
 * PutFreshPizzaIntoOven moves a valid recipe to a peel and starts its oven control, and that
 * control calls PizzaCookPlateCookDone when baking ends. TapOven then serves from the peel. Pans,
 * mouths and peels are rows of places, where a mouth, its peel and its control share an index.
 * Ready has to register the batches and set up the ovens before any of this.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Pizzas are put together raw, and bake as fast as the wood fire lets them. Ham and cakes come in batches.</summary>
public abstract partial class PizzaKitchen : BatchKitchen
{
    public enum EItalyPizzaDeviceType
    {
        PDT_PizzaFreshPlate = 1,
        PDT_PizzaCookPlate,
        PDT_CakeMachine,
        PDT_HamMeat,
        PDT_HamMeatPlate,
        PDT_DrinkMachine,
        PDT_FireWood,
    }

    /// <summary>
    /// These are food numbers; ham and cake also serve as the keys of their batches.
    /// </summary>
    const int dough = 1, ham = 7, cake = 10;
    const int fireIsOut = 1207;   // a hint

    public SceneObject[] PizzaIngredientSlots = [];
    public DmProductContainer[] FreshPizzaPans = [];
    public DmProductContainer[] CookPizzaPlates = [];
    public PizzaCookedPlateCtrl[] CookPizzaCtrls = [];
    public SceneObject[] HamMeatPlates = [];
    public SceneObject[] DrinkCups = [];
    public SceneObject[] CakePlates = [];
    public SceneObject FireWood = null!;
    public SceneObject? CakeMachine;

    /// <summary>
    /// Rows are found by field name, so these fields can't be renamed without the row names
    /// changing too.
    /// </summary>
    PlaceRow Pans => Row(nameof(FreshPizzaPans));
    PlaceRow Mouths => Row(nameof(CookPizzaCtrls));
    PlaceRow Peels => Row(nameof(CookPizzaPlates));

    public void MakeFoodFromIngredientID(int ID) => Do(ETouchObjectType.ETObjIngredientPlate, ID);
    public void PassFood2Customer(ETouchObjectType TObjType, int ID) => Do(TObjType, ID);
    public void DeletedProduct(ETouchObjectType TObjType, int ID) => Do(TObjType, ID, twice: true);
    public bool CheckItemCanUse(int itemId) => CheckDeviceIngredientItemCanUse(false, itemId, out _);

    protected override void Ready()
    {
        AddBatch(ham, (int)EItalyPizzaDeviceType.PDT_HamMeat);
        AddBatch(cake, (int)EItalyPizzaDeviceType.PDT_CakeMachine);
        foreach (var mouth in Walk(Mouths))
            SetUpOven(mouth);
    }

    void SetUpOven(Spot mouth)
    {
        const int wood = (int)EItalyPizzaDeviceType.PDT_FireWood;
        var oven = CookPizzaCtrls[mouth.Index];
        // The assignment inside the call stores the device number and passes it on, and the next
        // lines rely on it.
        var baking = NewRun(oven.DeviceID = Mouths.device, oven.CookPizzaDone);
        baking.BurnTime = BurnSeconds(oven.DeviceID);
        (oven.RestGameLogicManager, oven.ThisContainer, oven.TutorialPosGo, oven.FireOutHint) = (this, CookPizzaPlates[mouth.Index], FireWood, File.OwnHint(fireIsOut));
        // The working time of the wood is how long a full fire lasts, not how long a pizza bakes.
        oven.SetCoolDownTime(WorkSeconds(wood));
        // Comes last because SetUp reads the position of ThisContainer, which is assigned above.
        oven.SetUp(baking, ClockOf(At(mouth), Mouths.look, oven.DeviceID)!);
    }

    // Raw pizzas

    public void MakeFreshPizza(int ID)
    {
        PlayTapAnimation(SlotFor(ID)!);
        if (Landing(Pans, ID) is { IsNone: false } pan)
            LayFresh(ID, pan);
    }

    /// <summary>An empty pan gets its dough. What is no recipe, or finds no free peel, stays where it is.</summary>
    public void PutFreshPizzaIntoOven(int ID)
    {
        // IDs count from 1 and places from 0, so ID 1 is FreshPizzaPans[0].
        var pan = FreshPizzaPans[ID - 1];
        if (pan.IsEmpty())
        {
            LayFresh(dough, new(Pans, ID - 1));
            return;
        }
        // Without a mouth, or with a mix that the transfer refuses, nothing has been heard or
        // moved yet and the pan is left alone.
        if (Landing(Mouths, dough) is not { IsNone: false } mouth || !PutPreFreshContainToTargetFreshContain(pan, CookPizzaPlates[mouth.Index]))
            return;
        VoiceManager.PlayPutBreadSound(true);
        Arrange(CookPizzaPlates[mouth.Index]);
        // Baking starts after the transfer and the arranging, so the peel slides in with the pizza
        // already on it.
        CookPizzaCtrls[mouth.Index].PizzaCookBegin(CookPizzaPlates[mouth.Index].Object);
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // Pans hold raw ingredients, whose record has to be cleared here before the pan can count
        // as empty again.
        if (from.Row == Pans)
            Food(from)!.ResetFreshProductInfo(true);
    }

    // The oven

    public void AddWoodIntoCookPizzaOven()
    {
        Sound("log");
        // Each mouth keeps its own temperature, so one log has to refill them all.
        foreach (var mouth in Walk(Mouths))
            CookPizzaCtrls[mouth.Index].AddFireWood();
        MotionOf(FireWood)?.Play("throw");
        PlayElasticAnimation(FireWood);
    }

    /// <summary>A tap on a peel, or on the mouth of the oven that it slides into.</summary>
    public void TapOven(int ID)
    {
        // The dish is served from the peel even if the mouth was tapped, because the container
        // belongs to the peel.
        if (CookPizzaCtrls[ID - 1].CookPlateOnSingelClick(true))
            Serve(new(Peels, ID - 1));
    }

    /// <summary>
    /// Asking with false moves nothing. A peel allows it for a waiting pizza, or a burnt one
    /// already pulled out; a pizza still baking or burning can't be thrown away.
    /// </summary>
    protected override bool MayThrow(Spot from) => from.Row != Peels || CookPizzaCtrls[from.Index].CookPlateOnSingelClick(false);

    public void PizzaCookPlateCookDone(DmProductContainer cookcontainer)
    {
        // Source and target are the same container, so the pizza is turned from raw to finished
        // where it lies.
        CookFreshProductToRealProduct(cookcontainer, cookcontainer);
        Arrange(cookcontainer);
    }

    // Ham and cakes

    public void MakeHamMeatIntoPlates()
    {
        // The countdown runs only if TapBatch accepts the tap.
        if (TapBatch(ham))
            Run(MakeHamMeatCountDown());
    }

    public void MakeCakeUseCakeMachine()
    {
        if (TapBatch(cake))
            Run(DessertCountDown());
    }

    public IEnumerator<Wait> MakeHamMeatCountDown() => Batch(ham);
    public IEnumerator<Wait> DessertCountDown() => Batch(cake);
}
