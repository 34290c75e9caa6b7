/*
 * Runs a waiting customer's patience. OnFrame calls WaitForFood while the customer waits; it
 * drains Satisfaction through LosePatience, lets GrowAngry spoil the mood below half, and sends
 * the customer off at zero. ChangeSatisfaction gives patience back or takes it, keeps the value
 * between 0 and MaxSatisfaction and clears the anger flags. While IsEatCandy is set the gauge
 * shows EatSatis, which climbs on its own, instead of the real value. FillPatience must run before
 * each visit, because the thresholds are shares of MaxSatisfaction.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Patience, in seconds: it runs down while the customer waits, and dishes and candy bring some back.
public partial class Customer
{
    const float goodFrom = 0.5f;   // parts of full patience: like and tip
    const float warnBelow = 0.4f;
    const float angriestBelow = 0.25f;
    const float eatingTime = 1;   // seconds in which the gauge shows a candy's refill

    public float Satisfaction { get; set; }
    public float MaxSatisfaction;
    public float SatisfactionRenewRate;   // for a served dish
    public float AddExtraTime;
    public bool IsPassingProduct { get; set; }   // a dish is on its way: no leaving now
    public bool IsDemandGood;
    public bool IsGetGood;
    public bool IsEatCandy;
    public float EatSatis;
    /// <summary>
    /// StartEating needs this set and clears it, so one setting allows one refill.
    /// </summary>
    public bool IsNormal;
    public bool IsAnger;
    public bool IsAngerMax;

    float eatingSpeed;

    // The music player slows all of them
    public Action<bool, float>? musicPlayerAction;
    public float musicPlayerVariate = 1;
    public PropEffectForSatAllBou? musicPlayerHandle;
    public SceneObject? musicPlayerNote;

    /// <summary>
    /// A MaxWaitTime of 60 gives a full 60 and brings 20 back for a served dish.
    /// </summary>
    void FillPatience()
    {
        MaxSatisfaction = Satisfaction = GameModeBase.MaxWaitTime;
        SatisfactionRenewRate = GameModeBase.MaxWaitTime / 3;
        IsPassingProduct = IsEatCandy = IsNormal = false;
        EatSatis = 0;
        AddExtraTime = 0;
        IsDemandGood = GameModeBase.DemandGood != 0;
        IsGetGood = true;
    }

    void WaitForFood()
    {
        if (Satisfaction > 0)
        {
            if (!IsAllDemandOK())
                LosePatience((float)Clock.Delta);
            ShowDemandMenu();
            if (IsEatCandy)
                EatOn((float)Clock.Delta);
            SatisfactionSlider.Shown = (IsEatCandy ? EatSatis : Satisfaction) / MaxSatisfaction;
            ReplaceSatisfactionColor(ESatisColorType.ESCT_Invaild);
        }
        else
        {
            Satisfaction = 0;
            // A dish in flight holds the customer at zero; Mark clears the flag when it is served
            // and adds patience if others are open.
            if (!IsPassingProduct)
                WaitLeave(ECustomerLeaveReason.CLR_SatisfactionZero);
        }
        PlaceMarker();
    }

    void LosePatience(float delta)
    {
        // Only the drain stops for the guide or a suspension; the order still hides and the mood
        // is still judged.
        if (!(IsSpecialCustomer && CusManager.IsOpenSpecialCustomerGuide) && !CusManager.SuspensionReducesSatisfaction)
            Satisfaction -= delta * musicPlayerVariate;
        CustomerHideDemand(delta);

        var isGood = Satisfaction >= goodFrom * MaxSatisfaction;
        if (!isGood)
            GrowAngry();
        else if (Expression.Count > 0)
            ShowFace(0);
        if (IsDemandGood && GoodImg.Object.Shown != isGood)
            GoodImg.Object.Shown = isGood;
    }

    /// <summary>
    /// Of a full 60, the like is lost below 30, the red warning starts below 24 and the fiercest
    /// anger below 15. Customers with faces only change their picture; the others go through two
    /// animations, and the flags keep each from starting anew every frame.
    /// </summary>
    void GrowAngry()
    {
        if (Satisfaction < warnBelow * MaxSatisfaction)
            UIRedImgWarningAni(true);
        IsGetGood = false;
        if (Expression.Count > 0)
        {
            ShowFace(1);
        }
        else if (!IsAnger)
        {
            IsAnger = true;
            CheckSatisfactionTutorial(50);
            StormOnce();
        }
        else if (!IsAngerMax && Satisfaction < angriestBelow * MaxSatisfaction)
        {
            IsAngerMax = true;
            CheckSatisfactionTutorial(25);
            SetCustomerAnimation(AngerLoopAnimationClipName, true, null);
        }
    }

    void StormOnce() => SetCustomerAnimation(AngerAnimationClipName, false, () =>
    {
        // Patience may have come back while the clip ran, and then the angry loop must not start.
        if (IsAnger)
            SetCustomerAnimation(AngerLoopAnimationClipName, true, null);
    });

    void CheckSatisfactionTutorial(int leftPercent) =>
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.CustomeWaitLeft, leftPercent, Object, null, null);

    void EatOn(float delta)
    {
        EatSatis += eatingSpeed * delta;
        if (EatSatis < MaxSatisfaction)
            return;
        IsEatCandy = false;
        Satisfaction = MaxSatisfaction;
        ResetSatisImg();
    }

    /// <summary>
    /// The speed is set so that the gauge is full after eatingTime: from 20 of 60 it climbs 40 a
    /// second.
    /// </summary>
    void StartEating(float from)
    {
        if (!IsNormal)
            return;
        IsNormal = false;
        IsEatCandy = true;
        EatSatis = from;
        eatingSpeed = (MaxSatisfaction - from) / eatingTime;
        SatisImg.Shown = true;
    }

    /// <summary>Adds patience, or sets it. With <paramref name="IsGuide"/> it changes before the player's eyes.</summary>
    public void ChangeSatisfaction(float Value, bool IsInc, bool IsGuide)
    {
        if (GameModeBase.DemandGood > 0 && DemandList.Count > 0 && DemandList.TrueForAll(demand => demand.IsOK))
            return;
        var old = Satisfaction;
        var target = IsInc ? old + Value : Value;
        if (target > MaxSatisfaction)
        {
            // Only what fits is booked: 50 of 60 plus 20 books 10, and the gauge starts at 40, as
            // far below the old value as the new one lies above.
            AddExtraTime += MaxSatisfaction - old;
            StartEating(old - (MaxSatisfaction - old));
            Satisfaction = MaxSatisfaction;
        }
        else if (target < 0)
        {
            if (old > 0)
            {
                AddExtraTime -= old;
                StartEating(2 * old);
            }
            Satisfaction = 0;
        }
        else
        {
            if (IsGuide)
                Tweens.Value(old, target, 0.7, value => Satisfaction = value).Owner(this);
            else
                Satisfaction = target;
            AddExtraTime += target - old;
            StartEating(Satisfaction - (target - old));
        }

        UIRedImgWarningAni(false);
        ReplaceSatisfactionColor(ESatisColorType.ESCT_Invaild);
        // Any change calms the customer, even a loss; GrowAngry can set the flags again if
        // patience is still below half.
        IsAnger = IsAngerMax = false;
        CheckBoolIsGetGood();
    }

    /// <summary>
    /// A share of what is left, not of the full value: 0.5 at 20 adds 10, or sets 10 when IsInc is
    /// false.
    /// </summary>
    public void ChangeSatisfactionPercent(float percent, bool IsInc, bool IsGuide) => ChangeSatisfaction(Satisfaction * percent, IsInc, IsGuide);

    /// <summary>
    /// Can give back the like that GrowAngry took, but not to someone who is at zero or no longer
    /// waiting.
    /// </summary>
    public void CheckBoolIsGetGood()
    {
        if (MyStatus == ECustomerStatus.CS_Waiting && Satisfaction > 0)
            IsGetGood = Satisfaction >= goodFrom * MaxSatisfaction;
    }

    public void SetAddExtraTime(float ExtraTime)
    {
        AddExtraTime += ExtraTime;
        StartEating(Satisfaction - ExtraTime);
    }

    /// <summary>The player goes on after a failing result: who was about to leave stays a little longer.</summary>
    public void UsePropReturnGame()
    {
        // Of 60 seconds, whoever has 6 or less is set to 18.
        if (MyStatus == ECustomerStatus.CS_Waiting && Satisfaction > 0 && Satisfaction <= 0.1f * GameModeBase.MaxWaitTime)
            ChangeSatisfaction(0.3f * GameModeBase.MaxWaitTime, false, false);
    }

    public void ResetGoodFlag()
    {
        IsGetGood = true;
        SetCustomerAnimation(IdelAnimationClipName, true, null);
    }

    public float GetCurrentSatisfaction() => SatisfactionSlider.Shown;

    // Music player

    void HookMusicPlayer()
    {
        musicPlayerHandle = PropManager.GetPropEffectHandle<PropEffectForSatAllBou>(PropEffectDefine.PropEffectType.Satisfaction_All_Double);
        musicPlayerAction = MusicPlayerInvoke;
    }

    void MusicPlayerInit()
    {
        if (musicPlayerHandle is not { } handle)
            return;
        MusicPlayerInvoke(handle.status, handle.Rate);
        // Init runs for each visit, so the old entry is removed first and the handler is not
        // called twice.
        handle.eventList -= musicPlayerAction;
        handle.eventList += musicPlayerAction;
    }

    void MusicPlayerClear()
    {
        if (musicPlayerHandle is { } handle)
            handle.eventList -= musicPlayerAction;
    }

    void MusicPlayerInvoke(bool on, float rate)
    {
        musicPlayerVariate = on ? rate : 1;
        if (on && musicPlayerNote is not null)
            musicPlayerNote.Shown = true;
    }
}
