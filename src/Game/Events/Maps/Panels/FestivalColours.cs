/*
 * Picks a ribbon and a plate by the running festival's number and puts them on a panel. A
 * component on the panel does this in OnShow for its own images, while other code can call the
 * static Dye for a single ribbon. Both leave the template's look when the number is outside the
 * table.
 */
namespace Tobrellan.Game;

/// <summary>Gives a panel the colours of the festival that runs. Between festivals it keeps its own.</summary>
public sealed class FestivalColours : Component
{
    const string Sea = "frame", Plum = "frame-hard", Tomato = "frame-super", Honey = "frame-event", Leaf = "frame-leaf";

    /// <summary>
    /// The index is the festival's number, so the order must stay and a new festival goes at the
    /// end. With 17 rows the numbers 0 to 16 have a look.
    /// </summary>
    static readonly (string Ribbon, string Plate)[] looks =
    [
        ("tomato", Leaf), ("rose", Tomato), ("honey", Tomato), ("leaf", Honey), ("rose", Sea),
        ("rose", Leaf), ("plum", Honey), ("sea", Honey), ("tomato", Honey), ("plum", Honey), ("honey", Tomato),
        ("sea", Tomato), ("plum", Sea), ("rose", Plum), ("sea", Leaf), ("leaf", Honey), ("tomato", Honey),
    ];

    // From the template
    public Image? Plate, Ribbon;
    public KitCaption? Title;

    public override void OnShow()
    {
        var festival = FestivalActivityData.Instance.GetFestivalID();
        if (festival < 0 || festival >= looks.Length)
            return;
        Plate?.Sprite = Assets.Load<Sprite>("art/ui/" + looks[festival].Plate);
        Dye(Ribbon, Title, looks[festival].Ribbon);
    }

    /// <summary>A ribbon on a panel that only sometimes belongs to the festival.</summary>
    public static void Dye(SceneObject ribbon)
    {
        if (FestivalActivityData.Instance.GetFestivalID() is >= 0 and var festival && festival < looks.Length)
            Dye(ribbon.Get<Image>(), ribbon.GetBelow<KitCaption>(), looks[festival].Ribbon);
    }

    static void Dye(Image? ribbon, KitCaption? title, string colour)
    {
        ribbon?.Sprite = Assets.Load<Sprite>("art/ui/ribbon-" + colour);
        // The caption has to match the ribbon. Tomato and rose share red through the last case,
        // where a new colour would also end until it gets its own line.
        title?.SetNewBtnColor(colour switch
        {
            "leaf" => BtnColorType.Green,
            "sea" => BtnColorType.Blue,
            "honey" => BtnColorType.Yellow,
            "plum" => BtnColorType.WorldTitlePurple,
            _ => BtnColorType.Red,
        });
    }
}
