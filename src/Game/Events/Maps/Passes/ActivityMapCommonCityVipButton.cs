namespace Tobrellan.Game;

/// <summary>A pass button that can always be used. A mark says that its pass can be had before the restaurant opens.</summary>
public class ActivityMapCommonCityVipButton : ActivityMapCityVipButton
{
    // From the template
    public SceneObject earlyAccessHint = null!;

    public bool isShowAccess => !Festival.GetActivityVipState(restaurantId) && !Festival.CheckActivityRestaurantUnlock(restaurantId);

    public override void RefreshLockState()
    {
        isUnlock = true;
        (lockStatusTrans.Shown, unLockStatusTrans.Shown) = (false, true);
        earlyAccessHint.Shown = isShowAccess;
    }

    public override void CheckRestaurantShow(int restaurantId)
    {
        base.CheckRestaurantShow(restaurantId);
        earlyAccessHint.Shown = Object.Shown && isShowAccess;
    }
}

/// <summary>The pumpkin street's; all streets have come to use the same.</summary>
public class ActivityMap80CityVipButton : ActivityMapCommonCityVipButton;
