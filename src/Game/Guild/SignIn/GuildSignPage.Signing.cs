/*
 * Takes a tap on a sign-in slot through payment, server and animation. SignIn chooses between a
 * video, diamonds and the shop, and Throw sends the sign-in and sets isSignCallBack. SignRefresh
 * takes the answer; the fetch that shows the player as signed in then leads to PlayGetScoreAnim
 * and on to Land. Land clears the flag and redraws the slots and boxes, so a flight that cannot
 * start must still end there.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game.GuildSystem;

// The three ways to sign in, and the flight into the pot
public partial class GuildSignPage
{
    const AdPlacement Place = AdPlacement.RewardedVideoGetCoins;
    const string FlyItem = "Assets/Common/Prefab/Rewards/RewardFlyItem.prefab";
    const string Gifts = "Assets/Guild/Textures/AssetLocal/Sign/+";
    const float SplashSeconds = 3;

    static bool IsAdReady => DmNetwork.CheckNetwork.Check() && AdsManager.IsRewardedAdReady(Place);

    /// <summary>
    /// Tiers count from 1. Only tier 2 can be paid with a video, and it falls back to diamonds when
    /// none is ready. The block is set before the checks, and each way out has to release it.
    /// </summary>
    void SignIn(int tier)
    {
        VoiceManager.PlayTouch(true);
        if (touchBlock)
            return;
        touchBlock = true;
        if (Common.OpenCommNetErrorDialog())
            touchBlock = false;
        else if (tier == 2 && IsAdReady)
            WatchAd();
        else if (PlayerRuntimeData.PlayerDiamons() >= PriceOf(tier))
            Throw(tier, isAd: false);
        else
            OpenShop();
    }

    /// <summary>
    /// Tier 1 costs nothing, so a balance of 0 is enough for it.
    /// </summary>
    static int PriceOf(int tier) => tier switch { 1 => 0, 2 => GuildDefine.GuildSignDiamondSpend2, _ => GuildDefine.GuildSignDiamondSpend };

    void WatchAd()
    {
        // The block holds while the video runs. The first handler leaves its release to the
        // sign-in's answer, the second releases it and fetches again.
        AdsManager.SetRewardAdsHandlers(() => Throw(2, isAd: true), () =>
        {
            touchBlock = false;
            Fetch();
        });
        AdsManager.ShowRewardedAd(Place);
    }

    void OpenShop()
    {
        touchBlock = false;
        DataAnalysis.RecordShopEntered(EShopEnterSource.None, nameof(EShopName.GAME_STORE));
        UIManager.OpenPanel("ShopPanel");
    }

    void Throw(int tier, bool isAd)
    {
        UIManager.OpenPanel(Common.BusyPanel);
        // Set before the request, so that a fetch coming in meanwhile does not show the new score
        // early.
        isSignCallBack = true;
        Guild.CheckInTeam(OwnId, OwnGuild, tier, isAd);
    }

    // The answer of the sign-in itself. All that it brings is paid and saved; the fetch that follows shows it.
    void SignRefresh()
    {
        // Only a failure ends the waiting here; after a success isSignCallBack stays set for the
        // fetch.
        if (Guild.GuildSignCheckInLoadStatus == GuildInfoLoadStatus.Failure)
            StopWaiting();
        touchBlock = false;
    }

    void PlayGetScoreAnim()
    {
        var tier = signData.score;
        Global.BeginJumpNum(RewardType.Diamond);   // what it has cost
        // Without a valid tier or a flying item there is no flight, and Land is called at once to
        // finish the sign-in.
        if (tier < 1 || tier > signs.Count || AssetsManager.LoadInstance(FlyItem, signs[tier - 1].NumImg)?.Get<RewardFlyItem>() is not { } gift)
        {
            Land(tier);
            return;
        }
        Send("LoadMask", true);   // nobody leaves before the reward is seen
        signs[tier - 1].NumImg.Shown = true;
        gift.Object.LocalPosition = Vector3.Zero;
        gift.SetIconPath($"{Gifts}{tier}.png");
        gift.InitItemSortingOrder(500, 500);
        gift.SetFlyEndCallBack(() => Land(tier));
        gift.FillInfo(RewardType.None, levelTra, 1.5f, 0.2f, stayPos: true, isUsePropTail: true);
    }

    void Land(int tier)
    {
        Send("LoadMask", false);
        // The page may have been closed or opened anew during the flight, which clears the flag;
        // then only the mask is lifted.
        if (!isSignCallBack)
            return;
        // Must come before ShowSigns and ShowBoxes, which both read it.
        isSignCallBack = false;
        VoiceManager.PlayNoodleInPot(true);
        levelEff.Shown = true;
        Tweens.Call(SplashSeconds, () => levelEff.Shown = false).Owner(this);
        Tweens.Steps(levelTra, null, (1.25f, 0.12f), (0.94f, 0.12f), (1, 0.1f));
        // Counts up from the score before this sign-in: with 30 in the pot and tier 3, from 27 to
        // 30.
        CDoTween.Common.DynamicChangeValue(levelTxt, Math.Max(0, signData.teamScore - tier), signData.teamScore, 0.7f);
        Tweens.To(slider, static bar => bar.Value, static (bar, value) => bar.Value = value, signData.teamScore / (float)maxScore, 0.7);
        ShowSigns();
        ShowBoxes();
        // The reward panel appears only while the main panel is open on the sign-in page.
        if (UIManager.GetExistencePanelByName<GuildMainPanel>(Common.GuildMainPanel) is { IsOpened: true } panel && panel.GetSignPageState())
            AnimationHelp.ShowRewardsPanelAnim([.. GuildSignReward.Of(tier).Select(static item => item.Id)], [.. GuildSignReward.Of(tier).Select(static item => item.Count)], null, null);
    }
}
