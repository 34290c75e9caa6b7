/*
 * Reads a kitchen from XML into records, setting by reflection the field that each attribute
 * names. Parse reads the root, takes over the model if there is one, then reads the elements in
 * order; Complete fills in what was left out, and Check tests the result. Faults in the file are
 * gathered in Errors with their line rather than thrown, and damaged XML ends the reading at once.
 */
using System.Collections;
using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Tobrellan.Game;

// Elements are records, attributes their fields.
public sealed partial class KitchenFile
{
    string path = "";

    /// <param name="models">Finds the file that an heir is like; the game's own when none is given.</param>
    public static KitchenFile Parse(string text, string path, Func<int, KitchenFile?>? models = null)
    {
        var file = new KitchenFile { path = "content/" + path };
        try
        {
            file.Read(XDocument.Parse(text, LoadOptions.SetLineInfo).Root!, models ?? Of);
            file.Complete();
            file.Check();
        }
        catch (XmlException damage)
        {
            file.Errors.Add($"{file.path}({damage.LineNumber}): {damage.Message}");
        }
        return file;
    }

    void Read(XElement root, Func<int, KitchenFile?> models)
    {
        Bind(this, root);
        if (like != 0)
        {
            // A kitchen that is like itself gets no model, which Inherit reports; looking it up
            // would lead back here.
            Inherit(like == region ? null : models(like));
            // Bound again because Inherit has overwritten form and room with the model's, and the
            // heir's own attributes must win.
            Bind(this, root);
        }
        // One <dish> of its own replaces all of the model's dishes. This must come before the
        // loop, which appends and counts on from the last.
        if (root.Element("dish") is not null)
            Dishes.Clear();
        foreach (var element in root.Elements())
        {
            switch (element.Name.LocalName)
            {
                case "row":
                    ReadRow(element);
                    break;
                case "food":
                    ReadFoods(element);
                    break;
                case "dish":
                    ReadDishes(element);
                    break;
                default:
                    Wrong(SourceOf(element), $"there is no <{element.Name}> in a kitchen");
                    break;
            }
        }
    }

    // Rows may share a name. An heir's changes the model's first of that name that it has not changed yet.
    void ReadRow(XElement element)
    {
        var name = (string?)element.Attribute("name");
        // Remove both tests and claims a copy, so each is changed once. If the model has two rows
        // "pan", the heir's first two elements of that name change them and a third adds a new
        // row.
        var row = Rows.Find(row => row.name == name && inherited.Remove(row));
        if (row is null)
            Rows.Add(row = new());
        Bind(row, element);
        row.Parts = row.Parts.With(element.Elements(), path);
    }

    void ReadFoods(XElement element)
    {
        var stated = new FoodRow();
        if (Bind(stated, element) && stated.n.Count == 0)
            Wrong(stated, "<food> needs its number, n");
        foreach (var number in stated.n)
        {
            var food = FoodOf(number);
            if (food is null)
                Foods.Add(food = new());
            else if (!inherited.Remove(food))
                Wrong(stated, $"food {number} is there already");
            // This sets n and look to the whole lists, so both are cut down to this food's share
            // below. With n="3 4 5" and look="a b", 3 gets a, 4 gets b, and 5 gets b too, as the
            // last look serves for the rest.
            Bind(food, element);
            food.n = [number];
            food.look = stated.look.Count > 0 ? [stated.LookOf(number)] : food.look;
            food.Parts = food.Parts.With(element.Elements(), path);
        }
    }

    // Dishes count on from the one before.
    void ReadDishes(XElement element)
    {
        var row = new DishRow();
        Bind(row, element);
        try
        {
            // After dish 4, the set "1 [2]" gives dish 5 of food 1 and dish 6 of foods 1 and 2.
            // Dishes with row false get 0 and are passed over in the count.
            var number = row.no != 0 ? row.no : Dishes.LastOrDefault(dish => dish.Row.row)?.Number + 1 ?? 1;
            foreach (var dish in DishSet.Of(row.set))
                Dishes.Add(new(row.row ? number++ : 0, dish, row));
        }
        catch (FormatException)
        {
            Wrong(row, $"\"{row.set}\" is no set of dishes");
        }
    }

    bool Bind(KitchenLine record, XElement element)
    {
        record.Source = SourceOf(element);
        var isRight = true;
        // No short circuit, so one bad attribute does not hide the next.
        foreach (var attribute in element.Attributes())
            isRight &= Bind(record, element.Name.LocalName, attribute.Name.LocalName, attribute.Value);
        return isRight;
    }

    bool Bind(KitchenLine record, string element, string name, string value)
    {
        // Only public fields are found, and the case must match.
        if (record.GetType().GetField(name) is not { } field)
            return Wrong(record, $"<{element}> has no \"{name}\"");
        try
        {
            field.SetValue(record, ValueOf(field.FieldType, value));
            return true;
        }
        catch (Exception wrong) when (wrong is FormatException or ArgumentException or OverflowException)
        {
            return Wrong(record, $"\"{value}\" is no {name}");
        }
    }

    static object ValueOf(Type type, string text)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsEnum)
            return Enum.Parse(type, text, ignoreCase: true);
        if (!type.IsGenericType)
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        // The remaining types are lists, made of the words. Empty text gives an empty list, with
        // which an heir can clear one that it inherited.
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var word in Words(text))
            list.Add(Convert.ChangeType(word, type.GetGenericArguments()[0], CultureInfo.InvariantCulture));
        return list;
    }

    static string[] Words(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    string SourceOf(XElement element) => $"{path}({((IXmlLineInfo)element).LineNumber})";

    bool Wrong(KitchenLine record, string problem) => Wrong(record.Source, problem);

    bool Wrong(string source, string problem)
    {
        // ReadFoods binds the same element several times, so the same fault can arrive more than
        // once. The result is false so that Bind can return it directly.
        if (!Errors.Contains($"{source}: {problem}"))
            Errors.Add($"{source}: {problem}");
        return false;
    }

    // What the file leaves out

    void Complete()
    {
        foreach (var row in Rows)
            row.ReadName();
        // The first slot row that names no foods gets all that need a slot, by rising number. This
        // comes before row.Complete, which then finds holds filled.
        if (Rows.Find(row => row.Kind == PlaceKind.slot && row.holds.Count == 0) is { } slots)
            slots.holds = [.. Foods.Where(NeedsSlot).Select(food => food.Number).Order()];
        foreach (var row in Rows)
            row.Complete(Form);
    }

    // Not what a machine makes out of nothing, or out of something else.
    bool NeedsSlot(FoodRow food)
    {
        var number = food.Number;
        // These come along with another food, have a slot already, or are supplied by a row
        // itself.
        if (food.with.Count > 0 || SlotOf(number) is not null || Rows.Exists(row => row.fills == number || row.starts == number || (row.refill != "" && row.holds.Contains(number))))
            return false;
        // What is left goes without a slot only if some row gives it and it has neither an
        // operation of its own nor a way to anything but plates or cups.
        return food.@do != "" || Row(food.to) is { Kind: not (PlaceKind.plate or PlaceKind.cup) } || !Rows.Exists(row => row.gives == number);
    }
}
