/*
 * Shows a finished ranked event in two steps, with a tap between them. FillInfo stores the result,
 * picks box, medal and texts from it, and starts the cup's entrance, which keeps the button locked
 * until it is over. The tap leads to PlayGetRewardAnim, which pays, reports the claim, runs the
 * callback, and only then shrinks the panel and opens the box. A callback must therefore be set
 * before the tap.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>The end of a ranked event: the cup with the player's rank, then the box of that rank. It pays by itself, before the box opens.</summary>
public class EventGetRewardPanel : Component
{
    const int WinnerText = 200451, RankText = 200448;
    const int Medals = 3;

    // From the template
    public Button T_BgBtn = null!;
    public SceneObject T_PSTrans = null!, T_ToContinue = null!, RSP_TitleTrans = null!;
    public Label RSP_InformTxt = null!, RSP_RankImgTxt = null!, RSP_TitleTxt = null!;
    public Image RSP_TrophyImg = null!, RSP_MedalImg = null!;

    public int BSP_GiftId;
    public ActivityEventType EventType;
    public int SelfRank;
    public List<ResultRewards> resultRewards = [];

    Action? playGetRewardAnimCallBack;

    /// <summary>
    /// The fields come first because the steps below read them. The list is kept, not copied, and
    /// is read again at the tap, so it must not change until then.
    /// </summary>
    public void FillInfo(int rank, ActivityEventType eventType, List<ResultRewards> rewards)
    {
        (SelfRank, EventType, resultRewards) = (rank, eventType, rewards);
        Object.ToFront();
        SetGiftIDFromRank();
        SetRankImgAndTxt();
        PlayShowAnim_RankShowPart();
    }

    public void SetPlayGetRewardAnimCallBack(Action? callback) => playGetRewardAnimCallBack = callback;

    /// <summary>
    /// Ranks outside 1 to 6 get box 1, and so does 0, the rank of a player without a place.
    /// </summary>
    public void SetGiftIDFromRank() => BSP_GiftId = SelfRank switch { 1 => 0, 2 or 3 => 3, >= 4 and <= 6 => 2, _ => 1 };

    public int GetActivityTitleLanguageId() => EventType switch
    {
        ActivityEventType.tournament => 200444,
        ActivityEventType.goldenhat => 200530,
        ActivityEventType.rainbowrush => 201124,
        _ => 0,
    };

    /// <summary>
    /// Without a rank the badge shows "--", and the sentence below repeats it. An event type
    /// without a title has id 0, which hides the title.
    /// </summary>
    void SetRankImgAndTxt()
    {
        var hasMedal = SelfRank is >= 1 and <= Medals;
        RSP_TrophyImg.Sprite = Assets.Load<Sprite>(EventType == ActivityEventType.goldenhat ? "art/contest/hat" : "art/contest/cup");
        RSP_MedalImg.Sprite = Assets.Load<Sprite>(hasMedal ? $"art/meta/medal-{SelfRank}" : "art/ui/level-badge");
        RSP_RankImgTxt.Text = SelfRank > 0 ? $"{SelfRank}" : "--";
        RSP_InformTxt.Text = SelfRank == 1 ? Words.Of(WinnerText) : string.Format(Words.Of(RankText), RSP_RankImgTxt.Text);
        RSP_TitleTrans.Shown = GetActivityTitleLanguageId() != 0;
        if (RSP_TitleTrans.Shown)
            RSP_TitleTxt.Text = Words.Of(GetActivityTitleLanguageId());
    }

    void PlayShowAnim_RankShowPart()
    {
        T_BgBtn.Usable = false;
        T_PSTrans.Shown = true;
        VoiceManager.PlayGameWin(true);
        foreach (var part in new[] { RSP_InformTxt.Object, RSP_TitleTrans, T_ToContinue })
        {
            part.LocalScale = Vector3.Zero;
            part.ScaleTo(1, 0.3);
        }
        RSP_TrophyImg.Object.LocalScale = Vector3.Zero;
        Tweens.Steps(RSP_TrophyImg.Object, () => T_BgBtn.Usable = true, (1.2f, 0.2f), (0.85f, 0.16f), (1.05f, 0.16f), (0.95f, 0.16f), (1, 0.16f));
        // Emptied first, so that filling the panel again does not leave two handlers that would
        // both pay.
        T_BgBtn.Click.Clear();
        T_BgBtn.Click.Add(RankShowPartContinueOnClick);
    }

    public void RankShowPartContinueOnClick()
    {
        // The handler goes before the payment, so a second tap while the panel shrinks pays
        // nothing.
        T_BgBtn.Click.Clear();
        PlayGetRewardAnim();
    }

    /// <summary>Everything is in the player's hands and told to the event before anything is shown.</summary>
    public void PlayGetRewardAnim()
    {
        foreach (var reward in resultRewards)
            PropManager.AddProp(reward.id, reward.num, false);
        // Follows the loop so that the upload comes after the rewards were added.
        AfterGetActReward();
        playGetRewardAnimCallBack?.Invoke();
        Object.ScaleTo(0, 0.3).OnDone(() => Object.Shown = false);
        // Without rewards no box opens, though the event has still been told and the callback has
        // run.
        if (resultRewards.Count > 0)
        {
            AnimationHelp.ShowGiftRewardsAnimNew(resultRewards.ConvertAll(static reward => reward.id), resultRewards.ConvertAll(static reward => reward.num), BSP_GiftId,
                endCallback: null, flyEndCallback: null, showGiftCallback: null);
        }
    }

    /// <summary>
    /// The upload is skipped when there is no live Global; the claim is reported either way.
    /// </summary>
    void AfterGetActReward()
    {
        Global.Instance.Live()?.TryUploadSave();
        EventStateManager.Instance.GrandUserEventRewards(EventType);
    }
}
