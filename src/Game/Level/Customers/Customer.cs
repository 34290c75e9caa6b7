/*
 * Leads a guest through a visit as a state machine over MyStatus. OnFrame does the work of the
 * present status: it walks the customer in, lets it wait, walks it out and finishes at the exit.
 * ChangeStatus is the gate between the steps; it refuses those out of order and tells the
 * listeners. OnCreate prepares the object and calls Init, which has to run again before each later
 * visit. OnGotoSeat must come after Init and before the next frame, because it works only from
 * CS_InPreparation and OnFrame leaves that status by itself.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A guest: walks in, sits, shows its order, loses patience, pays or storms off. The object is used again for later guests.</summary>
public partial class Customer : Component
{
    const float walkingSpeed = 5.5f;
    const float stepToCounter = 2, farScale = 0.8f;
    const float seatedHeight = -0.32f;

    public const float TimeVariance = 0.05f;
    public const int MenuItemWidth = 170;
    public const int MenuItemHeight = 120;
    public const string TowerProductGroupName = "IngredientGroup-dummy";

    // From the template
    public int CustomerId;   // its kind: voice, and the special customer it is
    public SceneObject UIPrefab = null!;
    public Vector2 UIPositon;
    public float UIScale = 1.4f;
    public SceneObject? TipPrefab;
    public SceneObject? BigTipPrefab;
    public SceneObject? SpecialTipPrefab;
    public SceneObject? SpecialBigTipPrefab;
    public List<Sprite> Expression = [];   // content, unhappy, happy; empty for those who move
    public bool IsNewCustomer;
    public string IdelAnimationClipName = "idle";
    public string AngerAnimationClipName = "shengqi";
    public string AngerLoopAnimationClipName = "shengqi_xunhuan";
    public string HappyAnimationClipName = "manyi";
    public string HappyLoopAnimationClipName = "manyi_xunhuan";

    // The visit
    public int CustomerTmpleteIndex;
    public uint ID;
    /// <summary>
    /// The moment on the clock at which patience would run out; SitDown sets it and pauses push it
    /// back.
    /// </summary>
    public double WillWaitTime;
    public ECustomerStatus MyStatus;
    public List<DemandData> DemandList = [];
    public Vector3 WillExitPosition;
    public float Speed = walkingSpeed;   // to the left when negative
    /// <summary>
    /// The seat: the goal on the way in and the starting point of the way out.
    /// </summary>
    public Vector3 WillToPosition;
    public int CurSeatIdx { get; set; }
    public Vector3 BornPosition;
    public CustomerManager CusManager = null!;
    /// <summary>
    /// When the pause began; 0 means that none is on.
    /// </summary>
    public double GamePauseTime;
    public float GameChangeTime;
    public bool IsCanPay;
    public bool IsPlaySound;
    public bool mToPlayPayAnima;
    public bool IsDemandOK;
    public bool IsLeaved;
    public bool IsSpecialCustomer;
    public CustomerEffect? CustomerEffect;

    // Who hears of it
    public Action? CustomerPresent;
    public Action? CustomerEntering;
    public Action? CustomerOnSeat;
    public Action<int>? CustomerLeave;
    public Action? CustomerKilled;
    public DisplayCustomerProductDelegate? DisplayCustProd;

    /// <summary>Makes the icon of a dish under a parent.</summary>
    public delegate SceneObject? DisplayCustomerProductDelegate(int ProductID, SceneObject parent);

    /// <summary>One dish of an order.</summary>
    public class DemandData
    {
        public int DemandProductID;
        public bool IsOK;   // served
        public DemandType Type;

        public DemandData()
        {
        }

        public DemandData(int id, bool isOK, DemandType type) => (DemandProductID, IsOK, Type) = (id, isOK, type);
    }

    public override void OnCreate()
    {
        // Init resets the UI and subscribes to the music player, so both have to be set up first.
        BuildUi();
        HookMusicPlayer();
        if (CheckNeedShowRainbowHeartUI())
            CheckRainbowHeartSatisfactionUI();
        Init();
    }

    /// <summary>Makes the customer new for a visit.</summary>
    public void Init()
    {
        IsAnger = IsAngerMax = IsLeaved = false;
        MyStatus = ECustomerStatus.CS_InPreparation;
        WillWaitTime = 0;
        GameChangeTime = 0;
        // OnGotoSeat may have turned the sign for the last visit.
        Speed = walkingSpeed;
        FillPatience();
        IsCanPay = IsPlaySound = IsCanGetPrice = IsShowMenu = IsShowMenuOver = mToPlayPayAnima = false;
        IsDemandOK = IsSpecialCustomer = false;
        ShowOrderAgain();
        CustomerEffect = CDManager.Data<CustomerSoundInfoTable>()?.GetCustomerInfoByID(CustomerId)?.effect;
        Tip = 0;
        ResetUi();
        GamePauseTime = 0;
        MusicPlayerInit();
    }

    public override void OnFrame()
    {
        // Patience and walking stand still here too, so they need no correction after a pause.
        if (GameInstance.LevelCurrentStatus is EGameStatus.EGSPaused or EGameStatus.EGSWaitFinish)
            return;
        switch (MyStatus)
        {
            case ECustomerStatus.CS_InPreparation:
                if (ChangeStatus(ECustomerStatus.CS_Entering, false))
                    Log.Info("Customer enter scene.");
                break;
            // A guard with an effect: IsArrivedSeat also puts the customer exactly at the seat's X
            // when it says yes.
            case ECustomerStatus.CS_Entering when IsArrivedSeat() && ChangeStatus(ECustomerStatus.CS_Waiting, false):
                SitDown();
                break;
            case ECustomerStatus.CS_Entering:
                Walk(BornPosition.Y);
                break;
            case ECustomerStatus.CS_Waiting:
                WaitForFood();
                break;
            case ECustomerStatus.CS_Leaving when IsArrivedExitPosition():
                LeaveForGood();
                // Skips the payment below: whoever is gone has nothing to play.
                return;
            case ECustomerStatus.CS_Leaving:
                Walk(WillExitPosition.Y);
                break;
            case ECustomerStatus.none:
                GameChangeTime += (float)Clock.Delta;
                break;
        }

        if (!mToPlayPayAnima)
            return;
        // Cleared first, so that one request plays once.
        mToPlayPayAnima = false;
        PlayPayAnim();
    }

    // Whoever is still here when the level ends would keep the whole kitchen in memory.
    public override void OnDestroy() => MusicPlayerClear();

    /// <summary>Out of sight counts as out of the door.</summary>
    public override void OnInView(bool inView)
    {
        if (inView || MyStatus != ECustomerStatus.CS_Leaving)
            return;
        Log.Info(Object.Name + " force Leave.");
        // IsArrivedExitPosition takes this as arrived, and the next running frame ends the visit.
        IsLeaved = true;
    }

    // Coming

    public void OnGotoSeat(int SeatIdx, Vector3 SeatPosition, bool IsForce)
    {
        if (!ChangeStatus(ECustomerStatus.CS_Entering, false))
            return;
        var here = Object.Position;
        if (SeatPosition.X < here.X)
            Speed = -Speed;
        // Kept before a forced move: Arrived compares it with the seat to know the direction, and
        // its Y is the height for walking in.
        BornPosition = here;
        if (IsForce)
            Object.Position = here with { X = SeatPosition.X };
        WillToPosition = SeatPosition;
        CurSeatIdx = SeatIdx;
    }

    void SitDown()
    {
        WillWaitTime = Clock.Now + MaxSatisfaction + AddExtraTime;
        CusManager.AddCurOnSeatCustomer(this);
        // Walking leaves the height somewhere in its swing, so sitting sets it anew.
        Object.Position = new(Object.Position.X, CusManager.ApplyCusPresentYPos ? CusManager.CustomerPresentPositions[0].Y : seatedHeight, 0);
        StepBack(0);
        DisplayDemandMenu();
    }

    void Walk(float height)
    {
        var here = Object.Position;
        here.X += (float)Clock.Delta * Speed;
        // The height is built from the base each time, so the swing of 0.125 either way never adds
        // up. The remainder by Tau keeps the number small before it becomes a float.
        here.Y = height + (MathF.Sin((float)((Clock.Now + TimeVariance) * 10 % Math.Tau)) * 0.125f);
        Object.Position = here;
        // One unit from the seat gives a share of 0.5, and StepBack then scales to 0.9; from two
        // units on it is 0.8.
        StepBack(Math.Clamp(MathF.Abs(here.X - WillToPosition.X) / stepToCounter, 0, 1));
    }

    /// <summary>Who walks keeps to the back of the room, smaller and in the shade, so as not to merge with those at the counter.</summary>
    void StepBack(float share)
    {
        if (skeletonAnimation is not { } body)
            return;
        // Scales from bodyScale, not from the present scale, so that repeated calls don't shrink
        // the body further.
        body.Object.LocalScale = bodyScale * float.Lerp(1, farScale, share);
        body.Tint = Color.Mix(Color.White, farShade, share).WithAlpha(body.Alpha);
    }

    bool IsArrivedSeat() => Arrived(BornPosition.X, WillToPosition.X);
    bool IsArrivedExitPosition() => IsLeaved || Arrived(WillToPosition.X, WillExitPosition.X);

    /// <summary>
    /// The direction comes from the two ends, not from Speed. Going from 8 to 2, any X of 2 or less
    /// has arrived and is set to 2, since a step seldom ends exactly there.
    /// </summary>
    bool Arrived(float from, float to)
    {
        var here = Object.Position;
        if (from > to ? here.X > to : here.X < to)
            return false;
        Object.Position = new(to, here.Y, 0);
        return true;
    }

    /// <summary>
    /// Without IsForce a status can be reached only from those named here. IsForce skips that check
    /// except for CS_WillKilled, which always needs CS_Leaving, and a status without an entry is
    /// refused even then; Init therefore sets CS_InPreparation directly.
    /// </summary>
    public bool ChangeStatus(ECustomerStatus ToStatus, bool IsForce)
    {
        var allowed = ToStatus switch
        {
            ECustomerStatus.CS_Entering => IsForce || MyStatus == ECustomerStatus.CS_InPreparation,
            ECustomerStatus.CS_Waiting => IsForce || MyStatus == ECustomerStatus.CS_Entering,
            ECustomerStatus.CS_WaitLeave => IsForce || MyStatus is ECustomerStatus.CS_Waiting or ECustomerStatus.none,
            ECustomerStatus.CS_Leaving => IsForce || MyStatus == ECustomerStatus.CS_WaitLeave,
            ECustomerStatus.CS_WillKilled => MyStatus == ECustomerStatus.CS_Leaving,
            _ => false,
        };
        if (!allowed)
            return false;

        // Set before the listeners run, so that they see the new status.
        MyStatus = ToStatus;
        switch (ToStatus)
        {
            case ECustomerStatus.CS_Entering:
                CustomerEntering?.Invoke();
                SetCustomerAnimation(IdelAnimationClipName, true, null);
                break;
            case ECustomerStatus.CS_Waiting:
                CustomerOnSeat?.Invoke();
                PlayCustomerSound(ECustomerSoundState.EnterScene);
                CheckRainbowHeartSatisfactionBeginner();
                break;
            case ECustomerStatus.CS_Leaving:
                CustomerLeave?.Invoke(CurSeatIdx);
                break;
            case ECustomerStatus.CS_WillKilled:
                CustomerKilled?.Invoke();
                break;
        }
        return true;
    }

    // Pauses

    public void HandleGamePause() => GamePauseTime = Clock.Now;

    /// <summary>
    /// Pushes the end of waiting back by the length of the pause: stopped at 100 and going on at
    /// 130, an end at 160 becomes 190. Without a noted start nothing is added.
    /// </summary>
    public void HandleGameRRuning()
    {
        var stopped = GamePauseTime > 0 ? Clock.Now - GamePauseTime : 0;
        GamePauseTime = 0;
        if (MyStatus is ECustomerStatus.CS_Entering or ECustomerStatus.CS_Waiting)
            WillWaitTime += stopped;
    }

    // Small questions

    public static bool operator >(Customer one, Customer other) => one.Satisfaction > other.Satisfaction;
    /// <summary>
    /// Customers are ranked by the patience they have left, in seconds.
    /// </summary>
    public static bool operator <(Customer one, Customer other) => one.Satisfaction < other.Satisfaction;

    public bool GetIsCanGetPrice() => IsCanGetPrice;
    public void ChangeIsCanGetPrice(bool value) => IsCanGetPrice = value;
    public bool GetIsShowMenuOver() => IsShowMenuOver;
    public void SetIsShowOver() => IsShowMenuOver = true;
    public SceneObject GetMenu() => Menu;
    public bool GetIsGetGood() => IsGetGood;
    public void ChangeSpeed(float NewSpeed) => Speed = NewSpeed;
    public void NoticeCustomerPresent() => CustomerPresent?.Invoke();
    public void FinishedDish(SceneObject? dish) { }
}
