/*
 * Takes a restaurant from its building site to its opened look, with or without the animation. The
 * festival data remembers for each restaurant whether this has been played, and ShowUnlockStatus
 * keeps the locked look until it has. UnlockRestaurant therefore sets that mark first, then either
 * shows the result at once or runs Build. PlayFireworks uses the same rockets apart from any
 * opening.
 */
namespace Tobrellan.Game;

// How a restaurant opens, and its fireworks.
public partial class GeneralMapRestaurantCtrl
{
    const string Fireworks = "Assets/Common/Prefab/Map/ActivityFireworks.prefab";
    const int PumpkinNight = 9;
    const double fireworksAfterwards = 2.4;

    /// <summary>
    /// Called at the end of Build, once the fireworks are hidden; SkipUnlockAnim and an
    /// UnlockRestaurant without animation don't call it.
    /// </summary>
    public void SetPlayUnlockAnimCallBack(Action? callback) => playUnlockAnimCallBack = callback;

    public bool CheckNeedPlayUnlockAnim() => unlockStatus && !Festival.GetIsPlayedActivityBuildUnlockAnim(restaurantId);

    public void SkipUnlockAnim()
    {
        if (!CheckNeedPlayUnlockAnim())
            return;
        // Must come before ShowOpened, or ShowUnlockStatus would fall back to the locked look.
        Festival.SetIsPlayedActivityBuildUnlockAnim(restaurantId);
        ShowOpened();
    }

    public void UnlockRestaurant(bool isPlayUnlockAnim, float animDelayTime)
    {
        // Marked at the start, so an animation that is cut short isn't asked for again.
        Festival.SetIsPlayedActivityBuildUnlockAnim(restaurantId);
        if (!isPlayUnlockAnim)
        {
            ShowOpened();
            return;
        }
        earlyAccessGo.Shown = false;
        restaurantSpineCtrl.PlaySpineAnim("done");
        After(animDelayTime, Build);
    }

    void ShowOpened()
    {
        ShowUnlockStatus();
        CheckRestaurantOpenState();
    }

    void Build()
    {
        restaurantLock.Shown = false;
        // Festival 9 gets bats only while it still has time left; otherwise it gets rockets like
        // the rest.
        if (Festival.GetFestivalID() == PumpkinNight && Festival.GetFestivalLeftTime() > 0)
            ShowBats();
        else
            LightFireworks(loops: false);
        restaurantSpineCtrl.PlaySpineAnim("building", Complete: () =>
        {
            ShowOpened();
            anim.Play("GeneralMap_1_RestaurantUnlock", 1);
            After(fireworksAfterwards, () =>
            {
                // This hides the bats as well, since they hang under the same point as the
                // rockets.
                HideFireworks();
                playUnlockAnimCallBack?.Invoke();
            });
        });
    }

    SceneObject? bats;

    /// <summary>On Pumpkin Night it thunders, and bats fly up instead of rockets.</summary>
    void ShowBats()
    {
        VoiceManager.PlayThunder(true);
        bats ??= MapTemplates.Make("pieces/street-bats", unlockPSPoint);
        unlockPSPoint.Shown = true;
        bats?.Shown = true;
    }

    void LightFireworks(bool loops)
    {
        // The rockets are made only while the point has no children, and are reused after that.
        if (unlockPSPoint.Count == 0 && MapTemplates.Make(Fireworks, unlockPSPoint) is { } made)
            made.LocalPosition = Vector3.Zero;
        unlockPSPoint.Shown = true;
        if (unlockPSPoint.Count > 0)
            unlockPSPoint[0].Shown = true;
        if (loops)
            VoiceManager.PlayFireworksSoundLoop(true);
        else
            VoiceManager.PlayFireworksSound(true);
    }

    void HideFireworks()
    {
        unlockPSPoint.Shown = false;
        VoiceManager.PlayFireworksSound(false);
    }

    public void PlayFireworks(bool isPlay, double delayTime, bool isAutoStop, Action? callback)
    {
        if (isPlay)
            LightFireworks(loops: true);
        After(delayTime, () =>
        {
            // With isPlay false this stops fireworks that are already burning, after the delay.
            // With isPlay true and isAutoStop false they burn on until such a call, though the
            // callback still comes after the delay.
            if (isAutoStop || !isPlay)
                HideFireworks();
            callback?.Invoke();
        });
    }
}
