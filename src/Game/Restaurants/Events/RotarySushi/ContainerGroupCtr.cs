namespace Tobrellan.Game;

/// <summary>A belt. Its carriers take dishes from the loading point one after another; what nobody has taken at the end is queued again.</summary>
public class ContainerGroupCtr : Component
{
    const int stopsBelts = 4090;   // step of a lesson
    const float nearEnd = 2, makesRoom = 1.3f, hurry = 8;   // units; units a second

    sealed class Ride(SceneObject carrier, SceneObject holder)
    {
        public SceneObject Carrier => carrier;
        public SceneObject? Holder = holder;
        public float Ahead;   // way that it has to gain on the belt
    }

    readonly Queue<SceneObject> q = [];   // idle carriers
    readonly List<Ride> rides = [];   // in the order in which they left
    float way;   // of the surface

    // From the scene
    public SceneObject startPos = null!, endPos = null!;
    public SceneObject rotaryAni = null!;   // the surface
    public float slat;   // after which its picture repeats
    public float movSpeed;   // units a second
    public float intervalTime;   // seconds between two dishes
    public bool isWaitingCircle;   // hands its dishes on to another belt

    public SceneObject[] containerList = [];
    public RotaryCtr rotaryCtr = null!;
    public RotaryCtr? mainRotaryCtr;
    public float waitTime;

    public static bool IsRunning =>
        GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning && !(BeginnerGuideManager.IsTutorialOpening && BeginnerGuideManager.Instance.CurrentID == stopsBelts);

    /// <summary>Dishes on the carriers.</summary>
    public int fullCount => rides.Count(ride => ride.Holder is not null);

    /// <summary>All dishes that belong to this belt.</summary>
    public int GetRotaryFullNumber() => rotaryCtr.GetingredientGroupListCount() + fullCount;

    public IEnumerable<SceneObject> Holders => rides.Select(ride => ride.Holder).OfType<SceneObject>().Concat(rotaryCtr.ingredientGroupList);

    public SceneObject? HolderOn(SceneObject carrier) => rides.Find(ride => ride.Carrier == carrier)?.Holder;

    /// <summary>Its dish is gone; the carrier goes on to the end alone.</summary>
    public void Unload(SceneObject carrier)
    {
        if (rides.Find(ride => ride.Carrier == carrier) is { } ride)
            ride.Holder = null;
    }

    public void SetUp(SceneObject[] carriers)
    {
        containerList = carriers;
        waitTime = intervalTime;
        foreach (var carrier in carriers)
            Park(carrier);
    }

    void Park(SceneObject carrier)
    {
        carrier.Position = startPos.Position;
        carrier.Shown = false;
        q.Enqueue(carrier);
    }

    public override void OnFrame()
    {
        if (!IsRunning)
            return;
        waitTime += Clock.Delta;
        if (waitTime > intervalTime && q.Count > 0 && rotaryCtr.GetIngredient() is { } holder)
            Depart(holder);
        var direction = MathF.Sign(endPos.Position.X - startPos.Position.X);
        way = (way + (movSpeed * Clock.Delta)) % slat;
        rotaryAni.LocalPosition = new(direction * way, 0, 0);
        foreach (var ride in rides.ToArray())
            Move(ride, direction);
    }

    void Depart(SceneObject holder)
    {
        waitTime = 0;
        var carrier = q.Dequeue();
        carrier.Shown = true;
        holder.SetParent(carrier, keepWorld: false);
        holder.LocalPosition = Vector3.Zero;
        rides.Add(new(carrier, holder));
    }

    void Move(Ride ride, int direction)
    {
        var gain = Math.Min(ride.Ahead, hurry * Clock.Delta);
        ride.Ahead -= gain;
        ride.Carrier.Position += new Vector3(direction * ((movSpeed * Clock.Delta) + gain), 0, 0);
        if ((endPos.Position.X - ride.Carrier.Position.X) * direction <= 0)
            Arrive(ride);
    }

    void Arrive(Ride ride)
    {
        rides.Remove(ride);
        if (ride.Holder is { } holder && isWaitingCircle)
            mainRotaryCtr!.addProductIntoListOnHead(holder);
        else if (ride.Holder is { } unwanted)
            rotaryCtr.addProductIntoListOnTail(unwanted);
        Park(ride.Carrier);
    }

    /// <summary>Those on their way move up, so that there is room behind them.</summary>
    public void MoveRotaryContainerList()
    {
        foreach (var ride in rides)
            if (Math.Abs(endPos.Position.X - ride.Carrier.Position.X) > nearEnd + ride.Ahead)
                ride.Ahead += makesRoom;
    }
}
