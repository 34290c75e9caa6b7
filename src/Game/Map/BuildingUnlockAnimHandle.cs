/*
 * Drives a prompt through the animator's BuildingType number: 1 or 3 while it waits for the
 * scissors, 2 or 4 once the ribbon is cut, 0 for other kinds. PlayFireworks shows the rockets and
 * has StopFireworks called after the given time. That hides the whole object only if
 * StopBuildingUnlockAnim has set animFinished before.
 */
namespace Tobrellan.Game;

/// <summary>The ribbon, scissors and fireworks before a building that may be opened.</summary>
public partial class BuildingUnlockAnimHandle : Component
{
    public const int MinWidth = 350;
    const string Kind = "BuildingType";

    public CityBuilding.BuildingType buildingType;
    public bool animFinished;
    StateClips? _animator;
    SceneObject? fireworks;

    public override void OnFirstFrame()
    {
        // Without an animator no clip could play, so the object removes itself.
        if (Animator is not null)
            return;
        Log.Error("Can't find the animator. " + Object.Name);
        Object.Destroy();
    }

    /// <summary>Waits for the scissors.</summary>
    public void PlayBuildingCanUnlockAnim(CityBuilding.BuildingType buType) => Show(buType == CityBuilding.BuildingType.BT_Building ? 1 : 3);

    /// <summary>The ribbon is cut.</summary>
    public void PlayBuildingWaitUnlockAnim(CityBuilding.BuildingType buType) => Show(buType switch
    {
        CityBuilding.BuildingType.BT_Building => 2,
        CityBuilding.BuildingType.BT_Restaurant => 4,
        _ => 0,
    });

    public void PlayFireworks(float duration)
    {
        Fireworks?.Shown = true;
        VoiceManager.PlayFireworksSound(true);
        After(duration, nameof(StopFireworks));
    }

    public void StopFireworks()
    {
        VoiceManager.PlayFireworksSound(false);
        Fireworks?.Shown = false;
        if (animFinished)
            Object.Shown = false;
    }

    public void StopBuildingUnlockAnim() => animFinished = true;

    public void PlayStarsAnim() { }
    public void PlayDustAnim() { }
    public void SetDustSetting(float width) { }

    /// <summary>
    /// Looked up again whenever the kept one is no longer live, so callers need only a null check.
    /// </summary>
    StateClips? Animator => _animator = _animator.Live() ?? Get<StateClips>();
    SceneObject? Fireworks => fireworks = fireworks.Live() ?? Child("Fireworks");

    void Show(int kind) => Animator?.Set(Kind, kind);
}
