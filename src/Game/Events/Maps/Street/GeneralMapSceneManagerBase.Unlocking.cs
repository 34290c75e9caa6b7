/*
 * Opens new restaurants with an animation and moves the camera about the street.
 * CheckPlayRestaurantUnlockAnim locks the map and hides the heroine, and a callback on the last
 * new restaurant undoes both and goes on to the lesson about it. The camera methods all end in
 * MoveToTargetPos, which ignores a missing target, so callers may pass on a restaurant that was
 * not found. MapMove carries the background along with the camera.
 */
namespace Tobrellan.Game;

// A restaurant opens, and where the camera goes.
public partial class GeneralMapSceneManagerBase
{
    const float showDelay = 1.5f;

    /// <summary>Of several new restaurants only the last one is celebrated.</summary>
    public virtual bool CheckPlayRestaurantUnlockAnim()
    {
        var fresh = restaurantCtrls.FindAll(static restaurant => restaurant.CheckNeedPlayUnlockAnim());
        if (fresh is not [.., var last])
            return false;
        var id = last.RestaurantId;
        // WaitLoadFinish, OnFrame and the lesson about the time left all hold back while this is
        // set. It is cleared only in the callback below.
        isPlayRestaurantUnlockAnim = true;
        LockMap("Building", true);
        Vez.Live()?.Object.Shown = false;
        // Set before UnlockRestaurant is called, so the callback is in place whenever the
        // animation ends. It clears the flag before the lesson starts.
        last.playUnlockAnimCallBack = () =>
        {
            LockMap("Building", false);
            Vez.Live()?.Object.Shown = true;
            CheckVezPosition();
            cityVipCtrl.Live()?.RefreshVipButtonShow(id, false);
            isPlayRestaurantUnlockAnim = false;
            LoadTutorialRestaurantUnlock(id);
        };
        foreach (var restaurant in fresh)
            restaurant.UnlockRestaurant(restaurant == last, showDelay);
        CheckCameraPosWithRestaurantId(id, 1);
        return true;
    }

    // The camera

    public virtual void CheckCameraPosWithRestaurantId(int restaurantId, float moveDuration) => MoveToTargetPos(GetGeneralMapRestaurantCtrlWithId(restaurantId)?.Object, moveDuration);
    public virtual void CheckCameraPosWithRestaurantIndex(int restaurantIndex, float moveDuration) => MoveToTargetPos(GetGeneralMapRestaurantCtrlWithIndex(restaurantIndex)?.Object, moveDuration);
    public virtual void MoveToFirstRestaurantPos(float moveDuration) => MoveToTargetPos(restaurantCtrls.FirstOrDefault()?.Object, moveDuration);
    public virtual void MoveToUnlockMaxRestaurantPos(float moveDuration) => MoveToTargetPos(restaurantCtrls.ElementAtOrDefault(UnlockedCount - 1)?.Object, moveDuration);
    public virtual void MoveToLastRestaurantPos(float moveDuration) => MoveToTargetPos(restaurantCtrls.LastOrDefault()?.Object, moveDuration);

    public virtual void MoveToTargetPos(SceneObject? target, float duration)
    {
        if (target.Live() is { } place)
            CameraHandle.Instance.Live()?.MoveToTarget(place, duration);
    }

    public virtual void MoveToTargetRestaurant(int restaurantIndex, float moveDuration, bool autoOpen, Action? cb)
    {
        // Without the restaurant or the camera nothing is locked, and cb is not called.
        if (GetGeneralMapRestaurantCtrlWithIndex(restaurantIndex) is not { } restaurant || CameraHandle.Instance.Live() is not { } camera)
            return;
        const string key = "MoveCameraToRestaurant";
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, key, false, true);
        // Added before the move starts, so even a very short move finds it. The map is unlocked
        // first, then cb runs, and the level is offered last.
        camera.AddDisplayFinishedCB(() =>
        {
            TouchEventsManager.SetEventsEnable(TouchEventsType.Map, key, true, true);
            cb?.Invoke();
            if (autoOpen)
                ShowRestaurantNextLevel(restaurant.RestaurantId, false, false);
        });
        MoveToTargetPos(restaurant.Object, moveDuration);
    }

    public virtual void MapMove()
    {
        if (mainCamera.Live() is not { } camera || camera.Position.X == lastMainCameraPosX)
            return;
        lastMainCameraPosX = camera.Position.X;
        MapBackgroundMove(lastMainCameraPosX);
    }

    public virtual void MapBackgroundMove(float posX) => activityMapCityBackground.Live()?.RefreshBgPosition(posX);

    /// <summary>A first look at all restaurants, until the player goes on.</summary>
    public virtual void TutorialEnterMoveCamera() => Run(IeTutorialEnterMoveCamera());

    IEnumerator<Wait> IeTutorialEnterMoveCamera()
    {
        // The lesson's number at the start is kept, and a change of it means that the player has
        // gone on. With four restaurants the whole look takes 0.5 + 3 × 1 = 3.5 seconds before the
        // camera turns to the newest open one, and it turns there too when the look is cut short.
        var step = Guide.CurrentID;
        CheckCameraPosWithRestaurantIndex(0, 0);
        yield return Look(0.5);
        for (var index = 1; index < restaurantCtrls.Count && Guide.CurrentID == step; index++)
        {
            CheckCameraPosWithRestaurantIndex(index, 0.5f);
            yield return Look(1);
        }
        MoveToUnlockMaxRestaurantPos(0.5f);

        // Ends at the set time or as soon as the lesson changes, whichever comes first, so a tap
        // does not have to wait out the second.
        Wait Look(double seconds)
        {
            var end = Clock.Now + seconds;
            return Wait.Until(() => Clock.Now >= end || Guide.CurrentID != step);
        }
    }
}
