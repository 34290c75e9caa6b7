/*
 * Reads a kitchen's XML into rows of places and foods, and answers which row a name, a food or a
 * line leads to. Of loads a region once and keeps the result. Parse binds the root's attributes,
 * copies the rows of the model that like names, reads the file's own elements over them and then
 * checks the whole. Attributes are matched to public fields by reflection, so renaming a field
 * also renames its attribute in the files. Problems are gathered in Errors, which Of logs when it
 * loads the file.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Xml;
using System.Xml.Linq;

namespace Tobrellan.Game;

/// <summary>
/// A kitchen as its file describes it: what stands where, where tapped food goes, and on what conditions. The scene, the taps,
/// the bot and the tutorials all go by it.
/// </summary>
public sealed partial class KitchenFile
{
    /// <summary>
    /// Holds null for a region without a file, so that a missing one is looked up only once.
    /// </summary>
    static readonly Dictionary<int, KitchenFile?> known = [];

    public int region;
    public string @class = "";
    public string form = "old";
    public string room = "";
    public int like;
    public string foods = "";   // of an heir: the model's number and its own, "7:6"
    public string hints = "";
    public int clips;
    public string parts = "";

    public List<PlaceRow> Rows = [];
    public List<FoodRow> Foods = [];

    /// <summary>Each mistake of the file, with its line.</summary>
    public List<string> Errors = [];

    public bool IsOld => form == "old";

    public static KitchenFile? Of(int region)
    {
        if (known.TryGetValue(region, out var file))
            return file;
        file = Assets.Load<string>($"kitchens/{region}.xml") is { } text ? Parse(text, $"kitchens/{region}.xml") : null;
        foreach (var error in file?.Errors ?? [])
            Log.Error(error);
        return known[region] = file;
    }

    public PlaceRow? Row(string name) => Rows.Find(row => row.name == name);

    public FoodRow? FoodOf(int food) => Foods.Find(row => row.n.Contains(food));

    /// <summary>The row that a food goes to: pans where it cooks first, else the line's plates or cups.</summary>
    public PlaceRow? TargetOf(int food) => FoodOf(food) is not { } row ? null : row.to != "" ? Row(row.to) : PlatesOf(row.line);

    /// <summary>
    /// Plates win over cups wherever they stand in the file; a line with cups alone gives its cups,
    /// one with neither gives null.
    /// </summary>
    public PlaceRow? PlatesOf(int line) => Rows.Find(row => row.Line == line && row.Kind == PlaceKind.plate) ?? Rows.Find(row => row.Line == line && row.Kind == PlaceKind.cup);

    // Reading

    public static KitchenFile Parse(string text, string path)
    {
        var file = new KitchenFile();
        try
        {
            // Without SetLineInfo the elements would carry no line numbers for the mistakes.
            var root = XDocument.Parse(text, LoadOptions.SetLineInfo).Root!;
            // The root goes first because like and foods must be known before the model's rows can
            // be copied and renumbered.
            file.Bind(file, root, path);
            if (file.like != 0 && Of(file.like) is { } model)
                file.Inherit(model);
            foreach (var element in root.Elements())
                file.Read(element, path);
            // Only now are all rows known, so a row's "to" may name one further down the file.
            file.Check(path);
        }
        catch (XmlException damage)
        {
            // Text that is not well-formed still yields a file, with this error and no rows; Of
            // returns null only where there is no text at all.
            file.Errors.Add($"content/{path}({damage.LineNumber}): {damage.Message}");
        }
        return file;
    }

    void Read(XElement element, string path)
    {
        switch (element.Name.LocalName)
        {
            // A row or food of the same name changes only what it states. Two rows may share a name when both lie in one file.
            case "row":
                var name = (string?)element.Attribute("name") ?? "";
                // Remove succeeds once for a name: the first such row of an heir changes the
                // copied one, a second is added as a new row.
                var row = inherited.Remove(name) ? Row(name)! : Add(Rows, new PlaceRow());
                Bind(row, element, path);
                break;
            case "food":
                // The first number alone finds the food: "12 13" looks for 12. Copied foods
                // already have the heir's numbers here, so an heir states its own, not the
                // model's.
                var first = int.TryParse(((string?)element.Attribute("n") ?? "").Split(' ')[0], out var n) ? n : 0;
                var food = (like != 0 ? FoodOf(first) : null) ?? Add(Foods, new FoodRow());
                Bind(food, element, path);
                break;
            case "dish":   // the tables know the dishes
                break;
            default:
                Mistake(element, path, $"there is no <{element.Name}> in a kitchen");
                break;
        }
    }

    readonly HashSet<string> inherited = [];

    void Inherit(KitchenFile model)
    {
        // Overrides a form that the heir states itself, since its root was bound before.
        form = model.form;
        // With "7:6 9:8" the model's 7 becomes 6 and its 9 becomes 8, while unlisted numbers stay.
        // A model's number may be listed only once, as ToDictionary throws on a repeat.
        var numbers = foods.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split(':')).ToDictionary(pair => int.Parse(pair[0]), pair => int.Parse(pair[1]));
        List<int> Ours(List<int> theirs) => [.. theirs.Select(food => numbers.GetValueOrDefault(food, food))];
        foreach (var row in model.Rows)
        {
            var own = (PlaceRow)Copy(row);
            own.holds = Ours(row.holds);
            (own.starts, own.gives, own.fills) = (Ours([row.starts])[0], Ours([row.gives])[0], Ours([row.fills])[0]);
            Rows.Add(own);
            inherited.Add(row.name);
        }
        foreach (var row in model.Foods)
        {
            var own = (FoodRow)Copy(row);
            (own.n, own.has, own.not, own.exact) = (Ours(row.n), Ours(row.has), Ours(row.not), Ours(row.exact));
            Foods.Add(own);
        }
    }

    /// <summary>
    /// The copy is shallow: lists that Inherit does not replace, such as at and step, are shared
    /// with the model's row. Set a new list on a copied row, as Bind does; filling the old one
    /// would change the model too.
    /// </summary>
    static object Copy(object row)
    {
        var copy = Activator.CreateInstance(row.GetType())!;
        foreach (var field in row.GetType().GetFields())
            field.SetValue(copy, field.GetValue(row));
        return copy;
    }

    static T Add<T>(List<T> list, T row)
    {
        list.Add(row);
        return row;
    }

    readonly Dictionary<object, int> lines = [];

    void Bind(object row, XElement element, string path)
    {
        lines[row] = ((IXmlLineInfo)element).LineNumber;
        // An unknown attribute or a malformed value is noted and the others are still read; the
        // field keeps its default or inherited value.
        foreach (var attribute in element.Attributes())
        {
            var name = attribute.Name.LocalName;
            if (row.GetType().GetField(name) is not { } field)
            {
                Mistake(element, path, $"<{element.Name}> has no \"{name}\"");
                continue;
            }
            try
            {
                field.SetValue(row, ValueOf(field.FieldType, attribute.Value));
            }
            catch (Exception wrong) when (wrong is FormatException or ArgumentException)
            {
                Mistake(element, path, $"\"{attribute.Value}\" is no {name}");
            }
        }
    }

    static object ValueOf(Type type, string text)
    {
        // PlaceRow.kind is a nullable enum, and IsEnum is true only for the type inside it.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsEnum)
            return Enum.Parse(type, text, ignoreCase: true);
        if (!type.IsGenericType)
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        // A new list each time, so a stated "90 0" replaces an inherited list whole instead of
        // adding to it.
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var word in text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
            list.Add(Convert.ChangeType(word, type.GetGenericArguments()[0], CultureInfo.InvariantCulture));
        return list;
    }

    void Mistake(XObject where, string path, string problem) => Errors.Add($"content/{path}({((IXmlLineInfo)where).LineNumber}): {problem}");

    // What must fit

    void Check(string path)
    {
        void Wrong(object row, string problem) => Errors.Add($"content/{path}({lines.GetValueOrDefault(row, 1)}): {problem}");

        var kitchen = typeof(KitchenFile).Assembly.GetType($"Tobrellan.Game.{@class}");
        if (kitchen is null || !typeof(Kitchen).IsAssignableFrom(kitchen))
            Wrong(this, $"there is no kitchen class \"{@class}\"");
        foreach (var row in Rows)
        {
            if (row.to != "" && Row(row.to) is null)
                Wrong(row, $"{row.name} gives to \"{row.to}\", which is no row");
            CheckMethod(row, row.@do, row.name);
        }
        // Foods without a number are passed over because the messages name a food by n[0].
        foreach (var food in Foods.Where(food => food.n.Count > 0))
        {
            if (food.to != "" && Row(food.to) is null)
                Wrong(food, $"food {food.n[0]} goes to \"{food.to}\", which is no row");
            CheckMethod(food, food.@do, $"food {food.n[0]}");
        }

        void CheckMethod(object row, string method, string who)
        {
            if (method != "" && kitchen?.GetMethod(method, BindingFlags.Public | BindingFlags.Instance) is null)
                Wrong(row, $"{who} asks for \"{method}\", which {@class} has not");
        }
    }
}
