/*
 * Shows who has answered a request of the player's and lets him take the hearts. A refresh draws
 * the helpers, the count and the button, then decides whether the row stays or fades out. A tap on
 * the button asks the server, and only its consent leads to Take, which pays out the hearts and
 * draws the row again. The request, not the row, holds the number of hearts taken, the lock during
 * a claim and the progress of the fade, because the row can pass to another request meanwhile.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>One of the player's own requests, with the hearts that wait to be taken.</summary>
public class GuildChatPageCollection : GuildChatPageBase
{
    /// <summary>A place for somebody who has helped.</summary>
    [Copied]
    public sealed class HelpPlayer
    {
        public SceneObject photoTra = null!, heartImg = null!, rightImg = null!;
    }

    const int Heart = 100403, HeartsAreFull = 200929;
    const string Busy = "BusynessDialog";

    // From the template
    public List<HelpPlayer> playerTra = [];
    public Label countTxt = null!;
    public Button claimBtn = null!;
    public Breathe Lure = null!;

    public GuildChatAttributeUserHelpRequest? requestAttribute;

    Tween? disapperTween;

    /// <summary>
    /// Hearts given but not yet taken. It falls below zero if more are claimed than there are
    /// helpers, hence the limit where it is shown.
    /// </summary>
    int Waiting => (requestAttribute?.helpers?.Count ?? 0) - (requestAttribute?.helpClaimed ?? 0);

    public override void OnInit() => claimBtn.Click.Add(Claim);

    public override void OnRefresh()
    {
        requestAttribute = Read<GuildChatAttributeUserHelpRequest>();
        if (requestAttribute is null)
            return;
        var helpers = requestAttribute.helpers ?? [];
        for (var place = 0; place < playerTra.Count; place++)
        {
            // Hearts are taken from the first helper on. With 3 helpers and 1 claimed, place 0 has
            // the tick, places 1 and 2 a heart, and the rest are hidden.
            var (slot, hasHelped, isTaken) = (playerTra[place], place < helpers.Count, place < requestAttribute.helpClaimed);
            slot.photoTra.Shown = hasHelped;
            slot.heartImg.Shown = hasHelped && !isTaken;
            slot.rightImg.Shown = hasHelped && isTaken;
            if (hasHelped)
                SetPlayerHead(slot.photoTra, helpers[place].userId);
        }
        countTxt.Text = $"{Math.Max(Waiting, 0)}";
        claimBtn.Usable = Lure.Enabled = Waiting > 0;
        Fade();
    }

    // It fades by itself, see below.
    public override void OnDisappear() { }

    void Fade()
    {
        // The row may still be fading for its previous request, and that tween would go on
        // changing the alpha.
        disapperTween?.Kill();
        disapperTween = null;
        var request = requestAttribute!;
        if (request.Show)
        {
            canvasGroup.Alpha = 1;
            return;
        }
        // The time shrinks with the alpha that is left, so the pace stays the same: from 0.5 it
        // takes half of the full time. Each value is kept in the request, so a later refresh goes
        // on from there.
        disapperTween = Tweens.Value(request.DisappearAlphe, 0f, request.DisappearAlphe * GuildDefine.Chat_Disappear_Time, alpha =>
        {
            request.DisappearAlphe = alpha;
            if (IsActive)
                canvasGroup.Alpha = alpha;
        }).Owner(this).OnDone(() =>
        {
            if (IsActive)
                OpenedPanel?.ChatChatCollectionRemove(request);
        });
    }

    void Claim()
    {
        VoiceManager.PlayTouch(true);
        // A set BanServer means that a claim is under way, and a second tap must not send another.
        // The network check comes last, so it runs only when there is something to claim.
        if (requestAttribute is not { BanServer: false } request || Waiting <= 0 || CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        var room = CommonDefine.Common.GetPlayerMaxEnergy() - PlayerRuntimeData.PlayerEnergy();
        if (room <= 0)
        {
            OpenedPanel?.TipsVezRefresh(true, Text(HeartsAreFull));
            return;
        }
        // No more than the player has room for: with room for 2 and 3 waiting, 2 are taken and 1
        // stays.
        var amount = Math.Min(room, Waiting);
        request.BanServer = true;
        UIManager.OpenPanel(Busy);
        Guild.ServerChatHeartClaim(request.MID, amount, () =>
        {
            UIManager.ClosePanel(Busy);
            Take(request, amount);
        }, _ =>
        {
            request.BanServer = false;
            UIManager.ClosePanel(Busy);
            GuildChatPage.ShowTip(GuildChatPage.FailedTip);
        });
    }

    void Take(GuildChatAttributeUserHelpRequest request, int amount)
    {
        // Kept before the count grows, as the hearts fly from the places claimed just now: 1 taken
        // before and 2 now means places 1 and 2.
        var first = request.helpClaimed;
        PlayerRuntimeData.PlayerEnergy(amount, false);
        request.BanServer = false;
        request.helpClaimed += amount;
        Guild.DataHeart.AdjustValue(request);
        PlayerRuntimeData.Save();
        // The hearts are booked and saved by now, even if the row is gone or shows another
        // request. Only the animation and the redraw depend on the row.
        if (this.Live() is null || requestAttribute != request)
            return;
        for (var place = first; place < first + amount && place < playerTra.Count; place++)
            AnimationHelp.ShowHeartFlyToHud(playerTra[place].photoTra, Heart, 1, static () => Global.ChangeHubAddTimeBtnStatus(false));
        OnRefresh();
    }
}
