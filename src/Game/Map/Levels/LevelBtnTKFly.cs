/*
 * Carries a won key or ticket from its level to its goal. LevelBtn calls SetFlyImgStatus, then
 * PlayFlyImgAni, which runs Fly; GetTargetTransform picks the goal, and StartTo, Land and End
 * follow one another. The map's touches are locked from the start of Fly until End, or until
 * OnDestroy if the flight is cut short. OnDestroy also asks for the panels after a win, so each
 * way out has to destroy the object.
 */
namespace Tobrellan.Game;

/// <summary>The key or ticket that was just won: it lights up over its level and flies to the building that it counts for, or to its counter.</summary>
public partial class LevelBtnTKFly : Component
{
    const string Lock = "LevelBtnTKFly";
    const float Speed = 1300;
    const float LongestFlight = 1.5f;
    const int TicketCounter = 2;
    const int Bag = 3;

    public int level;
    public bool isKey;
    public MainSceneManager? msm;
    public SceneObject? TargetT;
    public SceneObject? targetTipObj;
    /// <summary>
    /// The key goes to a building that can be unlocked. End then fades the building's tip and calls
    /// onComplete, which it does not do otherwise.
    /// </summary>
    public bool IsBuild;
    public bool IsFlyBag;
    public SceneObject? KeyFlyHitEffect;
    public Action? onComplete;
    Vector3 targetSize;

    public override void OnCreate() => msm = MainSceneManager.instance;

    /// <summary>However the flight ended, the map goes on.</summary>
    public override void OnDestroy()
    {
        DelayShowLevelPanel();
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, Lock, true, true);
    }

    public void SetFlyImgStatus(int lev, bool isK)
    {
        (level, isKey) = (lev, isK);
        Child("FlyImg/KeyLight")?.Shown = isK;
        CityBuilding.isFristUnlock = false;
    }

    public void PlayFlyImgAni(Action? completeCb)
    {
        onComplete = completeCb;
        Run(Fly());
    }

    public void DelayShowLevelPanel() => msm.Live()?.CheckOpenPanelAfterGameWin();

    IEnumerator<Wait> Fly()
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, Lock, false, true);
        // CreatFlyTKImg makes no prize while Global.LevelTK is 0, so the status is reset as the
        // flight begins.
        Global.SetLevelTKStatus(0);
        Get<ClipPlayer>()?.Play("won");
        yield return Wait.Seconds(0.34);
        Child("KeyShowEffect")?.Shown = true;
        yield return Wait.Seconds(1);
        // Chosen after 1.34 seconds of glowing, when the map may have changed since the win.
        TargetT = GetTargetTransform();
        if (TargetT.Live() is { } target)
            StartTo(target);
        else
            Destroy();      // it stays over its level, and the player gets the map back
    }

    void StartTo(SceneObject target)
    {
        // Land makes the target swell and shrink, and needs this size to end on.
        targetSize = target.LocalScale;
        // As a child of the target the prize flies to local zero, and so follows a target that
        // moves.
        Object.SetParent(target, keepWorld: true);
        Child(isKey ? "K_Tail" : "T_Tail")?.Shown = true;
        if (!isKey || IsFlyBag)
            CrossToCounters();
        // Measured after the change of parent and camera. A distance of 650 takes 0.5 seconds;
        // 2600 would take 2 and is cut to 1.5.
        var seconds = Math.Min(Object.LocalPosition.Length() / Speed, LongestFlight);
        Object.MoveLocalTo(Vector3.Zero, seconds).Ease(Ease.InQuint).OnDone(Land);
    }

    // The counters stand before a camera of their own.
    void CrossToCounters()
    {
        if (World.Tagged("UICamera")?.Get<Camera>() is not { } counters || Camera.Main.Live() is not { } map)
            return;
        Log.Info("Map space to UI space");
        // The same point on the screen, seen by the other camera; the depth is kept. The scale
        // follows the half heights: 5 against 10 halves the prize, so it looks as big as before.
        Object.Position = counters.ToWorld(map.ToScreen(Object.Position)) with { Z = Object.Position.Z };
        Object.LocalScale *= counters.HalfHeight / map.HalfHeight;
    }

    void Land()
    {
        if (TargetT.Live() is not { } target)
        {
            Destroy();
            return;
        }
        KeyFlyHitEffect?.Copy(target).LocalPosition = Vector3.Zero;
        // Only the pictures are hidden; the object must live on until End has run.
        Child("FlyImg")?.Shown = false;     // its tail still fades
        Child("Glow")?.Shown = false;
        if (isKey)
        {
            VoiceManager.PlayGetKeySound(true);
        }
        else
        {
            VoiceManager.PlayGetTicketSound(true);
            Global.BeginJumpNum(RewardType.Ticket);
        }
        // Five steps of 0.2 seconds, one second in all. The tip's text is refreshed after the
        // first, at the height of the blow.
        Tweens.Line(this)
            .Then(target.ScaleTo(targetSize * 1.2f, 0.2))
            .Do(() => msm.Live()?.RefreshBuildTipText())
            .Then(target.ScaleTo(targetSize * 0.85f, 0.2))
            .Then(target.ScaleTo(targetSize * 1.1f, 0.2))
            .Then(target.ScaleTo(targetSize * 0.95f, 0.2))
            .Then(target.ScaleTo(targetSize, 0.2))
            .Do(End);
    }

    void End()
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, Lock, true, true);
        if (!IsBuild)
        {
            Finish();
            return;
        }
        if (targetTipObj.Live()?.Get<Fader>() is { } tip)
        {
            tip.TakesTaps = false;      // they are meant for the building now
            tip.FadeTo(0, 0.5);
        }
        // Waits for the tip to fade before hiding it and destroying the prize.
        After(0.5, () =>
        {
            targetTipObj.Live()?.Shown = false;
            Finish();
        });
        if (isKey)
            onComplete?.Invoke();
    }

    void Finish()
    {
        Object.Shown = false;
        Destroy();
    }

    SceneObject? GetTargetTransform()
    {
        if (!isKey)
            return Counter(TicketCounter);
        // Ten levels count for one building, from the second on: levels 1 to 10 give 2, level 11
        // gives 3. If the city has fewer buildings, the key goes to the bag.
        var building = (level - 1) / 10 + 2;
        if (msm.Live() is not { } city || city.GetBuildingsCount() < building)
        {
            IsFlyBag = true;
            return Counter(Bag);
        }
        // A tip that is not in sight is no goal: null ends the flight at once.
        if (city.GetCityBuilding(building) is not { BuildingTip: { ShownInTree: true } tip } house)
            return null;
        IsBuild = house.canUnlock;
        targetTipObj = tip.GetBelow<Fader>(hidden: true)?.Object;
        return tip.GetBelow<Label>(hidden: true)?.Object;
    }

    static SceneObject? Counter(int index) =>
        UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform() is { } counters && counters.Count > index ? counters[index] : null;
}
