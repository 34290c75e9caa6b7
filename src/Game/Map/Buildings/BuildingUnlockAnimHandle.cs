/*
 * Plays the prompt's clips by setting the animator's BuildingType number, and times its fireworks.
 * OnFirstFrame finds the rockets and stops them, so that they begin hidden and silent. Later
 * PlayFireworks starts them and schedules StopFireworks, which also hides the whole object if
 * StopBuildingUnlockAnim has been called by then.
 */
namespace Tobrellan.Game;

/// <summary>The ribbon, scissors and fireworks before a building that may be opened.</summary>
public partial class BuildingUnlockAnimHandle : Component
{
    const string Kind = "BuildingType";

    public CityBuilding.BuildingType buildingType;
    public bool animFinished;
    StateClips? _animator;
    SceneObject? fireworks;

    StateClips? Animator => _animator = _animator.Live() ?? Get<StateClips>();

    public override void OnFirstFrame()
    {
        if (Animator is null)
        {
            Log.Error("Can't find the animator. " + Object.Name);
            Object.Destroy();
            return;
        }
        fireworks = Child("Fireworks");
        StopFireworks();
    }

    /// <summary>Waits for the scissors.</summary>
    public void PlayBuildingCanUnlockAnim(CityBuilding.BuildingType buType)
    {
        if (buType != CityBuilding.BuildingType.None)
            Animator?.Set(Kind, buType == CityBuilding.BuildingType.BT_Building ? 1 : 3);
    }

    /// <summary>The ribbon is cut; without a kind, all begins anew.</summary>
    public void PlayBuildingWaitUnlockAnim(CityBuilding.BuildingType buType)
    {
        if (buType == CityBuilding.BuildingType.None)
            Animator?.Reset();
        // Twice the enum's own number, so renumbering BuildingType would pick other clips.
        Animator?.Set(Kind, (int)buType * 2);
    }

    public void PlayFireworks(float duration)
    {
        // A BT_Building goes back to idle before its rockets; other kinds keep the clip they are
        // in.
        if (buildingType == CityBuilding.BuildingType.BT_Building)
        {
            Animator?.Set(Kind, 0);
            Animator?.Play("Idle");
        }
        fireworks.Live()?.Shown = true;
        VoiceManager.PlayFireworksSound(true);
        After(duration, StopFireworks);
    }

    public void StopFireworks()
    {
        VoiceManager.PlayFireworksSound(false);
        fireworks.Live()?.Shown = false;
        // CityBuilding has animFinished set 2.2 seconds after the rockets start and lets them run
        // for 6, so the prompt vanishes with them.
        if (animFinished)
            Object.Shown = false;
    }

    public void StopBuildingUnlockAnim() => animFinished = true;

    public void PlayStarsAnim() { }
}
