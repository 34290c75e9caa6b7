/*
 * Runs the choice among covered dishes that follows a building's opening. Open lays the table from
 * mParam and grants the free treat at once. Each tap then leads, by receivedNum and isAds, to the
 * free dish, a payment or a video, and those that succeed end in PlayerGetReward. That method
 * hands out the next entry of rewardInfosList, so receivedNum is both the number of lifted lids
 * and the index of the next reward. After the closing animation, the caller gets its message.
 */
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

/// <summary>
/// Four covered dishes after a building's opening. The first is free; each further one costs one video more than the last,
/// or without videos one diamond more. The building waits until this has closed.
/// </summary>
public class UnlockBuildingAdsDialog : WinBase
{
    const AdPlacement Placement = AdPlacement.RewardedVideoUnlockNewBuilding;
    const int SpendDiamond_StepOne = 1, SpendDiamond_StepTwo = 2, SpendDiamond_StepThree = 3;
    const int FreeText = 200218, TastedText = 200690, LoadingText = 200692;

    // From the template
    public List<SceneObject> rewardItemsList = [];
    public Sprite? doBtn_Diamond;
    public Sprite? doBtn_WatchAds;
    public Sprite? doBtn_Loading;

    public int cityID;
    public bool isRest;
    public bool isAds;
    public int receivedNum;
    public int watchAdsNum;
    public List<AdvertisingData.RewardInfo> rewardInfosList = [];   // in the order of handing out, whichever dish is chosen
    public SceneObject? callbackObj;
    public string? callbackStr;

    readonly Dictionary<int, RewardDishItem> rewardDishItemsDic = [];
    Button? exitBtn;
    bool isLeaving;

    /// <summary>
    /// The second dish costs 1, the third 2 and the fourth 3. A receivedNum of 0 does not come to a
    /// price, as the free dish is handled before.
    /// </summary>
    int Price => receivedNum switch { 1 => SpendDiamond_StepOne, 2 => SpendDiamond_StepTwo, _ => SpendDiamond_StepThree };

    public bool CheckIsShowAds() => CheckIsAdsLoadComplete() && CheckNetwork.Check();

