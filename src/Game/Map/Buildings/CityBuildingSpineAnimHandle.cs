/*
 * Plays a building's clips by index, taking their names from the IPlaysClips on the same object.
 * Both forms of SwitchAnimation pass through InitSpine, which does its work once, so a call before
 * the first frame works too.
 */
namespace Tobrellan.Game;

/// <summary>A building's clips, by their place in its file. It plays nothing by itself, and never blends.</summary>
public class CityBuildingSpineAnimHandle : DragonBonesAnimHandle
{
    const float FirstStep = 0.01f;

    public bool isDefaultLoop;
    public List<string> AnimNamesList = [];
    IPlaysClips? skeAnimation;
    bool isSpineInited;

    public override void OnFirstFrame() => InitSpine();

    public override void SwitchAnimation(int idx, bool isFadeIn, float fadeDuration, int playTimes)
    {
        InitSpine();
        // An index outside the list changes nothing, and the running clip goes on.
        if (idx < 0 || idx >= AnimNamesList.Count)
            return;
        Get<Rig>()?.RestPose();
        Get<Rig>()?.Enabled = true;
        Object.GetBelow<SceneSprite>()?.Enabled = true;
        // A playTimes of 0 repeats the clip, and -1 does so only with isDefaultLoop; other values,
        // 3 for instance, play it once.
        skeAnimation!.Play(AnimNamesList[idx], playTimes == 0 || playTimes == -1 && isDefaultLoop ? 0 : 1);
        skeAnimation.Advance(FirstStep);
    }

    /// <summary>The callback also comes when there is no such clip.</summary>
    public override void SwitchAnimation(int idx, Action? endCallback, float endDelay)
    {
        SwitchAnimation(idx, false, 0.5f, -1);
        var length = idx >= 0 && idx < AnimNamesList.Count ? skeAnimation!.Length(AnimNamesList[idx]) : 0;
        // A negative endDelay shortens the wait but not below zero: length 1.2 with delay -2 waits
        // 0.
        if (endCallback is not null)
            After(Math.Max(0, length + endDelay), endCallback);
    }

    void InitSpine()
    {
        if (isSpineInited)
            return;
        isSpineInited = true;
        skeAnimation = Get<IPlaysClips>();
        AnimNamesList = [.. skeAnimation?.Names ?? []];
    }
}
