/*
 * Swaps a device between its picture at rest and its working show of moving parts, decorations,
 * lights and clips. PlayRunningAnim dresses the show for the level and starts the "Work" routine,
 * which counts the time and then calls StopAnim. While isWorking is set, StopAnim does nothing;
 * StopAllDeviceAnim clears it first to end early. PlayEndAnim shows the burnt state for a while
 * and returns through the same StopAnim. All of them need Prepare, so they reach it themselves.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Shows a device at work for as long as it cooks, and its smoke when something burns.</summary>
public partial class DeviceRunningAnimHandle : MachineShow
{
    const float BurnShow = 2.5f;   // seconds

    // From the scene
    public bool ShowDevice;
    public bool ShowEndAnim;
    public bool ShowAllUnlockGos;
    public List<Sprite> DeviceSprs = [];   // by level, as the lists below
    public SceneObject? AnimParent;
    public SceneSprite? AnimRender;
    public Particles? burntSmokePS;
    public List<SceneObject> TargetPos = [];
    public List<Vector3> AnimRenderOffsets = [];
    public List<SceneObject> UnlockGos = [];
    public List<DragonBonesAnimHandle> DBAnims = [];
    public List<SceneSprite> AllLights = [];

    bool isReady, isPause, isWorking;
    SceneSprite? deviceRender;
    StateClips? deviceAnimator;
    DeviceIdleAnimHandle? idleAnimHandle;

    protected override bool IsHeld => isPause;

    public override void OnFirstFrame() => Prepare();

    // Kitchens may start it before its own first frame.
    void Prepare()
    {
        if (isReady)
            return;
        isReady = true;
        deviceRender = Get<SceneSprite>();
        idleAnimHandle = Get<DeviceIdleAnimHandle>();
        // The state clips stay off until PlayState turns them on.
        if ((deviceAnimator = Get<StateClips>()) is not null)
            deviceAnimator.Enabled = false;
        AnimParent ??= Child("animPos");
        AnimRender ??= AnimParent?.Child("animRender")?.Get<SceneSprite>();
        // Here the child wins over the scene's value, while for the two fields above the scene's
        // value wins.
        burntSmokePS = AnimParent?.Child("burntSmoke")?.Get<Particles>() ?? burntSmokePS;
        Show(AnimParent, false);
        FollowLevel();
    }

    protected override void OnLevelPause(bool paused)
    {
        isPause = paused;
        // isPause only holds the time of the routine, so clips and particles must be stopped
        // separately.
        if (deviceAnimator.Live() is { } clips)
            clips.Speed = paused ? 0 : 1;
        HoldParticles(AnimParent, paused);
    }

    public void PlayRunningAnim(bool isAddOverCookTime)
    {
        var machines = CDManager.Data<MachineInfoTable>();
        // With a product time of 8 and an overcook time of 5, the show lasts 13 seconds with the
        // flag and 8 without it.
        PlayRunningAnim((float)machines.GetDeviceProductTime(Device.TableId, Device.Level) + (isAddOverCookTime ? machines.GetDeviceOvercookTime(Device.TableId) : 0));
    }

    public void PlayRunningAnim(float WorkTime)
    {
        Prepare();
        ShowWorking();
        idleAnimHandle.Live()?.StopIdleAnim();
        if (WorkTime <= 0)
        {
            Log.Error($"Device worktime is 0 ! {Name}");
            return;
        }
        // An older routine would end the new show at its own, earlier time.
        Stop("Work");
        if (IsActive)
            Run(Work(WorkTime), "Work");
        DressForLevel(Device.Level - 1);
        Blink();
        PlayState("default");
    }

    void ShowWorking()
    {
        Show(AnimParent, true);
        if (deviceRender.Live() is { } picture)
            picture.Enabled = ShowDevice;
    }

    void DressForLevel(int index)
    {
        if (AnimRender.Live() is { } shown)
        {
            // Without a picture for the level, the part keeps its own if the device stays visible.
            // Otherwise it takes the device's picture, because ShowWorking has just switched that
            // renderer off.
            shown.Sprite = At(DeviceSprs, index) ?? (ShowDevice ? shown.Sprite : deviceRender?.Sprite);
            if (index >= 0 && index < AnimRenderOffsets.Count)
                shown.Object.LocalPosition = AnimRenderOffsets[index];
        }
        if (At(TargetPos, index).Live() is { } target && AnimParent.Live() is { } parent)
            parent.LocalPosition = target.LocalPosition;
        ShowUnlocked(UnlockGos, index, ShowAllUnlockGos);
        foreach (var clips in DBAnims)
        {
            // This runs after ShowUnlocked, so a rig on a decoration is judged by whether the new
            // level shows it.
            if (clips.Live() is { Object.Shown: true } shownClips)
                shownClips.SwitchAnimationImmediate(index);
        }
    }

    void Blink()
    {
        foreach (var light in AllLights)
        {
            if (light.Live() is not { Object.Shown: true } lamp)
                continue;
            // A second start must not begin from a half-faded light, so the old tween goes and the
            // tint returns to full white.
            Tweens.Kill(lamp);
            lamp.Tint = Color.White;
            lamp.FadeTo(0.3f, 0.7).Loops(0, backAndForth: true);
        }
    }

    void PlayState(string state)
    {
        if (deviceAnimator.Live() is not { } clips)
            return;
        clips.Enabled = true;
        clips.Play(state, 0.1f);
    }

    IEnumerator<Wait> Work(float seconds)
    {
        isWorking = true;
        yield return Working(seconds);
        // StopAnim would return at once with the flag still set. The extra frame lets a new
        // PlayRunningAnim end this routine before it puts the device to rest.
        isWorking = false;
        yield return Wait.Frame;
        StopAnim();
    }

    // Hiding ends its time; it must not seem busy afterwards.
    public override void OnHide()
    {
        if (isWorking)
            StopAllDeviceAnim();
    }

    /// <summary>Shows that its food has burnt.</summary>
    public void PlayEndAnim()
    {
        if (!ShowEndAnim)
            return;
        Prepare();
        ShowWorking();
        PlayState("end");
        Puff(burntSmokePS, true);
        // If work begins again within these 2.5 seconds, isWorking makes the late StopAnim do
        // nothing.
        After(BurnShow, StopAnim);
    }

    /// <summary>Back to rest, unless it still works.</summary>
    public void StopAnim()
    {
        if (isWorking)
            return;
        Prepare();
        if (deviceAnimator.Live() is { } clips)
            clips.Enabled = false;
        Show(AnimParent, false);
        if (deviceRender.Live() is { } picture)
            picture.Enabled = true;
        idleAnimHandle.Live()?.PlayIdleAnim();
        foreach (var light in AllLights)
            Tweens.Kill(light);
    }

    public void StopAllDeviceAnim()
    {
        // StopAll ends Work before it can clear the flag itself, and StopAnim would then leave the
        // show on.
        isWorking = false;
        StopAll();
        StopAnim();
    }
}
