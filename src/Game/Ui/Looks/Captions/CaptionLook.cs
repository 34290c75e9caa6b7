/*
 * Puts an outline and two shadows on a label and colours them by style number. Prepare adds them
 * once, and a set outline is the sign that the label and both shadows are there too. Change stores
 * a number and calls RefreshTxtEffect, which applies the style through CheckTypeColor and then
 * scales its offsets to the text. Derived classes hold the number and can override how colours and
 * styles are found.
 */
namespace Tobrellan.Game;

/// <summary>
/// Gives the text on its object one of the game's caption styles, by a number that both kinds of captions share. A text that
/// brings its own outline or shadow keeps it. A template may replace any style for its own caption.
/// </summary>
public abstract class CaptionLook : Component
{
    protected const int None = (int)BtnColorType.None;
    protected const int PanelTitle = (int)BtnColorType.PanelTitle;
    protected const int KrJpPanelTitle = (int)BtnColorType.KrJpPanelTitle;

    const int Japanese = 4;
    const int Korean = 5;

    static readonly Color brown = new(0.6823f, 0.2901f, 0.098f);
    static readonly Color titleBrown = new(174 / 255f, 74 / 255f, 25 / 255f);

    /// <summary>
    /// The position is the style number, so an entry put in between would shift all later styles.
    /// Entry 5 is blank and keeps the numbers after it in place.
    /// </summary>
    static readonly CaptionStyle[] usual =
    [
        CaptionStyle.Of("#21631C86", new(1.3f, -1.3f), "#A2EC4651", new(1.5f, -4.5f), "#418C1350", new(0, 3)),
        CaptionStyle.Of("#9C1D1D5F", new(1.3f, -1.3f), "#FFC2B139", new(1.5f, -4.5f), "#BE1C1C50", new(0, 3)),
        CaptionStyle.Of("#07476C86", new(1.3f, -1.3f), "#7ED9FF51", new(1.5f, -4.5f), "#237AAB4B", new(0, 3)),
        CaptionStyle.Of("#D69A3186", new(1.3f, -1.3f), "#FFF5AA28", new(1.5f, -4.5f), "#BC722150", new(0, 3)),
        CaptionStyle.Of("#6A6A6A86", new(1.3f, -1.3f), "#ECECEC51", new(1.5f, -4.5f), "#82828250", new(0, 3)),
        new(),
        CaptionStyle.Of("#FDFE9800", new(1.3f, -1.3f), "#FEFFB1DD", new(0.37f, -3.81f), "#963709FF", new(0.16f, 2.29f)),
        CaptionStyle.Of("#D69A3186", new(1.3f, -1.3f), "#FFF6239D", new(1.5f, -4.5f), "#BC722150", new(0, 0)),
        CaptionStyle.Of("#6A6A6A86", new(1.3f, -1.3f), "#ADADAD51", new(1.5f, -4.5f), "#7B7B7B50", new(0, 3)),
        CaptionStyle.Of("#2F0B0B5C", new(2, -2), "#2F1D4B3C", new(2, -4), "#00000050", new(0, 0)),
        CaptionStyle.Of("#FDFE9800", new(1.3f, -1.3f), "#FDFE98DD", new(1.01f, -2.35f), "#963709FF", new(0, 1.2f)),
        CaptionStyle.Of("#D4AF00CE", new(1.1f, 1.2f), "#FFF5AA90", new(1.1f, 1.2f), "#00000000", new(0, 0)),
        CaptionStyle.Of("#00000000", new(0, 0), "#8442FD66", new(-0.5f, -2.76f), "#28129366", new(-0.5f, -2.76f)),
    ];

    /// <summary>
    /// Left null, a field gives way to the table above; Own ties each to its number.
    /// </summary>
    public CaptionStyle? Green, Blue, Red, Yellow, Grey, Title_Yellow, Title_Grey, WorldTitle_Purple, Brown, Brown_KrJp, Tip_Yellow, Difficult_Purple;

