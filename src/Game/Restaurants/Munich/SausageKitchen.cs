using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>
/// The sausage stand and its heirs: rolls come from ovens, each kind of sausage waits in a tray of its own,
/// and quark balls go from their machine into the fryer.
/// </summary>
public abstract class SausageKitchen : EarlyKitchen
{
    const int roll = 1, quarkBalls = 8;
    const int rollFirst = 2901;   // a hint
    const float enterTime = 0.4f;   // seconds

    public MultipleNumContainerCtrl[] sausageArray = [];
    public SimpleProductSpriteManager[] breadArray = [];
    public SimpleProductManager? quarkBallManager;

    /// <summary>The sausage that was last laid on each place of the grill, from 0.</summary>
    public Dictionary<int, int> ovenContainerSlotDic = [];

    /// <summary>Taps count.</summary>
    public bool showGameEnter;

    PlaceRow Plates => Row("1.plates");

    public override void OnFirstFrame()
    {
        ShowEnterAnimation();
        base.OnFirstFrame();
    }

    public void ShowEnterAnimation() => Tweens.Call(enterTime, () => showGameEnter = true).Owner(this);

    public override void OnTouchHandle(DmTouchData TouchData)
    {
        if (showGameEnter)
            base.OnTouchHandle(TouchData);
    }

    // Rolls

    public void BreadOnClick()
    {
        if (Array.Find(breadArray, oven => oven.IsActive && oven.IsIdle()) is not { } free)
            return;
        VoiceManager.PlayPutBreadSound(true);
        PlayElasticAnimation(SlotFor(Food(roll)));
        PlayElasticAnimation(free.Object);
        free.AddSlotToTarget(null);
    }

    public void BreadOvenOnClick(DmTouchData touchData)
    {
        if (breadArray.ElementAtOrDefault(touchData.annexParam - 1) is not { } oven || !oven.IsDone() || Lay(Food(roll), Plates, flashes: false) == 0)
            return;
        VoiceManager.PlayPutBreadSound(true);
        oven.RestState();
    }

    SimpleProductSpriteManager? checkBreadContainerIsDone() => Array.Find(breadArray, oven => oven.IsDone());

    // Sausages

    public void SausageOvenOnClick(DmTouchData touchData) => Send(Find(touchData));

    public void SausageContainerOnClick(DmTouchData touchData) => Send(Find(touchData));

    protected override void Laid(Spot to, int food)
    {
        if (to.Row == Row("1.pans"))
            ovenContainerSlotDic[to.Index] = food;
    }

    // A sausage needs a roll to lie in.
    protected override void Refused(Spot from, int food)
    {
        if (from.Row.name == nameof(sausageArray) && Food(new Spot(Plates, 0))!.IsEmpty() && checkBreadContainerIsDone() is { } oven)
            Hint(rollFirst, oven.Object);
    }

    // Quark balls

    public void QuarkBallOnClick()
    {
        if (quarkBallManager is { IsActive: true } machine && machine.AddSlotToTarget(null))
            PlayElasticAnimation(SlotFor(Food(quarkBalls)));
    }

    public void QuarkBallMachineOnClick()
    {
        if (quarkBallManager is not { } machine || !machine.IsDone() || !Lay(Food(quarkBalls), new Spot(Row("2.pans"), 0)))
            return;
        PlayElasticAnimation(machine.Object);
        machine.RestState();
        machine.PlayIdleState();
    }
}
