namespace Tobrellan.Game;

/// <summary>A figure on the map that plays its clips by chance, some more often than others.</summary>
public partial class MapSpineAnimCtrl : Component
{
    public List<AnimWeight> AnimWeightList = [];

    SpineAnimCtrl? spineAnimCtrl;

    public override void OnFirstFrame()
    {
        spineAnimCtrl = Get<SpineAnimCtrl>() ?? Object.Add<SpineAnimCtrl>();
        PlayNextAnim();
    }

    public void PlayNextAnim()
    {
        StopAll();
        if (AnimWeightList.Exists(clip => clip.weight > 0))
            Run(PlayOne());
    }

    IEnumerator<Wait> PlayOne()
    {
        var clip = GetIndexFormWeight(AnimWeightList);
        spineAnimCtrl.Live()?.PlaySpineAnim(clip);
        yield return Wait.Seconds(Math.Max(0, spineAnimCtrl.Live()?.GetDuration(clip) ?? 0));
        PlayNextAnim();
    }

    public int GetIndexFormWeight(List<AnimWeight> list)
    {
        var total = 0f;
        foreach (var clip in list)
            total += clip.weight;
        var point = Rand.Float(0, total);
        foreach (var clip in list)
        {
            if ((point -= clip.weight) < 0)
                return clip.index;
        }
        return -1;
    }
}
