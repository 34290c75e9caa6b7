namespace Tobrellan.Game;

/// <summary>
/// White letters with a thick line in the colour of the ground that they stand on. Code changes it like any other caption:
/// a button that becomes unavailable turns grey.
/// </summary>
public class KitCaption : BtnTxtAddShadowOutline
{
    const string Cocoa = "#5A3A2E";

    static readonly Dictionary<BtnColorType, CaptionStyle> grounds = new()
    {
        [BtnColorType.Green] = Line("#17564D"),
        [BtnColorType.Red] = Line("#7D1B3A"),
        [BtnColorType.Blue] = Line("#1C437F"),
        [BtnColorType.Yellow] = Line("#8A4210"),
        [BtnColorType.Grey] = Line("#535E7E"),
        [BtnColorType.ShopTitltYellow] = Line("#8A4210"),
        [BtnColorType.ShopTitleGrey] = Line("#535E7E"),
        [BtnColorType.WorldTitlePurple] = Line("#3A1C66"),
        [BtnColorType.DifficultLevel] = Line("#3A1C66"),
        [BtnColorType.GrowthPackage] = Line("#17564D"),
        [BtnColorType.FlipCardGrey] = Line("#535E7E"),
        [BtnColorType.FlipCardDiam] = Line("#17564D"),
        [BtnColorType.FlipCardVideo] = Line("#8A4210"),
    };

    static readonly CaptionStyle usual = Line(Cocoa);

    static readonly Dictionary<string, BtnColorType> byName = new()
    {
        ["leaf"] = BtnColorType.Green,
        ["honey"] = BtnColorType.Yellow,
        ["sea"] = BtnColorType.Blue,
        ["tomato"] = BtnColorType.Red,
        ["plum"] = BtnColorType.WorldTitlePurple,
        ["grey"] = BtnColorType.Grey,
        ["map"] = BtnColorType.PanelTitle,
    };

    /// <summary>The ground by its colour in the kit; "map" for everything without one.</summary>
    public string Ground { get; set; } = "";

    // At once: the first picture must not show letters without their line.
    public override void OnCreate()
    {
        if (byName.TryGetValue(Ground, out var color))
            btncolor = color;
        Prepare();
        if (shadow1 is not null)
            shadow1.Enabled = shadow2!.Enabled = false;
    }

    protected override CaptionStyle? StyleOf(int style) => grounds.GetValueOrDefault((BtnColorType)style, usual);

    protected override Color? TextColor(int style) => null;

    static CaptionStyle Line(string color) => new() { outline_color = Color.Parse(color), Shadow_color_1 = Color.Parse("#00000000"), Shadow_color_2 = Color.Parse("#00000000") };
}
