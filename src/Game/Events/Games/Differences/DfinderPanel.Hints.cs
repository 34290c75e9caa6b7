/*
 * Chooses how a hint is paid for when the prompt button is clicked: a free one, else a rewarded
 * video, else diamonds, and failing those the shop opens. The video and the shop stop the clock
 * first and come back through GoOn, which restarts it and redraws the button. GiveHint sends the
 * index of one unfound difference to the picture items, and _isInTips then refuses further
 * requests until OnHintFound or Close clears it.
 */
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// Hints: some are free, then each costs a video or diamonds.
public sealed partial class DfinderPanel
{
    const int HintPrice = 5;

    // From the template
    public Button PromptBtn = null!;
    public Label PromptText = null!, DiamondText = null!;
    public SceneObject PromptAds = null!, PromptDiamond = null!;

    int _tipsCount;
    bool _isInTips;

    static bool HasAd => AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoFindDiff);

    void AskForHint()
    {
        if (_isInTips || isOver)
            return;
        if (_tipsCount > 0)
        {
            _tipsCount--;
            GiveHint();
            ShowHints();
        }
        else if (HasAd)
        {
            PauseClock();
            // When Watch returns false, GoOn is called here, or the clock would stay stopped.
            if (!AdOffer.Watch(AdPlacement.RewardedVideoFindDiff, null, HintWatched, GoOn))
                GoOn();
        }
        else if (PlayerRuntimeData.PlayerDiamons() >= HintPrice)
        {
            PayForHint();
        }
        else
        {
            OpenShop();
        }
    }

    void HintWatched()
    {
        // The panel may have closed while the video ran; then no hint is given.
        if (this.Live() is not { IsOpened: true })
            return;
        GiveHint();
        GoOn();
    }

    void GoOn()
    {
        if (this.Live() is not { IsOpened: true })
            return;
        ResumeClock();
        ShowHints();
    }

    void PayForHint()
    {
        // Read before paying, because the label counts down from it: 12 diamonds run from 12 to 7.
        var before = PlayerRuntimeData.PlayerDiamons();
        PlayerRuntimeData.PlayerDiamons(-HintPrice, true, EExpendTargetType.Undefined, 0, 0);
        Global.BeginJumpNum(RewardType.Diamond);
        DiamondText.Get<JumpNumberText>()?.ChangeTargetWithAnim(before, before - HintPrice, ShowDiamonds);
        GiveHint();
        ShowHints();
    }

    void OpenShop()
    {
        PauseClock();
        UIManager.OpenPanel("ShopPanel");
        if (UIManager.GetExistencePanelByName<ShopPanel>("ShopPanel") is not { } shop)
        {
            // Without a shop there is no close callback to restart the clock.
            ResumeClock();
            return;
        }
        shop.Object.ToFront();
        shop.SetCloseCallBack(() =>
        {
            ShowDiamonds(PlayerRuntimeData.PlayerDiamons());
            GoOn();
        });
    }

    void ShowDiamonds(int amount) => DiamondText.Text = CommonDefine.Common.TransCurrentToMillionString(amount);

    void ShowHints()
    {
        PromptText.Text = $"x{_tipsCount}";
        PromptText.Object.Shown = _tipsCount > 0;
        PromptAds.Shown = _tipsCount == 0 && HasAd;
        PromptDiamond.Shown = _tipsCount == 0 && !PromptAds.Shown;
    }

    void GiveHint()
    {
        VoiceManager.PlayFindDiffTips(true);
        // With five differences and 0 and 3 found, the draw is among 1, 2 and 4.
        var left = Enumerable.Range(0, _finderItemInfo.DiffAmount).Except(Finder.AeraList).ToList();
        if (left.Count == 0)
            return;
        StopNudge();
        _isInTips = true;
        MessageManager.Instance.DispatchMessage(Messages, "DFinderItemShowTips", left[Rand.Int(0, left.Count)]);
    }

    void OnHintFound() => _isInTips = false;
}
