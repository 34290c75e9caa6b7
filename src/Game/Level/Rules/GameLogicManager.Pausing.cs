/*
 * Pauses and resumes the level, replays a tap that the tutorial held back, and decides which taps,
 * devices and props may be used. GameLogicPauseClick is the centre: it flips IsPaused, notes the
 * clock in GamePauseTicks and raises a signal for the listeners; on resume it first moves the
 * deadlines by the time that passed. PausedContinueClick and ResumeWhenFree both go through it.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// Stopping and going on. Game time never stops with the level: who counts it listens here.
public partial class GameLogicManager
{
    /// <summary>Adds a listener once, however often it asks: customers ask on every visit.</summary>
    public void AddGamePauseListener(Action? handler) => AddOnce(GamePauseEvent, handler);
    public void AddGameRRuningEventListener(Action? handler) => AddOnce(GameRRuningEvent, handler);
    public void DelGamePauseListener(Action handler) => GamePauseEvent.Remove(handler);
    public void DelGameRRuningEventListener(Action handler) => GameRRuningEvent.Remove(handler);

    static void AddOnce(Signal signal, Action? handler)
    {
        if (handler is null)
            return;
        // Removing first leaves a single entry, so a handler that asks twice is still called once
        // for each signal.
        signal.Remove(handler);
        signal.Add(handler);
    }

    public bool GetGamePauseStatus() => IsPaused;

    public virtual void GameLogicPauseClick(bool wantPause)
    {
        // A second pause in a row would overwrite GamePauseTicks and lose the time already
        // stopped; a second resume would move the deadlines twice.
        if (wantPause == IsPaused)
            return;
        IsPaused = wantPause;
        if (wantPause)
        {
            GamePauseTicks = Clock.Now;
            // Listeners hear of the pause only when the status switch is accepted, while IsPaused
            // and GamePauseTicks are set either way.
            if (!GameInstance.SwitchStatus(EGameStatus.EGSPaused))
                return;
            GamePauseEvent.Raise();
            Log.Info("[Game Pause]");
            return;
        }

        // Comes before the signal, so that listeners already find the moved deadlines.
        MoveDeadlines();
        if (!GameInstance.SwitchStatus(EGameStatus.EGSRunning))
            return;
        GameRRuningEvent.Raise();
        Log.Info("[Game Running continue]");
    }

    /// <summary>The player may have gone on to the shop, or a gift may lie above the level.</summary>
    public void ResumeWhenFree()
    {
        if (MultiPanelCtrl.Instance.IsAnyOnScreen)
            After(0.2, nameof(ResumeWhenFree));
        else
            GameLogicPauseClick(false);
    }

    /// <summary>Nothing that the level counts may run out while it stands still.</summary>
    void MoveDeadlines()
    {
        // Paused at 100 and resumed at 130 gives 30: a LastCustomerPresentTime of 95 becomes 125,
        // still 5 before now, as it was when the level stopped.
        var stopped = Clock.Now - GamePauseTicks;
        LastCustomerPresentTime += stopped;
        GameInstance.PauseTime += stopped;
        ComboInfoTable.MoveDeadline(stopped);
    }

    public virtual void PausedContinueClick()
    {
        GameLogicPauseClick(false);
        if (!BeginnerGuideManager.IsClickTrue)
            return;

        // A tutorial has kept the tap that it asked for.
        PlayerStatus.PlayerGS = PlayerStatus.EPlayerGameStatus.EPGS_Idle;
        var tap = BeginnerGuideManager.TouchData;
        // A LineKitchen gets the tap even when its type is none. Type and flag are cleared
        // afterwards, or the next resume would replay the same tap.
        if (tap.TOType != DmTouch.ETouchObjectType.ETObjNone || this is LineKitchen)
        {
            OnTouchHandle(tap);
            Log.Info($"ingredientGourp = {tap.ingredientGourp}, annexParam = {tap.annexParam}, TType = {tap.TType}");
            BeginnerGuideManager.TouchData.TOType = DmTouch.ETouchObjectType.ETObjNone;
        }
        BeginnerGuideManager.IsClickTrue = false;
    }

    // Taps and props

    /// <summary>Every tap on something in the kitchen.</summary>
    public virtual void OnTouchHandle(DmTouch.DmTouchData TouchData) { }

    public bool CanTouch() =>
        GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning
        && PlayerStatus.PlayerGS != PlayerStatus.EPlayerGameStatus.EPGS_Study
        && !BeginnerGuideManager.IsForceLock;

    /// <summary>
    /// Without a level the answer is no. Challenge and stock levels compare with their own number,
    /// others with the highest level entered in the region: replaying level 3 after reaching 15
    /// still allows an item that needs 12.
    /// </summary>
    public bool CanUseItem(int minUsableLevel) => PlayerRuntimeData.LevelInfo is { } level && minUsableLevel <=
        (level.levelType is (int)LevelType.LT_Challenge or (int)LevelType.LT_StockExchanege
            ? level.lvl
            : PlayerRuntimeData.LastEnterMaxLevelByWorld(level.cityId, level.region));

    public virtual void InitGlowPans() { }

    /// <summary>Shows the no-burn marks of one kind of device: one for each place in use, or just the one of the device's level.</summary>
    public void InitGlowPans(int minUsableLevel, int level, int type, bool isSolo)
    {
        // GlowPans holds three marks in a row for each type: type 2 uses entries 6 to 8, so the
        // list needs at least 9.
        if (!PropManager.IsUseNoBurn || !CanUseItem(minUsableLevel) || type < 0 || (type + 1) * 3 > GlowPans.Count)
            return;
        // At level 2 a shared device shows places 0 and 1, while a solo one shows only place 1.
        // Place 0 of a shared device is shown at any level.
        for (var place = 0; place < 3; place++)
            GlowPans[(type * 3) + place].Shown = isSolo ? level == place + 1 : place == 0 || level > place;
    }

    public void ShowNoBurnPanEffect()
    {
        foreach (var device in HightLightDeviceList)
            device.ShowNonStickPanEffect();
    }

    /// <summary>
    /// The prop is spent only when at least one customer was fed. Ids other than candy and snack
    /// feed nobody and so cost nothing.
    /// </summary>
    public void UsePropInRestaurant(int PropID)
    {
        var used = PropID switch
        {
            (int)EProp.EP_PropCandy => FeedAll(),
            (int)EProp.EP_PropSnack => CusManager.GetDemandCustomerByMinSatisfaction().Live() is { } hungriest && Feed(hungriest, false),
            _ => false,
        };
        if (!used)
            return;
        var isLent = PlayerRuntimeData.sLocalActMag.UseItemAtTmpPackage(PropID);
        PropManager.UseProp(PropID, BoostUsedLocation.LEVEL_HUD, 1, isLent);
        if (isLent)
            PropManager.PropChangeCb?.Invoke(-1);
    }

    bool FeedAll()
    {
        var fed = false;
        // The |= below calls Feed for every customer; a short-circuiting || would stop feeding
        // after the first success.
        foreach (var customer in CusManager.CurOnSeatCustomer)
            fed |= Feed(customer, true);
        return fed;
    }

    static bool Feed(Customer customer, bool all)
    {
        if (customer.MyStatus != ECustomerStatus.CS_Waiting)
            return false;
        customer.IsNormal = true;
        UIManager.GetPanelByName<InteractionPanel>("InteractionPanel")?.UseCandySingle(customer, all);
        return true;
    }

    public void SetPropEffectStatus() => PropManager.Init();

    public void OpenUpgrageDialog() => UIManager.OpenPanel("DeviceUpgradePanel_" + LevelRegion, null, null, false, true);

    public void StopAllWaterSound()
    {
        var pours = new List<DrinkInTurnAniCtrl>();
        World.All(pours);
        foreach (var pour in pours)
            pour.StopWaterSound();
    }
}
