/*
 * Builds one house of the calendar from a template door and keeps its ticket, price and ribbon in
 * step with the event. Make has to run once before the first Refresh, since it creates the doors
 * that Refresh walks through. Ticket, start and end are read anew from ChristmasSignMgr at each
 * Refresh, so the page keeps no state of its own beyond what it shows. A door reports back through
 * two callbacks, one to lock the page and one to point at the buy button.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.ChristmasSign;

/// <summary>A row of the calendar: a house with 24 doors, and below it what the ticket costs.</summary>
public sealed class AdventPage : Component
{
    const int BuyText = 201287, BuyEarlyText = 201289, FirstDoorText = 210607;
    const int DailyText = 210601, WaitingText = 210608, AllOpenText = 210609;

    // From the template
    public int Row;
    public string Product = "";
    public SceneObject BoxP = null!, Door = null!, TouchPad = null!, LeftTimeTip = null!, EarlyAccess = null!, Last = null!, DiscountImg = null!, Bought = null!, Tips = null!, OnTheDay = null!, Later = null!;
    public Button BuyBtn = null!;
    public Label DescText = null!, CurPrice = null!, LastPrice = null!, Rate = null!;
    public Countdown LeftTime = null!;

    readonly List<ChristmasSignGrid> doors = [];

    static ChristmasAdventCalendarInfoTable Table => CDManager.Data<ChristmasAdventCalendarInfoTable>();

    /// <summary>
    /// The table keeps a row of the calendar under twice its number: row 0 under 0, row 1 under 2.
    /// </summary>
    public int Diamonds => Table.GetPriceByID(Row * 2);

    public void Make(Action<bool> lockPage)
    {
        for (var day = 0; day < ChristmasSignMgr.Days; day++)
        {
            var door = Door.Copy(BoxP);
            door.Name = $"Door{day + 1}";
            door.Shown = true;
            var cell = door.Get<ChristmasSignGrid>()!;
            // The ribbon is written again with each lock and unlock, because the door just opened
            // may have been the last one that waited.
            cell.Make(Row, day, isLocked =>
            {
                lockPage(isLocked);
                WriteRibbon();
            });
            cell.PointAtTicket = PointAtTicket;
            doors.Add(cell);
        }
        // Hidden only after the copying; the template itself is never one of the 24 doors.
        Door.Shown = false;
        LeftTime.Over.Add(Refresh);
    }

    public void Refresh()
    {
        var isBought = ChristmasSignMgr.CheckChristmasSignTicketStatus(Row);
        // Without a start date the comparison is false, so the page counts as not yet started.
        var hasStarted = ChristmasSignMgr.SignStart < Global.GetServerTimeUtc();
        var isOnSale = !isBought && !ChristmasSignMgr.HasEnded;
        BuyBtn.Object.Shown = DescText.Object.Shown = isOnSale;
        DescText.Text = Words.Of(hasStarted ? BuyText : BuyEarlyText, Diamonds);
        EarlyAccess.Shown = isOnSale && !hasStarted;
        TouchPad.Shown = LeftTimeTip.Shown = isBought && !hasStarted;
        Bought.Shown = isBought && hasStarted;
        if (LeftTimeTip.Shown)
            LeftTime.Ask(static () => HubEntries.Until(ChristmasSignMgr.SignStart ?? default), static left => Words.Of(FirstDoorText, Common.GetActivityRemainTimeTxt(left)));
        // Days count from 0, so the last door belongs to day 23 and day 24 is the first without a
        // new gift. WriteRibbon reads this flag and has to come after it.
        Later.Shown = ChristmasSignMgr.HasEnded || ChristmasSignMgr.Instance.GetCurSignDay() >= ChristmasSignMgr.Days;
        OnTheDay.Shown = !Later.Shown;
        WriteRibbon();
        ShowPrice();
        RefreshDoors();
    }

    // After the last day no new gift comes, and those behind closed doors wait.
    void WriteRibbon() =>
        Bought.GetBelow<UIText>(true)!.ChangeKey(!Later.Shown ? DailyText : ChristmasSignMgr.Instance.HasDoorLeft(Row) ? WaitingText : AllOpenText, true);

    public void RefreshDoors()
    {
        var today = (int)ChristmasSignMgr.Instance.GetCurSignDay();
        foreach (var door in doors)
            door.Refresh(today);
    }

    void PointAtTicket()
    {
        // Ends a bounce that still runs, so that quick taps on locked doors do not set two
        // animations on the same scale.
        Tweens.Kill(BuyBtn.Object);
        Tweens.Line(BuyBtn.Object).Then(BuyBtn.ScaleTo(1.15f, 0.15).Ease(Ease.OutQuad)).Then(BuyBtn.ScaleTo(1, 0.3).Ease(Ease.OutBack));
    }

    void ShowPrice()
    {
        var discount = Table.GetDiscountByID(Row * 2);
        PurchaseManager.GetProductPriceAndText(Product, out var text, out var price);
        CurPrice.Text = text ?? "…";
        LastPrice.Text = PackSale.PriceBefore(price, discount);
        Rate.Text = PackSale.DiscountText(discount, gap: "\n");
        // Leans on the buy button's state, which Refresh has set before. Without a price from the
        // store there is nothing to compare with, so the old price and the discount stay hidden.
        Last.Shown = DiscountImg.Shown = BuyBtn.Object.Shown && text is not null && discount > 0;
    }
}
