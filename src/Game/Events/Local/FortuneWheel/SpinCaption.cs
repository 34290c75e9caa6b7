/*
 * Paints the button of a wheel by whether the wheel has been turned: sprites, text and text colour
 * change together.
 */
namespace Tobrellan.Game;

/// <summary>A wheel's button: green for its first turn, plum for another one.</summary>
public sealed class SpinCaption : Component
{
    const int SpinText = 210500, AgainText = 210501;

    // From the template
    public Label Text = null!;

    /// <summary>
    /// Null until the first Show, so that call paints whichever value it gets. Later calls, one per
    /// frame, load sprites only on a change.
    /// </summary>
    bool? isAgain;

    public void Show(bool isAgain)
    {
        if (this.isAgain == isAgain)
            return;
        this.isAgain = isAgain;
        var pill = $"art/ui/button-pill-{(isAgain ? "plum" : "leaf")}";
        Get<Image>()!.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(pill);
        Get<ButtonLook>()!.Pressed = AssetsManager.LoadSpriteFromSpriteAtlas($"{pill}-pressed");
        Text.Text = Words.Of(isAgain ? AgainText : SpinText);
        Text.Get<BtnTxtAddShadowOutline>()!.SetNewBtnColor(isAgain ? BtnColorType.WorldTitlePurple : BtnColorType.Green);
    }
}
