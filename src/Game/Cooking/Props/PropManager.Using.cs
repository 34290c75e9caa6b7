/*
 * Takes boosters, diamonds, gold and energy from the player and turns them into effects. UseProp
 * first lets Spend lower the stock, then runs PayOut for currencies and the three Help methods,
 * which set the static IsUse flags, raise events and show buffs. NoUseProp goes the other way: it
 * returns stock, then pays out with a positive count or lets EndEffect clear a flag.
 * ConsumptionProps and BuyProp change stock and diamonds but skip the Help methods. The flags set
 * here are shared with the rest of the class, and Init clears them after the level.
 */
using Tobrellan.Game.ConfigureTable;
using Effect = Tobrellan.Game.ConfigureTable.Effect;

namespace Tobrellan.Game;

// Using boosters up, and giving them back.
public static partial class PropManager
{
    /// <summary>
    /// The scene name must begin with "Game" in exactly this case. Elsewhere the flags are still
    /// set, but the cook time, no-burn and freeze events and the buff display are left out.
    /// </summary>
    static bool InLevel => Scenes.Active.Name.StartsWith("Game", StringComparison.Ordinal);

    /// <summary>Spends the booster and lets it work. Forced, nothing is spent: a timed one runs, or an event lends it.</summary>
    public static bool UseProp(int PropID, BoostUsedLocation boostUsedLocation, int Count, bool Force)
    {
        // Stands before the look at Force, so DisableUse stops forced use as well.
        if (!UseEnabled)
            return false;
        // Force skips all of Spend: the stock check, the cost log and the usage records. The
        // effects below run all the same.
        if (!Force && !Spend(PropID, Count, boostUsedLocation))
            return false;
        // An id without an effect is still spent, recorded as used and reported as a success.
        if (Boosters.GetEffect(PropID) is { } effect)
        {
            // The minus makes PayOut charge: a Count of 3 on a diamond effect takes 3 diamonds.
            PayOut(effect, -Count);
            HelpTheLevel(effect);
            HelpTheKitchen(effect);
            HelpTheGuests(effect, Count);
            if (effect.immortality > 0)
                UseSuperHeart(PropID, Count);
        }
        PlayerRuntimeData.SetPlayerUseProp(PropID);
        PlayerRuntimeData.Save();
        return true;
    }

    static bool Spend(int propId, int count, BoostUsedLocation location)
    {
        // Owning exactly the count is enough: 2 of 2 passes, while 1 of 2 stops before anything
        // has changed.
        if (GetPropCount(propId) < count)
        {
            Log.Info("prop count < appoint count");
            return false;
        }
        // Diamonds pass the check above by their balance and need no entry in the owned list;
        // PayOut charges them later, so a missing entry is no failure.
        if (Find(propId) is not { } owned)
            return true;
        owned.Count -= count;
        // Always -1, whatever the count was: it marks a use and carries no amount.
        PropChangeCb?.Invoke(-1);
        TbLog.LogCost(VirtualCurrency.Boost, EExpendTargetType.Undefined, propId, 0, count, 0);
        // Uses without a location, such as the waiting hearts started by SuperHeartCtl, are logged
        // as a cost but do not count for boost records, daily tasks or puzzles.
        if (location == BoostUsedLocation.None)
            return true;
        DataAnalysis.RecordBoostUsed(propId, location);
        Report(EDailyTaskType.EDTT_UseProp);
        PuzzleActivityManager.Instance.AddProgressByComplateType(PuzzleTaskType.UsingProps, 1);
        if (LevelInfo is { } level)
            PlayerStatistics.Instance.OnBoostUsed(level);
        return true;
    }

    static void Report(EDailyTaskType task) => DailyTaskManager.Instance.CheckDailyTask(task, 1);

