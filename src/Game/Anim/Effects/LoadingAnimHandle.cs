namespace Tobrellan.Game;

/// <summary>Lights the torches on the way to Hawaii when the clip comes to them.</summary>
public partial class LoadingAnimHandle : Component
{
    public StateClips? LoadingAnim7FireAnimator;

    public void LoadingAnim7EventHandle() => LoadingAnim7FireAnimator.Live()?.Weight(1, 1);
}
