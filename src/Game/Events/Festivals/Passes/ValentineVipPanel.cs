/*
 * Sells the pass with a Discount of 65 instead of 75, and neither shows the row in lessons nor
 * tells the guild.
 */
namespace Tobrellan.Game;

public sealed class ValentineVipPanel : FestivalVipPanel
{
    protected override int Discount => 65;
    protected override int[] StepsThatShowRow => [];

    protected override void TellGuild() { }
}
