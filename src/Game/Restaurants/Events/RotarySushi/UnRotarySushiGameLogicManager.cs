using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;
using Tobrellan.Game.Item;

namespace Tobrellan.Game;

/// <summary>Sushi, noodle soup and steamed egg ride past the guests on a belt; who wants a dish takes it. Nothing is served by a tap.</summary>
public class UnRotarySushiGameLogicManager : ListKitchen
{
    const int takesFromBelt = 4091;   // step of a lesson
    const float flight = 0.3f, cupRefill = 0.3f, arc = 0.8f;   // seconds; units
    const float seatStart = -0.5f;   // before the middle of a guest
    const float onBelt = 0.66f;   // size of the ware
    const int beltOrder = 18;
    const ESnackDeviceType noFire = (ESnackDeviceType)99999;

    readonly HashSet<Spot> flying = [];   // their dishes are on the way to the belt

    public RotaryCtr rotaryCtr = null!;   // for what the cook sends
    public RotaryCtr mainRotaryCtr = null!;   // for what goes past the guests
    public ContainerGroupCtr containerGroupCtr = null!;
    public ContainerGroupCtr waitingAeraContainerGroupCtr = null!;

    PlaceRow Carriers => Row("Carriers");

    // Set-up

    protected override void Ready()
    {
        rotaryCtr.containerList = mainRotaryCtr.containerList = [.. Enumerable.Range(1, Lines).Select(line => File.Rows.Find(row => row.Line == line && row.Kind is PlaceKind.plate or PlaceKind.cup)).OfType<PlaceRow>().Select(NewHolder)];
        containerGroupCtr.rotaryCtr = waitingAeraContainerGroupCtr.mainRotaryCtr = mainRotaryCtr;
        waitingAeraContainerGroupCtr.rotaryCtr = rotaryCtr;
        containerGroupCtr.SetUp(Places(Carriers));
        waitingAeraContainerGroupCtr.SetUp(Places(Row("WaitingCarriers")));
        float[] seats = [.. Seats.Select(seat => seat.Position.X + seatStart)];
        foreach (var carrier in Places(Carriers))
            carrier.Add<RotaryAfterCtr>().SetUp(this, [.. seats, (2 * seats[^1]) - seats[^2]]);
    }

    // The ware of a line as it rides: a plate that holds what it is given, and cooks nothing.
    SceneObject NewHolder(PlaceRow plates)
    {
        var plate = Places(plates)[0];
        var holder = new SceneObject("Holder", Object) { Shown = false, LocalScale = new(plate.LocalScale.X * onBelt, plate.LocalScale.Y * onBelt, 1) };
        var ground = holder.Add<SceneSprite>();
        (ground.Layer, ground.Order) = (plate.Get<SceneSprite>()!.Layer, beltOrder);
        if (plates.Kind == PlaceKind.plate && BodyOf(plate, Level(plates.device)) is { } ware)
            ware.Copy(holder).Shown = true;
        var place = holder.Add<DmProductContainer>();
        (place.DeviceType, place.IsProduct) = (noFire, true);
        return holder;
    }

    // Pots

    public void ClickSteamRicePot(DmTouchData touchData) => Send(Find(touchData));
    public void ClickRicePlat(DmTouchData touchData) => Send(Find(touchData));
    public void ClickLamianPot(DmTouchData touchData) => Send(Find(touchData));
    public void ClickSteamEggPot(DmTouchData touchData) => Send(Find(touchData));

    // Onto the belt

    bool IsFull => containerGroupCtr.GetRotaryFullNumber() + waitingAeraContainerGroupCtr.GetRotaryFullNumber() + flying.Count >= containerGroupCtr.containerList.Length;

    public void PassFood2Belt(DmTouchData touchData) => StartFly(Find(touchData));

    /// <summary>The button beside the sushi plate.</summary>
    public void ClickBell(DmTouchData touchData)
    {
        Answer(touchData);
        StartFly(new(Row("1.plates"), 0));
    }

    /// <summary>Whichever cup is tapped, the first that is ready goes.</summary>
    public void PassDrink2Belt(DmTouchData touchData) => StartFly(Walk(Find(touchData).Row).FirstOrDefault(LooksReady, Spot.None));

    void StartFly(Spot from)
    {
        if (!from.IsNone && LooksReady(from) && RotaryCtr.GetContainerDishList(Food(from)!) is { Count: > 0 } foods)
            Run(waitFly(from, foods));
    }

