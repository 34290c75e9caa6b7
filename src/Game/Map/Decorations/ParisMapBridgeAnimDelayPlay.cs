namespace Tobrellan.Game;

/// <summary>A bridge that begins to move a moment after the map is there.</summary>
public class ParisMapBridgeAnimDelayPlay : MapDecoration
{
    public float DelayPlayTime = 1;
    public string AnimName = "animation";

    public override void OnFirstFrame() => After(DelayPlayTime, () => Figure.PlaySpineAnim(AnimName, isLoop: true));
}
