/*
 * Replaces the flight of a won level with the Westworld star animation, at the same duration.
 */
namespace Tobrellan.Game;

public sealed class WestworldRepeatPanelItem : ActivityMapRepeatPanelItem
{
    protected override void Fly(SceneObject target, Vector3 origin, float seconds) => AnimationHelp.ShowWestworldRepeatStarAnim(target, origin, seconds, 0, 1);
}
