/*
 * Shows an animated machine part in place of its still picture and picks the clip by level. The
 * idle and work calls remember the level and pass through PlayDbAni, which shows the object and
 * finds its animation handle on first use. StopDbAni also runs on the cook-time prop event, from
 * creation to destruction.
 */
namespace Tobrellan.Game;

/// <summary>A part of a machine that is seen only while it plays. Its clips do for all levels: "work2" plays "work".</summary>
public class FoodMakeMachineDBAniCtrl : Component
{
    // From the scene
    public SceneObject DbGo = null!;
    public SceneObject? NeedHideGO;   // the still picture
    public bool UseIdleInsteadHide;
    public string WorkAniName = "work";
    public string IdleAniName = "idle";

    public int itemLevel;

    ProductSpineAnimHandle? skeletonAnimation;

    public override void OnCreate() => PropManager.IsUsingProp_CookTime += StopDbAni;

    /// <summary>
    /// Takes the handler off again, or the event would go on calling a destroyed part.
    /// </summary>
    public override void OnDestroy() => PropManager.IsUsingProp_CookTime -= StopDbAni;

    public void PlayDbIdleAni(int level, int playtimes) => PlayAtLevel(IdleAniName, level, playtimes);

    public void PlayDbWorkAni(int level, int playtimes) => PlayAtLevel(WorkAniName, level, playtimes);

    void PlayAtLevel(string name, int level, int playtimes)
    {
        // Kept for StopDbAni, which gets no level but may have to play the idle clip for it.
        itemLevel = level;
        NeedHideGO?.Shown = false;
        PlayDbAni(name + level, playtimes);
    }

    public void PlayDbAni(string dbName, int playtimes)
    {
        DbGo.Shown = true;
        skeletonAnimation ??= DbGo.GetBelow<ProductSpineAnimHandle>(hidden: true);
        // A clip with the full name wins. Without one, everything but letters is dropped.
        var isOwn = skeletonAnimation?.Get<ClipPlayer>()?.Has(dbName) == true;
        skeletonAnimation?.PlayDrangonAnimation(isOwn ? dbName : string.Concat(dbName.Where(char.IsLetter)), playtimes);
    }

    /// <summary>
    /// Brings the still picture back at once, whereas StopDbAni leaves both objects' visibility to
    /// the animation.
    /// </summary>
    public void ForceStopDbAni()
    {
        NeedHideGO?.Shown = true;
        DbGo.Shown = false;
    }

    public void StopDbAni()
    {
        if (UseIdleInsteadHide)
            PlayDbIdleAni(itemLevel, 1);
        else
            skeletonAnimation?.StopAnim();
    }
}
