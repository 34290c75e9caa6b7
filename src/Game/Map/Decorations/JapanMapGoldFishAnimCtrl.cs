namespace Tobrellan.Game;

/// <summary>A fish that jumps now and then, to either side.</summary>
public class JapanMapGoldFishAnimCtrl : MapDecoration
{
    const float Spread = 2;

    public float intervalTime = 15;

    public override void OnFirstFrame() => Run(Jump());

    IEnumerator<Wait> Jump()
    {
        while (true)
        {
            Face(Rand.Int(0, 2) == 1);
            Figure.PlaySpineAnim(0, updateAnim: true);
            yield return Wait.Seconds(Rand.Float(intervalTime - Spread, intervalTime + Spread));
        }
    }
}
