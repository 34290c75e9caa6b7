namespace Tobrellan.Game;

/// <summary>As its base, but a clip plays once or without end, and each begins at rest.</summary>
public partial class ProductSpineAnimHandle : DmProductDBAnimHandle
{
    public bool AutoSetSortLayer = true;

    protected override bool LiesWithPicture => AutoSetSortLayer;

    public override void PlayDrangonAnimation(string? aniname, int playtimes)
    {
        base.PlayDrangonAnimation(aniname, playtimes == 1 ? 1 : 0);
        Player?.Advance(0.01f);
    }

    public override void StopAnim()
    {
        base.StopAnim();
        Get<Rig>()?.RestPose();
    }

    public virtual float GetDuration(string animName)
    {
        if (!isInited)
            Init();
        return Player?.Length(animName) ?? -1;
    }
}
