namespace Tobrellan.Game;

/// <summary>A fish does one thing without end: which, depends on whether it has its bowl.</summary>
public sealed class ClownfishPetAnimCtrl : PetAnimCtrl
{
    public override void InitPlayAnim()
    {
        if (HasHouse)
            PlayNormalIdleAnimation();
        else
            PlayOnlyPetAnim();
    }

    public override void PlayNormalIdleAnimation() => PlaySpineAnim(animMaxIndex - 1, true);

    public override void CheckPlayUnlockAnimation() => InitPlayAnim();
}
