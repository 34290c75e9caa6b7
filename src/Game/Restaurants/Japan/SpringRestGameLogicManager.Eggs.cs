namespace Tobrellan.Game;

// When an egg is taken from the spring decides which dish it is.
public partial class SpringRestGameLogicManager
{
    const int softEgg = 7, hardEgg = 9;

    public SpringEggPotPopCtrl[] EggPos = [];
    public SceneObject[] EggBowls = [];

    List<int> orderedEggs = [];   // as last told by who watches the kitchen

    IEnumerable<SpringEggPotPopCtrl> Pots => EggPos.Where(pot => pot.Object.Shown);

    public void EggOnClick()
    {
        PlayTapAnimation(SlotFor(softEgg));
        VoiceManager.PlayPutBreadSound(true);
        Pots.FirstOrDefault(pot => !pot.GetIfEggInPot())?.EggBeginWork();
    }

    public void EggPotOnClick(int ID) => SpringEggPotOnClick(ID, isDouble: false);

    public void SpringEggPotOnClick(int ID, bool isDouble)
    {
        if (EggPos.ElementAtOrDefault(ID - 1) is not { } pot || !pot.GetIfEggInPot())
            return;
        if (isDouble)
        {
            pot.OnDoubleClickDestroy();
            SpecialCookDestoryProduct(pot.Object);
        }
        else if (pot.eggMakeState != SpringEggPotPopCtrl.EggMakeState.None && Lay(pot.GetEggStateProductID(), Row(nameof(EggBowls))) > 0)
        {
            pot.PutEggIntoBowlFromPot();
        }
    }

    // What can be seen

    /// <summary>Orders that no bowl holds yet.</summary>
    List<int> OpenEggs()
    {
        var open = orderedEggs.ToList();
        foreach (var food in Walk(Row(nameof(EggBowls))).SelectMany(Lying))
            open.Remove(food);
        return open;
    }

    /// <summary>Each egg is for the first order that it can still become; one for nobody ends up hard.</summary>
    int EggMeant(SpringEggPotPopCtrl asked)
    {
        var open = OpenEggs();
        foreach (var pot in Pots.Where(pot => pot.GetIfEggInPot()).OrderByDescending(pot => pot.eggMakeState))
        {
            var meant = open.FirstOrDefault(egg => egg >= pot.GetEggStateProductID(), hardEgg);
            if (pot == asked)
                return meant;
            open.Remove(meant);
        }
        return hardEgg;
    }

    bool IsAsMeant(SpringEggPotPopCtrl pot) => pot.GetIfEggInPot() && EggMeant(pot) == pot.GetEggStateProductID();

    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        orderedEggs = [.. wanted.SelectMany(dish => dish).Where(food => food is >= softEgg and <= hardEgg)];
        var open = OpenEggs();
        var isFull = Pots.All(pot => pot.GetIfEggInPot());
        foreach (var pot in Pots.Where(pot => open.Count > 0 && pot.GetIfEggInPot()))
        {
            // With other orders at hand its moment is easily missed.
            if (wanted.Count > 1 && IsAsMeant(pot) && open.Contains(pot.GetEggStateProductID()) && HasRoom(Row(nameof(EggBowls)), softEgg))
                return [new(pot.Object, IsUrgent: true)];
            if (isFull && GameModeBase.IsCanAbandon && open.Max() < pot.GetEggStateProductID())
                return [new(pot.Object, Twice: true)];
        }
        return [];
    }
}
