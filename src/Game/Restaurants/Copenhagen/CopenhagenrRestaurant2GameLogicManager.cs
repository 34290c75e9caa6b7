using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The lunch garden: a fish is turned in crumbs before it is fried, and remoulade comes out of a mixer.</summary>
public class CopenhagenrRestaurant2GameLogicManager : MixingKitchen
{
    const int fish = 8;
    const float stirTime = 1.5f;   // seconds, whatever the player owns

    public SceneObject StirringAnim = null!;
    public SceneObject MayonnaiseContainer = null!;

    TimedRun stirring = null!;

    PlaceRow Pans => Row("2.pans");

    protected override PlaceRow Box => Row(nameof(MayonnaiseContainer));

    protected override void Ready()
    {
        base.Ready();
        stirring = NewRun(Pans.device, () => Lay(fish, Pans));
        (stirring.StepTime, stirring.IgnoresProp) = (stirTime, true);
        MotionOf(StirringAnim)?.Tells = () => stirring.Now == TimedRun.State.Working ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;
    }

    public void ClickFishSlot(DmTouchData touchData)
    {
        Answer(touchData);
        if (Landing(Pans, fish).IsNone)
            return;
        Sound("crumbs");
        Run(stirring.Go());
    }

    public void ClickAgitator() => Mix();
    public void ClickMayonnaiseContainer(DmTouchData touchData) => TakePortion(touchData);
    public void ClickBreadOvenPot(DmTouchData touchData) => Send(Find(touchData));
    public void ClickFryingPot(DmTouchData touchData) => Send(Find(touchData));
    public void ClickBoiledApplePot(DmTouchData touchData) => Send(Find(touchData));

    // The next fish waits until this one is in the pan.
    public override bool LooksFree(Spot spot, int food) => (food != fish || spot.Row != Pans || stirring.Now == TimedRun.State.Idle) && base.LooksFree(spot, food);

    public override List<int> SeenIn(Spot spot) => spot.Row == Pans && stirring.Now == TimedRun.State.Working ? [fish] : base.SeenIn(spot);

    public override bool LooksReady(Spot spot) => (spot.Row != Pans || stirring.Now == TimedRun.State.Idle) && base.LooksReady(spot);
}
