using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The cake shops of the event maps: three ovens bake a shape each; cream and chocolate go where the least patient guest wants them;
/// a roll is cut on its board and fills all plates.
/// </summary>
public abstract class CakeShopKitchen : SlotKitchen
{
    const int firstShape = 2, firstCream = 5, firstChocolate = 8, roll = 15, rollGarnish = 16;
    const int cakes = 1;   // line
    const float cutting = 1, spreading = 1.3f;   // seconds

    static readonly string[] shapes = ["circular", "hearts", "square"];

    public UniCakeMachine[] CakeMacines = [];
    public bool[] creamState = [];   // of each cake plate, while it is being iced
    public SceneObject SwissSPAnim = null!;   // the cutting board

    TimedRun cut = null!;

    public bool isCuttingSwiss => cut.Now != TimedRun.State.Idle;

    PlaceRow Cakes => Row("1.plates");
    PlaceRow Rolls => Row("3.plates");
    IEnumerable<Spot> Ovens => File.Rows.Where(row => row.name == "1.pans").SelectMany(Walk);

    static bool IsShape(int food) => food is >= firstShape and < firstCream;
    static bool IsCream(int food) => food is >= firstCream and < firstChocolate;

    UniCakeMachine MachineOf(Spot oven) => At(oven).Get<UniCakeMachine>()!;
    SceneObject Roll => SwissSPAnim.Child("Held")!;

    // Set-up

    protected override void Ready()
    {
        foreach (var oven in Ovens)
            MachineOf(oven).SetUp(oven.Row.starts, MotionOf(At(oven)), () => Lay(oven.Row.starts, oven));
        CakeMacines = [.. Ovens.Select(MachineOf)];
        creamState = new bool[Cakes.Points.Length];
        cut = new() { StepTime = cutting, IdleWhenDone = true, IgnoresProp = true, Finished = ServeRoll };
        MotionOf(SwissSPAnim)?.Runs.Add(cut);
    }

    // Cakes

    /// <summary>The moulds: the first free oven bakes its shape.</summary>
    public void AddSlotToCakeMould(DmTouchData touchData)
    {
        Answer(touchData);
        foreach (var oven in Ovens.ToList())
        {
            if (!MachineOf(oven).IsEmpty() || !Food(oven)!.IsEmpty())
                continue;
            MachineOf(oven).StartWork();
            return;
        }
    }

    /// <summary>The first tap on a baked cake draws out its tray, the next one sets it on a plate.</summary>
    public void CakeDeviceOnClick(DmTouchData touchData)
    {
        var oven = Find(touchData);
        var (machine, pan) = (MachineOf(oven), Food(oven)!);
        if (machine.IsDone())
        {
            if (Lay(machine.CookSlotID, Cakes) == 0)
                return;
            VoiceManager.PlayPutBreadSound(true);
            machine.DestroyCurrentProduct();
        }
        else if (machine.IsEmpty() && pan.IsEmpty())
        {
            machine.StartWork();
        }
        else if (machine.IsEmpty() && !pan.Working && !pan.ProductIsBurned())
        {
            machine.AddCake();
            pan.DestroyCurrentProduct(false);
        }
    }

    /// <summary>Cream or chocolate.</summary>
    public void AddIngredientToCake(DmTouchData touchData)
    {
        Answer(touchData);
        var food = touchData.annexParam;
        if (WantedPlate(food) is not { IsNone: false } plate)
            plate = Landing(Cakes, food);
        if (plate.IsNone || !Lay(food, plate))
            return;
        VoiceManager.PlayPutBreadSound(true);
        if (IsCream(food))
            PlayCreamAnimation(plate, food);
    }

    // Where it becomes what the least patient of those guests ordered who want this.
    Spot WantedPlate(int food)
    {
        if (CusManager.GetProductIDPlayerTouchBySatisfaction(FoodId(food), cakes) is not (> 0 and var dish))
            return Spot.None;
        var wanted = KitchenFile.FoodsOf(dish);
        return Walk(Cakes).FirstOrDefault(plate => Lying(plate) is { Count: > 0 } lying && lying.TrueForAll(wanted.Contains) && LooksFree(plate, food), Spot.None);
    }

    void PlayCreamAnimation(Spot plate, int cream)
    {
        if (At(plate).Child("Icing")?.Get<DishClip>() is not { } icing || Food(plate)!.IngredientGroup.Live() is not { } cake)
            return;
        creamState[plate.Index] = true;
        List<DmProduct> foods = [];
        cake.Object.AllBelow(foods);
        var coat = foods.Find(food => food.IngredientGameID == cream)?.Get<SceneSprite>();
        coat?.Alpha = 0;
        coat?.FadeTo(1, spreading);
        icing.Object.Child("Bag")!.Get<SceneSprite>()!.Sprite = File.Looks.Picture("piping-bag-" + File.LookOf(cream));
        icing.Play(shapes[Lying(plate).Find(IsShape) - firstShape] + "_work", () => creamState[plate.Index] = false);
    }

    protected override bool Takes(Spot to, int food) => to.Row != Cakes || !creamState[to.Index];

    protected override bool MayThrow(Spot from) => from.Row != Cakes || !creamState[from.Index];

    public override void ContainerTouch(DmTouchData touchData)
    {
        if (Find(touchData) is var plate && plate.Row == Cakes && creamState[plate.Index])
            return;
        base.ContainerTouch(touchData);
    }

    // Cream puffs

    public void PuffsDeviceOnClick(DmTouchData touchData) => Send(Find(touchData));

    // Swiss roll

    /// <summary>Lays the baked roll on the board.</summary>
    public void SwissRollDeviceOnClick(DmTouchData touchData)
    {
        var oven = Find(touchData);
        if (Roll.Shown || Food(oven) is not { Working: false } pan || pan.IsEmpty() || pan.ProductIsBurned())
            return;
        VoiceManager.PlayPutBreadSound(true);
        pan.DestroyCurrentProduct(false);
        Roll.Shown = true;
        PlayElasticAnimation(SwissSPAnim);
    }

    public void CutSwissRoll()
    {
        if (isCuttingSwiss || !Roll.Shown || !HasRoom(Rolls, roll))
            return;
        Sound("slicing");
        Run(cut.Go());
    }

    void ServeRoll()
    {
        if (Lay([roll, rollGarnish], Rolls, Fill.All) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        Roll.Shown = false;
    }

    // What the bot sees

    bool IsBoard(Spot spot) => At(spot) == SwissSPAnim;

    bool IsCakeOven(Spot spot) => spot.Row.name == "1.pans";

    // A roll always comes with its garnish.
    public override List<int> SeenIn(Spot spot) =>
        IsCakeOven(spot) && !MachineOf(spot).IsEmpty() ? [spot.Row.starts]
        : base.SeenIn(spot) is [roll] && spot.Row != Rolls ? [roll, rollGarnish]
        : base.SeenIn(spot);

    public override bool LooksReady(Spot spot) =>
        IsBoard(spot) ? Roll.Shown && !isCuttingSwiss
        : IsCakeOven(spot) ? MachineOf(spot).IsDone()
        : base.LooksReady(spot) && (spot.Row != Cakes || !creamState[spot.Index]);

    // The trays of baked cakes.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        foreach (var oven in Ovens)
            if (MachineOf(oven).IsEmpty() && base.LooksReady(oven))
                yield return new(At(oven));
    }
}
