/*
 * Runs one stage's row: its gifts, number, ring, padlock and the rope to the next stage. Init ties
 * the row to a screen and a stage, and InitUI redraws it from ID and curLv. A tap goes through
 * Tapped to the ticket dialog, a tip or GetReward, which grants and saves before a panel opens.
 * curLv is a copy of the pass's level, so the row shows new progress only after RefreshItemState.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>One stage of the pass: a reward on each track, and its ring on the rope.</summary>
public abstract class PassRow : Component
{
    const string RingOn = "pass/ring-on", RingOff = "pass/ring-off";
    const int TakenText = 200595, LockedPaidText = 200922, LockedFreeText = 200566;

    // From the template
    public PassGift[] Gifts = [];
    public Image LV = null!;
    public Label LvCount = null!;
    public SceneObject LvIcon = null!;         // on the first stage, instead of a number
    public ClipPlayer RightLockAnim = null!;   // where the stages begin that are not reached
    public SceneObject RightLockImageTrans = null!;
    public Image Rope = null!;                 // the way from here to the next stage

    public int ID;
    public int curLv;
    public NewSeasonStage baseInfo = null!;
    public readonly List<int> rewardIdList = [];
    public readonly List<int> rewardCountList = [];
    public Action<List<int>>? GetRewardCallback;

    PassScreen screen = null!;

    static BattlePassActivity Pass => BattlePassActivity.Instance;

    /// <summary>
    /// Stages count from 0 and the current one is included: with curLv 4, rows 0 to 4 are reached.
    /// </summary>
    public bool IsReached => curLv >= ID;

    /// <summary>
    /// The value must be the ID of an existing stage, because InitUI draws the gifts from baseInfo.
    /// </summary>
    public void Init(PassScreen screen, int value, int lastLv)
    {
        (this.screen, ID, curLv, baseInfo) = (screen, value, lastLv, Pass.GetSeasonRewardInfoByID(value)!);
        GetRewardCallback = screen.ItemGetRewardCB;
        foreach (var gift in Gifts)
        {
            // Cleared first, so that a repeated Init does not make one tap act twice.
            gift.Tap.Click.Clear();
            gift.Tap.Click.Add(() => Tapped(gift));
        }
        InitUI();
        // With curLv 4 the rope of row 3 is full, and that of row 4, which leads on to 5, is
        // empty.
        SetSilderValue(ID < curLv ? 1 : 0);
        // The last row leads nowhere: with a maximum level of 30, row 28 is the last with a rope.
        Rope.Object.Parent!.Shown = ID + 1 < Pass.GetSeasonRewardInfoMaxLevel();
    }

    public void InitUI()
    {
        foreach (var gift in Gifts)
            gift.Show(baseInfo, IsReached);
        LV.Sprite = Assets.Load<Sprite>(IsReached ? "art/" + RingOn : "art/" + RingOff);
        LvIcon.Shown = ID == 0;
        LvCount.Text = ID == 0 ? "" : $"{ID}";
        // The padlock marks the row where progress stands, and goes once the last box is unlocked.
        RightLockAnim.Object.Shown = ID == curLv && !Pass.CheckBattlePassFinalBoxState();
    }

    /// <summary>The player has got further.</summary>
    public void RefreshItemState()
    {
        curLv = Pass.GetBattlePassCurLevel();
        InitUI();
    }

    public void SetSilderValue(float value) => Rope.Fill = value;

    public void ReFreshTicksState(PassTrack track) => Gift(track)?.OpenLock(ID, IsReached);

    public void ShowUnLockEfect()
    {
        RightLockAnim.Object.Shown = true;
        RightLockAnim.Play("LockShow");
    }

    public void ShowHideLock() => RightLockAnim.Play("LockHide", 1, () => RightLockAnim.Object.Shown = false);

    public PassGift? Gift(PassTrack track) => Array.Find(Gifts, gift => gift.Track == track);

    /// <summary>
    /// Tells of progress and taking only; whether the track's ticket is owned must be asked
    /// separately.
    /// </summary>
    public bool checkCouldGetReward(PassTrack track) => IsReached && !Pass.IsTaken(ID, track);

    // Taps

    void Tapped(PassGift gift)
    {
        // Only a reached stage offers the ticket at once. An unreached one goes on to a tip, with
        // or without the ticket.
        if (IsReached && !Pass.Owns(gift.Track))
            screen.ShowTicket(gift.Track);
        else
            OnClickGetReward(gift.Track, justShowTips: false);
    }

    public void OnClickGetReward(PassTrack track, bool justShowTips)
    {
        if (Gift(track) is not { Reward: not null } gift)
            return;
        // Claiming is the last case left: owned, reached and not yet taken. With justShowTips such
        // a reward does nothing.
        if (!Pass.Owns(track) || !IsReached)
            ShowRewardTips(gift);
        else if (Pass.IsTaken(ID, track))
            ShowRewardTips(gift, isReceived: true);
        else if (!justShowTips)
            GetReward(track, null);
    }

    void ShowRewardTips(PassGift gift, bool isReceived = false)
    {
        var isOwned = Pass.Owns(gift.Track);
        // A missing ticket is named before missing progress, so an unreached paid gift without its
        // ticket tells of the ticket.
        var text = isReceived ? TakenText
            : !isOwned ? Pass.GetBattlepassUnbuyTicksTipIndex(isFinal: false, gift.IsBox)
            : gift.Track == PassTrack.Free ? LockedFreeText
            : LockedPaidText;
        screen.Tip.Tell(gift.Object, LanguageManager.Instance.GetText(text), gift.IsBox && !isReceived ? gift.Reward!.rewards! : []);
        if (!isOwned)
            gift.RattleLock();
    }

    // Taking it

    /// <summary>The player has it, saved, before anything is shown.</summary>
    public void GetReward(PassTrack track, Action? callback)
    {
        // The caller must have made sure that the track has a reward here and that it is owned,
        // reached and untaken; OnClickGetReward does so.
        var gift = Gift(track)!;
        DataAnalysis.RecordSeasonDataGetRewardEvent();
        var (ids, counts) = PassPrize.DrawAll(gift.Reward!.rewards!);
        rewardIdList.Clear();
        rewardIdList.AddRange(ids);
        rewardCountList.Clear();
        rewardCountList.AddRange(counts);
        // The mark and the goods go into the same save. With a save between them, a game that ends
        // there could keep the one without the other.
        Pass.Take(ID, track);
        PropManager.AddPropByRewardList(ids, counts);
        PlayerRuntimeData.Save();
        gift.ShowState(ID, IsReached);

        var told = new UIParam().SetSingParam("ids", ids).SetSingParam("counts", counts).SetSingParam("callback", (Action)(() =>
        {
            GetRewardCallback?.Invoke(ids);
            callback?.Invoke();
        }));
        // The first paid gift has a panel of its own, and the heart display is refreshed before it
        // opens.
        if (ID == 0 && track != PassTrack.Free)
        {
            UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.RefreshIsHeartMax();
            UIManager.OpenPanel("SpecialRewardsPanel", told);
            return;
        }
        if (gift.IsBox)
            told.SetSingParam("showBox", true).SetSingParam("giftIdx", gift.Reward.type);
        UIManager.OpenPanel("RewardsPanel", told);
    }
}