    /// <summary>
    /// The sign gives the direction: UseProp passes a negative count, NoUseProp a positive one.
    /// False means that the effect is no currency, which sends NoUseProp on to EndEffect.
    /// </summary>
    static bool PayOut(Effect effect, int count)
    {
        if (effect.addDiamond)
        {
            PlayerRuntimeData.PlayerDiamons(count, true, EExpendTargetType.Undefined, 0, 0);
            if (count < 0)
                Global.BeginJumpNum(RewardType.Diamond);
            ReFreshCurrencyByItemID((int)EProp.EP_PropDiamonds);
        }
        else if (effect.addGold)
        {
            PlayerRuntimeData.PlayerGolds(count, true, 0, EExpendTargetType.Undefined, 0, 0);
            if (count < 0)
                Global.BeginJumpNum(RewardType.Gold);
        }
        else if (effect.addMoreLife > 0)
        {
            PlayerRuntimeData.PlayerEnergy(count, false);
            Global.ChangeHubAddTimeBtnStatus(true);
        }
        else
        {
            return false;
        }
        return true;
    }

    /// <summary>
    /// Separate checks without else, so one booster can start several effects at once. The count
    /// plays no part here.
    /// </summary>
    static void HelpTheLevel(Effect effect)
    {
        if (effect.addMoreTips > 0)
            IsUseTip = true;
        if (effect.addMoreVistors > 0)
        {
            IsUseAddCustomerNum = true;
            // This keeps only the latest value while the next line sums up: two boosters of 3
            // guests leave 3 here and add 6 there.
            GameModeBase.ExtraCustomerNum = effect.addMoreVistors;
            GameInstance.AddExtraCustomer += effect.addMoreVistors;
            IsUsingProp_AddMoreVistors?.Invoke();
        }
        if (effect.addTime > 0)
        {
            IsUseAddTime = true;
            GameModeBase.ExtraTime = effect.addTime;
            GameInstance.AddExtraTime += effect.addTime;
        }
        if (effect.addMorechance > 0)
        {
            IsUseAddMoreChance = true;
            PlayerLevelData.ResumeLimitTarget();
        }
        if (effect.autoServer > 0)
            IsUseAutoServer = true;
        if (effect.doubleGolds)
        {
            IsUseDoubleGolds = true;
            Report(EDailyTaskType.EDTT_UseDoubleGolds);
            ShowBuffs();
        }
    }

    static void HelpTheKitchen(Effect effect)
    {
        if (effect.instantCook)
        {
            // Set outside a level too, so that a booster used beforehand is still known when the
            // level starts; the event is raised only inside one.
            IsUseCutDownCookTime = true;
            Report(EDailyTaskType.EDTT_UseCutDownCookTime);
            if (InLevel)
                UseCutDownCookTime();
            ShowBuffs();
        }
        if (effect.noBurn)
        {
            IsUseNoBurn = true;
            Report(EDailyTaskType.EDTT_UseNoBurn);
            if (InLevel)
                UseNoBurn();
            ShowBuffs();
        }
    }

    static void HelpTheGuests(Effect effect, int count)
    {
        if (effect.onlyDrinks > 0)
            IsUseOnlyDrink = true;
        if (effect.recoverCurCustomers)
        {
            IsUseRevertAllCustomerSatisfaction = true;
            Report(EDailyTaskType.EDTT_UseRevertAllCustomerSatisfaction);
        }
        if (effect.recoverMinCustomer)
        {
            IsUseRevertCustomerMinSatisfaction = true;
            Report(EDailyTaskType.EDTT_UseCandy);
            PuzzleActivityManager.Instance.AddProgressByComplateType(PuzzleTaskType.UseCandyProps, 1);
        }
        if (effect.freezeCombo)
        {
            IsUseFreezeCombo = true;
            if (InLevel)
                UseFreezeCombo();
            ShowBuffs();
        }
        if (effect.delayCurCustomers > 0)
        {
            IsUseDelayCurCustomers = true;
            // Needs the count as well, unlike the plain flags above, which are the same for one
            // piece or five.
            SetPropEffectInvoke(effect, count);
            ShowBuffs();
        }
    }

    static void ShowBuffs()
    {
        if (InLevel)
            UIManager.GetPanelByName<TargetLodingPanel>("TargetLodingPanel")?.ShowFlashPot();
    }

