namespace Tobrellan.Game;

// Food that moves on the fire. Its look says whether it does, and how.
public partial class DmProduct
{
    public void PlayMakeProductDragonBonesAnim() => PlayOnFire(HaveChangeSide ? "turned" : "work");
    public void PlayProductWorkDoneDrangonBonesAnim() => PlayOnFire("done");
    public void PlayProductBurnDrangonBonesAnim() => PlayOnFire("burn");

    void PlayOnFire(string clip)
    {
        if (productAni is not { } ani)
            return;
        ani.Shown = true;
        ownPicture?.Enabled = false;
        ani.Get<DmProductDBAnimHandle>()?.PlayDrangonAnimation(clip, 1);
    }
}
