/*
 * Pays the main prize of a won level a second time after an advertisement. ShowVideoBtn makes the
 * offer if MayWatch agrees, PlayAdsBtnClick gives AdOffer the two callbacks, and
 * OnRewardedAdCompleted leads to WatchVideoCompletedGetDouble, which books the prize first and
 * shows it afterwards. DoublesGold decides at each step between gold and diamonds.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// The main prize once more for an advertisement: gold in a city's level, diamonds in all others.
public partial class GameWinPanel
{
    const AdPlacement Place = AdPlacement.RewardedVideoDoubleCoins;
    const int AdPauseSeconds = 4 * 3600;
    const int LevelsWithoutAds = 5;
    const int DoubleGoldTxtID = 200377, DoubleDiamondTxtID = 200519;

    // From the template
    public Button Video_Ads = null!;
    public Label VideoCount = null!;

    /// <summary>
    /// Stays 0 until an advertisement has paid diamonds; gold does not touch it.
    /// </summary>
    int adDiamonds;

    static bool DoublesGold => Kind == LevelType.LT_Normal;

    /// <summary>
    /// All three conditions must hold. The last one needs a result of at least 6 from
    /// PlayerPassedMaxLevel.
    /// </summary>
    static bool MayWatch =>
        Global.GetLocalTime().Ticks / TimeSpan.TicksPerSecond - PlayerRuntimeData.GetDoubWinPanelAdsTickes() > AdPauseSeconds
        && AdsManager.IsRewardedAdReady(Place)
        && PlayerRuntimeData.PlayerPassedMaxLevel(1) > LevelsWithoutAds;

    int Earned => Golds + ComboGolds + Tips;

    public void ShowVideoBtn()
    {
        // Gold that IsDoubleGolds marks is not offered again; diamonds are not held back by that
        // flag.
        if ((DoublesGold && IsDoubleGolds) || !MayWatch)
            return;
        var face = Video_Ads.Child("VideoBtn")!;
        face.Child("DoubleImg")!.Get<Image>()!.Sprite = LevelIcons.Load(DoublesGold ? "Common/DoubleVideoGold" : "Common/DoubleVideoDiamond");
        face.Child("txt")!.Get<Label>()!.Text = LanguageManager.Instance.GetText(DoublesGold ? DoubleGoldTxtID : DoubleDiamondTxtID);
        Video_Ads.Object.Shown = true;
        // Starts from nothing, so that the button can grow to full size.
        Video_Ads.Object.LocalScale = Vector3.Zero;
        Video_Ads.ScaleTo(1, 0.25).Ease(Ease.OutBack);
        // Both keep their places from now on, so that nothing slides under a finger.
        Back.Object.Box!.Offset = -Video_Ads.Object.Box!.Offset;
        DataAnalysis.RecordAdPlacementImpression(Place, AdType.REWARDED_VIDEO);
    }

    public void PlayAdsBtnClick() => AdOffer.Watch(Place, Video_Ads, OnRewardedAdCompleted, OnRewardedAdSkipped);

    public void OnRewardedAdCompleted()
    {
        PlayerRuntimeData.SetDoubWinPanelAdsTickes(Global.GetLocalTime().Ticks);
        WatchVideoCompletedGetDouble();
        // The panel may be gone by the time the advertisement ends, so the button is hidden only
        // if it still lives.
        Video_Ads.Live()?.Object.Shown = false;
    }

    public void OnRewardedAdSkipped() => Log.Info("The prize was not doubled");

    /// <summary>It was earned, whether or not the panel is still there to show it.</summary>
    public void WatchVideoCompletedGetDouble()
    {
        if (DoublesGold)
        {
            PlayerRuntimeData.PlayerGolds(Earned, true, 0, EExpendTargetType.Undefined, 0, 0);
        }
        else
        {
            PlayerRuntimeData.PlayerDiamons(Diamonds, true, EExpendTargetType.Undefined, 0, 0);
            adDiamonds = Diamonds;
        }
        // The prize is booked by now; a panel that is gone or hidden merely skips the display.
        if (this.Live() is not { Object.ShownInTree: true })
            return;
        if (DoublesGold)
            ShowDoubledGold();
        else
            ShowDoubledDiamonds();
    }

    void ShowDoubledGold()
    {
        SettleTally();
        // Golds 100, ComboGolds 20 and Tips 5 make 125 earned: the label says +125 and the total
        // counts up to 250.
        FinalGolds = 2 * Earned;
        var line = LineOf(VideoCount);
        line.Shown = true;
        Tweens.Steps(line, null, (1.3f, PopUp), (1, PopDown));
        VideoCount.Text = $"+{Earned}";
        VoiceManager.PlayGoldDiamonFlyMoreSound(true);
        // If no gold reward is on show, the label and the sound are all the player gets to notice.
        if (!IsShown(WinRewardType.EWRT_Gold, out var gold))
            return;
        ShowTimesTwo("Doubled", null);
        gold.JumpText.ChangeTargetWithAnim(FinalGolds, SetGoldsAddComboTip);
    }

    void ShowDoubledDiamonds()
    {
        // Takes back the shift that ShowVideoBtn gave this button to make room for the ad button.
        Back.OffsetXTo(0, 0.3);
        if (!IsShown(WinRewardType.EWRT_Diamond, out var place))
            return;
        // The scale is read before the growing starts, so the second step returns to the true
        // size.
        var (thing, size) = (place.RewardTrans, place.RewardTrans.LocalScale);
        thing.ScaleTo(size * 1.3f, 0.2).OnDone(() =>
        {
            // The number changes at the peak of the swelling, 5 to 10 for example.
            SetDiamondCount(Diamonds * 2);
            thing.ScaleTo(size, 0.2);
        });
    }

    /// <summary>For clips that count the bonus up.</summary>
    public void SetVideoCount(int num)
    {
        VideoCount.Text = $"+{num}";
        // The main counter starts when the clip reaches Golds, or at once if the player is
        // hurrying.
        if (IsHurrying || num == Golds)
            CountGold(2 * Earned, null);
    }
}
