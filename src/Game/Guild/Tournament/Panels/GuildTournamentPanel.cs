/*
 * Wraps a GuildTournamentPage in a panel and passes Init, Open and Close on to it. A "Setup"
 * message sent to the panel is sent on under the page's key.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>The tournament's page by itself, outside the guild's panel.</summary>
public class GuildTournamentPanel : TopPanel
{
    public const string Messages = "GuildTournamentPanel";

    public GuildTournamentPage pageItem = null!;   // from the template

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        pageItem.Init();
    }

    public override void Open()
    {
        base.Open();
        pageItem.Open();
        // Clears an earlier registration, so one message isn't passed on twice.
        MessageManager.Instance.RemoveMessage(Messages);
        MessageManager.Instance.RegisterMessage(Messages, "Setup", static () => MessageManager.Instance.DispatchMessage(GuildTournamentPage.Messages, "Setup"));
    }

    public override void Close()
    {
        base.Close();
        pageItem.Shut();
        MessageManager.Instance.RemoveMessage(Messages);
    }
}
