/*
 * Readies the scene for a step according to its trigger. Prepare deals with some triggers itself
 * and passes the rest to TurnCamera; several branches set subject, which ShowPanelType and
 * FindTarget use when a step's target is the given object. Camera moves are only started here,
 * because ShowPanelType does the waiting through IsCalm. Moves for afterwards are queued with
 * AddToTutorialEndCb. A missing camera, scene manager or panel means that its move is left out.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.TriggerType;

namespace Tobrellan.Game;

// What a kind of trigger does before its step shows: mostly it turns the camera. The step waits until that rests.
public partial class BeginnerGuideManager
{
    const int FirstLevelWithShipRide = 11;

    // The code that the yacht sends, and the pet that it means
    static readonly Dictionary<int, int> pets = new()
    {
        [4] = 101401, [6] = 101503, [7] = 101506, [8] = 101404, [9] = 101509, [10] = 101405, [11] = 101510, [12] = 101406,
    };

    static CameraHandle? MapCamera => CameraHandle.Instance.Live();
    /// <summary>
    /// Null also when the panel exists but is closed, so callers need only a null check. VipPanel
    /// makes no such test, and ShowPrizeShip checks IsOpened itself.
    /// </summary>
    static ActivityPanelNew? Hub => UIManager.GetExistencePanelByName<ActivityPanelNew>("ActivityPanelNew") is { IsOpened: true } hub ? hub : null;
    static FestivalVipPanel? VipPanel => UIManager.GetExistencePanelByName<FestivalVipPanel>(FestivalActivityData.Instance.GetVipPanelName(-1));

    void Prepare(TriggerType trigger, int param)
    {
        switch (trigger)
        {
            case GoalTimeLevel or FirstGetSuperHeart:
                CurrentTextParam = param;
                break;
            case GameFail:
                WaitFinishPanel.isTutorial = true;
                break;
            case EnterPanel:
                EnterPanelHandle(param);
                break;
            case SelectLevelPanle:
                SelectLevelPanleHandle(param);
                break;
            case EnterHomeScene:
                EnterHomeSceneHandle(param);
                break;
            case EnterActivityScene:
                EnterActivitySceneHandle(param);
                break;
            case PassedLevel:
                // Takes the step's own parameter and not param, because PassedLevelHandle may have
                // matched the step by the current level's id while param held another code.
                ShowFestivalPrize(Step!.triggerParameter);
                break;
            default:
                TurnCamera(trigger, param);
                break;
        }
    }

    void TurnCamera(TriggerType trigger, int param)
    {
        switch (trigger)
        {
            case TicketCount:
                MapCamera?.MoveToShipBtn(2, 2, isFollow: false);
                break;
            // At a newest level of 10 the guard fails and the camera stays where it is; from 11 on
            // it goes to the ship button.
            case FirstBeginYacht when NewestLevel >= FirstLevelWithShipRide:
                MapCamera?.MoveToShipBtn(2, 2, isFollow: true);
                break;
            // The guard itself starts the camera move. Only if that succeeds does the step get a
            // subject and are the map popups closed.
            case ReduceEnergyInMap when MapCamera?.CheckMoveToLevel(0.5f) == true:
                subject = MapCamera.MoveTarget;
                UIManager.CloseMapPopups();
                break;
            case FindKey:
                // FindKeyHandle has already called CheckMoveToKeyLevel with autoOpenPanel off, so
                // only the target is picked up here. The call at the end repeats it with the panel
                // allowed to open.
                subject = MapCamera?.MoveTarget;
                AddToTutorialEndCb(static () => MainSceneManager.instance.Live()?.CheckMoveToKeyLevel(0.5f, autoOpenPanel: true));
                break;
            case WitchAds:
                if (param == 1)
                    subject?.Parent?.Get<AdsBubble>()?.CannelAllAni();
                // The bubble may float far from the level that comes next.
                AddToTutorialEndCb(static () =>
                {
                    if (MainSceneManager.instance.Live() is not null)   // the player may be in a kitchen by then
                        MapCamera?.CheckMoveToLevel(0.5f);
                });
                break;
            case KeyFlyLandmark when subject is not null:
                MapCamera?.MoveToTarget(subject, CameraSeconds);
                break;
        }
    }

    void EnterPanelHandle(int panel)
    {
        // Goes into the Stay list beside the step's real target, so LowerTargets lowers it unless
        // it is told to keep things lifted.
        if (panel == 17 && World.First<HiddenTopUI>()?.Child("BGImg/MultifariousBGImg") is { } currency)
            StayHighLightItems.Add(new(currency, needCaster: false));
    }

    // The booster that the lesson is about lies beyond the row's end.
    void SelectLevelPanleHandle(int level)
    {
        // The row is looked up after the delay, not before, and nothing happens if it is not there
        // by then. Level 10040201 passes 4 and 10050271 passes 5.
        if (level is 10040201 or 10050271)
            After(0.2, () => World.First<LevelSelectFillInfo>()?.ResetPropContentPosition(level == 10040201 ? 4 : 5));
    }

    void EnterHomeSceneHandle(int code)
    {
        // A code missing from pets stands for itself: 4 becomes 101401, while 101404 stays 101404.
        // SetHoldPetIndexAtPos comes last since it acts on the place that the earlier lookups
        // found. If any link fails, subject and camera are left alone.
        if (CDManager.Data<PetReplaceInfoTable>()?.TryGetPosIndexAndPetIndex(pets.GetValueOrDefault(code, code), out var position, out var pet) != true
            || HomeSceneManager.instance.Live()?.PetRootMgr is not { } places || places.GetPetPosItemByPosIndex(position) is not { } place
            || !places.SetHoldPetIndexAtPos(pet, position))
            return;
        subject = place.Object;
        MapCamera?.MoveToTarget(place.Object, 0.5f, 0.1f);
    }

    static void EnterActivitySceneHandle(int city)
    {
        switch (city)
        {
            case 72:
                ShowFirstLevel(ValentineSceneManager.instance, from: 29, seconds: 2);
                break;
            case 73:
                ShowFirstLevel(WestworldSceneManager.instance, from: 45, seconds: 1.5f);
                break;
            case 74:
                ShowFirstLevel(EasterSceneManager.instance, from: 45, seconds: 2);
                break;
            case 75:
                ShowFirstLevel(CandyLandSceneManager.instance, from: 45, seconds: 2);
                break;
            case 76:
                GeneralMapSceneManagerBase.instance.Live()?.TutorialEnterMoveCamera();
                break;
        }
    }

    static void ShowFirstLevel(FestivalMapSceneManager? map, int from, float seconds)
    {
        // The position check with the starting level has to come before the move to the first
        // level. For city 72 that is 29, followed by a move of 2 seconds.
        map.Live()?.CheckCameraPos(from);
        map.Live()?.MoveToFirstLevelPos(seconds);
    }

    void ShowFestivalPrize(int level)
    {
        // The cases are level table ids from the step's triggerParameter; for any other level the
        // camera does not move.
        switch (level)
        {
            case 17020021:
                ShowPrizeShip(ValentineSceneManager.instance, seconds: 2, thenLevel: 3, afterVipPanel: true);
                break;
            case 17030011:
                ShowPrizeShip(WestworldSceneManager.instance, seconds: 1.5f, thenLevel: 2, afterVipPanel: false);
                break;
            case 17030291 when WestworldSceneManager.instance.Live() is { } west:
                west.MoveToTargetLevel(43, 1.5f, false, null);
                // The map is tested again when the lesson ends, because the player may have left
                // it. The camera then goes from level 43 to level 30.
                AddToTutorialEndCb(() => west.Live()?.MoveToTargetLevel(30, 1.5f, true, null));
                break;
            case 17040021:
                ShowPrizeShip(EasterSceneManager.instance, seconds: 2, thenLevel: 3, afterVipPanel: true);
                break;
            case 17050011:
                ShowPrizeShip(CandyLandSceneManager.instance, seconds: 2, thenLevel: 2, afterVipPanel: false);
                break;
        }
    }

    void ShowPrizeShip(FestivalMapSceneManager? map, float seconds, int thenLevel, bool afterVipPanel)
    {
        map.Live()?.MoveToRewardShipPos(seconds);
        // TutorialEnd runs this after Drop has cleared subject and CurrentID, so the callback
        // works only with captured arguments. For level 17020021 the camera goes to the ship in 2
        // seconds, and later to level 3 in another 2.
        AddToTutorialEndCb(() =>
        {
            // If the VIP panel is open at that moment, the camera waits for it to close; otherwise
            // it moves on at once.
            if (afterVipPanel && VipPanel is { IsOpened: true } offer)
                offer.SetCloseAction(GoOn);
            else
                GoOn();
        });

        void GoOn() => map.Live()?.MoveToTargetLevel(thenLevel, seconds, true, null);
    }
}
