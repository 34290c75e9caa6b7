/*
 * Greets a new member with his name, cut to 12, and a fixed welcome.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>Somebody new.</summary>
public class GuildChatPageJoin : GuildChatPageBase
{
    const int LongestName = 12, Welcome = 200620;

    // From the template
    public SceneObject infoTra = null!;
    public Label infoNameTxt = null!, infoDescriptionTxt = null!;

    public GuildChatAttributeSystemMessageJoin? chatSystem;

    public override void OnRefresh()
    {
        chatSystem = Read<GuildChatAttributeSystemMessageJoin>();
        if (chatSystem is null)
            return;
        infoNameTxt.Text = Guild.ManagerLimitPlayerName(chatSystem.FromName, LongestName) ?? "";
        infoDescriptionTxt.Text = Text(Welcome);
        // Comes after both texts, as the layout has to be worked out from the new words.
        Layout.Now(infoTra);
    }
}
