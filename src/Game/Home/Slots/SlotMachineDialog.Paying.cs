/*
 * Works out the price of the next pull, shows it on the button and collects it. NextPullType
 * derives the price from the balances, ChangeBtnState stores it in PullType and draws it, and
 * PullBefore acts on a tap only while the two still agree. onPull then has Pay charge by PullType.
 * Two ways go round this: a finished video refills the free pulls, and the prompt takes its
 * diamonds itself and sets mHasBuy, so that Pay charges nothing more.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// What a pull costs: a free one, yacht gold, a video that brings three free ones, or diamonds, in that order.
public sealed partial class SlotMachineDialog
{
    public const int contReduceYachtMoney = 100, contExchangeDiamonds = 10;
    public const int PaysNothing = 0, PaysYachtGold = 1, PaysVideo = 2, PaysDiamonds = 3, CannotPay = 4;

    const int MostFreePulls = 3;
    const int FreeWord = 200207;
    const string Coins = "Assets/Common/Textures/PropIcons/Icons/SlotMachineIcon/";
    const AdPlacement Video = AdPlacement.RewardedVideoSlotMachine;

    public Button TapBtn = null!;
    public SceneObject tapNormalContent = null!, tapAdsContent = null!, tapBtnLightGo = null!;
    public Image Icon = null!;
    public Label Count = null!, AdsCount = null!;
    public int PullType;
    public bool mHasBuy;            // the prompt has taken the diamonds already
    /// <summary>
    /// Good for one refresh: ChangeBtnState lights the button by it and clears it.
    /// </summary>
    public bool mIsWatchAdsSuss;
    public SlotPullCostType pullCostType;
    public int PullSlotCostAmount;

    /// <summary>
    /// Held between 0 and 3 both ways, and 0 without save data. Each write also saves the game and
    /// notifies the red points, so set it once, not step by step.
    /// </summary>
    public static int FreeTimes
    {
        get => Math.Clamp(PlayerRuntimeData.SaveDataRef?.SlotMachineFreeTimes ?? 0, 0, MostFreePulls);
        set
        {
            PlayerRuntimeData.SaveDataRef?.SlotMachineFreeTimes = Math.Clamp(value, 0, MostFreePulls);
            PlayerRuntimeData.Save();
            RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_SlotMachineFreeTimes);
        }
    }

    /// <summary>Until a video may be watched again.</summary>
    public static int AdvSeconds => PlayerRuntimeData.WatchSlotMachineAdv(checkOnly: true);

    /// <summary>
    /// The first price that can be met wins. With no free pull, 40 yacht gold and no pause running,
    /// the answer is the video, however many diamonds the player has.
    /// </summary>
    static int NextPullType =>
        FreeTimes >= 1 ? PaysNothing
        : PlayerRuntimeData.YachtGolds() >= contReduceYachtMoney ? PaysYachtGold
        : AdvSeconds < 1 ? PaysVideo
        : PlayerRuntimeData.PlayerDiamons() >= contExchangeDiamonds ? PaysDiamonds
        : CannotPay;

    /// <summary>Free, or for a video. While there is yacht gold, the machine takes that first.</summary>
    public static bool NextPullIsFree => NextPullType == PaysNothing || (NextPullType == PaysVideo && AdsManager.IsRewardedAdReady(Video));

    static string FreeText(int left, int of) => $"{Words.Of(FreeWord)} ({left}/{of})";

    [DebugCommand("Slot machine: three free pulls")]
    public static void RefillFreeTimes()
    {
        // Set before FreeTimes, whose setter does the saving and so stores both.
        PlayerRuntimeData.SaveDataRef?.SlotMachineFreeMaxTimes = MostFreePulls;
        FreeTimes = MostFreePulls;
    }

    public void ChangeBtnState()
    {
        PullType = NextPullType;
        (tapNormalContent.Shown, tapAdsContent.Shown) = (PullType != PaysVideo, PullType == PaysVideo);
        (tapBtnLightGo.Shown, mIsWatchAdsSuss) = (mIsWatchAdsSuss, false);
        Icon.Object.Shown = PullType != PaysNothing;
        Icon.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(Coins + (PullType == PaysYachtGold ? "Lyinbi.png" : "Lzuanshi.png"));
        // The limit is raised to at least 1, so one free pull with a stored limit of 0 reads
        // (1/1).
        Count.Text = PullType switch
        {
            PaysNothing => FreeText(FreeTimes, Math.Max(1, PlayerRuntimeData.SaveDataRef!.SlotMachineFreeMaxTimes)),
            PaysYachtGold => $"{contReduceYachtMoney}",
            CannotPay => $"<color=#ff0000>{contExchangeDiamonds}</color>",
            _ => $"{contExchangeDiamonds}",
        };
        UpdateFreeTimeCount();
        if (PullType == PaysVideo)
            DataAnalysis.RecordAdPlacementImpression(Video, AdType.REWARDED_VIDEO);
    }

    public void UpdateFreeTimeCount()
    {
        mFreeTimeCountTxt.Text = FreeTimes.ToString();
        mFreeTimeCountTxt.Object.Parent!.Shown = FreeTimes > 0;
    }

    /// <summary>The lever and the button.</summary>
    public void PullBefore()
    {
        if (!IsOneFinger || mWorking || !IsOpened)
            return;
        // A new day or a purchase may have changed the price: nobody pays one that he has not seen.
        if (PullType != NextPullType)
            ChangeBtnState();
        else if (PullType == PaysVideo)
            onWatchAdv();
        else if (PullType == CannotPay)
            GoShopping();
        else
            onPull();
    }

    /// <summary>
    /// Charges the price in PullType, so it has to run before ChangeBtnState replaces that with the
    /// price of the next pull.
    /// </summary>
    void Pay()
    {
        // Looked at first, because the prompt has paid whatever PullType says. The flag covers one
        // pull, and free pulls or yacht gold stay untouched.
        if (mHasBuy)
        {
            mHasBuy = false;
        }
        else if (PullType == PaysDiamonds)
        {
            PayDiamonds();
            (pullCostType, PullSlotCostAmount) = (SlotPullCostType.DIAMONDS, contExchangeDiamonds);
        }
        else if (PullType == PaysYachtGold)
        {
            PlayerRuntimeData.YachtGolds(-contReduceYachtMoney, EExpendTargetType.SlotMachine, true);
            Global.BeginJumpNum(RewardType.YGold);
            ShowYachtGold();
            (pullCostType, PullSlotCostAmount) = (SlotPullCostType.CREDITS, contReduceYachtMoney);
        }
        else
        {
            FreeTimes--;
            // OnRewardedAdsCompleted leaves REWARD_VIDEO here and SendDDnaEvent clears it after a
            // pull. Of the three pulls from a video, the first is therefore recorded as
            // REWARD_VIDEO and the next two as FREE.
            if (pullCostType != SlotPullCostType.REWARD_VIDEO)
                pullCostType = SlotPullCostType.FREE;
        }
    }

    static void PayDiamonds()
    {
        PlayerRuntimeData.PlayerDiamons(-contExchangeDiamonds, true, EExpendTargetType.YachtCoin, 0, 0);
        Global.BeginJumpNum(RewardType.Diamond);
    }

    // The video

    public void onWatchAdv()
    {
        if (AdvSeconds < 1 && !OpenCommNetErrorDialog())
        {
            PlayerRuntimeData.WatchSlotMachineAdv(checkOnly: false);   // the pause begins, whatever comes of the video
            AdOffer.Watch(Video, null, OnRewardedAdsCompleted, OnRewardedAdSkipped);
        }
        mPromptPanel.Shown = false;
    }

    /// <summary>
    /// The pulls are granted before Live() is asked, so they count even if the dialog is gone when
    /// the video ends. The flag must be set before ChangeBtnState, which uses it up.
    /// </summary>
    public void OnRewardedAdsCompleted()
    {
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_SlotMachineWatchAds, 1);
        RefillFreeTimes();
        (mIsWatchAdsSuss, pullCostType) = (true, SlotPullCostType.REWARD_VIDEO);
        this.Live()?.ChangeBtnState();
    }

    /// <summary>
    /// Nothing is granted, but onWatchAdv has already begun the pause, so the price may have moved
    /// on from the video.
    /// </summary>
    public void OnRewardedAdSkipped() => this.Live()?.ChangeBtnState();

    // The shop

    void GoShopping()
    {
        if (OpenCommNetErrorDialog())
            return;
        var shop = OpenShop();
        shop?.SetAutoCloseShop(true);
        // This dialog closes below, so the callback opens the machine by name and, being static,
        // holds on to no instance.
        shop?.SetCloseCallBack(static () => UIManager.OpenPanel(Panel));
        Close();
    }

    static ShopPanel? OpenShop()
    {
        DataAnalysis.RecordShopEntered(EShopEnterSource.MENU_SLOT_MACHINE, "GAME_STORE");
        return UIManager.OpenPanel("ShopPanel") as ShopPanel;
    }

    /// <summary>The prompt's button: a pull for diamonds.</summary>
    public void onOpenPurchasePanel()
    {
        if (mHasBuy || mWorking || OpenCommNetErrorDialog())
            return;
        mPromptPanel.Shown = false;
        // Here the machine stays open behind the shop, so closing the shop need only refresh the
        // price, unlike in GoShopping.
        if (PlayerRuntimeData.PlayerDiamons() < contExchangeDiamonds)
        {
            OpenShop()?.SetCloseCallBack(ChangeBtnState);
            return;
        }
        PayDiamonds();
        // Tells onPull that the pull is paid for: IsFree stays false, so the paid odds apply even
        // while free pulls are left, and Pay takes nothing.
        mHasBuy = true;
        onPull();
    }
}
