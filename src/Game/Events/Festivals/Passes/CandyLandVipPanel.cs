/*
 * Sets up the shared pass panel for this land: avatar, interval, lesson steps and guild message.
 */
namespace Tobrellan.Game;

public sealed class CandyLandVipPanel : FestivalVipPanel
{
    public CandyLandVipPanel() => avaterId = 101316;

    protected override double Interval => 0.15;
    protected override int[] StepsThatShowRow => [2644, 2645];

    protected override void TellGuild() => GuildSystem.GuildManager.Instance.ServerChatMapCandyLandPurchase();

    /// <summary>
    /// Any close callback becomes the beginner's one.
    /// </summary>
    public override void SetCloseAction(Action? cb) => SetCloseActionBeginner(cb);
}
