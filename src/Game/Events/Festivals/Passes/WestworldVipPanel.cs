/*
 * Sells the pass with item 101310 as its gift, shows the row at steps 2546 and 2547, and reports
 * the purchase in guild chat.
 */
namespace Tobrellan.Game;

public sealed class WestworldVipPanel : FestivalVipPanel
{
    protected override int Gift => 101310;
    protected override int[] StepsThatShowRow => [2546, 2547];

    protected override void TellGuild() => GuildSystem.GuildManager.Instance.ServerChatMapWildwestPurchase();
}
