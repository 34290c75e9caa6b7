using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The guests that a lesson is given with.
public partial class BeginnerGuideManager
{
    readonly Queue<List<int>> orders = [];
    bool beganInPlay;

    static bool LevelIsOver => GameInstance.LevelCurrentStatus is EGameStatus.EGSWaitFinish or EGameStatus.EGSFinish;

    /// <summary>Guests of the lesson are still to come.</summary>
    public bool WantsGuests => orders.Count > 0;

    /// <summary>What the next guest orders. The lesson's dishes take the place of the first ones, so that the level has no fewer.</summary>
    public IEnumerable<int> GuidedOrder(IEnumerable<int> drawn) =>
        orders.TryDequeue(out var taught) ? taught.Select(number => DishOf(GameModeBase.ShopType, number)).Concat(drawn.Skip(taught.Count)) : drawn;

    /// <summary>A dish by its number within the restaurant; 0 when there is none.</summary>
    public static int DishOf(int region, int number) => CDManager.Data<DishInfoTable>().DishInfos.Values.FirstOrDefault(dish => dish.region == region && dish.id % 100 == number)?.id ?? 0;

    void BeginLesson()
    {
        if (Step!.lessonId != CurrentID)
            return;
        beganInPlay = Level is not null && !LevelIsOver;
        if (Level is not { } level)
            return;
        level.CusManager.SuspensionReducesSatisfaction = true;
        AddToTutorialEndCb(() => LetGuestsIn(level));
        Step.guests.ForEach(orders.Enqueue);
    }

    IEnumerator<Wait> SeatGuests()
    {
        for (var tries = orders.Count; tries > 0 && WantsGuests && Level is { } level && level.HasEmptySeat(); tries--)
        {
            level.TutorialCustomerCount = Math.Max(level.TutorialCustomerCount, GameInstance.CustomerPresentCount + 1);
            level.ImmediateGenerateNextCustomer();
            yield return Wait.Frame;
        }
        orders.Clear();
    }

    // Waiting for an oven with Vez costs none of the level's time.
    void HoldClock()
    {
        if (beganInPlay && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
            GameInstance.PauseTime += Clock.Delta;
    }

    // Those who were kept out meanwhile do not all come at once.
    static void LetGuestsIn(GameLogicManager level)
    {
        if (level == null)
            return;
        level.CusManager.SuspensionReducesSatisfaction = false;
        level.LastCustomerPresentTime = Math.Max(level.LastCustomerPresentTime, Clock.Now);
    }
}
