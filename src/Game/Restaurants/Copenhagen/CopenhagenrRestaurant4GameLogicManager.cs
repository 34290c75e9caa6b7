using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The pastry shop: one pastry at a time waits on the marble table for a free oven, and a blender makes cream.</summary>
public class CopenhagenrRestaurant4GameLogicManager : MixingKitchen
{
    const int kinds = 3;

    public List<SceneObject> Pastries = [];   // on the table; at most one is shown
    public SceneObject PastriesWorkSpaceGO = null!;
    public SceneObject CommonMultiplePlateManager = null!;   // portions of cream

    PlaceRow Ovens => Row("1.pans");

    protected override PlaceRow Box => Row(nameof(CommonMultiplePlateManager));

    /// <summary>The pastry on the table; 0 for none.</summary>
    int Waiting => Pastries.FindIndex(pastry => pastry.Shown) + 1;

    protected override void Ready()
    {
        base.Ready();
        Pastries = [.. Enumerable.Range(1, kinds).Select(kind => PastriesWorkSpaceGO.Child("Pastry" + kind)!)];
    }

    public override bool CheckIsNotNeedElastic(int ingredientGourp, int slotId) => slotId is 6 or 9;

    public void LayPastry(DmTouchData touchData)
    {
        Answer(touchData);
        if (Waiting != 0)
            return;
        var pastry = Pastries[touchData.annexParam - 1];
        pastry.Shown = true;
        PlayElasticAnimation(pastry);
    }

    public void ClickPastriesWorkSpace(DmTouchData touchData)
    {
        Answer(touchData);
        if (Waiting is not 0 and var kind && Lay(kind, Ovens) > 0)
            ClearTable();
    }

    void ClearTable() => Pastries.ForEach(pastry => pastry.Shown = false);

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
