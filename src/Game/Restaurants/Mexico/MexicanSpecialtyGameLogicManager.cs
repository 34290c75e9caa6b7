using Tobrellan.Game.DmTouch;
using static Tobrellan.Game.RoastFishOven;

namespace Tobrellan.Game;

/// <summary>The beach house: split fish are brushed and turned over embers, hominy waits half-way for its pork, and one tray of chillies fills every plate.</summary>
public class MexicanSpecialtyGameLogicManager : ListKitchen
{
    const int fish = 1, sauces = 2;
    const int tongs = 2;   // device

    public RoastFishOven[] fishOven = [];

    PlaceRow Ovens => Row(nameof(fishOven));
    PlaceRow Plates => Row("1.plates");

    protected override void Ready()
    {
        var (turns, burnTime) = (Portions(tongs, Level(tongs)), BurnSeconds(Ovens.device));
        foreach (var (index, oven) in fishOven.Index())
        {
            var run = NewRun(tongs, static () => { });
            run.BurnTime = burnTime;
            oven.SetUp(run, turns, ClockOf(oven.Object, Ovens.look, tongs), burnt => Burnt(oven, burnt));
        }
    }

    public override bool CheckIsNotNeedElastic(int ingredientGourp, int slotId) => ingredientGourp == 3;

    // Fish

    public void AddFish(DmTouchData touchData)
    {
        Answer(touchData);
        Array.Find(fishOven, oven => oven.IsActive && oven.AddFish());
    }

    public void BrushSauce(DmTouchData touchData)
    {
        Answer(touchData);
        Array.Find(fishOven, oven => oven.IsActive && oven.BrushSauce());
    }

    /// <summary>Serves a fish that is done, and turns one that asks for it.</summary>
    public void ClickFishOven(DmTouchData touchData)
    {
        var oven = fishOven[Find(touchData).Index];
        if (oven.IsNeedChangeSid)
        {
            VoiceManager.CommonPlaySound(1098, true, false);
            oven.Rolling();
        }
        else if (oven.IsComplate() && Lay([fish, sauces], Plates) > 0)
        {
            VoiceManager.PlayPutBreadSound(true);
            oven.ResetOvenState();
        }
    }

    void Burnt(RoastFishOven oven, SceneObject place)
    {
        SepecialCookBurnedProduct(place);
        oven.Get<TouchResponser>()!.IsResponseDT = true;
    }

    public override void DeletedProduct(DmTouchData touchData)
    {
        if (Find(touchData) is not { IsNone: false } spot || spot.Row != Ovens)
        {
            base.DeletedProduct(touchData);
            return;
        }
        var oven = fishOven[spot.Index];
        if (!oven.IsBurn())
            return;
        SpecialCookDestoryProduct(oven.Object);
        oven.ResetOvenState();
        oven.Get<TouchResponser>()!.IsResponseDT = false;
        VoiceManager.PlayTrashThrow(true);
    }

    // Pozole and chillies

    public void ClickStewPot(DmTouchData touchData) => Send(Find(touchData));

    public void ClickOven(DmTouchData touchData) => Send(Find(touchData));

    // What the bot sees

    public override List<int> SeenIn(Spot spot) => spot.Row != Ovens ? base.SeenIn(spot) : fishOven[spot.Index].fishStates switch
    {
        fishState.none => [],
        fishState.raw => [fish],
        _ => [fish, sauces],
    };

    public override bool LooksReady(Spot spot) => spot.Row == Ovens ? fishOven[spot.Index].IsComplate() : base.LooksReady(spot);

    public override bool LooksFree(Spot spot, int food) =>
        spot.Row == Ovens ? fishOven[spot.Index].fishStates == (food == fish ? fishState.none : fishState.raw) : base.LooksFree(spot, food);

    // With several orders to mind, a fish that is done must go before it burns. Who makes one dish takes it when its turn comes.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        foreach (var oven in fishOven)
        {
            if (wanted.Count > 1 && oven.IsComplate() && HasRoom(Plates, fish))
                yield return new(oven.Object, IsUrgent: true);
            else if (oven.IsNeedChangeSid || oven.IsBurn())
                yield return new(oven.Object, Twice: oven.IsBurn());
        }
    }
}
