/*
 * Shows the guild's logo, a banner for news, and a speech bubble that goes away by itself or at a
 * tap. LogoRefresh runs from Setup, Refresh and the Refresh_LogoItem message; the banner and the
 * bubble can be called from outside, and Turn silences the bubble at each change of page.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

// The guild's logo, the tip banner, and what Vez has to say
public partial class GuildMainPanel
{
    const float VezSpeaksSeconds = 4;

    // Parts of the template
    public GuildLogoItem logoItemScript = null!;
    public Label logoNameTxt = null!;
    public SceneObject logoNoneImg = null!, logoHaveImg = null!;
    public Button Logo_Item = null!;
    public Label tipsBannerTxt = null!;
    public Fader tipsBannerCan = null!;
    public UIEffectGroup? tipsBannerUeg;
    public Button tipsVez = null!;
    public Label tipsVezTxt = null!;
    public Fader tipsVezCan = null!;

    void InitTips()
    {
        tipsVez.Click.Add(() => TipsVezRefresh(false, ""));
        Logo_Item.Click.Add(ShowGuild);
        (tipsVez.Object.Shown, tipsVezCan.Alpha) = (false, 0);
    }

    /// <summary>Mode 0 tells good news, mode 1 what went wrong.</summary>
    public void Tips(int mode, string value) => TipsBannerRefresh(true, mode, value);

    public void TipsBannerRefresh(bool isActive, int mode, string value)
    {
        // Hiding leaves the old words in place, so the banner does not go blank while it fades.
        if (isActive)
        {
            tipsBannerUeg?.Refresh(mode);
            tipsBannerTxt.Text = value;
        }
        Guild.PanelGeneralAnimation_Banner(tipsBannerCan, isActive);
    }

    public void TipsVezRefresh(bool isActive, string? value)
    {
        // Ends the running fade and the earlier timer with it. Otherwise words spoken 3 seconds
        // after the last ones would vanish after 1 second instead of 4.
        Tweens.Kill(tipsVezCan);
        tipsVez.Object.Shown = isActive;
        if (isActive)
            tipsVezTxt.Text = value ?? "";
        tipsVezCan.FadeTo(isActive ? 1 : 0, isActive ? 0.3 : 0.15);
        if (isActive)
            Tweens.Call(VezSpeaksSeconds, () => TipsVezRefresh(false, null), tipsVezCan).Owner(Object);
    }

    void LogoRefresh()
    {
        var isMember = Status is GuildPlayerStatus.Member or GuildPlayerStatus.Leader;
        (logoNoneImg.Shown, logoHaveImg.Shown) = (!isMember, isMember);
        // A member whose guild has not arrived yet keeps the name and logo shown before.
        if (!isMember || Guild.DataGuild.DataGuild is not { } guild)
            return;
        logoNameTxt.Plain = true;
        logoNameTxt.Text = GuildWords.Decent(guild.Name);
        logoItemScript.Refresh(guild.Logo);
    }

    static void ShowGuild()
    {
        if (Guild.DataGuild.DataGuild is not { } guild)
            return;
        VoiceManager.PlayTouch(true);
        // Opened first, so that the panel is there to hear Setup_Auto.
        UIManager.OpenPanel(Common.GuildViewPanel);
        MessageManager.Instance.DispatchMessage(Common.GuildViewPanel, "Setup_Auto", guild);
    }
}
