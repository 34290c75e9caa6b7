/*
 * Lets customers in, seats them and hangs out the closed sign. CustomerSpawn opens the door after
 * the start wait and an opening tutorial; GenerateCustomer, run each frame, calls Admit for
 * arrivals that are due and Surge for extra ones. Both take a customer from NextCustomer and pass
 * it to Seat, which books the place through SetSeat. Seats and GameSeatInfo.EmptySeatCount
 * describe the same thing twice and must change together, or the random choice in GetEmptySeatIdx
 * goes wrong. DisplayClosed works from the level's limits on time and customers.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// When customers come, where they sit, and when the restaurant closes.
public partial class GameLogicManager
{
    const double justNow = 0.01;
    const double closingTime = 2;   // seconds before the end of a timed level

    public Vector3 contClosePosi = new(-3.53f, 5.57f, -5);
    public Vector3 contClosePosSpecial = new(-5.9f, 5.57f, -5);
    public bool IsCanPresentCustomer;
    public double LastCustomerPresentTime;   // the next customer comes after this
    public float CustomerIncTime;
    public int CustomerIncNum;
    public int TutorialCustomerCount = 1;
    public bool isUsedAddCustomer;
    public SceneObject? closedObj;
    public SceneObject? animaClosed;

    public virtual IEnumerator<Wait> CustomerSpawn()
    {
        yield return Wait.Seconds(GameModeBase.StartWaitTime);
        while (BeginnerGuideManager.IsTutorialOpening)
            yield return Wait.Frame;
        IsCanPresentCustomer = true;
    }

    /// <summary>Each frame, after the base step: brings whoever is due, and settles the combo.</summary>
    public void GenerateCustomer(bool isForce)
    {
        if (!isForce && GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
            return;
        // Tutorial guests need just a free seat, so they can come before CustomerSpawn has opened
        // the door and regardless of the customer limit.
        if ((IsTutorialCustomer() ? HasEmptySeat() : IsCanCreateCustomer()) && Clock.Now > LastCustomerPresentTime)
            Admit();
        // Asked afresh because Admit may have taken the last seat; Surge would then index Seats
        // with -1.
        if (IsCanCreateCustomer() && GameInstance.CustomerPresentCount >= GameModeBase.AfterCustomerInc && CustomerIncNum < GameModeBase.AfterCustomerIncNum)
            Surge();
        CDManager.ExtraHandle<ComboInfoTable>().SettlementCombo();
    }

    // The next arrival counts from when this one was due: after a full house customers catch up.
    void Admit()
    {
        var isGuided = IsTutorialCustomer() && BeginnerGuideManager.IsTutorialOpening;
        // Moves on even if no customer could be made, so a failure costs one interval. With 10
        // due, a Spawn of 4 and a seat free at 19, the next is due at 14 and can come in the
        // following frame.
        LastCustomerPresentTime += LevelController.Spawn;
        if (NextCustomer() is not { } customer)
            return;
        var seat = GetEmptySeatIdx();
        if (isGuided)
        {
            seat = IsCustomerSeatEmpty(1) ? 1 : seat;
            TutorialCustomerCount = GameModeBase.CurLevelTableID switch { 10010041 or 10080081 => 2, 10020261 => 4, _ => TutorialCustomerCount };
            if (TutorialCustomerCount > 1 && GameInstance.CustomerPresentCount < TutorialCustomerCount)
                After(justNow, nameof(ImmediateGenerateNextCustomer));
        }
        Seat(customer, seat, isGuided);
    }

    /// <summary>
    /// Runs its own timer beside LastCustomerPresentTime, which gathers time just in frames that
    /// pass the checks in GenerateCustomer. An attempt that yields no customer still uses up one of
    /// AfterCustomerIncNum.
    /// </summary>
    void Surge()
    {
        CustomerIncTime += (float)Clock.Delta;
        if (CustomerIncTime < GameModeBase.AfterCustomerPresentDelay)
            return;
        CustomerIncTime = 0;
        CustomerIncNum++;
        if (NextCustomer() is { } customer)
            Seat(customer, GetEmptySeatIdx(), false);
    }

    Customer? NextCustomer() => CusManager.GenerateCustomer((EShopType)GameModeBase.ShopType, -1)?.GetBelow<Customer>(true);

    void Seat(Customer customer, int seat, bool forced)
    {
        customer.OnGotoSeat(seat, Seats[seat].Position, forced);
        CustomerOrderSeat(seat);
    }

    public void ImmediateGenerateNextCustomer()
    {
        Log.Info("The next guest comes at once");
        // GenerateCustomer wants the clock strictly past the due time, so it is set slightly back.
        // Admit then counts the following interval from here, not from the old due time.
        LastCustomerPresentTime = Clock.Now - justNow;
        GenerateCustomer(true);
    }

    public void GenerateTutorilaCustomer()
    {
        if (GameInstance.CustomerPresentCount > 3)
            return;
        // With 2 guests so far the count becomes at least 3, which meets the first condition of
        // IsTutorialCustomer for the next one.
        TutorialCustomerCount = Math.Max(TutorialCustomerCount, GameInstance.CustomerPresentCount + 1);
        ImmediateGenerateNextCustomer();
    }

    public bool IsTutorialCustomer() =>
        GameInstance.CustomerPresentCount < TutorialCustomerCount
        && (CusManager.IsOpenSpecialCustomerGuide
            || BeginnerGuideManager.Instance.WantsGuests
            || CommonDefine.Common.TutorialLevel.Contains(GameModeBase.CurLevelTableID));

    public bool IsCanCreateCustomer() =>
        IsCanPresentCustomer
        && !(CusManager.IsOpenSpecialCustomerGuide && CusManager.IsHaveSpecialCustomerOnSeat())
        && !(HasCustomerLimit() && HasNoMoreCustomers())
        && HasEmptySeat()
        && !IsHaveDelayTotorial;

    public bool HasNoMoreCustomers() => GameInstance.CustomerPresentCount >= GameModeBase.MaxCustomer + GameInstance.AddExtraCustomer;
    public bool HasCustomerLimit() => GameModeBase.MaxTime == -1;
    public bool HasTimerLimit() => GameModeBase.MaxTime != -1;

    public void UseAddMoreVistorsProp() => isUsedAddCustomer = true;

    public void FixedCustomerPresentTimeByProp()
    {
        isUsedAddCustomer = false;
        LastCustomerPresentTime = Clock.Now;
    }

    // Seats

    void FreeSeats()
    {
        GameSeatInfo.EmptySeatCount = Seats.Length;
        for (var seat = 0; seat < Seats.Length; seat++)
            Seats[seat].Status = false;
    }

    /// <summary>One of the free seats, each as likely as the other; -1 when there is none.</summary>
    public int GetEmptySeatIdx()
    {
        if (GameSeatInfo.EmptySeatCount == 0)
            return -1;
        // The draw says which free seat to take, counted from seat 0. With seats 0, 2 and 3 free
        // and a draw of 2, seat 0 lowers left to 1, taken seat 1 is passed without counting, and
        // seat 2 brings it to 0 and is returned.
        var left = Rand.Int(1, GameSeatInfo.EmptySeatCount + 1);
        for (var seat = 0; seat < Seats.Length; seat++)
        {
            if (Seats[seat].Status || --left > 0)
                continue;
            Log.Info("Get Seat Index is:" + seat);
            return seat;
        }
        return -1;
    }

    public bool IsCustomerSeatEmpty(int SeatIdx) => SeatIdx >= 0 && SeatIdx < Seats.Length && !Seats[SeatIdx].Status;

    public void CustomerOrderSeat(int SeatIdx) => SetSeat(SeatIdx, true);
    public void OnCustomerLeave(int SeatIdx) => SetSeat(SeatIdx, false);

    void SetSeat(int seat, bool taken)
    {
        // A seat outside the range, such as -1, or one already in the wanted state is ignored, so
        // a repeated call cannot shift EmptySeatCount twice.
        if (seat < 0 || seat >= Seats.Length || Seats[seat].Status == taken)
            return;
        Seats[seat].Status = taken;
        GameSeatInfo.EmptySeatCount += taken ? -1 : 1;
    }

    public bool HasEmptySeat()
    {
        foreach (var seat in Seats)
            if (!seat.Status)
                return true;
        return false;
    }

    public bool AllSeatsEmpty()
    {
        foreach (var seat in Seats)
            if (seat.Status)
                return false;
        return true;
    }

    // Closing

    public bool IsOnlyCanPresentOneCustomer() => GameModeBase.MaxTime + GameInstance.AddExtraTime - GameInstance.PlayedSeconds < closingTime;
    public bool IsOnlyOneCustomer() => GameInstance.CustomerPresentCount >= GameModeBase.MaxCustomerNum + GameInstance.AddExtraCustomer;

    /// <summary>Hangs out the sign when nobody else will be let in, and tells whether that is so.</summary>
    public bool DisplayClosed()
    {
        if ((animaClosed.Live() ?? MakeClosedSign()) is not { } sign)
            return false;

        // A timed level goes by the clock: with 60 seconds, 10 extra and 68.5 played, 1.5 remain
        // and it closes.
        var closing = GameModeBase.MaxTime >= 1 ? IsOnlyCanPresentOneCustomer() : IsOnlyOneCustomer();
        // Acts on a change alone, so the clip plays once per closing, and added time or customers
        // take the sign down again.
        if (closing == sign.Shown)
            return closing;
        sign.Shown = closing;
        if (closing)
            sign.Get<ClipPlayer>()?.Play("ClosedAnima");
        return closing;
    }

    SceneObject? MakeClosedSign()
    {
        closedObj = AssetsManager.LoadInstance("Assets/Common/Prefab/Restaurant/Closed/ClosedParent.prefab");
        if (closedObj is null)
        {
            Log.Info("No sign for the last guests in this kitchen");
            return null;
        }
        closedObj.Name = "ClosedParent";
        closedObj.Position = CusManager.CustomUIChangeSide ? contClosePosSpecial : contClosePosi;
        closedObj.Shown = true;
        animaClosed = closedObj.Child("Closed");
        if (animaClosed is not null)
        {
            animaClosed.LocalPosition = Vector3.Zero;
            animaClosed.Shown = false;
        }
        return animaClosed;
    }
}
