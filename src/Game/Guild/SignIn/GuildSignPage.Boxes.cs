/*
 * Builds the boxes along the score bar, tells which are reached, and pays them out. The box index
 * ties together boxPosArr, RewardIdArr, the boxes list and the saved claims, so the two arrays
 * must keep the same length and order. InitBoxes copies the template, and ShowBoxes redraws the
 * states after a fetch or a landing. A tap goes to GetReward, which pays a reached box or opens
 * the tip of a locked one.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.GuildSystem;

// The boxes that the guild's score opens for every member
public partial class GuildSignPage
{
    const int GiftOrder = 170;
    const double TipSeconds = 5;
    const float LastTipShift = 150;

    /// <summary>
    /// Shares of the bar that give both the place and the score: 0.57 of 60 is 34.2, cut to 34, and
    /// the last box needs the full 60.
    /// </summary>
    static readonly float[] boxPosArr = [0.15f, 0.35f, 0.57f, 0.78f, 1];
    internal static readonly int[] RewardIdArr = [8100985, 8100986, 8100986, 8100987, 8100988];

    // Parts of the template
    public SceneObject rewardArea = null!;
    public GuildSignBox rewardStep = null!;
    public Button touchPad = null!;

    readonly List<GuildSignBox> boxes = [];
    GuildSignBox? tipped;

    /// <summary>What stands on a box is what opens it.</summary>
    static int ScoreOf(int box) => (int)(maxScore * boxPosArr[box]);

    /// <summary>
    /// Takes the score as an argument so that GuildPot can ask about the score it has stored.
    /// </summary>
    internal static bool IsReached(int box, int teamScore) => ScoreOf(box) <= teamScore;

    static bool IsReached(int box) => IsReached(box, signData.teamScore);

    void InitBoxes()
    {
        var width = rewardArea.Box!.Size.X;
        for (var i = 0; i < boxPosArr.Length; i++)
        {
            var box = rewardStep.Object.Copy(rewardArea).Get<GuildSignBox>()!;
            box.Object.Shown = true;
            // Measured from the middle of the area: 0.15 lands 0.35 of the width to the left, 1
            // half the width to the right.
            box.Object.LocalPosition = new Vector3(width * (boxPosArr[i] - 0.5f), 0, 0);
            box.Fill(i, ScoreOf(i), BonusOf(i));
            if (i == boxPosArr.Length - 1)
                box.RewardTips.LocalPosition -= new Vector3(LastTipShift, 0, 0);   // it would cover the tabs
            // Each handler needs its own copy, as the loop variable is shared and would have run
            // past the last box by the time of a tap.
            var number = i;
            box.BoxBtn.Click.Add(() => GetReward(number));
            boxes.Add(box);
        }
        rewardStep.Object.Shown = false;
        touchPad.Click.Add(ShutTip);
    }

    static List<BonusItem> BonusOf(int box) => CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(RewardIdArr[box]) ?? [];

    void ShowBoxes()
    {
        for (var i = 0; i < boxes.Count; i++)
        {
            var isClaimed = PlayerRuntimeData.IsGuildSignBoxClaimed(i);
            // While a sign-in waits to be shown no box is ready; Land clears the flag and calls
            // this again.
            boxes[i].Show(isClaimed, isReady: !isClaimed && !isSignCallBack && IsReached(i));
        }
    }

    public void GetReward(int i)
    {
        VoiceManager.PlayTouch(true);
        if (PlayerRuntimeData.IsGuildSignBoxClaimed(i))
            return;
        if (!IsReached(i))
        {
            ShowItemRewardTips(boxes[i]);
            return;
        }
        var bonus = BonusOf(i);
        var (ids, counts) = (bonus.ConvertAll(static item => item.itemId), bonus.ConvertAll(static item => item.param));
        // The claim is saved before the props are added, so a further tap on this box stops at the
        // check above.
        var claimed = PlayerRuntimeData.ClaimGuildSignBox(i);
        PropManager.AddPropByRewardList(ids, counts);
        GuildPot.NotifyDot();
        Guild.ClaimTeamCheckInRewards(OwnId, OwnGuild, claimed, i);
        ShutTip();
        // The mask stays until the box is at its largest, when the reward's own animation takes
        // over.
        Send("LoadMask", true);
        boxes[i].Burst(() =>
        {
            Send("LoadMask", false);
            AnimationHelp.ShowGiftRewardsAnimByTargetPos(ids, counts, boxes[i].Object.Position, GiftOrder, CommonDefine.Common.GiftBoxAnimObjName.General, i, null, null, null);
        });
    }

    // What a locked box holds, until a tap anywhere or for some seconds

    void ShowItemRewardTips(GuildSignBox box)
    {
        // With a tip open, a tap on any locked box only closes it; the next tap opens another.
        if (tipped is not null)
        {
            ShutTip();
            return;
        }
        tipped = box;
        touchPad.Object.Shown = true;
        box.ShowTip(true);
        Tweens.Call(TipSeconds, ShutTip, "GuildSignPage_Tip").Owner(this);
    }

    /// <summary>
    /// Works without an open tip too, which Open and GetReward rely on. The timer is killed by its
    /// name, or it would cut short a tip opened later.
    /// </summary>
    void ShutTip()
    {
        Tweens.Kill("GuildSignPage_Tip");
        touchPad.Object.Shown = false;
        tipped?.ShowTip(false);
        tipped = null;
    }
}
