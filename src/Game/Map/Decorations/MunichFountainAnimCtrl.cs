namespace Tobrellan.Game;

/// <summary>A fountain with one of its three plays for each visit.</summary>
public class MunichFountainAnimCtrl : MapDecoration
{
    public override void OnFirstFrame() => Figure.PlaySpineAnim(Rand.Int(0, 3), isLoop: true);
}
