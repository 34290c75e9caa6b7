namespace Tobrellan.Game;

/// <summary>A pet with one clip that it shows only in its house, and begins with there.</summary>
public sealed class EasterPetAnimCtrl : PetAnimCtrl
{
    public override void InitPlayAnim()
    {
        if (unlockAniTutorial >= 1 && HasHouse && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(unlockAniTutorial))
            return;
        if (unLockAniItemID == -1 || unLockAniIndex == -1)
            PlayNormalIdleAnimation();
        else
            CheckPlayUnlockAnimation();
    }

    public override void PlayARodomSpecialAnimation()
    {
        var index = RandomAnimIndex();
        PlayThenChoose(index == unLockAniIndex && !HasHouse ? animMaxIndex - 1 : index);
    }
}
