namespace Tobrellan.Game;

/// <summary>A cyclist, who wobbles when he is tapped.</summary>
public class ParisMapBicycleAnimCtrl : MapDecoration
{
    /// <summary>Called by the clip of his round.</summary>
    public void TurnRound(int GoIdx) => Figure.PlaySpineAnim(GoIdx, isLoop: true, updateAnim: true);

    public void TouchAnimHandle()
    {
        Tweens.Kill(Object, true);      // to its end, or he would stay aslant
        Object.ShakeTurn(10, 0.5);
    }
}