    /// <summary>Gives a booster back that was taken for nothing, and pays resources out.</summary>
    public static bool NoUseProp(int PropID, int Count, bool isForce)
    {
        // Forced use took nothing from the stock, so a forced return puts nothing back.
        if (!isForce && Find(PropID) is { } owned)
        {
            owned.Count += Count;
            PropChangeCb?.Invoke(-1);
        }
        // A currency that was paid out ends the check, so EndEffect runs only for effects that
        // PayOut does not know.
        if (Boosters.GetEffect(PropID) is not { } effect || !(PayOut(effect, Count) || EndEffect(effect)))
            return false;
        PlayerRuntimeData.Save();
        return true;
    }

    /// <summary>
    /// Only the first case that fits is carried out, so the order of the cases counts for an effect
    /// with several values.
    /// </summary>
    static bool EndEffect(Effect effect)
    {
        switch (effect)
        {
            case { addMoreTips: > 0 }: IsUseTip = false; break;
            case { addMoreVistors: > 0 }: IsUseAddCustomerNum = false; break;
            case { addTime: > 0 }: IsUseAddTime = false; break;
            case { addMorechance: > 0 }: IsUseAddMoreChance = false; break;
            case { autoServer: > 0 }: IsUseAutoServer = false; break;
            case { doubleGolds: true }: IsUseDoubleGolds = false; break;
            // There is no flag to clear, but the result must be true so that NoUseProp saves and
            // reports success.
            case { freezeCurCustomers: > 0 } or { immortality: > 0 }: break;
            case { instantCook: true }: IsUseCutDownCookTime = false; break;
            case { noBurn: true }: IsUseNoBurn = false; break;
            case { onlyDrinks: >= 1 }: IsUseOnlyDrink = false; break;
            case { recoverCurCustomers: true }: IsUseRevertAllCustomerSatisfaction = false; break;
            case { recoverMinCustomer: true }: IsUseRevertCustomerMinSatisfaction = false; break;
            case { freezeCombo: true }: IsUseFreezeCombo = false; break;
            case { delayCurCustomers: > 0 }: IsUseDelayCurCustomers = false; break;
            default: return false;
        }
        return true;
    }

    /// <summary>Pays outside a level. Whether there is enough, callers ask first.</summary>
    public static bool ConsumptionProps(int id, int count)
    {
        if (PlayerRuntimeData.SaveDataRef is null)
            return false;
        // Diamonds are a balance of their own, so they are handled before the search in the owned
        // list.
        if (id == (int)EProp.EP_PropDiamonds)
        {
            PlayerRuntimeData.PlayerDiamons(-count, true, EExpendTargetType.Undefined, 0, 0);
            ReFreshCurrencyByItemID(id);
            return true;
        }
        if (Find(id) is not { } owned)
            return false;
        owned.Count -= count;
        TbLog.LogCost(VirtualCurrency.Boost, EExpendTargetType.Undefined, id, 0, count, 0);
        PlayerRuntimeData.Save();
        ReFreshCurrencyByItemID(id);
        // Comes after the stock was lowered, so whoever is notified finds the new amount.
        if (FestivalActivityData.Instance.CheckIsActivityCurrency(id))
            RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_ActivityCurrency);
        return true;
    }

    // Buying with diamonds

    public static bool PlayerBuyItem(int buyStoreID, int count, int cost, BoostBoughtLocation location) =>
        buyStoreID / 100 == 1 && BuyProp(CDManager.Data<StoreInfoTable>().GetItemID(buyStoreID), count, cost, location);

    /// <summary>
    /// The cost is for the whole purchase and is not multiplied by the count: 5 pieces at a cost of
    /// 40 take 40 diamonds. PlayerBuyItem gets here only with store ids from 100 to 199, since the
    /// whole-number division by 100 must give 1.
    /// </summary>
    public static bool BuyProp(int propID, int count, int cost, BoostBoughtLocation location)
    {
        if (PlayerRuntimeData.PlayerDiamons() < cost)
        {
            Log.Info("not enough diamonds");
            return false;
        }
        PlayerRuntimeData.PlayerDiamons(-cost, true, EExpendTargetType.Boost, propID, count);
        Global.BeginJumpNum(RewardType.Diamond);
        AddProp(propID, count, false);
        // Follows both the payment and the goods, so the saved state holds the two together.
        PlayerRuntimeData.Save();
        DataAnalysis.RecordBoostBought(propID, count, cost, location);
        return true;
    }
}
