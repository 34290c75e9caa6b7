using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The pastry shop: pastries wait on the marble table for a free oven, and a blender makes cream.</summary>
public class CopenhagenrRestaurant4GameLogicManager : MixingKitchen
{
    const int kinds = 3;

    public List<SceneObject> Pastries = [];   // on the table, as many as it has room for
    public SceneObject PastriesWorkSpaceGO = null!;
    public SceneObject CommonMultiplePlateManager = null!;   // portions of cream

    readonly List<int> waiting = [];   // kinds, the first to be baked first
    int room;

    PlaceRow Ovens => Row("1.pans");

    protected override PlaceRow Box => Row(nameof(CommonMultiplePlateManager));

    /// <summary>The next pastry from the table; 0 for none.</summary>
    int Waiting => waiting.FirstOrDefault();

    protected override void Ready()
    {
        base.Ready();
        Pastries = [.. Enumerable.Range(1, kinds).Select(place => PastriesWorkSpaceGO.Child("Pastry" + place)!)];
        var table = Row(nameof(PastriesWorkSpaceGO)).device;
        room = Math.Min(Portions(table, Level(table)), Pastries.Count);
    }

    void ShowTable()
    {
        for (var place = 0; place < Pastries.Count; place++)
        {
            Pastries[place].Shown = place < waiting.Count;
            if (place < waiting.Count)
                Pastries[place].Get<SceneSprite>()!.Sprite = File.Looks.Picture(File.LookOf(waiting[place]) + "-raw");
        }
    }

    public override void FillStocks()
    {
        base.FillStocks();
        waiting.AddRange(Enumerable.Range(1, room));
        ShowTable();
    }

    public override bool CheckIsNotNeedElastic(int ingredientGourp, int slotId) => slotId is 6 or 9;

    public void LayPastry(DmTouchData touchData)
    {
        Answer(touchData);
        if (waiting.Count >= room)
            return;
        waiting.Add(touchData.annexParam);
        ShowTable();
        PlayElasticAnimation(Pastries[waiting.Count - 1]);
    }

    public void ClickPastriesWorkSpace(DmTouchData touchData)
    {
        Answer(touchData);
        if (Waiting is 0 || Lay(Waiting, Ovens) == 0)
            return;
        waiting.RemoveAt(0);
        ShowTable();
    }

    void ClearTable()
    {
        waiting.Clear();
        ShowTable();
    }

    public override void DeletedProduct(DmTouchData touchData)
    {
        if (Find(touchData) is { IsNone: false } spot && At(spot) == PastriesWorkSpaceGO)
            ClearTable();
        else
            base.DeletedProduct(touchData);
    }

    public void ClickPastriesOven(DmTouchData touchData) => Send(Find(touchData));
    public void ClickBlender() => Mix();
    public void ClickMilkPlat(DmTouchData touchData) => TakePortion(touchData);
    public void ClickSaucePot(DmTouchData touchData) => Send(Find(touchData));
    public void ClickCookieMicrowave(DmTouchData touchData) => Send(Find(touchData));

    // What the bot sees

    bool IsTable(Spot spot) => spot.Row.name == nameof(PastriesWorkSpaceGO);

    public override List<int> SeenIn(Spot spot) => !IsTable(spot) ? base.SeenIn(spot) : Waiting is not 0 and var kind ? [kind] : [];

    public override bool LooksReady(Spot spot) => IsTable(spot) ? Waiting != 0 : base.LooksReady(spot);

    public override bool LooksFree(Spot spot, int food) => IsTable(spot) ? Waiting == 0 : base.LooksFree(spot, food);

    public override (int Now, int Most) PortionsIn(Spot spot) => IsTable(spot) ? (waiting.Count, room) : base.PortionsIn(spot);

    // A pastry that nobody wants gives up its place for one that somebody does.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        bool IsWanted(int pastry) => wanted.Exists(dish => dish.Contains(pastry));
        var kind = Waiting;
        if (kind == 0 || !Enumerable.Range(1, kinds).Any(IsWanted))
            yield break;
        if (!IsWanted(kind))
            yield return new(PastriesWorkSpaceGO, Twice: true);
        else if (!HasRoom(Ovens, kind) && GameModeBase.IsCanAbandon && Walk(Ovens).FirstOrDefault(oven => LooksReady(oven) && !Lying(oven).Exists(IsWanted), Spot.None) is { IsNone: false } vain)
            yield return new(At(vain), Twice: true);
    }
}
