/*
 * Starts the lessons of an event street and ties the next step to the end of each one.
 * LoadTutorial goes through the occasions in a fixed order: entering, a level just won, a
 * restaurant about to open, time running out, and last the exchange shop. A step offers its lesson
 * with CheckTutorial, and where something depends on it, asks IsOptTutorialOpen whether it really
 * opened before adding an end callback. Those callbacks run later, when the player may have left,
 * so they look at Live before they touch the street.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// What Vez explains on the street.
public partial class GeneralMapSceneManagerBase
{
    const int AnyStreet = 76;   // lessons know all streets by the first one
    const int FirstLook = 2683, PassBubble = 2688, KeyStrip = 2689, RestaurantPassed = 2691, NextOpensLater = 2692;
    const int OpenForATime = 2732, TimeRunsOut = 2740, ClosesSoon = 2753, OthersClose = 2754, NewRestaurant = 2815, EarlyAccess = 2911;
    /// <summary>
    /// Level numbers run on from one restaurant to the next in steps of 70. The restaurant with
    /// index 1 has 71 as its first level and 110 as its last, which is 40 after the 70 is taken
    /// off.
    /// </summary>
    const int LevelsApart = 70, LastLevel = 40;
    const int GemsForShop = 2500;
    const double soon = 0.01, lightFades = 0.2, fireworksSeconds = 10;

    static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;

    public virtual void LoadTutorial()
    {
        LoadTutorialEnter();
        LoadTutorialPassedLevel();
        LoadTutorialRestaurantLock();
        LoadTutorialRestaurantOpenLeftTime();
        CheckOnTutorialEnd();
    }

    /// <summary>The exchange shop opens by itself once, when there is enough to spend.</summary>
    public void CheckOnTutorialEnd()
    {
        // A lesson opened by an earlier step of LoadTutorial keeps the shop shut here. Exactly
        // 2500 gems are enough, as only a smaller count turns back.
        if (BeginnerGuideManager.IsTutorialOpening || Global.IsCityCameraMoving || PropManager.GetPropCount(FestivalActivityData.Gems) < GemsForShop || Festival.GetActivityMapInfo() is not { IsFirstAutoOpenShop: true })
            return;
        Festival.SetActivityHadAutoOpenShop();
        VoiceManager.PlayTouch(true);
        if (Festival.CheckActiveIsNormalTime())
            UIManager.OpenPanel("ActivityExchangeShop", new UIParam().SetSingParam("ShopID", 0), null, false, true);
    }

    public virtual void LoadTutorialEnter()
    {
        Guide.CheckTutorial(TriggerType.EnterActivityScene, AnyStreet);
        // UnlockedCount is at least 1, so the index is never negative. A list with fewer
        // restaurants gives null, and the lesson then goes on without a highlight.
        if (!Guide.IsOptTutorialOpen(FirstLook) || restaurantCtrls.ElementAtOrDefault(UnlockedCount - 1) is not { } newest)
            return;
        Festival.tutorialRestaurantId = newest.RestaurantId;
        newest.SkipUnlockAnim();
        Guide.NextHighLightGo = newest.playButton?.Object;
    }

    // A won level

    /// <summary>A restaurant's first, second and last level have something to tell.</summary>
    public virtual void LoadTutorialPassedLevel()
    {
        if (GameModeBase.LevelInfo is not { } level || PlayerRuntimeData.GameResult != PlayerRuntimeData.EGameResult.GameWin)
            return;
        var restaurant = GameModeBase.ShopType;
        // Taking off 70 for each restaurant before this one leaves the place within the
        // restaurant. Level 142 at index 2 gives 142 - 140 = 2 and so the second case. Other
        // places have no lesson.
        switch (level.lvl - LevelsApart * Festival.GetActivityRestaurantIndex(restaurant))
        {
            case 1: LoadTutorialPassedLevel_3(restaurant); break;
            case 2: LoadTutorialPassedLevel_1(restaurant); break;
            case LastLevel: LoadTutorialPassedLevel_2(restaurant); break;
        }
    }

    public virtual void LoadTutorialPassedLevel_3(int restaurantId) => Guide.CheckTutorial(TriggerType.PassedLevel, 2735);

    public virtual void LoadTutorialPassedLevel_1(int restaurantId)
    {
        Festival.tutorialRestaurantId = restaurantId;
        Guide.CheckTutorial(TriggerType.PassedLevel, 2, GetGeneralMapRestaurantCtrlWithId(restaurantId)?.GetVipButton());
        // The next level is offered only at the end of this lesson. If the lesson did not open,
        // nothing is hooked on here.
        if (Guide.IsOptTutorialOpen(PassBubble))
            TutorialEndShowNextLevel(restaurantId);
    }

    public virtual void LoadTutorialPassedLevel_2(int restaurantId)
    {
        var restaurant = GetGeneralMapRestaurantCtrlWithId(restaurantId);
        restaurant?.PlayFireworks(true, fireworksSeconds, true, null);
        Guide.CheckTutorial(TriggerType.PassedLevel, LastLevel);
        // When the lesson ends, a second call of 0.5 replaces the ten seconds of fireworks. The
        // next step waits another 0.01 seconds, so it starts outside the callback of the lesson
        // that is just ending. Without the lesson, none of this runs.
        AtEndOf(RestaurantPassed, () =>
        {
            restaurant.Live()?.PlayFireworks(false, 0.5, false, null);
            After(soon, () => CheckReataurantPassTutorial_2(restaurantId));
        });
    }

    /// <summary>
    /// Tries three things and stops at the first that happens: show an opened restaurant that has
    /// closed without being passed, play a waiting unlock animation, or show the restaurant after
    /// the passed one.
    /// </summary>
    public virtual void CheckReataurantPassTutorial_2(int passRestaurantId)
    {
        for (var index = 0; index < UnlockedCount; index++)
        {
            var id = Festival.GetActivityRestaurantIdByIndex(index);
            if (GetGeneralMapRestaurantCtrlWithId(id) is not { } closed || !Festival.CheckActivityRestaurantClose(id) || Festival.CheckActivityRestaurantIsPass(id))
                continue;
            Guide.CheckTutorial(TriggerType.RestaurantActivityScene, OthersClose, closed.GetVipButton());
            // A lesson that does not open for this restaurant leaves the search running, so a
            // later closed one still gets its turn.
            if (!Guide.IsOptTutorialOpen(OthersClose))
                continue;
            ShowHowItCloses(closed, 0.5f, null);
            return;
        }
        if (CheckPlayRestaurantUnlockAnim())
            return;
        var next = Festival.GetActivityRestaurantIdByIndex(Festival.GetActivityRestaurantIndex(passRestaurantId) + 1);
        // An id of -1 means that no restaurant follows the passed one.
        if (next == -1)
            return;
        CheckCameraPosWithRestaurantId(next, 0.5f);
        Guide.CheckTutorial(TriggerType.RestaurantActivityScene, NextOpensLater);
        AtEndOf(NextOpensLater, () => After(soon, () => LoadTutorialRestaurantEarlyAccess(next)));
    }

    // Doors that open and close

    public virtual void LoadTutorialRestaurantLock()
    {
        foreach (var fresh in restaurantCtrls)
        {
            // Only the first restaurant waiting for its animation is looked at, since every path
            // below returns. That is enough, because CheckPlayRestaurantUnlockAnim takes all the
            // waiting ones together.
            if (!fresh.CheckNeedPlayUnlockAnim())
                continue;
            var before = Festival.GetActivityRestaurantIdByIndex(fresh.RestaurantIndex - 1);
            // The warning concerns the restaurant before the new one. It is left out when that one
            // is not on the map, has its pass or is already passed, and the animation starts at
            // once.
            if (GetGeneralMapRestaurantCtrlWithId(before) is not { } closing || Festival.GetActivityVipState(before) || Festival.CheckActivityRestaurantIsPass(before))
            {
                CheckPlayRestaurantUnlockAnim();
                return;
            }
            Guide.CheckTutorial(TriggerType.RestaurantActivityScene, ClosesSoon, closing.GetVipButton());
            if (Guide.IsOptTutorialOpen(ClosesSoon))
                ShowHowItCloses(closing, 0, () => CheckPlayRestaurantUnlockAnim());
            else
                CheckPlayRestaurantUnlockAnim();
            return;
        }
    }

    /// <summary>
    /// Call it only when a lesson is open, as the restaurant is put back to its real state by that
    /// lesson's end callback. The step in then waits for this too, and is dropped if the street or
    /// the restaurant has gone.
    /// </summary>
    void ShowHowItCloses(GeneralMapRestaurantCtrl restaurant, float moveDuration, Action? then)
    {
        MoveToTargetPos(restaurant.Object, moveDuration);
        Guide.OtherHighLightGo = restaurant.levelGo;
        restaurant.SetVipBubbleMoving(false);
        restaurant.ShowCloseTutorial();
        Guide.AddToTutorialEndCb(() =>
        {
            if (restaurant.Live() is not { } still || this.Live() is null)
                return;
            After(lightFades, static () => Guide.OtherHighLightGo = null);
            still.CheckRestaurantOpenState();
            still.SetVipBubbleMoving(true);
            then?.Invoke();
        });
    }

    public virtual void LoadTutorialRestaurantUnlock(int restaurantId)
    {
        Festival.tutorialRestaurantId = restaurantId;
        Guide.CheckTutorial(TriggerType.RestaurantUnlock, NewRestaurant);
        // Asks by trigger and not by lesson number, so any lesson opened under RestaurantUnlock
        // leads on to the level offer.
        if (Guide.IsOptTutorialOpen(TriggerType.RestaurantUnlock))
            Guide.AddToTutorialEndCb(() => this.Live()?.InitShowRestaurantNextLevel(restaurantId, false));
    }

    public virtual void LoadTutorialRestaurantOpenLeftTime()
    {
        // LoadTutorialRestaurantLock runs just before this in LoadTutorial and may have started an
        // animation, which goes first. The lesson also needs OpenForATime to be finished already.
        if (isPlayRestaurantUnlockAnim || !PlayerRuntimeData.IsOptionalBegginerGuideFinished(OpenForATime)
            || restaurantCtrls.ElementAtOrDefault(UnlockedCount - 1) is not { } newest || !newest.CheckNeedShowOpenLeftTime())
            return;
        Guide.CheckTutorial(TriggerType.FirstClosePanel, TimeRunsOut, newest.openLeftTimeGo);
        if (!Guide.IsOptTutorialOpen(TimeRunsOut))
            return;
        MoveToTargetPos(newest.Object, 0.3f);
        Guide.AddToTutorialEndCb(() => this.Live()?.InitShowRestaurantNextLevel(newest.RestaurantId, false));
    }

    public virtual void LoadTutorialRestaurantEarlyAccess(int restaurantId)
    {
        // Early access is worth offering only while the restaurant is locked and has no pass.
        if (Festival.GetActivityVipState(restaurantId) || Festival.CheckActivityRestaurantUnlock(restaurantId))
            return;
        if (GetGeneralMapRestaurantCtrlWithId(restaurantId)?.earlyAccessGo is { } offer)
            Guide.CheckTutorial(TriggerType.EarlyAccess, EarlyAccess, offer);
    }

    /// <summary>A pass panel was closed, and the player looks at the keys.</summary>
    public virtual void LoadTutorialKeyProgress(int restaurantId)
    {
        // While a key reward is waiting to be taken, the lesson about the keys is held back.
        if (cityVipCtrl.Live() is not { } passes || passes.CheckIsCanReceiveVipKeyReward())
            return;
        Guide.CheckTutorial(TriggerType.FirstClosePanel, AnyStreet, passes.GetGiftBoxButtonGo());
        if (Guide.IsOptTutorialOpen(KeyStrip))
            TutorialEndShowNextLevel(restaurantId);
    }

    public virtual void TutorialEndShowNextLevel(int restaurantId) => Guide.AddToTutorialEndCb(() =>
    {
        if (this.Live() is null)
            return;
        InitShowRestaurantNextLevel(restaurantId, true);
        MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear("LevelSelectPanel", false);
    });

    /// <summary>
    /// The action is dropped, not run at once, when the lesson is not open. Put here only what
    /// makes sense after that lesson.
    /// </summary>
    static void AtEndOf(int lesson, Action action)
    {
        if (Guide.IsOptTutorialOpen(lesson))
            Guide.AddToTutorialEndCb(action);
    }
}