    public bool CheckIsAdsLoadComplete() => AdsManager.IsRewardedAdReady(Placement);

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        foreach (var (index, slot) in rewardItemsList.Index())
        {
            rewardDishItemsDic[index] = new RewardDishItem(slot);
            // The loop variable is new in each pass, so each handler keeps the index of its own
            // dish.
            rewardDishItemsDic[index].DoBtn.Click.Add(() => OnDoBtnClick(index));
        }
        CloseBtn = exitBtn = Child("BG/ExitBtn")?.Get<Button>();
        exitBtn?.Click.Add(OnCloseBtnClick);
    }

    public override void Open()
    {
        base.Open();
        LayTable(mParam ?? new UIParam());
        // Each dish needs a reward, or a later lid would index past the list. The dialog gives up
        // through base.Close, which skips the closing animation; its callback is therefore called
        // by hand, so that the building does not wait forever.
        if (rewardInfosList.Count < rewardDishItemsDic.Count)
        {
            Log.Error($"{rewardInfosList.Count} rewards for {rewardDishItemsDic.Count} dishes");
            base.Close();
            Object.Shown = false;
            ReviveAnimFinishCallback();
            return;
        }
        // The player's from now on, even if the game is closed before a lid is lifted.
        var treat = rewardInfosList[0];
        // Granted here but not yet shown: PlayerGetReward, or OnDestroy if no lid was lifted,
        // calls UnseenMoney.Show for it.
        UnseenMoney.Grant(treat.itemID, treat.itemCount, useHearts: true);
        RefreshPanel(-1, true);
        PlayOpenAnimation();
    }

    // Anew for every building.
    void LayTable(UIParam told)
    {
        cityID = told.GetParamWithType<int>("cityID");
        // A type other than BT_Building counts as a restaurant, None included.
        isRest = told.GetParamWithType<int>("buildingType") != (int)CityBuilding.BuildingType.BT_Building;
        (callbackObj, callbackStr) = (told.GetParam("callback_obj") as SceneObject, told.GetParam("callback") as string);
        // Chosen once for each opening; losing the network later does not turn videos into
        // diamonds.
        isAds = CheckIsShowAds();
        var kind = isRest ? AdvertisingData.EAdsRewardType.EART_UnLockNewRest : AdvertisingData.EAdsRewardType.EART_UnLockNewBuilding;
        // The caller's free treat takes index 0 and the table's rewards follow, so with four
        // dishes the table must give at least three.
        rewardInfosList = [new(told.GetParamWithType<int>("id"), told.GetParamWithType<int>("count")), .. AdvertisingData.Instance.GetADSReward(0, kind, 0)];
        (receivedNum, watchAdsNum, isLeaving) = (0, 0, false);
        foreach (var dish in rewardDishItemsDic.Values)
            dish.Cover();
    }

    public void RefreshPanel(int preUnlockIndex, bool isAdsComplete)
    {
        // receivedNum has already been raised, so the reward just given is one below it. An index
        // of -1 finds no dish and only refreshes the prices.
        rewardDishItemsDic.GetValueOrDefault(preUnlockIndex)?.Uncover(rewardInfosList[receivedNum - 1]);
        var words = LanguageManager.Instance;
        foreach (var dish in rewardDishItemsDic.Values)
        {
            // The first match wins, so the order matters: lifted, free, diamonds, video, loading.
            // With two dishes lifted and one video seen, the price reads 1/2.
            var (icon, cost) = dish.IsReceived ? (null, words.GetText(TastedText))
                : receivedNum == 0 ? (null, words.GetText(FreeText))
                : !isAds ? (doBtn_Diamond, $"{Price}")
                : isAdsComplete ? (doBtn_WatchAds, $"{watchAdsNum}/{receivedNum}")
                : (doBtn_Loading, words.GetText(LoadingText));
            dish.ShowCost(icon, cost);
            // While a video loads, the paid dishes are grey, but the free one is not held up by
            // it.
            dish.SetDoBtnGray(dish.IsReceived || isAds && receivedNum > 0 && !isAdsComplete);
        }
    }

    public void OnDoBtnClick(int idx)
    {
        if (isLeaving)
            return;
        if (receivedNum == 0)
            PlayerGetReward(idx, false);
        else if (!isAds)
            Buy(idx);
        else if (!AdOffer.Watch(Placement, null, () => this.Live()?.OnRewardedAdCompleted(idx), () => OnRewardedAdSkipped(idx)))
            WaitForVideo();
    }

    void Buy(int idx)
    {
        // Price depends on receivedNum, so the payment must come before PlayerGetReward raises it.
        if (PlayerRuntimeData.PlayerDiamons() >= Price)
        {
            PlayerRuntimeData.PlayerDiamons(-Price, true, EExpendTargetType.Undefined, 0, 0);
            Global.BeginJumpNum(RewardType.Diamond);
            PlayerGetReward(idx, false);
        }
        else if (!CheckNetwork.CheckNetError(true))
        {
            DataAnalysis.RecordShopEntered(EShopEnterSource.None, "GAME_STORE");
            UIManager.OpenPanel("ShopPanel");
        }
    }

    public void OnRewardedAdCompleted(int idx)
    {
        // For the third dish receivedNum is 2: the first video makes 1 and gives nothing, the
        // second makes 2, resets the count and lifts the lid.
        if (++watchAdsNum >= receivedNum)
        {
            watchAdsNum = 0;
            PlayerGetReward(idx, false);
        }
        WaitForVideo();
    }

    public void OnRewardedAdSkipped(int idx) { }

    void WaitForVideo()
    {
        // Ends an earlier wait first, so that only one loop polls for videos.
        Stop(nameof(LoadAds));
        Run(LoadAds(), nameof(LoadAds));
    }

    public IEnumerator<Wait> LoadAds()
    {
        // Asks again each second and keeps the buttons grey until a video is ready; the refresh
        // after the loop frees them.
        while (!CheckIsAdsLoadComplete())
        {
            RefreshPanel(-1, false);
            yield return Wait.Seconds(1);
        }
        RefreshPanel(-1, true);
    }

    public void PlayerGetReward(int idx, bool isAd)
    {
        // An unknown index or a dish already lifted changes nothing, so no reward is used up by a
        // repeated tap.
        if (rewardDishItemsDic.GetValueOrDefault(idx) is not { IsReceived: false } dish)
            return;
        dish.IsReceived = true;
        // Stays inside the list, because Open checked that there are at least as many rewards as
        // dishes and a dish is lifted only once.
        var reward = rewardInfosList[receivedNum++];
        if (receivedNum == 1)
        {
            // The first reward was granted in Open, so it is only shown here; adding it again
            // would give it twice.
            UnseenMoney.Show(reward.itemID, reward.itemCount);
        }
        else
        {
            PropManager.AddProp(reward.itemID, reward.itemCount, true);
            PlayerRuntimeData.Save();
        }
        RefreshPanel(idx, true);
        AnimationHelp.ShowSingleItemFlyAnim(reward.itemID, reward.itemCount, dish.rewardImg.Object, null);
    }

    /// <summary>Nobody leaves without the free dish.</summary>
    public void OnCloseBtnClick()
    {
        if (isLeaving)
            return;
        // Set before the half second of waiting, during which further taps on dishes or on the
        // exit are ignored.
        isLeaving = true;
        if (receivedNum > 0)
        {
            Close();
            return;
        }
        // Lifts the first dish for the player and leaves a moment to see it.
        PlayerGetReward(0, false);
        After(0.5, Close);
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        // Covers a dialog destroyed while open with no lid lifted: the treat is already the
        // player's and is now shown.
        if (IsOpened && receivedNum == 0)
            UnseenMoney.Show(rewardInfosList[0].itemID, rewardInfosList[0].itemCount);
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        // Both fields are copied and cleared before the message goes out, so a second call sends
        // nothing.
        var (target, message) = (callbackObj.Live(), callbackStr);
        (callbackObj, callbackStr) = (null, null);
        if (!string.IsNullOrEmpty(message))
            target?.Send(message);
    }
}
