/*
 * Shows the guild's attributes in an embedded GuildAttributePage and saves what the leader
 * changes. Setup passes the guild on to the page; the button's Save asks the page for its data by
 * message, and the answer reaches the other Save, which calls EditGuild. Success closes the dialog
 * and refreshes the guild's panels, while failure leaves it open with a refusal.
 */
using Tobrellan.Game.CommonDefine;
using static Tobrellan.Game.GuildSystem.GuildAttributePage;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The leader changes what the guild is.</summary>
public class GuildEditPanel : GuildDialog
{
    // From the template
    public GuildAttributePage attributeItem = null!;
    public Button ConfirmBtn = null!;

    public override void Init()
    {
        base.Init();
        attributeItem.Init();
        attributeItem.SetChangeButtonListener(MakeWayForEditor);
        ConfirmBtn.Click.Add(Save);
    }

    protected override void Listen()
    {
        // Listen runs at each opening, so the page is opened here and not in Init; Deafen closes
        // it again.
        attributeItem.Open();
        On<GuildInfoAttribute>("Setup", Setup);
    }

    protected override void Deafen()
    {
        base.Deafen();
        attributeItem.Close();
    }

    void Setup(GuildInfoAttribute guild)
    {
        Banner!.Hide();
        Send("GuildAttributePage", "Refresh_Info", guild);
    }

    void MakeWayForEditor()
    {
        // The dialog stays open out of sight; OnOpen, handed to the logo panel as its close
        // action, brings it back.
        OnShut();
        Send<Action>(Common.GuildLogoPanel, "CloseAction", OnOpen);
    }

    void Save()
    {
        VoiceManager.PlayTouch(true);
        if (!Common.OpenCommNetErrorDialog())
            MessageManager.Instance.DispatchMessage<Action<GuildAttributeData>, Action?>("GuildAttributePage", "Data", Save, null);
    }

    void Save(GuildAttributeData data)
    {
        UIManager.OpenPanel(Common.BusyPanel);
        Guild.EditGuild(data, () =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            // The answer may come after the dialog's object is gone, so the busy panel is closed
            // before this check and the rest is skipped.
            if (Object == null)
                return;
            Leave();
            MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Refresh_LogoItem");
            if (Guild.DataGuild.DataGuild is { } guild)
                Send(Common.GuildViewPanel, "Setup_Auto", guild);
        }, () =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            if (Object != null)
                Banner!.Show(GuildBanner.Refusal, GuildWords.Of(GuildWords.Failed));
        });
    }
}
