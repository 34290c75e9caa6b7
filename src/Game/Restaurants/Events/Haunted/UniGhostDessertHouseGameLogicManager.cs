using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The ghost dessert house: corn pops into the one bucket, and biscuits from three dishes are stuck into it;
/// the brew is rolled in its keg before it is poured.
/// </summary>
public class UniGhostDessertHouseGameLogicManager : ListKitchen
{
    const int biscuit = 3, firstSundae = 12;
    const float rolling = 1.34f;   // seconds

    public SceneObject popcornAni = null!;
    public SceneObject drinkMachineRollingAni = null!;
    public SceneObject[] cookieList = [];   // the dishes

    TimedRun popping = null!;
    int kind;   // of popcorn, in the works
    int rolls;   // for one cup each

    /// <summary>The corn is popping.</summary>
    public bool aniTag => popping.Now != TimedRun.State.Idle;

    Spot Bucket => new(Row("1.plates"), 0);
    PlaceRow Dishes => Row(nameof(cookieList));
    PlaceRow Cups => Row("4.cups");

    // Set-up

    protected override void Ready()
    {
        popping = NewRun(Row(nameof(popcornAni)).device, () => Lay(kind, Bucket));
        MotionOf(drinkMachineRollingAni)?.Tells = () => rolls > 0 ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;
    }

    // Popcorn

    public void ClickPopcornSlot(DmTouchData touchData)
    {
        Answer(touchData);
        if (aniTag || !Food(Bucket)!.IsEmpty())
            return;
        kind = touchData.annexParam;
        Sound("popping");
        MotionOf(popcornAni)!.Object.Child("Corn")!.Get<SceneSprite>()!.Sprite = File.Looks.Picture("popping-" + File.LookOf(kind));
        Run(popping.Go());
    }

    /// <summary>Starts a batch of biscuits, or fills every empty dish with it.</summary>
    public void ClickCookieOven(DmTouchData touchData)
    {
        var oven = Find(touchData);
        if (Food(oven)!.IsEmpty())
        {
            Lay(biscuit, oven);
            return;
        }
        var empty = Walk(Dishes).Where(dish => StockAt(dish).IsEmpty).ToList();
        if (!LooksReady(oven) || empty.Count == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        Food(oven)!.DestroyCurrentProduct(false);
        foreach (var dish in empty)
        {
            StockAt(dish).Fill();
            PlayElasticAnimation(At(dish));
        }
    }

    public void ClickCookiePlat(DmTouchData touchData)
    {
        Answer(touchData);
        Send(Find(touchData));
    }

    // Pies and sundaes

    public void ClickPumpkinPieOven(DmTouchData touchData) => Send(Find(touchData));

    protected override void Laid(Spot to, int food)
    {
        if (food >= firstSundae && File.Rows.Find(row => row.gives == food) is { } churn)
            MotionOf(Places(churn)[0])?.Play("pour");
    }

    // The brew

    /// <summary>The keg is not rolled while a cup is being filled from it.</summary>
    public bool CheckDrinkCanRolling() => !Walk(Cups).Any(cup => Food(cup)!.Working);

    public override void DrinkMachineAutoWork() => Roll(base.DrinkMachineAutoWork);

    protected override void Refill(Spot cup)
    {
        if (cup.Row == Cups && CheckDrinkCanRolling())
            Roll(() => base.Refill(cup));
        else
            base.Refill(cup);
    }

    void Roll(System.Action pour)
    {
        if (PropManager.IsUseCutDownCookTime || !Has(new(Cups, 0)))
        {
            pour();
            return;
        }
        rolls++;
        var roll = new TimedRun
        {
            StepTime = rolling,
            IdleWhenDone = true,
            Finished = () =>
            {
                rolls--;
                pour();
            },
        };
        Run(roll.Go());
    }

    // What the bot sees

    public override List<int> SeenIn(Spot spot) => spot == Bucket && aniTag ? [kind] : base.SeenIn(spot);

    // A batch is worth its tap for any empty dish.
    public override bool LooksFree(Spot spot, int food) =>
        spot.Row == Dishes ? StockAt(spot).IsEmpty : base.LooksFree(spot, food) && (spot != Bucket || !aniTag);
}