    IEnumerator<Wait> waitFly(Spot from, List<int> foods)
    {
        flying.Add(from);
        VoiceManager.PlayPutBreadSound(true);
        var (dish, start) = (Food(from)!.GetIngredientGroup()!, Food(from)!.GetIngredientGroup()!.Position);
        for (var passed = 0f; passed < flight;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
                continue;
            passed += Clock.Delta;
            var share = Math.Min(1, passed / flight);
            dish.Position = Vector3.Lerp(start, rotaryCtr.containerPos.Position with { Z = start.Z }, share) + new Vector3(0, arc * MathF.Sin(share * MathF.PI), 0);
        }
        Food(from)!.DestroyCurrentProduct(false);
        flying.Remove(from);

        var holder = rotaryCtr.CreatContainer(from.Row.Line);
        var numbers = CDManager.Data<IngredientInfoTable>();
        foreach (var food in foods)
        {
            waitingAeraContainerGroupCtr.MoveRotaryContainerList();
            MakeRestaurantProduct(holder, numbers.GetIngredientSunID(food), true, false, false, false);
        }
        if (from.Row.fills == 0)
            yield break;
        yield return Wait.Seconds(cupRefill);
        Refill(from);
    }

    protected override bool Takes(Spot to, int food) => !flying.Contains(to);

    // The first dish is for the lesson; burnt rice would block its pot.
    protected override bool MayThrow(Spot from) => !flying.Contains(from) && (from.Row.Kind != PlaceKind.plate || !IsLessonDue);

    // Past the guests

    static bool IsLessonDue => BeginnerGuideManager.Instance.CanTeach && CDManager.Data<TutorialInfoTable>().IsHaveID(takesFromBelt) && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(takesFromBelt);

    /// <summary>Holds the first dish that is wanted as long as its lesson is given.</summary>
    public bool IsTeaching(SceneObject holder)
    {
        if (IsLessonDue && !BeginnerGuideManager.IsTutorialOpening)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.CompletionPreconditions, takesFromBelt, holder, null, null);
        return BeginnerGuideManager.Instance.IsOptTutorialOpen(takesFromBelt);
    }

    public bool CheckIsCanServe(DmProductContainer tmpContainer, int index) => CusManager.GetDemandCustomerByIndex(tmpContainer.GetIngredientGroupID(), index, DemandType.Normal) is not null;

    public bool Serve(DmProductContainer tmpContainer, int index)
    {
        SceneObject? taken = null;
        AfterPassedCustomer(tmpContainer, ref taken, false, null, index, false);
        if (taken is not null)
            offerDishCount++;
        return taken is not null;
    }

    public void ClickCarrier(DmTouchData touchData) => PlayElasticAnimation(At(Find(touchData)));

    public override void DeletedProduct(DmTouchData touchData)
    {
        if (Find(touchData) is { IsNone: false } spot && spot.Row == Carriers)
            deleteRotaryProduct(At(spot));
        else
            base.DeletedProduct(touchData);
    }

    void deleteRotaryProduct(SceneObject carrier)
    {
        if (containerGroupCtr.HolderOn(carrier) is not { } holder)
            return;
        containerGroupCtr.Unload(carrier);
        Toss(holder);
        VoiceManager.PlayTrashThrow(true);
        holder.Get<DmProductContainer>()!.DestroyCurrentProduct(false);   // no waste: somebody might have taken it
        holder.Destroy();
    }

    // What the bot sees

    IEnumerable<SceneObject> Riding => waitingAeraContainerGroupCtr.Holders.Concat(containerGroupCtr.Holders);

    static int DishOn(SceneObject holder) => holder.Get<DmProductContainer>()!.GetIngredientGroupID();

    public override IEnumerable<int> OnTheWay => flying.Select(spot => Food(spot)!.GetIngredientGroupID()).Concat(Riding.Select(DishOn));

    public override bool LooksReady(Spot spot) => base.LooksReady(spot) && !flying.Contains(spot) && !(spot.Row.Kind is PlaceKind.plate or PlaceKind.cup && IsFull);

    /// <summary>What nobody wants is taken off a belt that is getting full.</summary>
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (wanted.Count > 0 && OnTheWay.Count() < containerGroupCtr.containerList.Length / 2)
            yield break;
        foreach (var carrier in containerGroupCtr.containerList)
            if (containerGroupCtr.HolderOn(carrier) is { } holder && KitchenFile.FoodsOf(DishOn(holder)) is var dish && !wanted.Exists(wish => KitchenFile.Same(wish, dish)))
                yield return new(carrier, Twice: true);
    }
}
