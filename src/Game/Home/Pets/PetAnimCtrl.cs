namespace Tobrellan.Game;

/// <summary>A pet that never stops: now and then it is calm, else it does something that it knows. Its last clip is the calm one.</summary>
public partial class PetAnimCtrl : SpineAnimCtrl
{
    public int unLockAniItemID = -1;   // who owns this sees the clip below
    public int unLockAniIndex = -1;
    public int unlockAniTutorial = -1;
    public int animMaxIndex = -1;
    public float normalIdleProbability = 0.3f;
    public int notHaveHouseAnimIndex;

    public override void OnCreate()
    {
        base.OnCreate();
        animMaxIndex = AnimNames.Count;
        InitPlayAnim();
    }

    public virtual void InitPlayAnim() => PlayNormalIdleAnimation();

    public virtual void PlayNormalIdleAnimation() => PlayThenChoose(animMaxIndex - 1);

    public virtual void PlayARodomAnimation()
    {
        if (Rand.Part < normalIdleProbability)
            PlayNormalIdleAnimation();
        else
            PlayARodomSpecialAnimation();
    }

    public virtual void PlayARodomSpecialAnimation() => PlayThenChoose(RandomAnimIndex());

    public virtual void CheckPlayUnlockAnimation()
    {
        if (!HasHouse)
            PlayARodomAnimation();
        else
            PlayThenChoose(unLockAniIndex);
    }

    protected bool HasHouse => PropManager.GetPropCount(unLockAniItemID) >= 1;

    protected void PlayThenChoose(int index)
    {
        if (AnimNames.Count == 0)
            return;
        PlaySpineAnim(index);
        SetComleteOnce(PlayARodomAnimation);
    }

    /// <summary>For a pet without a house.</summary>
    public virtual void PlayOnlyPetAnim() => PlaySpineAnim(notHaveHouseAnimIndex, true);

    /// <summary>Without a clip for its entrance it lives on as usual.</summary>
    public virtual void PlayStartAnim() => InitPlayAnim();

    /// <summary>Any but the calm one.</summary>
    public int RandomAnimIndex() => Rand.Int(0, Math.Max(1, animMaxIndex - 1));

    public void ShowNormalAni()
    {
        ClearComplete();
        PlayNormalIdleAnimation();
    }

    public void ShowUnLockAni()
    {
        ClearComplete();
        CheckPlayUnlockAnimation();
    }

    public void PlayPetUnlockAnim()
    {
        ClearComplete();
        PlayStartAnim();
    }

    public void PlayPetNormalAnim()
    {
        ClearComplete();
        InitPlayAnim();
    }
}
