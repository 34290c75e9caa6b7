namespace Tobrellan.Game;

/// <summary>A pet with one set of clips for life in its house and one for life without, and an entrance for each.</summary>
public sealed class GhostPetAnimCtrl : PetAnimCtrl
{
    public List<int> UnLockAniIndexList = [], NoHouseAniIndexList = [];
    public int NoHouseAppearAniIndex = -1, HaveHouseAppearAniIndex = -1;

    public override void InitPlayAnim()
    {
        if ((HasHouse ? UnLockAniIndexList : NoHouseAniIndexList) is { Count: > 0 } clips)
            PlayThenStart(clips[Rand.Int(0, clips.Count)]);
    }

    public override void PlayStartAnim()
    {
        if ((HasHouse ? HaveHouseAppearAniIndex : NoHouseAppearAniIndex) is >= 0 and var entrance)
            PlayThenStart(entrance);
        else
            InitPlayAnim();
    }

    void PlayThenStart(int index)
    {
        PlaySpineAnim(index);
        SetComleteOnce(InitPlayAnim);
    }
}
