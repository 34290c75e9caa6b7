/*
 * Runs the sushi kitchen by joining taps, timed batches and the state of the mat. For a roll,
 * LaySeaweed and TakeRice bring the mat to WaitWork, MakeFreshSushiOnWorkTable wipes it and starts
 * the rolling batch, FinishRoll marks it WorkDone, and a further call cuts it onto the plates. The
 * mat reads Clean while the batch runs, so its state has to be read together with IsRolling. Fish
 * and salad are plain batches set up in Ready, and soup bowls call the ladle at the start and when
 * they are emptied.
 */
using Tobrellan.Game.DmTouch;
using static Tobrellan.Game.SushiWortTableCtrl;

namespace Tobrellan.Game;

/// <summary>The sushi bar: seaweed and rice are rolled on a mat, fish is sliced onto small plates, and a ladle keeps the soup bowls full.</summary>
public class ShouSiRestGameLogicManager : BatchKitchen
{
    public enum ShouSiDeviceType
    {
        SSDT_RiceOven = 1,
        SSDT_SushiPlate,
        SSDT_SushiWorkTable,
        SSDT_CS_SanWenYuTable,
        SSDT_SaladPot,
        SSDT_SoupPot,
        SSDT_SoupBowl,
        SSDT_SaladBowl,
        SSDT_CiShenKnife,
        SSDT_CS_JinQiangYuTable,
        SSDT_CS_BeiTable,
    }

    const int rice = 1, salad = 13, seaweed = 16;
    const int mostOnSushi = 5;   // the roll's two, a topping and two garnishes
    const int noSeaweedHint = 1401;

    static readonly int[] fishes = [8, 9, 10];

    public SceneObject[] IngredientSlots = [];
    public DmProductContainer SS_RicePot = null!;
    public SushiWortTableCtrl WorkTableCtrl = null!;
    public SceneObject[] SS_Plates = [];
    public SceneObject? CiShenProductPlate;
    public SceneObject[] SalaBowls = [];
    public WeiZengSoupPotCtrl SoupPot = null!;
    public SceneObject[] SoupBowls = [];

    MakeProuctCountDown rolling = null!;

    public JpSushiRicePortMachineCtrl RicePortMachineCtrl => SS_RicePot.Get<JpSushiRicePortMachineCtrl>()!;

    PlaceRow Plates => Row(nameof(SS_Plates));
    Spot Table => SpotAt(nameof(WorkTableCtrl), 1);
    bool IsRolling => rolling.IsWorking;

    public void MakeFoodFromIngredientID(int ID) => Do(ETouchObjectType.ETObjIngredientPlate, ID);
    public void PassFoodToCustomer(ETouchObjectType type, int Param) => Do(type, Param);
    public void DeleteProduct(ETouchObjectType type, int Param) => Do(type, Param, twice: true);

    // Of two garnishes the second lies on the end of the roll.
    public override void MakeRoom(LaidDish dish)
    {
        // The pattern fits only when exactly two of foods 5, 6 and 7 lie there; with one or three
        // nothing is moved.
        if (dish.Of(5, 6, 7) is [_, var second])
            dish.Put(second, 0, 0.735f);
    }

    protected override void Ready()
    {
        // These foods and the salad are the numbers MakeProductCookCountDown can look up, so a new
        // batch food needs its entry here too.
        foreach (var fish in fishes)
            AddBatch(fish, (int)ShouSiDeviceType.SSDT_CiShenKnife);
        AddBatch(salad, (int)ShouSiDeviceType.SSDT_SaladPot);
        rolling = NewBatch(Table, FinishRoll);
        // A finished roll still lies on the mat, so the batch is not to go idle by itself; CutRoll
        // ends it with Take.
        rolling.IdleWhenDone = false;
        // The ladle finds a bowl by the index that Started and Emptied hand over, so it needs the
        // same array as the row, and needs it before the first pour.
        SoupPot.Bowls = SoupBowls;
    }

    protected override void Started()
    {
        foreach (var bowl in Walk(Row(nameof(SoupBowls))))
            SoupPot.PlayMakeSoupAnim(bowl.Index);
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        // The index goes straight into the ladle's Bowls, so this relies on cup places being soup
        // bowls.
        if (from.Row.Kind == PlaceKind.cup)
            SoupPot.PlayMakeSoupAnim(from.Index);
    }

