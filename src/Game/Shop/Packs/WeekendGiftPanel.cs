namespace Tobrellan.Game;

/// <summary>Lasts until the week is over where the player lives, unless its pack has an end of its own.</summary>
public class WeekendGiftPanel : BaseGiftPanel
{
    public double dEndTime;

    static DateTime NextMonday => Global.GetLocalTime().Date is var today ? today.AddDays(7 - (((int)today.DayOfWeek + 6) % 7)) : default;

    protected override void Fill()
    {
        dEndTime = salePackData.EndTime > 0 ? salePackData.EndTime : DateText.Seconds(NextMonday);
        ShowGift("WeekendGift", () => dEndTime - DateText.Seconds(Global.GetLocalTime()));
    }
}
