/*
 * Lets the ticket dialog sell either of two tickets. IsGolden alone picks product, track and
 * grant, so it must be set before the dialog fills.
 */
namespace Tobrellan.Game;

/// <summary>The golden or the silver ticket.</summary>
public sealed class BattlePassPurchaseDialogNew : PassTicketDialog
{
    public bool IsGolden;

    protected override string PurchaseKey => IsGolden ? "goldenticket7" : "goldenticket4";
    protected override PassTrack Track => IsGolden ? PassTrack.Golden : PassTrack.Silver;
    protected override bool Grant() => IsGolden ? Pass.BuyBattlePassGolden() : Pass.BuyBattlePassSilver();
}
