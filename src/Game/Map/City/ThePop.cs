/*
 * Turns one offer, an AdPopStruct, into a bubble that answers taps on the map. SetInfo has to come
 * before Init, which picks the picture by the offer's type. The first tap starts a short timer,
 * and AnswerTap then decides between the video and the burst. A finished video or a double click
 * goes through UseUp, which stamps a resting slot and takes the offer off the map; a skipped or
 * missing video only makes the bubble pale.
 */
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

/// <summary>A small prize in a bubble on the map. A click plays its video, a double click bursts it. It has one try a visit.</summary>
public class ThePop : Component
{
    public const int Gold = 0, Diamonds = 1, Booster = 2;
    public const int MinDiamonds = 2;

    const AdPlacement Placement = AdPlacement.RewardedVideoCityMapPop;
    const string HintPanel = "YachtItemLockHintPanel";
    const double DoubleClickSeconds = 0.2;

    public AdPopStruct m_PopInfo;

    // From the template
    public Button adBtn = null!;
    public SceneObject purseGo = null!;
    public SceneObject diamondGo = null!;

    /// <summary>
    /// startdelayInovke is set by the first tap and not reset, which is what limits the bubble to
    /// one answer. isShowView is true while a video is running.
    /// </summary>
    bool isShowView, isDoubleClick, startdelayInovke;

    public void SetInfo(AdPopStruct info) => m_PopInfo = info;

    public AdPopStruct GetInfo() => m_PopInfo;

    public void Init()
    {
        if (Object.Parent?.Name == "AdPopPoint")
            Get<Canvas>()!.OwnSorting = false;   // it is drawn with the balloon that carries it
        // Two pictures serve three types: Booster shows the purse just as Gold does.
        purseGo.Shown = m_PopInfo.type != Diamonds;
        diamondGo.Shown = m_PopInfo.type == Diamonds;
        adBtn.Click.Add(OnTap);
        DataAnalysis.RecordAdPlacementImpression(Placement, AdType.REWARDED_VIDEO);
    }

    void OnTap()
    {
        // The first tap finds the timer not yet started and stores false; a further tap stores
        // true. With taps at 0 and 0.15 seconds, AnswerTap finds true at 0.2 and bursts the
        // bubble.
        isDoubleClick = startdelayInovke;
        if (startdelayInovke)
            return;
        startdelayInovke = true;
        VoiceManager.PlayTouch(true);
        After(DoubleClickSeconds, AnswerTap);
    }

    void AnswerTap()
    {
        adBtn.Usable = false;
        if (isDoubleClick)
            OnDoubleClick();
        else
            OnAdPopBtnClick();
    }

    public void OnAdPopBtnClick()
    {
        if (isShowView)
        {
            Log.Info("A video is over");
            return;
        }
        isShowView = AdOffer.Watch(Placement, null, OnRewardedAdCompleted, OnRewardedAdSkipped);
        if (!isShowView)
            GrowPale();
    }

    public void OnRewardedAdSkipped()
    {
        isShowView = false;
        // The map may have gone while the video ran, so the bubble is touched only if it still
        // lives.
        this.Live()?.GrowPale();
    }

    public void OnRewardedAdCompleted()
    {
        isShowView = false;
        UseUp();
        PropManager.AddProp(m_PopInfo.propId, m_PopInfo.num, false);
        // Saved after both the slot's stamp and the prize, and before the animation, so the prize
        // does not depend on the bubble still being there.
        PlayerRuntimeData.Save();
        UIManager.GetExistencePanelByName<ActivityPanelNew>("ActivityPanelNew")?.CheckPanelAdsBtn();
        this.Live()?.After(0.3, GetRewardAni);
    }

    public void GetRewardAni()
    {
        WatchAdsRewardsPanel.Show(m_PopInfo.propId, m_PopInfo.num);
        Get<SoapBubble>()!.Burst();
    }

    public void OnDoubleClick()
    {
        UseUp();
        UIManager.GetPanelByName<YachtItemLockHintPanel>(HintPanel)?.FillInfo(EHintType.ThePop, Object.Parent!);
        UIManager.OpenPanel(HintPanel);
        Get<SoapBubble>()!.Burst();
    }

    // It answers no more clicks on this visit, and looks it.
    void GrowPale() => Get<Fader>()!.FadeTo(0.45f, 0.3);

    void UseUp()
    {
        setDoubCityMapPopAdsTickes();
        // Without a live map there is no bubble list to tidy, so the offer is taken straight out
        // of the shared list.
        if (MainSceneManager.instance.Live() is { } city)
            city.RemoveLiveAdPopsGoList(this);
        else
            AdPopsList.m_AdPopsInfoList.Remove(m_PopInfo);
    }

    // The slot that has rested longest begins its hour anew.
    static void setDoubCityMapPopAdsTickes()
    {
        (double Used, Action<long> Stamp)[] slots =
        [
            (PlayerRuntimeData.GetDoubCityMapFirstPopAdsTickes(), PlayerRuntimeData.SetDoubCityMapFirstPopAdsTickes),
            (PlayerRuntimeData.GetDoubCityMapSecondPopAdsTickes(), PlayerRuntimeData.SetDoubCityMapSecondPopAdsTickes),
            (PlayerRuntimeData.GetDoubCityMapThirdPopAdsTickes(), PlayerRuntimeData.SetDoubCityMapThirdPopAdsTickes),
        ];
        // The smallest stamp is the oldest. With 300, 100 and 200 the second slot is stamped; if
        // all are equal, MinBy takes the first.
        slots.MinBy(slot => slot.Used).Stamp(Global.GetLocalTime().Ticks);
        PlayerRuntimeData.ReSetClearWatchAdsFlag();
    }
}
