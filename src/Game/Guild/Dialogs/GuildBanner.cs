namespace Tobrellan.Game.GuildSystem;

/// <summary>A short notice that comes up and goes by itself: good news on green, a refusal on red.</summary>
public class GuildBanner : Component
{
    public const int News = 0, Refusal = 1;

    // From the template
    public Fader tipsBannerCan = null!;
    public Image Ground = null!;
    public Label tipsBannerTxt = null!;

    public void Show(int state, string words)
    {
        Ground.Sprite = Assets.Load<Sprite>(state == News ? "art/ui/ribbon-leaf" : "art/ui/ribbon-tomato");
        tipsBannerTxt.Get<BtnTxtAddShadowOutline>()?.SetNewBtnColor(state == News ? BtnColorType.Green : BtnColorType.Red);
        tipsBannerTxt.Text = words;
        GuildManager.Instance.PanelGeneralAnimation_Banner(tipsBannerCan, true);
    }

    public void Hide() => GuildManager.Instance.PanelGeneralAnimation_Banner(tipsBannerCan, false);
}
