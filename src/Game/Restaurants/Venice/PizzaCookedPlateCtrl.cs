/*
 * Takes one pizza through baking, burning and waiting, with pizzCookState as the record of where
 * it stands. The kitchen calls SetUp once the container is known, then PizzaCookBegin for each
 * pizza. The timed run calls back into CookPizzaDone and CookPizzaIsBurned, while taps arrive
 * through CookPlateOnSingelClick, which may slide the peel out or let the kitchen go on.
 * IsInTheOven is kept apart from the state, because a burnt pizza can be inside or outside.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>One mouth of the wood oven: its peel slides in and out, and the pizza on it bakes, waits or burns.</summary>
public partial class PizzaCookedPlateCtrl : MachineShow
{
    public enum PizzCookState { none, isCooking, isBurning, isWaiting, isBurned }

    const float slideTime = 0.16f;   // seconds
    const float sizeInside = 0.86f;
    const float brownFrom = 0.3f;   // share of the burning time

    static readonly Color charred = new(0.3f, 0.22f, 0.22f, 1);

    // From the scene
    public SceneObject? QuickCookFlashPotDb;
    public Particles? Smoke;

    // From the kitchen
    public int DeviceID;
    public PizzaKitchen RestGameLogicManager = null!;
    public DmProductContainer ThisContainer = null!;

    public PizzCookState pizzCookState;
    public bool IsInTheOven;
    public Vector3 OvenInV3;
    public Vector3 OvenOutV3;

    readonly List<DmProduct> foods = [];
    SceneObject? containerObj;
    TimedRun baking = null!;

    /// <summary>
    /// With a burning time of 10 seconds this turns true after more than 3, before the pizza is
    /// burnt.
    /// </summary>
    public bool IsBrowning => pizzCookState == PizzCookState.isBurning && baking.Elapsed > baking.BurnTime * brownFrom;

    public void SetUp(TimedRun run, Dial clock)
    {
        baking = run;
        (run.IdleWhenDone, run.Dial, run.Burned) = (false, clock, CookPizzaIsBurned);
        // Both speeds are read through functions, so a fire that changes during a run counts at
        // once. At half heat baking gets 0.5 but burning still gets 1; a dead fire gives 0 for
        // both.
        run.Speed = () => CookRate;
        run.BurnSpeed = () => CookRate > 0 ? 1 : 0;
        run.Flashed = () => Flashes.Play(QuickCookFlashPotDb);
        clock.Shaken = () => ChangeShakeProductSprite(true);
        // The outer position is read from where the peel lies now, so this must run while it is
        // out. The inner one differs only in Y, taken from this object.
        OvenOutV3 = ThisContainer.Object.LocalPosition;
        OvenInV3 = OvenOutV3 with { Y = Object.LocalPosition.Y };
        ThisContainer.BurnedSmoke = Smoke;
    }

    public void PizzaCookBegin(SceneObject container)
    {
        containerObj = container;
        MoveCookPlate(true);
        pizzCookState = PizzCookState.isCooking;
        Run(CookPizzaInTheFireOven());
    }

    public IEnumerator<Wait> CookPizzaInTheFireOven()
    {
        // There is no yield here, so the old run is cleared as soon as the method is called,
        // before the new routine is started.
        baking.Take();
        return baking.Go();
    }

    public void MoveCookPlate(bool moveInOven)
    {
        var peel = ThisContainer.Object;
        IsInTheOven = moveInOven;
        // The peel takes no taps while inside; the mouth of the oven has to receive them then.
        peel.Get<TouchResponser>()!.IsResponseDT = !moveInOven;
        // Ends a slide still under way, so that two movements don't pull at the same peel.
        Tweens.Kill(peel);
        peel.MoveLocalTo(moveInOven ? OvenInV3 : OvenOutV3, slideTime);
        peel.ScaleTo(moveInOven ? sizeInside : 1, slideTime);
    }

    public void CookPizzaDone()
    {
        // The raw ingredients become a finished product first, so that what burns or waits
        // afterwards is the real pizza.
        RestGameLogicManager.PizzaCookPlateCookDone(ThisContainer);
        VoiceManager.PlayFoodComplete(true);
        PizzaCookBeginToBurn();
    }

    public void PizzaCookBeginToBurn()
    {
        // With the no-burn booster the pizza skips the burning state and slides out by itself.
        if (PropManager.IsUseNoBurn)
            MoveToWaitingZoneWaitPass2Customer();
        else
            pizzCookState = PizzCookState.isBurning;
    }

    public void MoveToWaitingZoneWaitPass2Customer()
    {
        MoveCookPlate(false);
        // Clears the run as well, so the pizza can't go on burning on the peel.
        baking.Take();
        ChangeShakeProductSprite(false);
        pizzCookState = PizzCookState.isWaiting;
    }

    public void CookPizzaIsBurned()
    {
        ChangeShakeProductSprite(false);
        foreach (var food in Foods())
        {
            food.IsCanBurn = true;
            food.Get<SceneSprite>()!.Tint = charred;
        }
        ThisContainer.SetAllProductOnBurn();
        pizzCookState = PizzCookState.isBurned;
    }

    public void ChangeShakeProductSprite(bool state)
    {
        foreach (var food in Foods())
            food.ShakeProductSprite(state);
    }

    List<DmProduct> Foods()
    {
        // One list is reused, so a result is valid only until the next call. Before the first
        // pizza there is no container and the list is empty.
        foods.Clear();
        containerObj?.AllBelow(foods, hidden: true);
        return foods;
    }

    /// <summary>True when the kitchen may go on: serve after a single tap, throw away after a double one.</summary>
    public bool CookPlateOnSingelClick(bool issingle)
    {
        // A single tap on a burning pizza only rescues it and returns false; the next tap finds it
        // waiting and returns true. A burnt one likewise needs a single tap to come out before a
        // double tap may throw it away. While baking, a tap changes nothing.
        switch (pizzCookState)
        {
            case PizzCookState.isWaiting:
                return true;
            case PizzCookState.isBurned when !IsInTheOven:
                return !issingle;
            case PizzCookState.isBurned when issingle:
                MoveCookPlate(false);
                break;
            case PizzCookState.isBurning when issingle:
                MoveToWaitingZoneWaitPass2Customer();
                break;
        }
        return false;
    }
}
