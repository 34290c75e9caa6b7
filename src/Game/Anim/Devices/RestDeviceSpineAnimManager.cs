/*
 * Plays a level's work or idle clip on the rig and fades the flat picture out once the clip has
 * been found. A play first runs Init and clears the former clip and pose; StopAnimation clears in
 * the same way and fades the picture back in. A level pause sets the player's speed to 0 and holds
 * the fade.
 */
namespace Tobrellan.Game;

/// <summary>A device with a flat picture that gives way to a moving one while it works.</summary>
public partial class RestDeviceSpineAnimManager : MachineShow
{
    const float Blend = 0.2f;   // seconds

    public SceneSprite? DeviceBaseSprite;
    public string WorkAnimName = "";   // the device's level follows
    public string IdleAnimName = "";

    bool isSpineInited, isPause;
    IPlaysClips? player;

    protected override bool IsHeld => isPause;

    public override void OnFirstFrame() => Init();

    public void Init()
    {
        if (isSpineInited)
            return;
        isSpineInited = true;
        player = Get<IPlaysClips>();
        // The rig takes the flat picture's layer and order, so it is drawn at the same depth.
        if (Get<Rig>() is { } rig && DeviceBaseSprite.Live() is { } picture)
            (rig.Layer, rig.Order) = (picture.Layer, picture.Order);
        FollowLevel();
    }

    protected override void OnLevelPause(bool paused)
    {
        isPause = paused;
        if (player is not null)
            player.Speed = paused ? 0 : 1;
        if (paused)
            Tweens.Pause(DeviceBaseSprite);
        else
            Tweens.Play(DeviceBaseSprite);
    }

    /// <summary>
    /// With "work" as the name, level 2 asks for "work2".
    /// </summary>
    public void PlayWorkAnimation(int DeviceLevel, bool isloop) => PlaySpineAnimation(WorkAnimName + DeviceLevel, isloop);

    public void PlayIdleAnimation(int DeviceLevel, bool isloop) => PlaySpineAnimation(IdleAnimName + DeviceLevel, isloop);

    /// <summary>Without such a clip the flat picture stays.</summary>
    public void PlaySpineAnimation(string aniname, bool isloop)
    {
        Init();
        Clear();
        // Having no player gives null, which also counts as no clip.
        if (player?.Play(aniname, isloop ? 0 : 1) != true)
            return;
        player.Advance(0.01f);
        ShowFlat(false);
    }

    public void StopAnimation()
    {
        Init();
        Clear();
        ShowFlat(true);
    }

    void Clear()
    {
        player?.Stop();
        Get<Rig>()?.RestPose();
    }

    void ShowFlat(bool on)
    {
        // A stop within 0.2 seconds of a play would otherwise leave two opposite fades running.
        Tweens.Kill(DeviceBaseSprite);
        DeviceBaseSprite.Live()?.FadeTo(on ? 1 : 0, Blend);
    }
}
