/*
 * Runs a kitchen where each bowl shares its index with a cheese pot, and puddings are lit by a
 * match. Cheese and wood go to the first pot that accepts them; a tap on a bowl adds cheese from
 * its finished pot and serves it, and Emptied then resets that pot. ClickMatch starts
 * waitIgnition, which uses matchTag and ignited to hold off a second match, the throwing away of
 * puddings and the bot until the flame has caught.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Fondue pots stand over wood fires; one steamer fills all plates with rice, another with puddings, which a match sets alight.</summary>
public class UniSnowBarGameLogicManager : ListKitchen
{
    const int cheese = 1, flame = 10;
    const float burning = 1.5f, catching = 0.8f;   // seconds: of the match, of the pudding

    static readonly Vector3 overPudding = new(-0.5f, 0.8f, 0);

    readonly HashSet<Spot> ignited = [];   // flames are coming up there

    public CheeseHotpotCtr[] CheeseHotpotCtr = [];   // of each bowl
    public SceneObject WoodPile = null!;

    /// <summary>The match is in use.</summary>
    public bool matchTag;

    PlaceRow Bowls => Row("1.plates");
    PlaceRow Puddings => Row("3.plates");
    SceneObject MatchBox => At(File.SlotOf(flame)!.Value);

    protected override void Ready()
    {
        foreach (var pot in CheeseHotpotCtr)
        {
            pot.Face = ClockOf(pot.Object, "fire-place", pot.deviceId);
            pot.TutorialPosGo = WoodPile;
        }
    }

    // Cheese

    /// <summary>The first free pot gets cheese. Without a fire it only grows cold.</summary>
    public void ClickCheeseSlot(DmTouchData touchData)
    {
        Answer(touchData);
        foreach (var pot in CheeseHotpotCtr)
            if (pot.Object.Shown && pot.addProduct())
                break;
    }

    /// <summary>Wood for the first pot without a fire.</summary>
    public void ClickOven(DmTouchData touchData)
    {
        Answer(touchData);
        // Array.Exists stops at the first pot that accepts, so one tap feeds one fire, and the
        // sound plays only if a pot took the wood.
        if (Array.Exists(CheeseHotpotCtr, pot => pot.Object.Shown && pot.addOven()))
            Sound("fire");
    }

    /// <summary>The cheese joins what lies in the bowl only when it is served.</summary>
    public void ClickBowl(DmTouchData touchData)
    {
        var bowl = Find(touchData);
        PlayElasticAnimation(At(bowl));
        PlayElasticAnimation(PotOf(bowl).machineAni.Object);
        if (!PotOf(bowl).CheckIsWorkDone())
            return;
        // Serve follows in either case, so a bowl that cannot take cheese is still offered as it
        // is.
        if (CouldAddSlot(bowl.Row.Line, cheese, Food(bowl)!))
            MakeRestaurantProduct(At(bowl), cheese, true, false, false, false);
        Serve(bowl);
    }

    CheeseHotpotCtr PotOf(Spot bowl) => CheeseHotpotCtr[bowl.Index];

    /// <summary>
    /// A bowl accepts food only once its pot holds cheese, in any state, even frozen.
    /// </summary>
    protected override bool Takes(Spot to, int food) => to.Row != Bowls || !PotOf(to).CheckIsFree();

    protected override bool MayThrow(Spot from) => from.Row == Bowls ? !PotOf(from).CheckIsWork() : from.Row != Puddings || !matchTag;

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // How the bowl was emptied does not matter: cheese and fire both go, so the next cheese
        // needs new wood.
        if (from.Row == Bowls)
            PotOf(from).reSet();
    }

    // Steamers

    public void ClickRiceSteamer(DmTouchData touchData) => Send(Find(touchData));
    public void ClickPuddingSteamer(DmTouchData touchData) => Send(Find(touchData));

    public override bool CheckIsNotNeedElastic(int ingredientGourp, int slotId) => (ingredientGourp, slotId) is (2, 5) or (3, 9);

    // The match

    public void ClickMatch(DmTouchData touchData)
    {
        Answer(touchData);
        if (!matchTag && Landing(Puddings, flame) is { IsNone: false } pudding)
            Run(waitIgnition(pudding));
    }

    IEnumerator<Wait> waitIgnition(Spot pudding)
    {
        // The ingredient group is kept as the pudding's identity: if another pudding takes the
        // place while the match burns, the reference comparisons below fail and it gets no flame.
        var (dish, box, fire) = (Food(pudding)!.GetIngredientGroup(), MatchBox, At(pudding).Child("Ignition")!);
        // Set before the first wait, so a second tap cannot start another match.
        matchTag = true;
        ignited.Add(pudding);
        Sound("match");
        var match = box.Child("Match")!;
        match.Shown = true;
        for (var passed = 0f; passed < burning; passed += Running())
        {
            // The match stays at its box for the first half: at 0.75 s this is 0, at 1.125 s it is
            // 0.5, and close to 1.5 s it nears the pudding.
            var way = Math.Clamp((passed / burning * 2) - 1, 0, 1);   // first it is struck
            match.Position = Vector3.Lerp(box.Position, At(pudding).Position + overPudding, way) with { Z = match.Position.Z };
            yield return Wait.Frame;
        }
        match.Shown = false;

        fire.Shown = ReferenceEquals(Food(pudding)!.GetIngredientGroup(), dish);
        for (var passed = 0f; passed < catching; passed += Running())
        {
            fire.LocalScale = new(Math.Min(1, passed / catching));
            yield return Wait.Frame;
        }
        (matchTag, fire.Shown) = (false, false);
        ignited.Remove(pudding);
        if (ReferenceEquals(Food(pudding)!.GetIngredientGroup(), dish))   // a guest may have it already
            MakeRestaurantProduct(At(pudding), flame, true, false, false, false);
    }

    /// <summary>
    /// While the level is not running no time is added, so match and flame stand still instead of
    /// running out.
    /// </summary>
    static float Running() => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? Clock.Delta : 0;

    // What the bot sees

    public override List<int> SeenIn(Spot spot) => spot.Row == Bowls && !PotOf(spot).CheckIsFree() ? [cheese, .. base.SeenIn(spot).Where(food => food != cheese)] : base.SeenIn(spot);

    public override bool LooksReady(Spot spot) =>
        spot.Row == Bowls ? PotOf(spot).CheckIsWorkDone()
        : spot.Row.Kind == PlaceKind.slot && At(spot) == MatchBox ? !matchTag
        : base.LooksReady(spot) && !ignited.Contains(spot);

    /// <summary>
    /// Cheese goes into the pot, not the bowl, so the pot alone decides whether there is room.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) => spot.Row == Bowls && food == cheese ? PotOf(spot).CheckIsFree() : base.LooksFree(spot, food);

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (Array.Exists(CheeseHotpotCtr, pot => pot.Object.Shown && pot.CheckIsFZ()))
            yield return new(WoodPile);
    }
}
