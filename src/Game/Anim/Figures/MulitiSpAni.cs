namespace Tobrellan.Game;

/// <summary>Figures that play one after another, each its own clips.</summary>
public partial class MulitiSpAni : Component
{
    public List<SPAniItem> SpAniList = [];
    public Action<int>? AnimChangeCallback;   // whose turn is over

    public void SetAniChangeCB(Action<int> cb) => AnimChangeCallback = cb;

    public void PlayAniList()
    {
        StopAll();
        Run(PlayAll());
    }

    IEnumerator<Wait> PlayAll()
    {
        for (var turn = 0; turn < SpAniList.Count; turn++)
        {
            var item = SpAniList[turn];
            yield return Wait.Seconds(item.duration);
            SetAniActive(turn);
            foreach (var clip in item.AniIndexList)
            {
                if (item.spineAnimCtrl.Live() is not { } figure)
                    break;
                var isOver = false;
                figure.PlaySpineAnim(clip, false, true, () => isOver = true);
                yield return Wait.Until(() => isOver || figure.Live() is null);
            }
            AnimChangeCallback?.Invoke(turn);
        }
    }

    public void SetAniActive(int showAniIndex)
    {
        for (var i = 0; i < SpAniList.Count; i++)
            CommonDefine.Common.setActive(SpAniList[i].spineAnimCtrl, i == showAniIndex);
    }
}
