using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Tobrellan.Baker.Tables;

/// <summary>The lessons of one feature or restaurant, as they are written.</summary>
sealed class LessonFile(string path, Action<string, int, string> report)
{
    public const string Name = "lessons.xml";

    public string Path => path;

    /// <summary>0 for the lessons of a feature.</summary>
    public int Region { get; } = int.TryParse(System.IO.Path.GetFileName(System.IO.Path.GetDirectoryName(path))!.Split('-')[0], out var region) ? region : 0;

    public List<XElement> Lessons { get; } = [];

    public LessonFile Read()
    {
        try
        {
            Lessons.AddRange(Children(XDocument.Load(path, LoadOptions.SetLineInfo).Root!, "lesson"));
        }
        catch (XmlException problem)
        {
            report(path, problem.LineNumber, problem.Message);
        }
        return this;
    }

    public static int LineOf(XElement element) => ((IXmlLineInfo)element).LineNumber;

    public static string Text(XElement element, string name) => (string?)element.Attribute(name) ?? "";

    public static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public void Wrong(XElement element, string text) => report(path, LineOf(element), text);

    public List<XElement> Children(XElement parent, string name)
    {
        foreach (var other in parent.Elements().Where(child => child.Name != name))
            Wrong(other, $"<{other.Name}> stands where a <{name}> is expected");
        return [.. parent.Elements(name)];
    }

    public void AllowOnly(XElement element, IEnumerable<string> names)
    {
        foreach (var unknown in element.Attributes().Select(attribute => attribute.Name.LocalName).Except(names))
            Wrong(element, $"a {element.Name} has no \"{unknown}\"");
    }

    public int Number(XElement element, string name)
    {
        var number = Parse(element, Text(element, name));
        if (number != Math.Floor(number))
            Wrong(element, $"{name} is a whole number");
        return (int)number;
    }

    public int Tenths(XElement element, string name) => (int)Math.Round(Parse(element, Text(element, name)) * 10);

    public double Parse(XElement element, string text)
    {
        if (double.TryParse(text, CultureInfo.InvariantCulture, out var number) || text == "")
            return number;
        Wrong(element, $"\"{text}\" is no number");
        return 0;
    }

    public bool Flag(XElement element, string name, bool otherwise = false)
    {
        var text = Text(element, name);
        if (text is not ("" or "true" or "false"))
            Wrong(element, $"{name} is true or false");
        return text == "" ? otherwise : text == "true";
    }

    public T Choice<T>(XElement element, string text, T otherwise) where T : struct, Enum
    {
        if (text == "")
            return otherwise;
        if (Enum.GetNames<T>().Contains(text))
            return Enum.Parse<T>(text);
        Wrong(element, $"there is no {typeof(T).Name} \"{text}\"");
        return otherwise;
    }
}
