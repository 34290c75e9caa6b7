/*
 * Sets up the shared pass panel with this land's avatar, lesson steps and guild message.
 */
namespace Tobrellan.Game;

public sealed class EasterVipPanel : FestivalVipPanel
{
    public EasterVipPanel() => avaterId = 101313;

    protected override int[] StepsThatShowRow => [2600, 2601];

    protected override void TellGuild() => GuildSystem.GuildManager.Instance.ServerChatMapEasterPurchase();

    /// <summary>
    /// Any close callback becomes the beginner's one.
    /// </summary>
    public override void SetCloseAction(Action? cb) => SetCloseActionBeginner(cb);
}
