namespace Tobrellan.Game;

/// <summary>A pot in which a dish is put together, cooked and served. Its own clock counts, and what nobody takes burns.</summary>
public abstract class ServingPot : MovingPart
{
    TimedRun cooking = null!;
    DmProductContainer dish = null!;

    public bool IsWorking => cooking.Now == TimedRun.State.Working;
    public bool IsDone => cooking.Now == TimedRun.State.Done;
    public bool CheckPotIsEmpty() => dish.IsEmpty();

    /// <param name="burnt">Blackens what lies there.</param>
    public void SetUp(TimedRun run, DmProductContainer container, Dial? clock, Action<DmProductContainer> burnt)
    {
        (cooking, dish) = (run, container);
        dish.ctrProduct = false;   // this clock counts
        (run.IdleWhenDone, run.Dial) = (false, clock);
        run.Flashed = () => Flashes.Play(Child("FlashPot"));
        run.Finished = () =>
        {
            dish.Working = false;
            VoiceManager.PlayFoodComplete(true);
        };
        run.Burned = () =>
        {
            Burn();
            burnt(dish);
        };
        Motion?.Tells = () => MachineMotion.StageOf(run);
    }

    public void Cook()
    {
        dish.Working = true;
        Run(cooking.Go());
    }

    void Burn()
    {
        List<DmProduct> foods = [];
        dish.Object.AllBelow(foods);
        foreach (var food in foods)
            food.IsCanBurn = true;
        VoiceManager.PlayMealBurnt(true);
        dish.SetAllProductOnBurn();
    }

    /// <summary>The pot is empty again.</summary>
    public virtual void ResetPotState()
    {
        cooking.Take();
        dish.Working = false;
    }
}
