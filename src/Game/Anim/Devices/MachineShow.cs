namespace Tobrellan.Game;

/// <summary>What a device shows while it works. It stands still with the level.</summary>
public abstract class MachineShow : Component
{
    GameLogicManager? level;
    (int TableId, int Level, int Shop)? device;

    /// <summary>No time of this machine passes.</summary>
    protected abstract bool IsHeld { get; }

    /// <summary>The level stops or goes on.</summary>
    protected virtual void OnLevelPause(bool paused) { }

    protected void FollowLevel()
    {
        if (level is not null || GameLogicManager.InScene is not { } found)
            return;
        level = found;
        level.AddGamePauseListener(Hold);
        level.AddGameRRuningEventListener(GoOn);
    }

    void Hold() => OnLevelPause(true);

    void GoOn() => OnLevelPause(false);

    public override void OnDestroy()
    {
        level.Live()?.DelGamePauseListener(Hold);
        level.Live()?.DelGameRRuningEventListener(GoOn);
    }

    /// <summary>So many seconds of the running level; none while the booster cooks everything at once.</summary>
    protected Wait Working(double seconds, bool isBoosted = true)
    {
        var passed = 0.0;
        return Wait.Until(() =>
        {
            if (!IsHeld)
                passed += Clock.Delta;
            return passed > seconds - Clock.Tolerance || (isBoosted && PropManager.IsUseCutDownCookTime);
        });
    }

    /// <summary>The device that this object stands for: by itself, or by the place where food cooks.</summary>
    protected (int TableId, int Level, int Shop) Device => device ??= ReadDevice();

    (int TableId, int Level, int Shop) ReadDevice()
    {
        if (Get<DmDevice>() is { } device)
            return (device.TableID, device.GetItemLevel(), device.ShopType);
        if (Get<DmProductContainer>() is { } place)
            return (place.GetDeviceTableId(), place.GetDeviceLevel(), place.ShopType);
        Log.Error($"Can't find DmDevice! {Name}");
        return default;
    }

    protected static void Show(SceneObject? thing, bool on)
    {
        if (thing.Live() is { } living)
            living.Shown = on;
    }

    /// <summary>Stopped, it lets what flies fade.</summary>
    protected static void Puff(Particles? particles, bool on)
    {
        if (particles.Live() is not { } puff)
            return;
        if (!on)
        {
            puff.Stop();
            return;
        }
        puff.Object.Shown = true;
        puff.Prewarm = false;
        puff.Play();
    }

    protected static void HoldParticles(SceneObject? thing, bool held)
    {
        var all = new List<Particles>();
        thing.Live()?.AllBelow(all, hidden: true);
        foreach (var particles in all)
            particles.PlaybackSpeed = held ? 0 : 1;
    }

    /// <summary>The one of a level, where the scene gives one.</summary>
    protected static T? At<T>(IReadOnlyList<T> list, int index) => index >= 0 && index < list.Count ? list[index] : default;

    /// <summary>Decorations come with the levels of a device: each with its own, or all up to it.</summary>
    protected static void ShowUnlocked(List<SceneObject> things, int index, bool allBefore)
    {
        for (var i = 0; i < things.Count; i++)
            Show(things[i], i == index || (allBefore && i < index));
    }
}