    public Label? ThisTxt;
    public int TxtSize_base = 60;
    public int TxtSize_now;
    public Outline? outline;
    public Shadow? shadow1, shadow2;

    /// <summary>The current style's number.</summary>
    protected abstract int Style { get; set; }

    public override void OnFirstFrame()
    {
        Prepare();
        // Up to the first change the offsets are those of a large text.
        if (outline is not null)
            CheckTypeColor();
    }

    /// <summary>Applies the current style, its offsets fitting the text's size.</summary>
    public void RefreshTxtEffect()
    {
        CheckTypeColor();
        if (outline is null)
            return;
        // The offsets are meant for size 60, so a text of size 30 halves them and 1.3 becomes
        // 0.65. When a style is found, CheckTypeColor has just put back the full offsets, and the
        // factor doesn't build up over repeated calls.
        var scale = (float)TxtSize_now / TxtSize_base;
        outline.Offset *= scale;
        shadow1!.Offset *= scale;
        shadow2!.Offset *= scale;
    }

    /// <summary>Applies the current style as it is.</summary>
    public virtual void CheckTypeColor()
    {
        if (outline is null)
            return;
        // Null leaves the label's colour as it is.
        if (TextColor(Style) is { } color)
            ThisTxt!.Tint = color;
        // This style colours only the text; line and shadows stay as they were.
        if (Style == None)
            return;
        if (StyleOf(Style) is not { } look)
        {
            Log.Warn($"{Object.Name}: no such colour of text");
            return;
        }
        (outline.Color, outline.Offset) = (look.outline_color, look.outline_Dis);
        (shadow1!.Color, shadow1.Offset) = (look.Shadow_color_1, look.shadow_Dis_1);
        (shadow2!.Color, shadow2.Offset) = (look.Shadow_color_2, look.shadow_Dis_2);
    }

    protected void Change(int style)
    {
        // Before Prepare has run only the number is kept, and Prepare applies it later.
        Style = style;
        RefreshTxtEffect();
    }

    protected virtual Color? TextColor(int style) => style switch
    {
        None or KrJpPanelTitle => brown,
        PanelTitle => titleBrown,
        _ => null,
    };

    /// <summary>
    /// A number outside the table gives null, which CheckTypeColor reports while leaving the
    /// current look.
    /// </summary>
    protected virtual CaptionStyle? StyleOf(int style) => Own(style) ?? (style >= 0 && style < usual.Length ? usual[style] : null);

    protected virtual void Refuse() { }

    protected void Prepare()
    {
        // Does its work once; without a label there is nothing to dress, and outline stays null.
        if (outline is not null || Get<Label>() is not { } label)
            return;
        ThisTxt = label;
        // The number itself is exchanged, so that text colour, line and shadows all come from the
        // Korean and Japanese title style.
        if (Style == PanelTitle && PlayerRuntimeData.PlayerLanguage() is Japanese or Korean)
            Style = KrJpPanelTitle;
        if (Get<TextLook>() is not null)
        {
            Refuse();
            // With outline still null, later changes of style store their number but leave this
            // text's look alone.
            return;
        }
        // Taken once, so the scale keeps to the size the label has now.
        TxtSize_now = (int)label.Size;
        outline = Object.Add<Outline>();
        shadow1 = Object.Add<Shadow>();
        shadow2 = Object.Add<Shadow>();
        RefreshTxtEffect();
    }

    /// <summary>
    /// The numbers follow the table, not the order of the fields: 1 is Red and 2 is Blue.
    /// </summary>
    CaptionStyle? Own(int style) => style switch
    {
        0 => Green,
        1 => Red,
        2 => Blue,
        3 => Yellow,
        4 => Grey,
        PanelTitle => Brown,
        7 => Title_Yellow,
        8 => Title_Grey,
        9 => WorldTitle_Purple,
        KrJpPanelTitle => Brown_KrJp,
        11 => Tip_Yellow,
        12 => Difficult_Purple,
        _ => null,
    };
}
