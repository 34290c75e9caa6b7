/*
 * Writes the winner's picture, name and a fixed line of text into the row.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>Somebody has won the burger feast.</summary>
public class GuildChatPageDuvedeDeviv : GuildChatPageNotice
{
    const int JustName = 201429, HasWon = 200739;

    // From the template
    public Label ticketTxt = null!;

    public GuildChatAttributeSystemMessageDuvedeDeviv? data;

    protected override bool IsOwn => true;

    public override void OnRefresh()
    {
        data = Read<GuildChatAttributeSystemMessageDuvedeDeviv>();
        if (data is null)
            return;
        // Without a width this sets only the picture. The name goes into a sentence below, cut to
        // ShortName and with its tags escaped.
        ShowSender();
        nameTxt!.Text = Text(JustName, NameInText(ShortName));
        ticketTxt.Text = Text(HasWon);
    }
}
