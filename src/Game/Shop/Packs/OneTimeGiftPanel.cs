/*
 * Shows its template's pack as "OneTimeGift", without a clock.
 */
namespace Tobrellan.Game;

public class OneTimeGiftPanel : BaseGiftPanel
{
    protected override void Fill() => ShowGift("OneTimeGift", secondsLeft: null);
}
