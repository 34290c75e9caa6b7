/*
 * Fades the light and starts the sparkles of a blue button, but only once LevelBtn has set isPlay.
 */
namespace Tobrellan.Game;

/// <summary>The light of a blue level button, as its clip asks for it.</summary>
public partial class LevelBtnLightImgDoFade : Component
{
    public bool isPlay;
    Image? BtnLight;
    readonly List<Particles> diEffects = [];

    public void FadeBtnLightImg(float fadeTime) => Light?.FadeTo(0, fadeTime).Ease(Ease.OutQuad);
    public void ShowBtnLightImg(float showTime) => Light?.FadeTo(1, showTime).Ease(Ease.InQuad);

    public void ShowDiEffect()
    {
        if (!isPlay)
            return;
        if (diEffects.Count == 0)
            Child("blueBtnPS/Bottom")?.AllBelow(diEffects, hidden: true);
        foreach (var effect in diEffects)
            effect.Play();
    }

    /// <summary>
    /// Looked up at first use and again if the old image has died; null before isPlay, so both
    /// fades do nothing.
    /// </summary>
    Image? Light => isPlay ? BtnLight = BtnLight.Live() ?? Child("blueBtnPS/Top/baibian")?.Get<Image>() : null;
}
