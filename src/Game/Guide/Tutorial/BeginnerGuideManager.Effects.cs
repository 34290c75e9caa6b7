/*
 * Applies the side effects tied to particular step ids and takes them back. OnStarted passes ids
 * without a case to BringIntoView, LoadNextGuide calls OnFinished for a completed step, and
 * NextUnforced asks LeadTo before it goes on. Some effects outlast a single method through shared
 * state: IsTutorialCombo, SelectPanelItem.IsTutorial and the paused combo tweener. Drop calls
 * UndoEffects to reset them, so a new lasting effect needs its counterpart there.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// What single steps bring about. Their lessons give them these ids.
public partial class BeginnerGuideManager
{
    const int UpgradeGold = 200, BoosterDiamonds = 20;
    const float ShownImpatience = 0.25f;

    void OnStarted(int step)
    {
        switch (step)
        {
            case 1005:
                Level?.GenerateTutorilaCustomer();
                break;
            case 1015:
                IsTutorialCombo = true;
                break;
            case 1017:
                IsTutorialCombo = false;
                break;
            case 1018:
                // HoldCombo is passed by name, not wrapped in a lambda, so that ReleaseCombo can
                // cancel this same delayed call.
                After(1, HoldCombo);
                break;
            // A player who has tickets fails the guard and lands in the default case, where
            // BringIntoView does nothing for this id.
            case 1024 when PlayerRuntimeData.PlayerTickets() == 0:
                PlayerRuntimeData.PlayerTickets(1, false);
                break;
            case 2070 or 2115:
                After(0.5, ChangerCustomer0Satis);
                break;
            case 2071 or 2117:
                PropManager.AddProp(step == 2071 ? EProp.EP_PropCandy : EProp.EP_PropSnack, 1, false);
                break;
            case 2105:
                // This turns SelectPanelItem.IsTutorial on; it stays on until step 2112 finishes
                // or UndoEffects runs.
                GuidePurchase();
                break;
            case 2471:
                TargetLodingPanel.InScene?.PlayTargetIconShake();
                break;
            default:
                BringIntoView(step);
                break;
        }
    }

    static void BringIntoView(int step)
    {
        switch (step)
        {
            case 2860:
                Hub?.MoveExplorerChestBtnPostion();
                break;
            case 4030:
                Hub?.MoveResChallengePostion();
                break;
            case 2477 or 2563 or 2565 or 2567:
                Hub?.GuildTournamentPostion();
                break;
            case 2444:
                ActivitySceneManager.instance.Live()?.MoveToFinalRewardPos(2);
                // The manager is looked up again when the lesson ends, since the activity scene
                // may be gone by then.
                Instance.AddToTutorialEndCb(static () => ActivitySceneManager.instance.Live()?.MoveToOpenLevel(1.5f));
                break;
        }
    }

    void OnFinished(int step)
    {
        switch (step)
        {
            case 1018:
                ReleaseCombo();
                break;
            case 1027:
                FinishedOptTutorialsByType(TriggerType.FirstBeginYacht, true);
                break;
            case 2112:
                SelectPanelItem.IsTutorial = false;
                break;
            case 2134:
                GiveUpgradeGold();
                Spare(2133);   // has nothing left to say
                break;
            case 2471:
                TargetLodingPanel.InScene?.StopTargetIconShake();
                break;
        }
        // Runs for every finished step, including those without a case above.
        FestivalActivityData.Instance.CheckBeginner_EShopEnterSource(step);
    }

    /// <summary>False when the lesson cannot go on to this step.</summary>
    bool LeadTo(int next)
    {
        if (NeedCreatCustomer.Contains(next))
            Level?.GenerateTutorilaCustomer();
        // On false, NextUnforced returns false too and CancelHightLight ends the tutorial. Step
        // 2166 needs purchases initialized as well as a network, 2167 only the network.
        return next switch
        {
            // The way through the shop
            2166 => DmNetwork.CheckNetwork.Check() && PurchaseManager.Instance.CheckInitialized(),
            2167 => DmNetwork.CheckNetwork.Check(),
            2547 or 2601 or 2645 or 2687 => SeesPass(),
            _ => true,
        };
    }

    // Who clicked beside the offer has heard enough of it.
    bool SeesPass()
    {
        if (World.First<ActivityMapVipPanel>() is { IsOpened: true })
            return true;
        // CurrentID is still the step just completed, because NextUnforced has not moved on yet.
        // FinishLesson uses it to find and record the whole lesson.
        FinishLesson(CurrentID);
        return false;
    }

    // Given once: a player who leaves in the middle finds the lesson done.
    static void GuidePurchase()
    {
        if (!PlayerRuntimeData.IsOptionalBegginerGuideFinished(2105))
        {
            PlayerRuntimeData.SaveOptionalBeginnerGuide(2105, 1, false);
            PlayerRuntimeData.PlayerDiamons(BoosterDiamonds, true, EExpendTargetType.Undefined, 0, 0);
            Global.BeginJumpNum(RewardType.Diamond);
        }
        // This stands outside the condition: a repeat of the step gives no diamonds, but the rows
        // still switch to tutorial mode and are redrawn.
        SelectPanelItem.IsTutorial = true;
        RefreshBoosters();
    }

    static void RefreshBoosters()
    {
        List<SelectPanelItem> rows = [];
        World.All(rows);
        foreach (var row in rows.Where(row => row.isInited))
            row.RefreshInfo();
    }

    static void GiveUpgradeGold()
    {
        // With 199 gold the grant is made, with 200 it is not. BeginJumpNum and the panel refresh
        // follow in both cases.
        if (PlayerRuntimeData.PlayerGolds() < UpgradeGold)
            PlayerRuntimeData.PlayerGolds(UpgradeGold, true, PlayerRuntimeData.PlayerSelectedWorld, EExpendTargetType.Undefined, 0, 0);
        Global.BeginJumpNum(RewardType.Gold);
        World.First<DeviceUpgradePanel>()?.RefreshInfo();
    }

    public void ChangerCustomer0Satis()
    {
        var guests = new List<Customer>();
        World.All(guests);
        // Changes every guest found, not just one, and does nothing when there are none.
        foreach (var guest in guests)
            guest.ChangeSatisfactionPercent(ShownImpatience, false, true);
    }

    static void HoldCombo() => GameLogicManager.ComboTutorialTweener?.Pause();

    void ReleaseCombo()
    {
        // Cancel has to come before Play. If the step ended within the delay, a pending HoldCombo
        // would otherwise pause the tweener again after its release.
        Cancel(HoldCombo);
        GameLogicManager.ComboTutorialTweener?.Play();
    }

    // However a lesson ends, nothing that it switched on stays on.
    void UndoEffects()
    {
        ReleaseCombo();
        Cancel(ChangerCustomer0Satis);
        IsTutorialCombo = false;
        if (SelectPanelItem.IsTutorial)
        {
            SelectPanelItem.IsTutorial = false;
            RefreshBoosters();
        }
        // Relies on Drop setting CurrentID to 0 only after this method has run.
        if (CurrentID == 2471)
            TargetLodingPanel.InScene?.StopTargetIconShake();
    }
}
