/*
 * Lets a caption be styled by UIEffectColor. SetNewBtnColor hands the number to the inherited
 * Change, and CheckTypeColor draws the two guild styles itself and leaves the rest to the base.
 */
using Tobrellan.Game.UIEffectDefine;

namespace Tobrellan.Game;

/// <summary>The same caption styles, and two for the tabs of guild pages.</summary>
public class UIEffectForText : CaptionLook
{
    static readonly Color onTab = new(151 / 255f, 38 / 255f, 20 / 255f);
    static readonly Color offTab = new(253 / 255f, 220 / 255f, 182 / 255f);

    public UIEffectColor btncolor;
    public Color TeamToggleOn_Shadow_color_1 = Color.Parse("#FFF371FF");
    public Vector2 TeamToggleOn_Shadow_Dis_1 = new(1.5f, -1.5f);
    public Color TeamToggleFalse_Shadow_color_1 = Color.Parse("#D19494FF");
    public Vector2 TeamToggleFalse_Shadow_Dis_1 = new(1.5f, -1.5f);

    /// <summary>
    /// The base knows styles as plain numbers; the casts keep btncolor the one place where the
    /// style is stored.
    /// </summary>
    protected override int Style { get => (int)btncolor; set => btncolor = (UIEffectColor)value; }

    public void SetNewBtnColor(UIEffectColor color) => Change((int)color);

    public void Refresh(UIEffectColor color) => SetNewBtnColor(color);

    public override void CheckTypeColor()
    {
        if (btncolor == UIEffectColor.GuildToggleOn)
            ShowTab(onTab, TeamToggleOn_Shadow_color_1, TeamToggleOn_Shadow_Dis_1);
        else if (btncolor == UIEffectColor.GuildToggleFalse)
            ShowTab(offTab, TeamToggleFalse_Shadow_color_1, TeamToggleFalse_Shadow_Dis_1);
        else
            base.CheckTypeColor();
    }

    // Nothing switches the outline on again: tabs stay tabs.
    void ShowTab(Color text, Color shadow, Vector2 offset)
    {
        // Without an outline nothing is touched. With one, the label and both shadows must be
        // there too, since they are used unchecked below.
        if (outline is null)
            return;
        ThisTxt!.Tint = text;
        (shadow1!.Color, shadow1.Offset) = (shadow, offset);
        // A tab keeps only its first shadow; outline and second shadow would otherwise still show
        // the style before.
        outline.Enabled = shadow2!.Enabled = false;
    }
}
