/*
 * Draws a special customer for the level, queues it, and lets it in when its turn has come.
 * InitRandomSpecialCustomer fills the queue; GenerateCustomer then asks CheckSpecialCustomer
 * before it takes an ordinary guest. Seating, leaving and recycling keep two separate states: who
 * is seated, and whether one is in the scene at all. IsOpenSpecialCustomerGuide ties the guest to
 * a tutorial and overrides its turn. The last part hooks the music player's effect and explains it
 * once at a seated customer.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Special customers, at most one a level, and what the tutorials tell of them.
public partial class CustomerManager
{
    public const string SpecialCustomerPath = "Assets/GameSceneCommon/Prefab/Spin_Customers_Special/{0}.prefab";

    const int vip = 46;
    const int forgetful = 48;
    const int musicPlayerTutorial = 2340;

    public Dictionary<string, SceneObject> dicSpecialCustomer = [];
    public List<SpecialCustomer>? waitingEnterSpecialCustomer;
    /// <summary>
    /// 0 while no special customer is seated. It is cleared when the guest starts to leave, earlier
    /// than specialCustomerInScene, which stays true until DestroyCustomer.
    /// </summary>
    public int curOnSeatSpecialCustomerID;
    public bool specialCustomerInScene;
    public bool IsOpenSpecialCustomerGuide;
    public Action<bool, float>? musicPlayerAction;
    public PropEffectForSatAllBou? musicPlayerHandle;
    public bool isNotTheFirstCustomer;

    /// <summary>A special customer that is still to come.</summary>
    public class SpecialCustomer
    {
        public int CustomerId;
        public string PrefabName = "";
        public int EnterSceneIndex;   // comes as this guest of the level, or later

        public SpecialCustomer()
        {
        }

        /// <summary>
        /// DestroyCustomer builds the same prefab name from the id to find the pool, so the two
        /// must change together.
        /// </summary>
        public SpecialCustomer(int customerId, int enterSceneIndex) =>
            (CustomerId, PrefabName, EnterSceneIndex) = (customerId, "character_special_" + customerId, enterSceneIndex);
    }

    /// <summary>Draws once a level whether a special customer comes, who, and when.</summary>
    public void InitRandomSpecialCustomer()
    {
        // Cleared before any early return, so that a lesson left open does not carry over.
        IsOpenSpecialCustomerGuide = false;
        if (GameModeBase.LevelInfo is not { } level)
            return;
        var test = SpecialCustomerTest.CustomerDDNATestManager.Instance.GetSpecialCustomerTestData(level.region);
        // Tutorial levels get no special customer; elsewhere the test's probability goes before
        // the level's own.
        var probability = CommonDefine.Common.TutorialLevel.Contains(level.id) ? 0 : test?.specialCusProbability ?? level.specialCusProbability;
        Log.Info($"A special guest comes with a chance of {probability}%");
        if (probability < 1)
            return;
        // The upper bound is exclusive, so the roll is 1 to 100. With a probability of 30, the
        // rolls 1 to 30 bring a guest.
        var roll = Rand.Int(1, 101);
        Log.Info($"Drawn {roll}: a special guest {(probability >= roll ? "comes" : "stays away")}");
        if (probability < roll)
            return;
        var id = DrawKind(test is null ? level.specialCusWeight : test.specialCusWeight, out var total, out var drawn);
        if (id == 0)
            return;

        // Without a time limit of its own (MaxTime is -1) and with 4 to 8 customers, the turn
        // stays below MaxCustomerNum: 6 gives turn 3, 4 or 5. Otherwise it is 3 to 8.
        var last = GameModeBase.MaxTime == -1 && GameModeBase.MaxCustomerNum is >= 4 and <= 8 ? GameModeBase.MaxCustomerNum : 9;
        var turn = Rand.Int(3, last);
        Log.Info($"Special guest {id} comes as number {turn} (drew {drawn + 1} of {total})");
        OpenGuide(id);
        Log.Info($"The special guest {(IsOpenSpecialCustomerGuide ? "has a lesson" : "needs no lesson")}");
        waitingEnterSpecialCustomer = [new(id, turn)];
    }

    /// <summary>
    /// A weighted draw: the running sum passes the drawn number at the chosen kind. Weights 10 and
    /// 30 give a total of 40, so 0 to 9 picks the first and 10 to 39 the second. A kind that is not
    /// a number gives 0, which the caller takes as nobody.
    /// </summary>
    static int DrawKind(Dictionary<string, int>? weights, out int total, out int drawn)
    {
        // Without weights, each special customer in the sound table gets the same weight, so all
        // are equally likely.
        if (weights is not { Count: > 0 })
            weights = CDManager.Data<CustomerSoundInfoTable>().GetAllSpecialCustomer().Distinct().ToDictionary(id => id.ToString(), _ => 10);
        total = weights.Values.Sum();
        drawn = Rand.Int(0, total);
        var sum = 0;
        foreach (var (kind, weight) in weights)
        {
            sum += weight;
            if (kind != "" && sum > drawn)
                return int.TryParse(kind, out var id) ? id : 0;
        }
        return 0;
    }

    void OpenGuide(int id)
    {
        // A guided guest waits for ever and keeps all others out: only a tutorial that can speak may ask for that.
        if (!BeginnerGuideManager.Instance.CanTeach)
            return;
        if (id == forgetful && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(2459))
        {
            IsOpenSpecialCustomerGuide = true;
            // The flag falls when this tutorial ends. The vip branch registers no callback, so its
            // flag lasts until the guest leaves.
            BeginnerGuideManager.Instance.AddToTutorialEndCb(SpecialCustomerTutorialEnd);
        }
        if (id == vip && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(2455))
            IsOpenSpecialCustomerGuide = true;
    }

    /// <summary>
    /// Gives the waiting guest when it may enter; on null, GenerateCustomer goes on to a random
    /// one.
    /// </summary>
    SceneObject? CheckSpecialCustomer()
    {
        if (waitingEnterSpecialCustomer is not [var next, ..])
            return null;
        // CustomerSuffixID counts the guests already made, so the next one is number
        // CustomerSuffixID + 1: with EnterSceneIndex 5, the guest can come once four were made. A
        // lesson skips both conditions.
        if (!IsOpenSpecialCustomerGuide && (specialCustomerInScene || CustomerSuffixID + 1 < next.EnterSceneIndex))
            return null;
        if (!dicSpecialCustomer.TryGetValue(next.PrefabName, out var template))
        {
            // After a failed load the guest stays in the queue and is tried again at the next
            // call.
            if (AssetsManager.Load(string.Format(SpecialCustomerPath, next.PrefabName)) is not { } loaded)
                return null;
            dicSpecialCustomer[next.PrefabName] = template = loaded;
            Prepare(template);
        }

        var guest = Take(template);
        // DestroyCustomer goes by this mark to choose the special pool over the template list.
        guest.Get<Customer>()!.IsSpecialCustomer = true;
        specialCustomerInScene = true;
        waitingEnterSpecialCustomer.RemoveAt(0);
        // The "or" belongs to the pattern, so the open lesson is required for both ids.
        if (IsOpenSpecialCustomerGuide && next.CustomerId is vip or forgetful)
            BeginnerGuideManager.Instance.CheckTutorial(next.CustomerId == vip ? TriggerType.VIPCustomerFirstEnter : TriggerType.ForgetfulCustomerFirstEnter, null, null, null, null);
        return guest;
    }

    public void OnSpecialCustomerSeat(Customer customer)
    {
        if (customer.IsSpecialCustomer)
            curOnSeatSpecialCustomerID = customer.CustomerId;
    }

    public void OnSpecialCustomerLeave(Customer customer)
    {
        if (!customer.IsSpecialCustomer)
            return;
        curOnSeatSpecialCustomerID = 0;
        SpecialCustomerTutorialEnd();
    }

    /// <summary>
    /// Reached from the tutorial's callback and from the guest's leaving; whichever comes second
    /// finds the flag down and logs nothing.
    /// </summary>
    public void SpecialCustomerTutorialEnd()
    {
        if (IsOpenSpecialCustomerGuide)
            Log.Info("The special guest's lesson is done");
        IsOpenSpecialCustomerGuide = false;
    }

    public bool IsHaveSpecialCustomerOnSeat() => curOnSeatSpecialCustomerID != 0;
    public void SetSpecialCustomerInSceneState(bool isCreate) => specialCustomerInScene = isCreate;
    public bool IsHaveSpecialCustomerInScene() => specialCustomerInScene;

    // The music player explains itself at a gauge

    void HookMusicPlayer()
    {
        musicPlayerHandle = PropManager.GetPropEffectHandle<PropEffectForSatAllBou>(PropEffectDefine.PropEffectType.Satisfaction_All_Double);
        // Kept with the handle, so that MusicPlayerClear takes the same action off the same
        // effect.
        musicPlayerAction = MusicPlayerTutorialFromUseProp;
        if (musicPlayerHandle is { } handle)
            handle.eventList += musicPlayerAction;
    }

    void MusicPlayerClear()
    {
        if (musicPlayerHandle is { } handle)
            handle.eventList -= musicPlayerAction;
    }

    void MusicPlayerTutorialFromFirstCustomer(SceneObject customer)
    {
        if (isNotTheFirstCustomer)
            return;
        // Set even when the effect is off: only the first seated customer is tried here, and a
        // later switch-on goes through MusicPlayerTutorialFromUseProp.
        isNotTheFirstCustomer = true;
        if (musicPlayerHandle is { status: true })
            ExplainMusicPlayer(customer);
    }

    void MusicPlayerTutorialFromUseProp(bool on, float rate)
    {
        // With nobody seated there is no gauge to point at; the first customer to sit down gets
        // the explanation instead.
        if (!on || CurOnSeatCustomer.Count == 0)
            return;
        var lowest = CurOnSeatCustomer[0];
        // The <= lets the last of equals win, unlike the picking of customers for dishes: 40, 25,
        // 25 chooses the third.
        foreach (var customer in CurOnSeatCustomer)
            if (customer.GetCurrentSatisfaction() <= lowest.GetCurrentSatisfaction())
                lowest = customer;
        ExplainMusicPlayer(lowest.Object);
    }

    static void ExplainMusicPlayer(SceneObject customer)
    {
        if (!PlayerRuntimeData.IsOptionalBegginerGuideFinished(musicPlayerTutorial))
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.PropUsingInLevel, (int)EProp.EP_PropMusicPlayer, customer.Child("characterUI(Clone)/SatisfactionCanvas/SatisfactionBg"), null, null);
    }
}
