/*
 * Fills in the ticket dialog for the single track: a mini season sells "bonus_pass6", otherwise
 * event 5 sells "goldenticket" and event 6 "goldenticket7".
 */
namespace Tobrellan.Game;

/// <summary>The only ticket of a short season.</summary>
public class BattlePassPurchaseDialog : PassTicketDialog
{
    const int FirstSeasonWithNewPrice = 6;

    protected override string PurchaseKey => Pass.IsMiniPass() ? "bonus_pass6" : Pass.localEventId < FirstSeasonWithNewPrice ? "goldenticket" : "goldenticket7";
    protected override PassTrack Track => PassTrack.Plain;
    protected override bool Grant() => Pass.BuyBattlePassTicks();
}
