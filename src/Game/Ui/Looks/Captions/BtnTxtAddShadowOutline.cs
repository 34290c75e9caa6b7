/*
 * Adds styles of its own to those of CaptionLook and stores the current one as a BtnColorType.
 * SetNewBtnColor goes through the base class, which sets the number and asks StyleOf for the look
 * to apply.
 */
namespace Tobrellan.Game;

/// <summary>The caption styles of buttons and titles.</summary>
public class BtnTxtAddShadowOutline : CaptionLook
{
    static readonly Dictionary<BtnColorType, CaptionStyle> more = new()
    {
        [BtnColorType.GrowthPackage] = CaptionStyle.Of("#1F590E96", new(1.5f, 1.5f), "#22510C96", new(-1.5f, 2), "#C0F36F50", new(1.5f, -2)),
        [BtnColorType.FlipCardGrey] = CaptionStyle.Of("#6A6A6A80", new(2, -2), "#ECECEC80", new(1, 2), "#82828280", new(1, -2)),
        [BtnColorType.FlipCardDiam] = CaptionStyle.Of("#1F590E80", new(2, -2), "#588F3F80", new(1, 2), "#94E90E80", new(1, -2)),
        [BtnColorType.FlipCardVideo] = CaptionStyle.Of("#97510D80", new(2, -2), "#FFF66980", new(1, 2), "#B8511280", new(1, -2)),
    };

    public BtnColorType btncolor;
    public CaptionStyle? Growth, FlipCardGrey, FlipCardDiam, FlipCardVideo;

    protected override int Style { get => (int)btncolor; set => btncolor = (BtnColorType)value; }

    public void SetNewBtnColor(BtnColorType color) => Change((int)color);

    /// <summary>
    /// A style set on this component wins, then the table above, then the base class with its own
    /// fields and table. FlipCardGrey with an empty field fails its condition, falls to the last
    /// arm and is found in the table.
    /// </summary>
    protected override CaptionStyle? StyleOf(int style) => (BtnColorType)style switch
    {
        BtnColorType.GrowthPackage when Growth is not null => Growth,
        BtnColorType.FlipCardGrey when FlipCardGrey is not null => FlipCardGrey,
        BtnColorType.FlipCardDiam when FlipCardDiam is not null => FlipCardDiam,
        BtnColorType.FlipCardVideo when FlipCardVideo is not null => FlipCardVideo,
        var kind => more.GetValueOrDefault(kind) ?? base.StyleOf(style),
    };

    protected override void Refuse() => Log.Warn($"{Object.Name}: this font has its own outline or shadow");
}
