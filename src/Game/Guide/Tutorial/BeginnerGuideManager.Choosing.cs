/*
 * Picks the tutorial step that a trigger should begin. Choose sends the trigger to a handler, and
 * the handlers search the shared candidates list, mostly through First, and answer with a step id.
 * Several read candidates[0] outright, so the list must hold a step before Choose is called. What
 * param means depends on the trigger: it may be a food, a status, a percentage, a booster or a
 * code. The map rules compare a step's level with NewestLevel and the selected world.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.ConfigureTable.TriggerType;

namespace Tobrellan.Game;

// Which of the steps that wait for a trigger fits this moment; 0 when none does. Asked very often: nothing here allocates or changes the scene.
public partial class BeginnerGuideManager
{
    const int GuildStep = 2381, ShopStep = 2165, LevelsOwnDishStep = 2263;
    const int VipCode = 2;

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();
    static bool ShipIsMoving => ShipMoveManager.Instance is { IsStart: true };
    static int NewestLevel => PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, false);

    /// <summary>
    /// A trigger without an arm of its own falls to the last one and needs a step whose
    /// triggerParameter equals param, so a null param gives 0 there. The long group ignores param
    /// and takes the first candidate.
    /// </summary>
    int Choose(TriggerType trigger, int? param) => trigger switch
    {
        EnterMainScene => EnterMainSceneHandle(),
        EnterGameScene => EnterGameSceneHandle(),
        FirstComboAnim => FirstComboAnimHandle(),
        FoodCooked => CookedHandle(param),
        FinishHomeTask => FinishHomeTaskHandle(),
        SelectLevel2and3 => SelectLevel2and3Handle(param),
        TriggerType.TicketCount => TicketCountHandle(),
        CustomeWaitLeft => CustomeWaitLeftHandle(param),
        LevelUsable => LevelUsableHandle(),
        ReduceEnergyInMap => ReduceEnergyInMapHandle(),
        FindKey => FindKeyHandle(),
        FirstBeginYacht or KeyFlyLandmark => KeyFlyLandmarkHandle(),
        FirstGetSuperHeart => GetSuperHeartHandle(param),
        PassedLevel => PassedLevelHandle(param),
        LongPress or FoodBurned or RewardTip or FirstMaxCombo or OrganicFoodActive or FirstTigerMachine or GoalTimeLevel or FirstExchangePanel
            or CheckLocalNameEmpty or CantRefrigerate or LeaderInvite or VIPCustomerRewardTip or Replay or VIPCustomerFirstEnter
            or ForgetfulCustomerFirstEnter or GameWinPanelShowReward or BrazilBarbecue or BrazilBean or EnterLotteryShop or EnterExchangeShop
            or PotIsDirty or NeedToCleanThePan => HaventTriggerParameterHandle(),
        UnlockHome or ActivityYachtDeco or BattlePassReceivedFinalGift or None_1 => 0,
        _ => HaveParamTargetHandle(param),
    };

    int First<T>(T given, Func<TutorialInfo, T, bool> fits)
    {
        // The order of candidates decides between several fits, because the first one wins.
        foreach (var step in candidates)
            if (fits(step, given))
                return step.id;
        return 0;
    }

    // The two usual rules: whichever waits, and the one with this code.
    int HaventTriggerParameterHandle() => candidates[0].id;
    int HaveParamTargetHandle(int? code) => First(code, static (step, code) => step.triggerParameter == code);

    // In a level
    int EnterGameSceneHandle() => HaveParamTargetHandle(GameModeBase.CurLevelTableID);
    int FirstComboAnimHandle() => HaveParamTargetHandle(GameModeBase.CurLevelTableID);
    /// <summary>
    /// A step fits once the value has sunk to its threshold: a triggerParameter of 30 fits 30 or 20
    /// percent, but not 31. A null percent fits nothing.
    /// </summary>
    int CustomeWaitLeftHandle(int? percent) => First(percent, static (step, percent) => step.triggerParameter >= percent);
    /// <summary>
    /// Steps are matched by booster type, so the id is turned into its type first.
    /// </summary>
    int GetSuperHeartHandle(int? booster) => booster is { } id ? HaveParamTargetHandle(CDManager.Data<BoosterInfoTable>().GetType(id)) : 0;
    /// <summary>
    /// Step 2263 also needs the food to equal the current level's table id. If it does not, the
    /// answer is 0 and later candidates are not tried.
    /// </summary>
    int CookedHandle(int? food) => HaveParamTargetHandle(food) is var step && (step != LevelsOwnDishStep || food == GameModeBase.CurLevelTableID) ? step : 0;

    // On a map
    int EnterMainSceneHandle() => HaveParamTargetHandle(PlayerRuntimeData.PlayerSelectedWorld);
    int SelectLevel2and3Handle(int? status) => status >= (int)ELevelStatus.LS_Passed1 ? HaveParamTargetHandle(status) : 0;
    int KeyFlyLandmarkHandle() => First(NewestLevel, static (step, newest) => IsLevelOfThisCity(step.triggerParameter, newest));
    int LevelUsableHandle() => ShipIsMoving ? 0 : First(NewestLevel, IsUsable);
    int ReduceEnergyInMapHandle() => !ShipIsMoving && CameraHandle.Instance.Live() is not null ? candidates[0].id : 0;

    /// <summary>
    /// Here the threshold is a minimum: a step with 2 fits 2 or 5 tickets, but not 1.
    /// </summary>
    int TicketCountHandle() =>
        PlayerRuntimeData.IsForceTutorialsFinished(PriorityGroup) ? First(PlayerRuntimeData.PlayerTickets(), static (step, tickets) => step.triggerParameter <= tickets) : 0;

    /// <summary>
    /// The first argument is a table id, the second a level's number, which is why the city has to
    /// match too. An unknown id gives false.
    /// </summary>
    static bool IsLevelOfThisCity(int levelId, int main) => Levels.GetLevelInfo(levelId) is { } level && level.cityId == PlayerRuntimeData.PlayerSelectedWorld && level.lvl == main;

    /// <summary>
    /// With a network the shop step goes on to the last arm and must pass the level test as well.
    /// The guild step also fits when its level lies behind the player, by number or by city.
    /// </summary>
    static bool IsUsable(TutorialInfo step, int newest) => PlayerRuntimeData.IsVaildLevel(newest) && step.id switch
    {
        GuildStep => GuildSystem.GuildManager.Instance.allowGuildSystemStart && Levels.GetLevelInfo(step.triggerParameter) is { } level
            && (level.lvl <= newest || level.cityId < PlayerRuntimeData.CanSelectWorld()),
        ShopStep when !DmNetwork.CheckNetwork.Check() => false,
        _ => IsLevelOfThisCity(step.triggerParameter, newest),
    };

    // The last open level is won and a key is still missing. Who got past it without help needs none.
    int FindKeyHandle()
    {
        var (step, newest) = (candidates[0].id, NewestLevel);
        if (!PlayerRuntimeData.IsVaildLevel(newest) || Levels.GetLevelInfo(Steps.GetTriggerParameter(step)) is not { } level)
            return 0;
        // If the key level is 5, a newest level of 6 records the step as finished and still gives
        // 0, because isStuck needs equal numbers. A newest level of 4 gives 0 and leaves the step
        // waiting.
        if (newest > level.lvl)
            FinshedOptTutorial(step, true, false);
        var isStuck = IsLevelOfThisCity(level.id, newest) && HasWon(level);
        // The camera is asked last, only for a player known to be stuck. TurnCamera then takes its
        // MoveTarget as the step's subject.
        return isStuck && MainSceneManager.instance.Live()?.CheckMoveToKeyLevel(0.5f, autoOpenPanel: false) == true ? step : 0;
    }

    int PassedLevelHandle(int? code)
    {
        if (!GameModeBase.GameWin)
            return 0;
        var found = First(code, static (step, code) => step.triggerParameter == code || step.triggerParameter == GameModeBase.CurLevelTableID);
        // The step may have matched by the current level's id instead of the code, and then the
        // VIP state does not matter. A VIP step that is turned down gives 0, not the next fit.
        var offersVip = code == VipCode && Steps.GetTriggerParameter(found) == VipCode;
        return offersVip && FestivalActivityData.Instance.GetActivityVipState(GameModeBase.ShopType) ? 0 : found;
    }

    // On the yacht
    int FinishHomeTaskHandle() => First(YachtTaskManager.Instance, static (step, tasks) =>
        !tasks.IsHadCompletedTheTask(step.triggerParameter) && tasks.GetTaskStatus(step.triggerParameter) == Yacht.Task.ETaskStatus.ETS_WaitFinish);
}
