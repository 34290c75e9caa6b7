/*
 * Runs one chest of the shop, from the price on its button to the rewards. Init wires the buttons
 * and starts KeepFresh, which every second lets CheckCanClaimType choose which of three price
 * nodes is shown. A tap on the buy button pays by the node that is visible, and video, key and
 * diamonds all end in ConsumptionPropGetReward, which draws, books, saves and then shows the
 * rewards. The video answers later through callbacks, when the chest may be gone, so these touch
 * the chest itself only through Live().
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>A chest of the shop. It opens for a video when it has rested long enough, else for a key, else for diamonds.</summary>
public class AdsChestItem : Component
{
    const int Weekly = 2;
    const int FreeInText = 201263, FreeText = 201266;
    const int BoxOrder = 170;
    const double OneMoreSeconds = 0.85;

    public enum EClaimType
    {
        ECT_UNKNOW = -1,
        ECT_PROP,
        ECT_ADS,
        ECT_DIAMOND,
    }

    // From the template
    public int PropID = -1;
    public int ChestGroup = -1;
    public int InfoTextID;
    public Button buyBtn = null!;
    public Button infoBtn = null!;
    public Label infoText = null!;
    public Label timerText = null!;
    public SceneObject propTrans = null!;
    public SceneObject adsTrans = null!;
    public SceneObject diamondTrans = null!;

    bool isInit;

    static AdsGiftBoxInfoTable Chests => CDManager.Data<AdsGiftBoxInfoTable>();

    /// <summary>
    /// Any group other than 2 counts as daily, here and for the diamonds' booking below.
    /// </summary>
    AdPlacement adPlacement => ChestGroup == Weekly ? AdPlacement.RewardedVideoWeeklyGift : AdPlacement.RewardedVideoDailyGift;
    EExpendTargetType eExpendTargetType => ChestGroup == Weekly ? EExpendTargetType.WeeklyGift : EExpendTargetType.DailyGift;
    double SecondsLeft => AdsGiftBoxInfoTable.GetLeftTimeByChestGroup(ChestGroup);
    bool canFree => SecondsLeft <= 0;
    bool adsReadly => AdsManager.IsRewardedAdReady(adPlacement);

    public override void OnFirstFrame() => Init();

    public override void OnShow()
    {
        // Before Init there is nothing to resume: Init starts the loop itself, and a start here as
        // well would give two.
        if (isInit)
            Run(KeepFresh());
    }

    public void Init()
    {
        if (isInit)
            return;
        isInit = true;
        infoBtn.Click.Add(OnItemButtonClick);
        buyBtn.Click.Add(OnBuyBtnClick);
        Run(KeepFresh());
        DataAnalysis.RecordAdPlacementImpression(adPlacement, AdType.REWARDED_VIDEO);
    }

    // What it shows

    // The clock runs, videos come and go, and keys arrive from elsewhere.
    IEnumerator<Wait> KeepFresh()
    {
        while (true)
        {
            RefreshChestItem(EClaimType.ECT_UNKNOW);
            yield return Wait.Seconds(1);
        }
    }

    public EClaimType CheckCanClaimType()
    {
        // The video goes first, so a player who also owns a key keeps it. Diamonds are the answer
        // even for a player who has too few; OpenForDiamonds deals with that.
        if (canFree && adsReadly)
            return EClaimType.ECT_ADS;
        return PropManager.HaveProp(PropID) ? EClaimType.ECT_PROP : EClaimType.ECT_DIAMOND;
    }

    /// <summary>
    /// ECT_UNKNOW lets the chest choose for itself; any other value forces that price node. Exactly
    /// one node is shown for a key, a video or diamonds, and OnBuyBtnClick relies on it.
    /// </summary>
    public void RefreshChestItem(EClaimType target)
    {
        if (target == EClaimType.ECT_UNKNOW)
            target = CheckCanClaimType();
        propTrans.Child("CostTxt")!.Get<Label>()!.Text = $"1({PropManager.GetPropCount(PropID)})";
        diamondTrans.Child("CostTxt")!.Get<Label>()!.Text = $"{Chests.GetDiamondsByGroup(ChestGroup)}";
        propTrans.Shown = target == EClaimType.ECT_PROP;
        adsTrans.Shown = target == EClaimType.ECT_ADS;
        diamondTrans.Shown = target == EClaimType.ECT_DIAMOND;
        SetCoolDownUpdate();
    }

    void SetCoolDownUpdate()
    {
        var (texts, left) = (LanguageManager.Instance, SecondsLeft);
        // Hidden only when the chest has rested but no video is ready, since "free" would then
        // promise something that can't be had.
        timerText.Object.Parent!.Shown = left > 0 || adsReadly;
        // Rounded up, so that 0.3 seconds left still reads as 1 and the countdown never shows zero
        // while the chest is resting.
        timerText.Text = left > 0 ? string.Format(texts.GetText(FreeInText), GetFormatTimeFromSecond((int)Math.Ceiling(left))) : texts.GetText(FreeText);
    }

    public Sprite? GetPropSprite() => propTrans.Live()?.Child("CostImg")?.Get<Image>()?.Sprite;

    public void OnItemButtonClick()
    {
        VoiceManager.PlayTouch(true);
        infoText.Text = LanguageManager.Instance.GetText(InfoTextID);
        ShowMesInfo();
    }

    void ShowMesInfo()
    {
        var bubble = infoText.Object.Parent!;
        // Read before hiding, because a second tap on the same chest only closes its text.
        var wasShown = bubble.Shown;
        bubble.Shown = false;
        if (wasShown)
            return;
        LimitItemAni.CloseOpenBubble();
        bubble.Get<LimitItemAni>()!.ShowBtnAni();
    }

    // Opening it

    public void OnBuyBtnClick()
    {
        // Which table rows are asked for depends on the visible price: the free ones for a video,
        // the paid ones for a key or diamonds.
        if (!isInit || !HasRewards(isFree: adsTrans.Shown))
            return;
        VoiceManager.PlayTouch(true);
        // The visible node decides, not a new CheckCanClaimType, so that the player pays what was
        // on the button. The key is checked again further down, as it may have been spent since
        // the last refresh.
        if (adsTrans.Shown)
            AdOffer.Watch(adPlacement, null, OnRewardedAdCompleted, OnRewardedAdSkipped);
        else if (diamondTrans.Shown)
            OpenForDiamonds();
        else if (PropManager.HaveProp(PropID) && PropManager.ConsumptionProps(PropID, 1))
            ConsumptionPropGetReward(isFree: false);
        // Shows the new price at once instead of up to a second later.
        RefreshChestItem(EClaimType.ECT_UNKNOW);
    }

    /// <summary>When the screen of the last rewards has gone. Who has left the shop by then buys nothing more.</summary>
    public void ReOpenChest() => After(OneMoreSeconds, () =>
    {
        if (Object.ShownInTree)
            OnBuyBtnClick();
    });

    // Asked before anything is taken from the player.
    bool HasRewards(bool isFree)
    {
        // Wants exactly two numbers, the least and the most, and at least one reward. Draw reads
        // both lists without checking them and depends on this.
        if (Chests.GetPropNumberByGroup(ChestGroup, isFree) is [_, _] && Chests.GetRewardListByGroup(ChestGroup, isFree) is [_, ..])
            return true;
        Log.Error($"Chest {ChestGroup} holds nothing: its rows give no number or no rewards");
        return false;
    }

    void OpenForDiamonds()
    {
        var price = Chests.GetDiamondsByGroup(ChestGroup);
        // With too few diamonds nothing is taken or given; an existing shop panel is turned to its
        // diamonds instead. A price equal to the balance can still be paid.
        if (PlayerRuntimeData.PlayerDiamons() < price)
        {
            var shop = UIManager.GetExistencePanelByName<ShopPanel>("ShopPanel");
            shop?.ChangeTheToggleToDiamon();
            shop?.SetAutoCloseShop(false);
            return;
        }
        PlayerRuntimeData.PlayerDiamons(-price, true, eExpendTargetType, 0, 0);
        Global.BeginJumpNum(RewardType.Diamond);
        ConsumptionPropGetReward(isFree: false);
    }

    public void OnRewardedAdCompleted()
    {
        // The rest starts from the server's time, before the rewards are given, so the save in
        // ConsumptionPropGetReward comes after both. With 240 minutes, a video finished at 10:00
        // closes the free way until 14:00.
        var rested = Global.GetServerTimeUtc().AddMinutes(Chests.GetCoolDownByGroup(ChestGroup));
        PlayerRuntimeData.SetAdsGiftCoolDown(DateText.Write(rested), ChestGroup);
        ConsumptionPropGetReward(isFree: true);
        this.Live()?.RefreshChestItem(EClaimType.ECT_UNKNOW);
    }

    public void OnRewardedAdSkipped() => this.Live()?.RefreshChestItem(EClaimType.ECT_UNKNOW);

    /// <summary>
    /// The rewards are booked and saved before anything is shown, so they are kept even if the
    /// chest has vanished with its shop; only the display is then left out.
    /// </summary>
    public void ConsumptionPropGetReward(bool isFree)
    {
        if (!HasRewards(isFree))
            return;
        var drawn = Draw(isFree);
        foreach (var reward in drawn)
            PropManager.AddProp(reward.id, reward.number, false);
        PlayerRuntimeData.Save();
        this.Live()?.ShowRewards(drawn);
    }

    List<AdsGiftReward> Draw(bool isFree)
    {
        var range = Chests.GetPropNumberByGroup(ChestGroup, isFree)!;
        var count = Rand.Int(range[0], range[1] + 1);
        // A copy, because drawn rewards are removed from it and the table's own list must stay
        // whole.
        List<AdsGiftReward> pool = [.. Chests.GetRewardListByGroup(ChestGroup, isFree)!];
        List<AdsGiftReward> drawn = [];
        // Each entry is drawn at most once. The result can be shorter than count when the pool
        // runs empty or its remaining weights add up to zero.
        while (drawn.Count < count && RandomARewardFromPool(pool) is { } reward)
        {
            pool.Remove(reward);
            drawn.Add(reward);
        }
        return drawn;
    }

    /// <summary>
    /// Draws by weight, counting down from the total. With weights 50, 30 and 20 and a lot of 35,
    /// the first entry lowers the total to 50, which 35 doesn't reach; the second lowers it to 20,
    /// so the second is drawn. Null means that no weight was left.
    /// </summary>
    public static AdsGiftReward? RandomARewardFromPool(List<AdsGiftReward> pool)
    {
        var total = pool.Sum(reward => reward.Probability);
        if (total <= 0)
            return null;
        var lot = Rand.Int(0, total);
        foreach (var reward in pool)
        {
            total -= reward.Probability;
            if (lot >= total)
                return reward;
        }
        return null;
    }

    void ShowRewards(List<AdsGiftReward> drawn)
    {
        // The two lists run in parallel: each count belongs to the id at the same place.
        var (ids, counts) = (drawn.ConvertAll(reward => reward.id), drawn.ConvertAll(reward => reward.number));
        AnimationHelp.ShowGiftRewardsAnimByTargetPos(ids, counts, Object.Position, BoxOrder, GiftBoxAnimObjName.AdsGiftBox, ChestGroup, null, null, null);
        var panel = UIManager.GetExistencePanelByName<RewardsPanel>("RewardsPanel");
        panel?.SetOneMoreBtn(this);
        panel?.SetGiftEndPos(new Vector3(0, -100, 0));
    }
}
