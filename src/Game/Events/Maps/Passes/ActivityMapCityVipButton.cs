/*
 * Binds a button to one restaurant of the street and reports taps to the handler given to Init,
 * with the restaurant's id. Locked buttons ignore taps. GetRestaurantId finds the id by index once
 * and keeps it in restaurantId, which the lock check and the tap read directly.
 */
namespace Tobrellan.Game;

/// <summary>A restaurant's button below the street. It shows that restaurant's pass.</summary>
public class ActivityMapCityVipButton : Component
{
    // From the template
    public int restaurantIndex;
    public int restaurantId;
    public SceneObject lockStatusTrans = null!;
    public SceneObject unLockStatusTrans = null!;
    public Image? picture;
    public SceneObject? selected;

    public bool isUnlock;

    Action<int, bool>? onClick;

    protected static FestivalActivityData Festival => FestivalActivityData.Instance;

    public int GetRestaurantId()
    {
        if (restaurantId > 0)
            return restaurantId;
        restaurantId = Festival.GetActivityRestaurantIdByIndex(restaurantIndex);
        if (restaurantId <= 0)
            Log.Warn($"The street has no restaurant {restaurantIndex} for its pass button.");
        return restaurantId;
    }

    public void Init(Action<int, bool> handler)
    {
        onClick = handler;
        if (Get<Button>() is { } button)
        {
            // Lets Init run again without one tap calling the handler twice.
            button.Click.Clear();
            button.Click.Add(OnButtonClick);
        }
        picture?.Sprite = PassPictures.Restaurant(GetRestaurantId());
        RefreshLockState();
    }

    public virtual void RefreshLockState()
    {
        // An open restaurant still counts as locked until its unlock animation has been played, so
        // RefreshLockState must be called again after that.
        isUnlock = Festival.CheckActivityRestaurantUnlock(restaurantId) && Festival.GetIsPlayedActivityBuildUnlockAnim(restaurantId);
        (lockStatusTrans.Shown, unLockStatusTrans.Shown) = (!isUnlock, isUnlock);
    }

    /// <summary>
    /// Hides the button of the restaurant passed in and shows the others. The parameter hides the
    /// field of the same name, hence "this".
    /// </summary>
    public virtual void CheckRestaurantShow(int restaurantId) => Object.Shown = restaurantId != this.restaurantId;

    public void OnButtonClick()
    {
        if (!isUnlock || onClick is null)
            return;
        VoiceManager.PlayTouch(true);
        onClick(restaurantId, true);
    }
}