    /// <summary>
    /// A plate with four foods takes a fifth, one with five refuses more. Other rows have no limit
    /// here.
    /// </summary>
    protected override bool Takes(Spot to, int food) => to.Row != Plates || Lying(to).Count < mostOnSushi;

    public void ServeSoup() => Do(nameof(SoupBowls), 1);

    /// <summary>Slices a fish, or tosses the salad.</summary>
    public void MakeProductCookCountDown(int food)
    {
        if (TapBatch(food))
            Run(Batch(food));
    }

    // Sushi

    public void LaySeaweed()
    {
        // The mat is also Clean during rolling. Without IsRolling seaweed could be laid then, and
        // FinishRoll would wipe it out by setting WorkDone.
        if (IsRolling || !WorkTableCtrl.IsCanPutZiCai())
            return;
        WorkTableCtrl.PutZiCaiOnTable();
        AnswerOnTable();
    }

    public void TapRicePot()
    {
        // An empty pot is set to cook and a pot with portions gives one. A pot that is not empty
        // but has no rice to give ignores the tap.
        var pot = SpotAt(nameof(SS_RicePot), 1);
        if (SS_RicePot.IsEmpty())
            Lay(rice, pot);
        else if (RicePortMachineCtrl.CheckPotIfHaveRice())
            TakeRice();
    }

    void TakeRice()
    {
        if (!WorkTableCtrl.IsCanPutRice())
        {
            // The hint is for a mat that lacks seaweed only. If rice is laid already, or a roll is
            // being made or lies finished, the tap passes without a word.
            if (!IsRolling && WorkTableCtrl.IsCanPutZiCai())
                Hint(noSeaweedHint, SlotFor(seaweed));
            return;
        }
        // The portion is taken only after the mat has agreed, so a refused tap costs no rice.
        RicePortMachineCtrl.SubtractRice();
        WorkTableCtrl.PutRiceOnTable();
        AnswerOnTable();
    }

    void AnswerOnTable()
    {
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(At(Table));
    }

    public void MakeFreshSushiOnWorkTable()
    {
        if (WorkTableCtrl.IsCanWorkMakeSushi())
        {
            // Wiping the mat first hides the loose rice and seaweed, and the Clean state makes
            // further calls fall through both branches until FinishRoll sets WorkDone.
            WorkTableCtrl.CleanWorkTable();
            Run(rolling.Go());
        }
        else if (WorkTableCtrl.IsWorkDone())
        {
            CutRoll();
        }
    }

    void FinishRoll()
    {
        WorkTableCtrl.ShowWorkDoneSushi();
        VoiceManager.PlayFoodComplete(true);
        PlayElasticAnimation(At(Table));
    }

    // One roll is enough for all empty plates. With none it waits on the mat.
    void CutRoll()
    {
        // Each plate is tested as the loop reaches it. Since the mat is wiped inside the loop,
        // finding no empty plate leaves it at WorkDone for a later try.
        foreach (var plate in Walk(Plates).Where(plate => Food(plate)!.IsEmpty()))
        {
            Lay(seaweed, plate);
            Lay(rice, plate);
            WorkTableCtrl.CleanWorkTable();
            rolling.Take();
        }
    }

    // What is seen on the mat

    public override List<int> SeenIn(Spot spot) => spot != Table ? base.SeenIn(spot) : WorkTableCtrl.worktableState switch
    {
        WorkTableState.Clean when !IsRolling => [],
        WorkTableState.Zicai => [seaweed],
        _ => [seaweed, rice],
    };

    public override bool LooksReady(Spot spot) => spot == Table ? WorkTableCtrl.IsWorkDone() : base.LooksReady(spot);

    /// <summary>
    /// Rice on the mat follows the mat's state, so it looks free only when seaweed lies there
    /// alone. Other foods and places use the base rule.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) => spot == Table && food == rice ? WorkTableCtrl.IsCanPutRice() : base.LooksFree(spot, food);

    /// <summary>
    /// The one chore is to start rolling once both foods are laid, whatever the orders are. A
    /// finished roll is reported by LooksReady instead.
    /// </summary>
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        if (WorkTableCtrl.IsCanWorkMakeSushi())
            yield return new(At(Table), IsUrgent: true);
    }
}
