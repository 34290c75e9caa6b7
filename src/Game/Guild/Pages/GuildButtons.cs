using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

static class GuildButtons
{
    /// <summary>Green while it leads on, grey while something is missing. A grey one may still take taps, to tell what.</summary>
    public static void ShowReady(this Button button, bool isReady)
    {
        Common.setImgGray(button.Get<Image>(), !isReady);
        button.Child("Text")?.Get<BtnTxtAddShadowOutline>()?.SetNewBtnColor(isReady ? BtnColorType.Green : BtnColorType.Grey);
    }
}
