/*
 * Carries the isPlay flag beside three calls that leave it and the picture unchanged.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LevelBtnLightImgDoFade : Component
{
    public bool isPlay;

    public void FadeBtnLightImg(float fadeTime) { }
    public void ShowBtnLightImg(float showTime) { }
    public void ShowDiEffect() { }
}
