/*
 * Runs the button that asks the guild for hearts, from its look to the sent request. ButtonRefresh
 * picks the look from the player's stored request count, the stored end of the wait and the
 * helpers of the current request. Ask picks the way to pay, and all ways meet in SendRequest,
 * whose success goes through Asked, where the count and the wait are written. Two routines, one
 * for the countdown and one that looks for a video, call ButtonRefresh again when their wait is
 * over.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game.GuildSystem;

// The button that asks the guild for hearts: once for nothing and, when five have helped, once more for diamonds or a video.
public partial class GuildChatPage
{
    public const int requestBtnDiamondCost = 10;

    const int AskForHearts = 200497;
    /// <summary>
    /// Serves twice: as helpMax of a new request, and as the number of helpers that opens the
    /// second one. The two must agree, or the second request would open at the wrong moment.
    /// </summary>
    const int MostHelpers = 5;
    const int MostRequests = 2;
    const float AdPause = 1;
    const string Busy = "BusynessDialog";
    const string AdReady = "gonghui01", AdWaits = "gonghui02";

    // From the template
    public Button buttonRequestBtn = null!;
    public Label buttonRequestBtnTxt = null!, buttonRequestBtnDiamondCountText = null!;
    public SceneObject buttonRequestBtnImg = null!, buttonRequestBtnDiamond = null!;
    public ClipPlayer buttonRequestBtnSpi = null!;

    /// <summary>
    /// Set when a video is opened and cleared AdPause seconds after it is reported; in between
    /// AskByVideo ignores presses.
    /// </summary>
    public bool buttonRequsetIsShowView;

    /// <summary>
    /// Null means that no such routine is running, so each routine clears its own field when it
    /// ends.
    /// </summary>
    Routine? buttonAdsCor, buttonRequestCor;
    bool isAsking;

    static bool Pays => AdvertisingData.Instance.CheckIsPayingUsers();
    static bool HasAd => AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoGuildHeartRequest);
    static long Now => Global.GetServerUTcTimeStamp();

    void InitAsking() => buttonRequestBtn.Click.Add(Ask);

    public void PlayerRequestNewly() => this.Live()?.ButtonRefresh();

    void ButtonRefresh()
    {
        if (!Object.ShownInTree)
            return;
        // The timestamp is the end of the wait. Once it is reached the count starts again at 0 and
        // the next request is free.
        if (Now >= PlayerRuntimeData.GetGuildRequestTimestamp())
        {
            PlayerRuntimeData.SetGuildRequestTimes(0);
            ShowFree(usable: true);
        }
        else if (PlayerRuntimeData.GetGuildRequestTimes() >= MostRequests)
        {
            ShowPaid(usable: false);
        }
        else if (DataChat.ChatPlayerRequestAttribute?.helpers?.Count == MostHelpers)
        {
            // Reached with one request made, the wait still running and all five helpers there.
            // Without a request or a list of helpers the comparison is false, and the button shows
            // the countdown.
            ShowPaid(usable: true);
        }
        else
        {
            ShowFree(usable: false);
        }
    }

    void ShowFree(bool usable)
    {
        StopLookingForAds();
        buttonRequestBtnImg.Shown = true;
        buttonRequestBtnSpi.Object.Shown = buttonRequestBtnDiamond.Shown = false;
        ShowRequest(usable);
    }

    void ShowPaid(bool usable)
    {
        StopLookingForAds();
        if (usable && !Pays && !HasAd)
        {
            // Being unusable also makes ShowRequest start the countdown, so the button shows the
            // time left while LookForAds checks for a video.
            usable = false;
            buttonAdsCor = Run(LookForAds());
        }
        buttonRequestBtnImg.Shown = false;
        buttonRequestBtnDiamond.Shown = Pays;
        buttonRequestBtnSpi.Object.Shown = !Pays;
        if (!Pays)
        {
            buttonRequestBtnSpi.Play(usable ? AdReady : AdWaits);
        }
        else
        {
            buttonRequestBtnDiamondCountText.Text = $"{requestBtnDiamondCost}";
            // Too few diamonds only change the colour. The button stays usable, because pressing
            // it then opens the shop.
            buttonRequestBtnDiamondCountText.Tint = PlayerRuntimeData.PlayerDiamons() < requestBtnDiamondCost ? Global.NotEnoughMoney() : Color.White;
        }
        ShowRequest(usable);
    }

    void ShowRequest(bool usable)
    {
        // A request under way blocks the button but starts no countdown, as that depends on usable
        // alone.
        buttonRequestBtn.Usable = usable && !isAsking;
        buttonRequestBtnTxt.Text = LanguageManager.Instance.GetText(AskForHearts);
        if (buttonRequestCor is not null)
            Stop(buttonRequestCor);
        buttonRequestCor = usable ? null : Run(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        while (PlayerRuntimeData.GetGuildRequestTimestamp() - Now is >= 1 and var left)
        {
            buttonRequestBtnTxt.Text = $"{LanguageManager.Instance.GetText(AskForHearts)}\n{CommonDefine.Common.GetActivityRemainTimeTxt((int)left)}";
            yield return Wait.RealSeconds(0.5);
        }
        // Cleared before the refresh: ShowRequest stops whatever this field holds, which would be
        // the very routine that is running.
        buttonRequestCor = null;
        ButtonRefresh();
    }

    IEnumerator<Wait> LookForAds()
    {
        while (!HasAd)
            yield return Wait.Seconds(1);
        // Cleared first for the same reason, since the refresh calls StopLookingForAds.
        buttonAdsCor = null;
        ButtonRefresh();
    }

    void StopLookingForAds()
    {
        if (buttonAdsCor is not null)
            Stop(buttonAdsCor);
        buttonAdsCor = null;
    }

    // Asking

    void Ask()
    {
        EmojiClose();
        VoiceManager.PlayTouch(true);
        if (isAsking || CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        if (PlayerRuntimeData.GetGuildRequestTimes() <= 0 || adIsPaid)
            SendRequest(cost: 0);
        else if (!Pays)
            AskByVideo();
        else if (PlayerRuntimeData.PlayerDiamons() < requestBtnDiamondCost)
            OpenShop();
        else
            SendRequest(requestBtnDiamondCost);
    }

    // A video that was watched for a request that failed counts for the next one.
    static bool adIsPaid;

    void AskByVideo()
    {
        if (!HasAd || buttonRequsetIsShowView)
            return;
        AdsManager.SetRewardAdsHandlers(Watched, Watched);
        AdsManager.ShowRewardedAd(AdPlacement.RewardedVideoGuildHeartRequest);
        buttonRequsetIsShowView = true;

        void Watched()
        {
            // Noted before the page is checked, and in a static field, so a video that ends after
            // the page has gone still counts.
            adIsPaid = true;
            if (this.Live() is null)
                return;
            CDoTween.Common.delayCallLinkObj(Object, AdPause, () => buttonRequsetIsShowView = false);
            SendRequest(cost: 0);
        }
    }

    void OpenShop()
    {
        DataAnalysis.RecordShopEntered(EShopEnterSource.GUILD_REQUESTHEART);
        UIManager.OpenPanel("ShopPanel");
        if (UIManager.GetExistencePanelByName<ShopPanel>("ShopPanel") is not { } shop)
            return;
        // Closing the shop draws the button again, so its colour follows the new number of
        // diamonds.
        shop.SetCloseCallBack(PlayerRequestNewly);
        shop.Object.ToFront();
    }

    void SendRequest(int cost)
    {
        SetAsking(true);
        UIManager.OpenPanel(Busy);
        Guild.ServerChatHeartRequest(id =>
        {
            UIManager.ClosePanel(Busy);
            // Must come before SetAsking, whose refresh reads the count and the timestamp that
            // Asked writes.
            Asked(id, cost);
            SetAsking(false);
        }, _ =>
        {
            UIManager.ClosePanel(Busy);
            // Nothing was paid and the count is unchanged, so the same request can be made again.
            SetAsking(false);
            ShowTip(FailedTip);
        });
    }

    // It is paid for when it stands there, not before.
    void Asked(int id, int cost)
    {
        if (cost > 0)
            PlayerRuntimeData.PlayerDiamons(-cost, true, EExpendTargetType.GuildRequestHeart, 0, 0);
        var times = Math.Max(PlayerRuntimeData.GetGuildRequestTimes(), 0);
        // Only a second request uses up the video. Say one was watched, its request failed and the
        // wait then ran out: the next request has times 0, is free anyway and leaves the video for
        // the one after.
        adIsPaid &= times == 0;
        // The first request starts the wait and the second runs within it, so asking twice does
        // not lengthen it.
        if (times == 0)
            PlayerRuntimeData.SetGuildRequestTimestamp(Now + GuildDefine.LimitGetChatHeartTime);
        PlayerRuntimeData.SetGuildRequestTimes(times + 1);

        var request = OwnMessage<GuildChatAttributeUserHelpRequest>(GuildChatAttributeContentType.User_Help_Request_Self, GuildChatAttributeMessageType.USER_HELP_REQUEST);
        (request.MID, request.helpMax, request.helpers) = (id, MostHelpers, []);
        Guild.HandleChatAdditionMessage(request);
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_Guild_RequestHeart, 1);
        if (this.Live() is not null && ChatIsShown)
            GoToNewest();
    }

    void SetAsking(bool asking)
    {
        isAsking = asking;
        this.Live()?.ButtonRefresh();
    }
}
