/*
 * Extends SpineAnimCtrl with the settings and entry points for a pet's animations. The virtual
 * methods are the ones a subclass can replace; the others are fixed.
 */
namespace Tobrellan.Game;

[Pending]
public partial class PetAnimCtrl : SpineAnimCtrl
{
    /// <summary>
    /// Here and in the next three fields -1 stands for not set, since 0 would be a valid index.
    /// </summary>
    public int unLockAniItemID = -1;
    public int unLockAniIndex = -1;
    public int unlockAniTutorial = -1;
    public int animMaxIndex = -1;
    public float normalIdleProbability = 0.3f;
    public int notHaveHouseAnimIndex;

    public virtual void InitPlayAnim() { }
    public virtual void PlayNormalIdleAnimation() { }
    public virtual void PlayARodomAnimation() { }
    public virtual void PlayARodomSpecialAnimation() { }
    public virtual void CheckPlayUnlockAnimation() { }
    public virtual void PlayOnlyPetAnim() { }
    public virtual void PlayStartAnim() { }
    public int RandomAnimIndex() => 0;
    public void ShowNormalAni() { }
    public void ShowUnLockAni() { }
    public void PlayPetUnlockAnim() { }
    public void PlayPetNormalAnim() { }
}
