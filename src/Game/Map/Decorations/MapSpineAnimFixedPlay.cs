/*
 * Passes a clip's index or name on to animCtrl, together with the Loop setting. The first frame
 * fills an empty animCtrl with the object's own Figure.
 */
namespace Tobrellan.Game;

/// <summary>A figure that plays what it is told.</summary>
public class MapSpineAnimFixedPlay : MapDecoration
{
    public SpineAnimCtrl? animCtrl;
    public bool Loop;

    public override void OnFirstFrame() => (animCtrl ??= Figure).Init();

    public void PlaySpineAnimByIndex(int index) => animCtrl.Live()?.PlaySpineAnim(index, Loop, updateAnim: true);

    public void PlaySpineAnimByAnimName(string animName) => animCtrl.Live()?.PlaySpineAnim(animName, Loop, updateAnim: true);
}
