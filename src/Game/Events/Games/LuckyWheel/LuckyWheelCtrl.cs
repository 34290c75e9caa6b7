/*
 * Runs the jackpot wheel's panel, from its way in to the jump back to the city. InitLuckyWheel
 * loads the stage's prizes, fills the panel and starts the opening animation, which ends in
 * ISWaitRoll. From there PlayBtnOnClick chooses its action by luckyWheelState, and
 * ChangeLuckyWheelState keeps state, button, lamps and music in step. The turn grants the prize
 * and may move the player's stage on, so preLuckyWheelState keeps the one that was played.
 * CloseLuckyWheelAndReturnCity accepts only the first call and then plays the way out.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmJackpotLuckyWheel;

namespace Tobrellan.Game;

/// <summary>
/// The jackpot wheel after a won level: it turns once, the next stage's wheel takes its place, and the way leads back to the city.
/// The button lets it turn, stops it, takes the prize and leaves.
/// </summary>
public partial class LuckyWheelCtrl : WinBase
{
    /// <summary>
    /// Passed in this order, once for each panel. The states with Begin are animations, during
    /// which the button is locked.
    /// </summary>
    public enum LuckyWheelState
    {
        ISWaitRoll,
        IsBeginRoll,
        IsRolling,
        IsBeginRollDown,
        IsWaitGetReward,
        IsAllDone,
    }

    /// <summary>
    /// The values index VezDbName, so both must keep the same order.
    /// </summary>
    public enum VezDbType
    {
        WeiXiao,
        PreGetReward,
        GetReward,
    }

    const int Diamonds = (int)EProp.EP_PropDiamonds;
    const int PlayBtnStopTxtKey = 200524, PlayBtnClaimTxtKey = 200526, GoOnText = 200231;
    const int JackpotText = 210701, NextJackpotText = 210702;
    const int LastStage = 3;

    static readonly string[] VezDbName = ["weixiao", "shengli_dejiang", "shengli_xunhuan"];
    /// <summary>
    /// Indexed by Stage - 1, so each stage needs its picture here.
    /// </summary>
    static readonly string[] WheelBaseImgS = ["art/wheel/berry-8", "art/wheel/mint-8", "art/wheel/citrus-8"];   // by stage

    // From the template
    public SceneObject Body = null!, WheelBg = null!, Heroine = null!, VezTalk = null!, Button = null!, JackPotPs = null!, GetRewardBackPS = null!, ReplaceWheelPS = null!;
    public PrizeWheel Wheel = null!;
    public VezAnimCtrl VezDb = null!;
    public Fader Whole = null!;
    public Button PlayBtn = null!, Back = null!;
    public Label PlayBtnTxt = null!, VezTalkTxt = null!;
    public JackpotTag HangTag = null!;
    public Countdown Time = null!;

    /// <summary>
    /// Set through ChangeLuckyWheelState; writing it directly would leave the button's usability
    /// behind.
    /// </summary>
    public LuckyWheelState luckyWheelState;
    public int preLuckyWheelState;   // the stage that is played, from 1
    public List<RewardsInfo> RewardsDataInfoList = [];
    /// <summary>
    /// The drawn prize's place in the list and also its slot on the wheel, so both must have the
    /// same order.
    /// </summary>
    public int EndRewardIdx;

    bool isInited;

    public void InitLuckyWheel()
    {
        // A second run would add PlayBtnOnClick again, and one press would then act twice.
        if (isInited)
            return;
        isInited = true;
        Object.Name = "LuckyWheelPanel";
        preLuckyWheelState = JackpotLuckyWheelManager.Stage;
        RewardsDataInfoList = GetCurrentRewardsList();
        ShowWheel();
        HangTag.Fill();
        Time.Ask(static () => JackpotLuckyWheelManager.SecondsLeft(), Common.GetActivityRemainTimeTxt);
        PlayBtn.Click.Add(PlayBtnOnClick);
        SetVezTalkInfo(JackpotText);
        VezDbCtrl(VezDbType.WeiXiao);
        PlayLuckyWheelOpenAnim();
    }

    /// <summary>
    /// Empty when no event is known or it lacks the stage, so callers need no null check.
    /// </summary>
    public static List<RewardsInfo> GetCurrentRewardsList() => JackpotLuckyWheelManager.GetRewardItemList(JackpotLuckyWheelManager.Stage) ?? [];

    public void VezDbCtrl(VezDbType type) => VezDb.PlayVezAnim(VezDbName[(int)type], loop: true);

    /// <summary>
    /// Puts everything out of sight, then brings it in by turns: the whole fades in, the wheel
    /// rises from two screen heights below, and the heroine comes from the left. The button is
    /// released when the wheel has arrived.
    /// </summary>
    public void PlayLuckyWheelOpenAnim()
    {
        // Read before she is moved away, as the tween needs the place to return to.
        var rest = Heroine.LocalPosition;
        Whole.Alpha = 0;
        WheelBg.LocalPosition = new(0, -2 * Screen.Height, 0);
        Heroine.LocalPosition = rest - new Vector3(Screen.Width, 0, 0);
        VezTalk.LocalScale = Vector3.Zero;
        Whole.FadeTo(1, 0.45).OnDone(() => WheelBg.MoveLocalTo(Vector3.Zero, 0.3).Ease(Ease.OutBack).OnDone(() =>
        {
            Heroine.MoveLocalTo(rest, 0.4).Ease(Ease.OutQuad);
            VezTalk.ScaleTo(1, 0.3).Ease(Ease.OutBack).Delay(0.4);
            HangTag.ComeDown();
            ChangeLuckyWheelState(LuckyWheelState.ISWaitRoll);
        }));
        // Runs at once, while the tweens above have only been started; the first turn still waits
        // for ISWaitRoll.
        OpenAnimFinishCallback();
    }

    public override void OpenAnimFinishCallback()
    {
        if (UIManager.OpenPanel("PlayerInfoPanel")?.Get<PlayerInfoPanel>() is { } counters)
            counters.ChangeAddTimeBtnStatus(true);
        HiddenTopUI._instance.Live()?.PanelNameToHidde2(Object.Name);
        base.OpenAnimFinishCallback();
    }

    /// <summary>The prize is waiting: there is no way past it.</summary>
    public override void OnBackKey()
    {
        // The back key stands in for the button, so it does nothing while the wheel is moving.
        if (PlayBtn.Usable)
            PlayBtn.Press();
    }

    public void PlayBtnOnClick()
    {
        // Ends the endless pulse that GetRewardAnim starts, before the short bounce.
        Tweens.Kill(Button);
        Tweens.Steps(Button, done: null, (0.9f, 0.1f), (1.1f, 0.1f), (1, 0.1f));
        VoiceManager.PlayTouch(true);
        switch (luckyWheelState)
        {
            case LuckyWheelState.ISWaitRoll:
                BeginToRoll();
                DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_PlayedLuckyWheel, 1);
                break;
            case LuckyWheelState.IsRolling:
                StopRolling();
                break;
            case LuckyWheelState.IsWaitGetReward:
                // The state stays IsWaitGetReward for another 1.2 seconds, so a second press would
                // hand the prize over again.
                PlayBtn.Usable = false;
                GetRollDoneReward();
                break;
            case LuckyWheelState.IsAllDone:
                CloseLuckyWheelAndReturnCity();
                break;
        }
    }

    public void ChangeLuckyWheelState(LuckyWheelState state)
    {
        luckyWheelState = state;
        // IsAllDone is left out, because OfferWayBack frees the button once the next wheel is out.
        PlayBtn.Usable = state is LuckyWheelState.ISWaitRoll or LuckyWheelState.IsRolling or LuckyWheelState.IsWaitGetReward;
        switch (state)
        {
            case LuckyWheelState.ISWaitRoll:
                Wheel.Lamps.Play(LampPlay.Neighbours, beat: 0.5);
                break;
            case LuckyWheelState.IsBeginRoll:
                Wheel.Lamps.Play(LampPlay.Chase, beat: 0.1);
                VoiceManager.PlayLuckyWheelBgm(true);
                break;
            case LuckyWheelState.IsWaitGetReward:
                VoiceManager.PlayLuckyWheelBgm(false);
                break;
        }
    }

    public void CloseLuckyWheelAndReturnCity()
    {
        // The button, Back and a timer can all call this. The first call switches both off, so
        // later ones return here.
        if (!Back.Object.Shown && !PlayBtn.Usable)
            return;
        PlayBtn.Usable = Back.Object.Shown = false;
        VezTalk.Shown = false;
        // Drops the timer that would leave after the last stage. It has to come before the new
        // timer for the jump is set.
        CancelAll();
        HangTag.GoUp();
        Heroine.MoveLocalTo(Heroine.LocalPosition - new Vector3(Screen.Width, 0, 0), 0.4);
        // The wheel waits 0.2 seconds, sinks for 0.4 and the jump follows 0.5 later, about 1.1
        // seconds after the call.
        WheelBg.MoveLocalTo(new(0, -2 * Screen.Height, 0), 0.4).Ease(Ease.InQuad).Delay(0.2).OnDone(() => After(0.5, static () => Global.JumpToLastSelectCity(false)));
    }

    void ShowWheel() => Dress(Wheel, RewardsDataInfoList);

    /// <summary>The wheel of the stage that comes, with a pot of diamonds that is larger than any other prize.</summary>
    public static void Dress(PrizeWheel wheel, List<RewardsInfo> prizes)
    {
        // The colour follows Stage, not the list, so the prizes passed in should be those of the
        // present stage.
        wheel.Disc.Get<Image>()!.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(WheelBaseImgS[JackpotLuckyWheelManager.Stage - 1]);
        // Diamonds and gold show the bare number, such as 60; other goods show x2.
        wheel.Fill(prizes.ConvertAll(static prize => new Goods(prize.itemId, prize.num)), static goods => goods.Id is Diamonds or (int)EProp.EP_PropGolds ? $"{goods.Count}" : $"x{goods.Count}");
        // Ends with the shorter of the two, so slots without a prize are left alone.
        foreach (var (slot, prize) in wheel.Slots.Zip(prizes))
        {
            var picture = slot.Child("PropIcon")!.Get<Image>()!;
            // Both sizes are set each time, because a slot that held the pot may get a usual prize
            // on the next wheel.
            picture.Box.Size = prize.itemId == Diamonds ? new(208, 208) : new(150, 150);
            // Comes after Fill, so that the pot has the last word on the picture.
            if (prize.itemId == Diamonds)
                picture.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas("art/fair/jackpot");
        }
    }

    public void SetVezTalkInfo(int text)
    {
        // The amount is that of the present Stage, so after a turn the text already names the next
        // wheel's jackpot.
        VezTalkTxt.Text = Words.Of(text, JackpotLuckyWheelManager.GetThJackPotBigRewardCount());
        VezTalk.Shown = true;
    }
}
