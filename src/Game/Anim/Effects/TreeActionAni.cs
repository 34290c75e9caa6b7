namespace Tobrellan.Game;

/// <summary>A tree that begins to sway a moment after it is shown.</summary>
public partial class TreeActionAni : Component
{
    float delay;   // seconds

    public override void OnCreate() => delay = Rand.Part;

    public override void OnShow() => After(delay, nameof(DelayPlay));

    public void DelayPlay() => Get<StateClips>()?.Set("play", true);
}
