/*
 * Turns the pictures.xml of one folder into recipes, and makes plain recipes for drawings that
 * none names. The constructor does the loading: ReadAll walks the root's children, repeats what
 * stands in an each element, and collects recipes and the rules of drawings elements. Plain,
 * IsPart and OnlyNamed then answer from the root and those rules. Faults go to the kitchen with a
 * line number and reading goes on; a wrong value falls back to its default, while a picture with a
 * layer that can't be read is left out.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Tobrellan.Baker;

/// <summary>Reads a folder's pictures.xml. src/Engine/README.md tells what may stand in it.</summary>
sealed partial class RecipeFile
{
    public const string FileName = "pictures.xml";

    readonly Kitchen kitchen;
    readonly Drawings drawings;
    readonly Ramps ramps;
    readonly Cooking cooking;
    readonly string file;
    readonly string folder;
    readonly List<(Regex Name, XElement Rule)> rules = [];
    /// <summary>
    /// Stays this empty element when the file is missing or is no sound XML, so defaults read from
    /// it are empty, false or 0.
    /// </summary>
    XElement root = new("pictures");

    public List<Recipe> Recipes { get; } = [];

    /// <summary>Drawings in the folder are not sprites by themselves.</summary>
    public bool OnlyNamed => Flag(root, "onlyNamed");

    public RecipeFile(Kitchen kitchen, Drawings drawings, Ramps ramps, Cooking cooking, string folder)
    {
        (this.kitchen, this.drawings, this.ramps, this.cooking, this.folder) = (kitchen, drawings, ramps, cooking, folder);
        file = Path.Combine(folder, FileName);
        if (!File.Exists(file))
            return;
        try
        {
            root = XDocument.Load(file, LoadOptions.SetLineInfo).Root!;
            if (root.Name != "pictures")
                Fail(root, $"<{root.Name}> should be <pictures>");
            else
                ReadAll(root, []);
        }
        catch (XmlException problem)
        {
            kitchen.Report(file, problem.LineNumber, problem.Message);
        }
    }

    /// <summary>Whether a drawing is only seen in other pictures, and no sprite by itself.</summary>
    public bool IsPart(string drawing) => RuleFor(drawing) is { } rule && Flag(rule, "part");

    /// <summary>The recipe of a drawing that no recipe names.</summary>
    public Recipe Plain(string drawing)
    {
        var name = Path.GetFileNameWithoutExtension(drawing);
        var rule = RuleFor(drawing);
        // Pivot, quality and scale come from the rule, then from the root; border only from the
        // rule, later and alone only from the root. With scale 2 at the root and 0.5 in the rule
        // the result is 0.5; with neither it is 0.
        return new Recipe
        {
            File = drawing,
            Line = 0,
            Folder = kitchen.ContentPath(folder),
            Name = name,
            Layers = [new Layer { Drawing = drawing, Pivot = Text(rule, "pivot") is { Length: > 0 } own ? own : Text(root, "pivot") }],
            Border = rule is null ? null : Numbers(rule, "border", 4),
            Later = Flag(root, "later"),
            Alone = Flag(root, "alone"),
            Quality = (int)(rule is null ? Number(root, "quality") : Number(rule, "quality", Number(root, "quality"))),
            Scale = rule is null ? Number(root, "scale") : Number(rule, "scale", Number(root, "scale")),
        };
    }

    /// <summary>
    /// Matches the name without folder and extension. Of several matching rules the last one wins
    /// whole; their attributes are not merged. With no match LastOrDefault gives an empty tuple,
    /// whose Rule is null.
    /// </summary>
    XElement? RuleFor(string drawing) => rules.LastOrDefault(rule => rule.Name.IsMatch(Path.GetFileNameWithoutExtension(drawing))).Rule;

    /// <summary>
    /// The values are those set by the surrounding each elements. An each calls this again on its
    /// children once a round, so nested ones multiply: three rounds around two give six.
    /// </summary>
    void ReadAll(XElement parent, Dictionary<string, string> values)
    {
        foreach (var element in parent.Elements())
            switch (element.Name.LocalName)
            {
                case "each":
                    foreach (var round in Rounds(element, values))
                        ReadAll(element, round);
                    break;
                case "drawings":
                    Check(element, "match", "pivot", "border", "scale", "quality", "part");
                    rules.Add((Pattern(Text(element, "match")), element));
                    break;
                case "picture":
                    if (ReadPicture(Filled(element, values)) is { } recipe)
                        Recipes.Add(recipe);
                    break;
                default:
                    Fail(element, $"<{element.Name}> is not known here; there are <picture>, <drawings> and <each>");
                    break;
            }
    }

    // <each n="1..3" city="los-angeles london hong-kong">: the lists go side by side.
    IEnumerable<Dictionary<string, string>> Rounds(XElement each, Dictionary<string, string> outer)
    {
        // Outer values are filled in before the list is split, so an inner list may depend on the
        // outer round, as in n="1..{last}".
        var lists = each.Attributes().ToDictionary(a => a.Name.LocalName, a => Items(Fill(a.Value, outer)));
        var count = lists.Count == 0 ? 0 : lists.Values.Max(list => list.Length);
        // A list of one item serves for all rounds: n="1..3" beside side="left" gives three
        // rounds, each with left. Two items beside three are a fault, and then there is no round
        // at all.
        if (lists.Values.Any(list => list.Length != count && list.Length != 1))
        {
            Fail(each, $"lists of different lengths: {string.Join(", ", lists.Select(l => $"{l.Key} has {l.Value.Length}"))}");
            yield break;
        }
        for (var i = 0; i < count; i++)
        {
            var round = new Dictionary<string, string>(outer);
            foreach (var (name, list) in lists)
                round[name] = list[list.Length == 1 ? 0 : i];
            yield return round;
        }
    }

    /// <summary>
    /// Spaces separate the items, and an item such as 2..4 becomes 2, 3, 4 with both ends included,
    /// so "2..4 9" gives four items. The numbers are written anew, so 01..03 gives 1, 2, 3 without
    /// zeros.
    /// </summary>
    static string[] Items(string list) =>
        [.. list.Split(' ', StringSplitOptions.RemoveEmptyEntries).SelectMany(item => Range().Match(item) is { Success: true } range
            ? Enumerable.Range(int.Parse(range.Groups[1].Value), int.Parse(range.Groups[2].Value) - int.Parse(range.Groups[1].Value) + 1).Select(n => n.ToString())
            : [item])];

    /// <summary>
    /// Gives a copy, because the element is read again in the next round and must keep its
    /// placeholders.
    /// </summary>
    XElement Filled(XElement element, Dictionary<string, string> values)
    {
        if (values.Count == 0)
            return element;
        var copy = new XElement(element);
        // Copies lose their lines; the nearest one that is known serves for faults.
        copy.AddAnnotation(element);
        foreach (var attribute in copy.DescendantsAndSelf().SelectMany(e => e.Attributes()))
            attribute.Value = Fill(attribute.Value, values);
        return copy;
    }

    /// <summary>
    /// The tripled braces write a literal brace on either side of the name: with n = 2, "plate-{n}"
    /// becomes "plate-2". A name in braces that has no value stays as it is.
    /// </summary>
    static string Fill(string text, Dictionary<string, string> values)
    {
        foreach (var (name, value) in values)
            text = text.Replace($"{{{name}}}", value);
        return text;
    }

    Recipe? ReadPicture(XElement element)
    {
        var path = Text(element, "name");
        if (path == "")
        {
            Fail(element, "a picture needs a name");
            return null;
        }
        var layers = element.Elements().ToArray();
        foreach (var other in layers.Where(l => l.Name != "layer"))
            Fail(other, $"<{other.Name}> is not known in a picture; write <layer>");
        // A picture with draw, ready or text is itself a layer, and comes before its child layers
        // in the list.
        var own = element.Attributes().Any(a => a.Name.LocalName is "draw" or "ready" or "text") ? [element] : Array.Empty<XElement>();
        if (own.Length + layers.Length == 0)
            Fail(element, $"{path} has neither draw=\"group/name\" nor ready=\"code\" nor text nor a <layer>");

        string[] names = ["name", "size", "pivot", "border", "scale", "clip", "shadow", "tiles", "quality", "later"];
        Check(element, own.Length > 0 ? [.. names, .. LayerNames(element)] : names);

        // ReadLayer gives null for a layer it can't read and OfType drops it, so a shorter list
        // shows that one failed. All are read before giving up, so that faults in later layers are
        // told too.
        var all = own.Concat(layers).Select(e => ReadLayer(e, e == element)).OfType<Layer>().ToArray();
        if (all.Length == 0 || all.Length < own.Length + layers.Length)
            return null;

        // The name may hold a path from this folder: "menu/soup" goes to the subfolder menu as
        // soup. Without a slash cut is -1, so the slice from 0 keeps the whole name.
        var cut = path.LastIndexOf('/');
        var size = Numbers(element, "size", 2);
        // Scale and quality fall back to the root, and so does later if the picture doesn't give
        // it; later="false" here overrules a true at the root. The root's pivot is not used here,
        // only in Plain.
        return new Recipe
        {
            File = file,
            Line = LineOf(element),
            Folder = kitchen.ContentPath(Path.GetFullPath(Path.Combine(folder, cut < 0 ? "." : path[..cut]))),
            Name = path[(cut + 1)..],
            Layers = all,
            Size = size is null ? null : new Vector2(size[0], size[1]),
            Pivot = layers.Length > 0 ? Text(element, "pivot") : "",
            Border = Numbers(element, "border", 4),
            Scale = Number(element, "scale", Number(root, "scale")),
            Clip = Text(element, "clip"),
            Shadow = Text(element, "shadow"),
            Alone = Flag(root, "alone"),
            Later = Text(element, "later") is "" ? Flag(root, "later") : Flag(element, "later"),
            Tiles = Number(element, "tiles") is > 0 and var side ? new Tiles((int)side) : null,
            Quality = (int)Number(element, "quality", Number(root, "quality")),
        };
    }

    static readonly string[] writingNames = ["font", "letters", "colour", "outline", "spacing", "bow"];

    /// <summary>
    /// An attribute that ReadLayer comes to read must be named here too, or Check reports it as
    /// unknown.
    /// </summary>
    static readonly string[] layerNames =
    [
        "draw", "ready", "text", "at", "width", "height", "fit", "stretch", "pivot", "grow", "turn", "flip", "alpha",
        "tint", "grey", "cook", "swap", "level", "over", "overSwap", "blur", "sweep",
    ];

    static string[] LayerNames(XElement element) => Text(element, "text") == "" ? layerNames : [.. layerNames, .. writingNames];

    Layer? ReadLayer(XElement element, bool isPicture)
    {
        if (!isPicture)
            Check(element, LayerNames(element));
        var draw = Text(element, "draw");
        var drawing = draw == "" ? "" : FindDrawing(element, draw);
        var over = Text(element, "over");
        var writing = ReadWriting(element);
        // An empty drawing means that none was asked for, null that the search failed. Failure
        // drops the layer even if it has text; without a draw, ready or writing must be there.
        if (drawing is null || draw == "" && Text(element, "ready") == "" && writing is null)
            return null;
        return new Layer
        {
            Drawing = drawing,
            Ready = Text(element, "ready"),
            Writing = writing,
            At = Pair(element, "at"),
            Width = Number(element, "width"),
            Height = Number(element, "height"),
            Fit = Pair(element, "fit"),
            Stretch = Pair(element, "stretch"),
            // With layers the pivot is the picture's, not the lowest layer's.
            Pivot = isPicture && element.HasElements ? "" : Text(element, "pivot"),
            Grow = Number(element, "grow", 1),
            Turn = Number(element, "turn"),
            Flip = Flag(element, "flip"),
            Alpha = Number(element, "alpha", 1),
            Tint = Colour(element, "tint"),
            Grey = Number(element, "grey"),
            Cook = ReadCooking(element),
            Swap = ReadSwap(element, "swap"),
            Over = over == "" ? "" : FindDrawing(element, over) ?? "",
            OverSwap = ReadSwap(element, "overSwap"),
            Blur = Number(element, "blur"),
            Sweep = Number(element, "sweep"),
        };
    }

    Writing? ReadWriting(XElement element)
    {
        if (Text(element, "text") is not { Length: > 0 } text)
            return null;
        var face = Text(element, "font");
        if (!kitchen.Faces.Files.ContainsKey(face))
        {
            Fail(element, $"no font '{face}'; there are {string.Join(", ", kitchen.Faces.Files.Keys)}");
            return null;
        }
        var colours = Text(element, "colour") is { Length: > 0 } own ? own : "#FFFFFF";
        var outline = Text(element, "outline").Split(' ');
        if (colours.Split(' ').Append(outline[0] == "" ? "#FFFFFF" : outline[0]).FirstOrDefault(c => !SKColor.TryParse(c, out _)) is { } wrong)
            Fail(element, $"'{wrong}' is no colour");
        // Right are nothing at all or a colour with a width: "#000000 4" passes, while "#000000"
        // alone, a third word, or a width that is no number is reported.
        if (outline.Length > 2 || outline is [not ""] || outline.Length == 2 && !float.TryParse(outline[1], out _))
            Fail(element, $"outline=\"{Text(element, "outline")}\" should be a colour and a width");
        var bow = Numbers(element, "bow", 3) ?? [0, 0, 0];
        return new Writing
        {
            Text = text,
            Face = face,
            Size = Number(element, "letters", 60),
            Colour = colours,
            Outline = outline[0],
            OutlineWidth = outline.Length == 2 && float.TryParse(outline[1], out var width) ? width : 0,
            Spacing = Number(element, "spacing"),
            Bow = new Vector3(bow[0], bow[1], bow[2]),
        };
    }

    string? FindDrawing(XElement element, string name)
    {
        if (drawings.Find(name, folder) is { } found)
            return found;
        Fail(element, $"no drawing '{name}'");
        return null;
    }

    string ReadCooking(XElement element)
    {
        var cook = Text(element, "cook");
        // The condition also assigns: on success cook becomes what Find gave, and that is returned
        // in place of the name written. If Find gives null, cook still holds that name for the
        // message.
        if (cook == "" || cooking.Find(cook) is { } known && (cook = known) != "")
            return cook;
        Fail(element, $"no way of cooking '{cook}'");
        return "";
    }

    // Upgrade level 1, 2, 3: steel, honey, plum trims.
    string ReadSwap(XElement element, string name)
    {
        var swap = Text(element, name);
        // Only swap takes the level, not overSwap. Level 0 or 1 adds nothing; an empty swap with
        // level 2 gives "; trim honey", so a layer may be recoloured by its level alone.
        if (name == "swap" && Number(element, "level") is >= 2 and var level)
            swap += $"; trim {(level == 2 ? "honey" : "plum")}";
        if (swap == "")
            return "";
        if (ramps.Pairs(swap, out var problem) is { } pairs)
            return Ramps.Text(pairs);
        Fail(element, problem);
        return "";
    }

    void Check(XElement element, params string[] known)
    {
        foreach (var attribute in element.Attributes())
            if (!known.Contains(attribute.Name.LocalName))
                Fail(element, $"'{attribute.Name}' is not known in <{element.Name}>");
    }

    /// <summary>
    /// Absent and empty are the same here, and a null element counts as one without attributes,
    /// which Plain needs when no rule matches.
    /// </summary>
    static string Text(XElement? element, string name) => element?.Attribute(name)?.Value ?? "";

    /// <summary>
    /// Only the exact word true counts; True or 1 give false and no fault.
    /// </summary>
    static bool Flag(XElement element, string name) => Text(element, name) == "true";

    float Number(XElement element, string name, float otherwise = 0)
    {
        var text = Text(element, name);
        if (text == "")
            return otherwise;
        if (float.TryParse(text, out var number))
            return number;
        Fail(element, $"{name}=\"{text}\" is no number");
        return otherwise;
    }

    Vector2 Pair(XElement element, string name) => Numbers(element, name, 2) is { } pair ? new Vector2(pair[0], pair[1]) : default;

    /// <summary>
    /// Null both when absent and when wrong, and only the second is reported. The count must be
    /// exact: for 2, "10 20" passes and "10" does not.
    /// </summary>
    float[]? Numbers(XElement element, string name, int count)
    {
        var text = Text(element, name);
        if (text == "")
            return null;
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == count && words.All(w => float.TryParse(w, out _)))
            return [.. words.Select(float.Parse)];
        Fail(element, $"{name}=\"{text}\" should be {count} numbers");
        return null;
    }

    string Colour(XElement element, string name)
    {
        var text = Text(element, name);
        if (text == "" || SKColor.TryParse(text, out _))
            return text;
        Fail(element, $"{name}=\"{text}\" is no colour");
        return "";
    }

    void Fail(XElement element, string text) => kitchen.Report(file, LineOf(element), text);

    static int LineOf(XElement element)
    {
        // A filled copy has no line of its own, but its annotation leads to the element it was
        // made from. A layer in such a copy has neither, so the climb to its parent gives the
        // picture's line.
        for (var place = element; place is not null; place = place.Parent)
        {
            var known = place.Annotation<XElement>() ?? place;
            if (((IXmlLineInfo)known).HasLineInfo())
                return ((IXmlLineInfo)known).LineNumber;
        }
        return 0;
    }

    /// <summary>
    /// Escape turns a star into \* and Replace makes that .*, while other signs stay literal:
    /// "soup* tea" becomes ^(soup.*|tea)$. The anchors demand the whole name.
    /// </summary>
    static Regex Pattern(string match) => new($"^({string.Join('|', match.Split(' ').Select(m => Regex.Escape(m).Replace("\\*", ".*")))})$");

    [GeneratedRegex(@"^(\d+)\.\.(\d+)$")]
    private static partial Regex Range();
}
