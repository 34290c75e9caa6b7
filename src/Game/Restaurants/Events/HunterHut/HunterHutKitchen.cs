using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Venison is cut before it goes onto the hearth, and waits with its sides beside the one board; a glazed leg for all plates; pies; hot cider.</summary>
public abstract class HunterHutKitchen : ListKitchen
{
    const int leg = 6, glaze = 7;
    const float brushing = 0.2f;   // seconds
    const int glazeFirst = 4021;   // hint

    /// <summary>On its rack, while none is in the oven.</summary>
    public SceneObject RawLeg = null!;

    bool isBrushing;

    PlaceRow LegOven => Row("2.pans");

    // Venison

    /// <summary>The hearth keeps a place for the meat while it is cut.</summary>
    public void ClickBarbecueSlot(DmTouchData touchData)
    {
        var (meat, board) = (touchData.annexParam, At(Find(touchData)).Get<BaseProductManager>()!);
        if (!board.IsIdle() || Reserve(File.TargetOf(meat)!) is not { IsNone: false } place)
            return;
        Answer(touchData);
        board.AddSlotToTarget(() => Lay(meat, place));
    }

    public void ClickBarbecueOven(DmTouchData touchData) => Send(Find(touchData));
    public void ClickBarbecuePlate(DmTouchData touchData) => Send(Find(touchData));

    // Legs

    /// <summary>Nothing happens before it is glazed.</summary>
    public void ClickRawLeg(DmTouchData touchData)
    {
        Answer(touchData);
        Hint(glazeFirst, null, why: ConfigureTable.TriggerType.RemindToPutIngredient);
    }

    public void AddChickenLeg(DmTouchData touchData)
    {
        Answer(touchData);
        if (isBrushing || !HasRoom(LegOven, leg))
            return;
        MotionOf(At(Find(touchData)))?.Play("brush");
        Run(WaitBrush());
    }

    IEnumerator<Wait> WaitBrush()
    {
        isBrushing = true;
        for (var left = brushing; left > 0; left -= GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? Clock.Delta : 0)
            yield return Wait.Frame;
        isBrushing = RawLeg.Shown = false;
        Lay(leg, LegOven);
    }

    /// <summary>One leg is enough for all plates.</summary>
    public void ClickChickenLegOven(DmTouchData touchData)
    {
        var oven = Find(touchData);
        if (!Food(oven)!.CouldTakeSlot() || Lay([leg, glaze], File.PlatesOf(2)!, Fill.All) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        Food(oven)!.DestroyCurrentProduct(false);
        RawLeg.Shown = true;
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == LegOven)
            RawLeg.Shown = true;
    }

    // Pies

    public void ClickPieOven(DmTouchData touchData) => Send(Find(touchData));

    // What can be seen

    public override List<int> SeenIn(Spot spot) => spot.Row == LegOven && !Food(spot)!.IsEmpty() ? [leg, glaze] : base.SeenIn(spot);

    public override bool LooksFree(Spot spot, int food) => base.LooksFree(spot, spot.Row == LegOven ? leg : food);
}
