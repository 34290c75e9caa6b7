using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The bakery above the park: what is baked waits on the trays of its kind, and the doughnut machine fills its boxes by itself.</summary>
public class City16Restaurant4GameLogicManager : GameLogicManagerBaseNew
{
    const int doughnuts = 7;

    PlaceRow Boxes => Row("3.plates");
    Spot Machine => new(Row("3.pans"), 0);

    protected override void Ready() => Food(Machine)!.OnExitCooked += Group3DeviceSeverToTarget;

    public void ClickDeceiveGourp1(DmTouchData touchData) => Move(touchData);

    public void ClickDeceiveGourp2(DmTouchData touchData) => Move(touchData);

    void Move(DmTouchData touchData)
    {
        Answer(touchData);
        Send(Find(touchData));
    }

    public void ClickDoughSlot(DmTouchData touchData)
    {
        Answer(touchData);
        Lay(doughnuts, Machine);
    }

    /// <summary>Hands out what the doughnut machine has made, as soon as a box is free.</summary>
    public void Group3DeviceSeverToTarget()
    {
        if (Food(Machine) is { Working: false } made && !made.IsEmpty())
            Send(Machine);
    }

    // With the cook-time booster food is done as it is laid.
    protected override void Laid(Spot to, int food)
    {
        if (to == Machine)
            Group3DeviceSeverToTarget();
    }

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row == Boxes)
            Group3DeviceSeverToTarget();
    }

    // What the bot sees

    public override bool LooksFree(Spot spot, int food) => (spot.Row != Boxes || Food(Machine)!.IsEmpty()) && base.LooksFree(spot, food);
}
