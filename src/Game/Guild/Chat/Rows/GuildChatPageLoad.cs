/*
 * Starts the loading animation when the row is refreshed and stops it when the row is hidden.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>Older messages are on their way.</summary>
public class GuildChatPageLoad : GuildChatPageBase
{
    public Image loadImg = null!;

    public override void OnRefresh() => Guild.PanelGeneralAnimation_Load(loadImg, true);

    public override void OnHide() => Guild.PanelGeneralAnimation_Load(loadImg, false);
}
