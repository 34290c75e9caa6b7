/*
 * Shows the reward levels of one restaurant's pass and lets the player buy the pass or take what
 * waits. ShowUI is the way in and also the refresh after a claim: it sets the buttons, refills the
 * levels and scrolls to the player's progress. It reads the restaurantId field directly, so
 * GetRestaurantId must have filled that first unless the template did.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What one restaurant's pass pays, below the street. With the pass, rewards are taken here.</summary>
public class ActivityMapCityVipContent : Component
{
    // From the template
    public int restaurantIndex;
    public SceneObject vipKeyTextGo = null!;
    public Button buyButtonGo = null!;
    public SceneObject keyImageTrans = null!;
    public PassLevels levels = null!;
    public Image? picture;

    public int restaurantId;

    bool isInitUI;

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static int City => PlayerRuntimeData.PlayerSelectedWorld;

    public int GetRestaurantId()
    {
        if (restaurantId <= 0)
            restaurantId = Festival.GetActivityRestaurantIdByIndex(restaurantIndex);
        if (restaurantId <= 0)
            Log.Warn($"The street has no restaurant {restaurantIndex} for its pass page.");
        return restaurantId;
    }

    public void ShowUI()
    {
        Object.Shown = true;
        // ShowUI runs again after each claim, so the click handler is added only the first time.
        // Otherwise one tap would run it several times.
        if (!isInitUI)
        {
            isInitUI = true;
            buyButtonGo.Click.Add(OnBuyButtonClick);
            picture?.Sprite = PassPictures.Restaurant(restaurantId);
        }
        RefreshSelectedStatus();
        // The levels get the same handler as the buy button, so it either offers the pass or
        // claims, depending on whether the player has it.
        levels.Fill(City, restaurantId, OnBuyButtonClick);
        ShowLastClaimedLevel();
    }

    public void HideUI() => Object.Shown = false;

    public void RefreshSelectedStatus()
    {
        var hasPass = Festival.GetActivityVipState(restaurantId);
        (buyButtonGo.Object.Shown, vipKeyTextGo.Shown) = (!hasPass, hasPass);
    }

    /// <summary>
    /// The difference turns a level number into an index from 0: with a lowest level of 101 and 104
    /// as the highest passed, the list centres on 3.
    /// </summary>
    public void ShowLastClaimedLevel() =>
        levels.Centre(Festival.GetActivityRestaurantPassedMaxLevel(City, restaurantId) - CDManager.Data<LevelInfoTable>().GetActivityRestaurantMinNormalLevel(City, restaurantId), false);

    public SceneObject GetKeyImageTrans() => keyImageTrans;

    public void OnBuyButtonClick()
    {
        if (!Festival.GetActivityVipState(restaurantId))
        {
            PassOffer.Open(restaurantId, EShopEnterSource.ACTIVITY_VIP_SCENEVIP);
            return;
        }
        VoiceManager.PlayTouch(true);
        CheckGetRewards();
    }

    public void CheckGetRewards()
    {
        // The rewards are collected before their levels are marked as received, and what was
        // collected is then paid out. Keep this order when changing the claim.
        var waiting = Festival.GetCanReceivedVipRewards(City, restaurantId);
        if (waiting.Count == 0)
            return;
        Festival.SetActivityRestaurantReceivedVIPRewardLevels(City, restaurantId);
        foreach (var (item, count) in waiting)
            PropManager.AddProp(item, count, true);
        ShowUI();
        // Ids and counts are matched by position. Keys and Values of an unchanged dictionary come
        // in the same order, so waiting must not be altered before this.
        UIManager.OpenPanel("RewardsPanel", new UIParam().SetSingParam("ids", waiting.Keys.ToList()).SetSingParam("counts", waiting.Values.ToList()));
    }
}
