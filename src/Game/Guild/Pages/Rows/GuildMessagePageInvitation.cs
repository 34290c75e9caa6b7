/*
 * Shows a guild's invitation as a letter that can be accepted, refused or looked into. Refresh
 * binds the invitation, and Answer and Look do nothing while none is bound.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>A guild that wants the player.</summary>
public class GuildMessagePageInvitation : Component
{
    // From the template
    public GuildLetter Letter = null!;
    public GuildLogoItem Logo = null!;
    public Label Name_Text = null!;
    public Button Window = null!;

    GuildMessageInvitationAttribute? invitation;

    public override void OnCreate()
    {
        Window.Click.Add(Look);
        // The lambdas read the handler when the player answers, so one that is set after OnCreate
        // still counts.
        Letter.Offer(() => Answer(GuildManager.Instance.DataMessageInvitation.MessageAccept), () => Answer(GuildManager.Instance.DataMessageInvitation.MessageRefuse));
    }

    public void Refresh(GuildMessageInvitationAttribute value)
    {
        invitation = Letter.Show(value.MID) ? value : null;
        if (invitation is null)
            return;
        Logo.Refresh(value.Logo);
        Name_Text.Text = GuildWords.Decent(value.Name);
    }

    void Answer(Action<GuildMessageInvitationAttribute>? answer)
    {
        if (invitation is not null)
            answer?.Invoke(invitation);
    }

    void Look()
    {
        if (invitation is null)
            return;
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel(Common.GuildViewPanel);
        // The panel is opened first, and then the bound invitation goes to it as the guild to
        // show.
        MessageManager.Instance.DispatchMessage<GuildInfoAttribute>(Common.GuildViewPanel, "Setup_Look", invitation);
    }
}
