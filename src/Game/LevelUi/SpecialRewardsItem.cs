/*
 * Keeps the booster id, count and index given to SetData; both animation methods play nothing and
 * return a length of 0.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SpecialRewardsItem : Component
{
    public ClipPlayer? anim;
    public int index;
    public int propId;
    public int propCount;

    public void SetData(int propId, int propCount, int index)
    {
        this.propId = propId;
        this.propCount = propCount;
        this.index = index;
    }

    public float PlayShowAnimtion() => 0;
    public float PlayFlyAnimtion() => 0;
}
