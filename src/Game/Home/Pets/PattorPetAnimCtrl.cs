/*
 * Makes the starting, unlock and special clips depend on the house. With it, PlayOnPerch plays a
 * clip once and PetAnimCtrl chooses the next; without it, a single clip loops and no further
 * choice follows.
 */
namespace Tobrellan.Game;

/// <summary>A parrot repeats one clip until it has a perch, and never shows that one again.</summary>
public sealed class PattorPetAnimCtrl : PetAnimCtrl
{
    const int MostDraws = 12;

    public bool randomAnimIsContainUnLockAnim;

    public override void InitPlayAnim() => PlayOnPerch(animMaxIndex - 1);

    public override void CheckPlayUnlockAnimation() => PlayOnPerch(unLockAniIndex);

    public override void PlayARodomSpecialAnimation() => PlayOnPerch(DrawSpecial());

    int DrawSpecial()
    {
        // The draws are limited because a rig may have no permitted clip; the calm one then
        // serves.
        for (var draw = 0; draw < MostDraws; draw++)
        {
            var index = RandomAnimIndex();
            if (index != notHaveHouseAnimIndex && (randomAnimIsContainUnLockAnim || index != unLockAniIndex))
                return index;
        }
        return animMaxIndex - 1;
    }

    void PlayOnPerch(int index)
    {
        if (HasHouse)
            PlayThenChoose(index);
        else
            PlayOnlyPetAnim();
    }
}
