namespace Tobrellan.Game;

/// <summary>A street light that blinks out of step with the others.</summary>
public class ParisMapLightAnimRandomPlay : MapDecoration
{
    public string AnimName = "paris-light";

    public override void OnFirstFrame() => Get<StateClips>()?.Play(AnimName, Rand.Part);
}
