/*
 * Switches between the passes of a street: a press on a restaurant's button swaps the page and
 * moves the map camera there. Init has to run first, since it fills the two dictionaries, keyed by
 * restaurant id, that the other methods look in. ShowRestaurantVip serves the presses and refuses
 * while the camera moves or when the page is already up. ForceShowRestaurantVip redraws
 * regardless; the pass panel calls it through the static instance as it closes. Both use ShowPage
 * and, if the camera is to move, ShowRestaurant.
 */
namespace Tobrellan.Game;

/// <summary>The passes below a street: a button for each restaurant, what its pass pays, and the keys that the player has collected.</summary>
public partial class ActivityMapCityVipCtrl : Component
{
    const float MoveSeconds = 0.3f;

    public static ActivityMapCityVipCtrl? instance;

    // From the template
    public Button helpButton = null!;
    public SceneObject vipButtons = null!;
    public SceneObject vipContents = null!;
    public ActivityMapCityVipKeyProgress? activityMapCityVipKeyProgress;

    public Dictionary<int, ActivityMapCityVipButton> vipButtonDic = [];
    public Dictionary<int, ActivityMapCityVipContent> vipContentDic = [];
    public int currentShowRestaurantId;

    bool isMoveMap;
    Tween? moveMapTween;

    static GeneralMapSceneManagerBase? Map => GeneralMapSceneManagerBase.instance.Live();

    public override void OnCreate()
    {
        instance = this;
        helpButton.Click.Add(OnHelpButtonClick);
    }

    public override void OnDestroy()
    {
        if (ReferenceEquals(instance, this))
            instance = null;
    }

    public void Init()
    {
        InitVipDic();
        activityMapCityVipKeyProgress?.RefreshUI();
        ShowRestaurantVip(FestivalActivityData.Instance.GetActivityLastEnteredRestaurantId(), false);
    }

    /// <summary>
    /// Children without the component are skipped, and if two share a restaurant id the later one
    /// replaces the earlier in its dictionary.
    /// </summary>
    void InitVipDic()
    {
        vipButtonDic.Clear();
        vipContentDic.Clear();
        for (var i = 0; i < vipButtons.Count; i++)
        {
            if (vipButtons[i].Get<ActivityMapCityVipButton>() is not { } button)
                continue;
            vipButtonDic[button.GetRestaurantId()] = button;
            button.Init(ShowRestaurantVip);
        }
        for (var i = 0; i < vipContents.Count; i++)
        {
            if (vipContents[i].Get<ActivityMapCityVipContent>() is { } page)
                vipContentDic[page.GetRestaurantId()] = page;
        }
    }

    public void ShowRestaurantVip(int restaurantId, bool isMoveCamera)
    {
        // The flag stays true from ShowRestaurant until its tween ends, about 0.32 seconds for a
        // 0.3 second move, and presses in that time are dropped, not queued.
        if (isMoveMap)
            return;
        foreach (var button in vipButtonDic.Values)
            button.CheckRestaurantShow(restaurantId);
        if (vipContentDic.Count == 0)
            return;
        if (!vipContentDic.ContainsKey(restaurantId))
            restaurantId = vipContentDic.Keys.First();
        if (restaurantId == currentShowRestaurantId)
            return;
        ShowPage(restaurantId);
        if (!isMoveCamera)
            return;
        ShowRestaurant(restaurantId, MoveSeconds);
        // ShowRestaurant starts the camera after 0.02 seconds, so at 0.05 the map is asked for the
        // early access lesson with the move already under way.
        After(0.05, () => Map?.LoadTutorialRestaurantEarlyAccess(restaurantId));
    }

    void ShowPage(int restaurantId)
    {
        foreach (var (id, page) in vipContentDic)
        {
            if (id == restaurantId)
                page.ShowUI();
            else
                page.HideUI();
        }
        currentShowRestaurantId = restaurantId;
    }

    public void ShowRestaurant(int restaurantId, float moveDuration)
    {
        // The flag is cleared by hand along with the tween that would have cleared it, so neither
        // an interrupted move nor the return for a tutorial leaves the buttons blocked.
        moveMapTween?.Kill();
        isMoveMap = false;
        if (BeginnerGuideManager.IsTutorialOpening)
            return;
        isMoveMap = true;
        After(0.02, () =>
        {
            Map?.CheckCameraPosWithRestaurantId(restaurantId, moveDuration);
            moveMapTween = Tweens.Call(moveDuration, () => isMoveMap = false).Owner(this);
        });
    }

    /// <summary>Draws a restaurant's page anew, even when it is already there.</summary>
    public void ForceShowRestaurantVip(int restaurantId, bool isMoveCamera)
    {
        if (!vipContentDic.ContainsKey(restaurantId))
            return;
        ShowPage(restaurantId);
        foreach (var button in vipButtonDic.Values)
            button.CheckRestaurantShow(restaurantId);
        activityMapCityVipKeyProgress?.RefreshUI();
        if (Map is { isTutorialOpenVipPanel: true } map)
            map.isTutorialOpenVipPanel = false;
        else if (isMoveCamera)
            ShowRestaurant(restaurantId, MoveSeconds);
    }

    public void RefreshVipButtonShow(int restaurantId, bool isMoveCamera)
    {
        // Lock states go first because a common button's RefreshLockState sets its early access
        // hint without asking whether the button is shown; CheckRestaurantShow, run by
        // ForceShowRestaurantVip, then narrows the hint to visible buttons.
        foreach (var button in vipButtonDic.Values)
            button.RefreshLockState();
        ForceShowRestaurantVip(restaurantId, isMoveCamera);
    }

    /// <summary>A bought key flies to the others. The end is always told, once.</summary>
    public void ShowVipActivationEffect(int restaurantId, Action endCallBack)
    {
        if (vipContentDic.TryGetValue(restaurantId, out var page) && activityMapCityVipKeyProgress is { } keys)
        {
            keys.ShowVipActivationEffect(restaurantId, page.GetKeyImageTrans(), endCallBack);
            return;
        }
        Log.Warn($"Restaurant {restaurantId} has no pass page on this map, so its key does not fly.");
        endCallBack();
    }

    /// <summary>
    /// With no key strip the comparison with null gives false, and the base strip answers -1, so
    /// only a strip that overrides the count can make this true.
    /// </summary>
    public bool CheckIsCanReceiveVipKeyReward() => activityMapCityVipKeyProgress?.GetIsCanReceiveRewardKeyCount() > 0;

    public SceneObject? GetGiftBoxButtonGo() => activityMapCityVipKeyProgress?.giftBoxButton.Object;

    public void OnHelpButtonClick()
    {
        VoiceManager.PlayTouch(true);
        var festival = FestivalActivityData.Instance;
        UIManager.OpenPanel(festival.GetCityVipHelpName(), festival.GetActivityMapCommonFolderPath(), new UIParam().SetSingParam("restaurantId", currentShowRestaurantId), null);
    }
}
