/*
 * Keeps an optional StateClips reference on a component, null until something assigns it.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LoadingAnimHandle : Component
{
    public StateClips? LoadingAnim7FireAnimator;

    public void LoadingAnim7EventHandle() { }
}
