namespace Tobrellan.Game;

[Copied]
public class SPAniItem
{
    public SpineAnimCtrl spineAnimCtrl = null!;
    public float duration;
    public List<int> AniIndexList = [];
}
