using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>What all lists tell of a guild: logo, name, members and score. A tap shows the whole of it.</summary>
public abstract class GuildInfoRow : Component
{
    // From the template
    public GuildLogoItem logoItem = null!;
    public Label infoNameTxt = null!, memberTxt = null!, scoreTxt = null!;
    public Button Window = null!;

    protected GuildInfoAttribute Info { get; private set; } = null!;   // with the first filling

    public override void OnCreate() => Window.Click.Add(View);

    protected void ShowGuild(GuildInfoAttribute info)
    {
        Info = info;
        logoItem.Refresh(info.Logo);
        infoNameTxt.Text = GuildWords.Decent(info.Name);
        memberTxt.Text = $"{info.SizeCurrent}/{info.SizeMax}";
        scoreTxt.Text = $"{info.Score}";
    }

    protected virtual void View()
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel(Common.GuildViewPanel);
        MessageManager.Instance.DispatchMessage(Common.GuildViewPanel, "Setup_Auto", Info);
    }
}
