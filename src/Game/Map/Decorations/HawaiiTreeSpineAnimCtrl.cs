namespace Tobrellan.Game;

/// <summary>A tree that sways out of step with its neighbours.</summary>
public class HawaiiTreeSpineAnimCtrl : MapDecoration
{
    public override void OnFirstFrame()
    {
        Figure.PlaySpineAnim(0, isLoop: true);
        Figure.AdvancePlay(Rand.Float(0, Math.Max(0, Figure.GetDuration(0))));
    }
}
