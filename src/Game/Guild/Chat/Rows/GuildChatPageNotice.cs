/*
 * Shows a chat notice and, where it carries a gift, lets the player claim it once. Subclasses
 * supply Gifts and IsOwn and call ShowClaim when they redraw; HasGift combines these with the
 * message's Interacted mark. A tap runs Claim, which waits for the server before Grant books the
 * props, saves and plays the animation. The isClaiming flag locks the button in between and is
 * changed through SetClaiming alone.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>A notice on a board. Some bring a gift for everybody but their sender.</summary>
public abstract class GuildChatPageNotice : GuildChatPageBase
{
    const int RewardOrder = 210;
    protected const int NoticeGift = 6;

    // From the template
    public Image backImg = null!;
    public Label? rewardTxt;
    public Image? claimImg;
    public Button? claimBtn;

    /// <summary>
    /// True from the tap until the server has answered, so that a second tap sends nothing.
    /// </summary>
    bool isClaiming;

    /// <summary>What others may take of it.</summary>
    protected virtual Dictionary<string, int>? Gifts => null;

    /// <summary>How the gift opens.</summary>
    protected virtual int GiftAnimation => NoticeGift;

    /// <summary>The sender's own notice.</summary>
    protected abstract bool IsOwn { get; }

    /// <summary>
    /// A missing message, one already interacted with, or an empty gift list all give false; the
    /// player's own notice does too.
    /// </summary>
    protected bool HasGift => !IsOwn && chatAttribute is { Interacted: false } && Gifts is { Count: > 0 };

    public override void OnInit() => claimBtn?.Click.Add(Claim);

    /// <summary>The gift stands there until it is taken.</summary>
    protected virtual void ShowClaim()
    {
        // The button's parent is hidden, not just the button, so whatever else stands in that
        // holder goes with it.
        if (claimBtn?.Object.Parent is { } holder)
            holder.Shown = HasGift;
        if (claimBtn is not null)
            claimBtn.Usable = !isClaiming;
        if (rewardTxt is not null)
            rewardTxt.Object.Shown = HasGift;
    }

    /// <summary>
    /// Null leaves the picture that is already there.
    /// </summary>
    protected void ShowBack(Sprite? picture)
    {
        if (picture is not null)
            backImg.Sprite = picture;
    }

    /// <summary>
    /// Handed to the gift animation as its last argument; subclasses override it to act there.
    /// </summary>
    protected virtual void OnGiftShown() { }

    // The server decides whether it is still there: only then it is the player's.
    void Claim()
    {
        VoiceManager.PlayTouch(true);
        if (isClaiming || !HasGift || CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        // Both are held before the call, since the row may show another message by the time the
        // answer comes.
        var notice = chatAttribute!;
        var gifts = Gifts!;
        SetClaiming(true);
        Guild.ServerChatClaimReward(notice.MID, () =>
        {
            // Marked before Grant, whose last step redraws the claim: HasGift must be false by
            // then.
            notice.Interacted = true;
            Grant(gifts, notice);
        }, _ =>
        {
            SetClaiming(false);
            GuildChatPage.ShowTip(GuildChatPage.FailedTip);
        });
    }

    /// <summary>
    /// Books the props even if the row has gone, because the server has already given them; only
    /// the animation and the button need a living row.
    /// </summary>
    void Grant(Dictionary<string, int> gifts, GuildChatAttributeBase notice)
    {
        List<int> ids = [], counts = [];
        foreach (var (key, count) in gifts)
        {
            // Keys must be whole numbers and counts above zero: "12" with 3 adds three of prop 12,
            // while "12" with 0 is passed over.
            if (!int.TryParse(key, out var id) || count <= 0)
                continue;
            ids.Add(id);
            counts.Add(count);
            PropManager.AddProp(id, count, true);
        }
        PlayerRuntimeData.Save();
        if (this.Live() is null)
            return;
        // The animation starts at the row, so it is left out once the row shows another message.
        if (ids.Count > 0 && chatAttribute == notice)
            AnimationHelp.ShowGiftRewardsAnimByTargetPos(ids, counts, (claimImg?.Object ?? Object).Position, RewardOrder, GiftAnimation, null, null, OnGiftShown);
        SetClaiming(false);
    }

    void SetClaiming(bool claiming)
    {
        isClaiming = claiming;
        if (this.Live() is not null && chatAttribute is not null)
            ShowClaim();
    }
}
