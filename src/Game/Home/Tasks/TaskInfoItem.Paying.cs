/*
 * Takes the price of a task and shows it as tickets flying from the top bar to the row.
 * SumbitBtnClick checks, locks the dialog and deducts the tickets, then TicketAnim starts the
 * flights. Each Fly counts its arrival in mFinished, and the last one calls ShowSpent, which fades
 * the price out and hands over to ApplyTarget.
 */
namespace Tobrellan.Game;

// Tickets fly from the top bar to the row.
public partial class TaskInfoItem
{
    /// <summary>
    /// Limits the show, not the price: a cost of 5 takes five tickets but three fly.
    /// </summary>
    const int MostTickets = 3;
    const float TicketGap = 0.2f;

    int mFinished;   // tickets that have arrived

    public void SumbitBtnClick()
    {
        VoiceManager.PlayTouch(true);
        if (!dialog.IsOpened || !CanBeDone())
            return;
        if (PlayerRuntimeData.PlayerTickets() < Cost)
        {
            UIManager.OpenPanel("DianoNotEnoughDialog");
            return;
        }
        // Locked before anything is deducted, so that a second tap cannot pay again. The taps come
        // back when the dialog has closed.
        dialog.LetRowsAct(false);
        dialog.EnableCloseButton(false);
        TaskDialog.HoldTaps(true);
        PlayerRuntimeData.PlayerTickets(-Cost, true);
        Global.BeginJumpNum(RewardType.Ticket);
        CommonDefine.Common.TicketCount = Cost;
        TicketAnim(Cost);
    }

    public void TicketAnim(int ticketCount)
    {
        // With nothing to pay, or no bar to fly from, the task is applied at once.
        if (ticketCount <= 0 || UIManager.GetExistencePanelByName<HomePlayerInfo>("HomePlayerInfoPanel") is not { } bar)
        {
            ApplyTarget(isPaid: ticketCount > 0);
            return;
        }
        mFinished = 0;
        var count = Math.Min(ticketCount, MostTickets);
        var way = WayFrom(bar);
        // Three tickets start after 0.4, 0.2 and 0 seconds.
        for (var i = count - 1; i >= 0; i--)
            Run(Fly(bar.MakeAnimaTicketTransform(), way, bar.TickFlyDuration, i * TicketGap, count));
    }

    Vector3[] WayFrom(HomePlayerInfo bar)
    {
        var (start, end) = (bar.TicketImg.Object.Position, DemandStarImg.Object.Position);
        var (x, y) = (bar.TickFlyXValue, bar.TickFlyYValue);
        return [Bend(x.X, y.X), Bend(x.Y, y.Y), Bend(x.X, y.Z), end];

        // Aside shifts from the middle between the ends, down is a share of the drop: from (0, 10)
        // to (4, 2), 0.2 and 0.5 give x = 2 - 1 = 1 and y = 10 - 4 = 6.
        Vector3 Bend(float aside, float down) => new((start.X + end.X) / 2 - 5 * aside, start.Y - (start.Y - end.Y) * down, start.Z);
    }

    IEnumerator<Wait> Fly(SceneObject ticket, Vector3[] way, float seconds, float delay, int all)
    {
        yield return Wait.Seconds(delay);
        ticket.TurnBy(360, seconds);
        ticket.ScaleTo(0.65f, seconds);
        yield return Wait.For(ticket.FollowPath(way, seconds));
        ticket.Destroy();
        Ps.Play();
        VoiceManager.PlayGetTicketSound(true);
        Tweens.Kill(DoBtn.Object);
        Tweens.Steps(DoBtn.Object, done: null, (0.9f, 0.1f), (1, 0.15f));
        if (++mFinished == all)
            ShowSpent();
    }

    void ShowSpent()
    {
        var price = DemandStarImg.Object;
        NeedStarTxt.Text = "-" + NeedStarTxt.Text;
        // Moved to the plate before the button is hidden, so that the price stays visible while it
        // rises and fades.
        price.SetParent(Plate, keepWorld: true);
        price.LocalScale = Vector3.One;
        DoBtn.Object.Shown = false;
        price.MoveLocalYTo(60, 0.55);
        DemandStarImg.FadeTo(0, 1).Ease(Ease.InOutQuad);
        NeedStarTxt.FadeTo(0, 1).Ease(Ease.InOutQuad).OnDone(() => ApplyTarget(isPaid: true));
    }
}
