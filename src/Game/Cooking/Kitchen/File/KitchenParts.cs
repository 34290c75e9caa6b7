using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Tobrellan.Game;

/// <summary>What stands inside a row or a food: components and objects, written as in any template.</summary>
public sealed class KitchenParts
{
    public static readonly KitchenParts None = new([]);

    readonly Part[] parts;

    readonly record struct Part(XElement Element, string File, int Line)
    {
        public string Name => Element.Name.LocalName;
        public bool IsComponent => Name is not ("node" or "use");
    }

    KitchenParts(Part[] parts) => this.parts = parts;

    public bool HasMachine => Array.Exists(parts, part => Templates.ComponentClass(part.Name)?.IsAssignableTo(typeof(BaseProductManager)) == true);

    /// <summary>Of a food with a machine, all but its own look belongs to its slot.</summary>
    public KitchenParts OnSlot => HasMachine ? new([.. parts.Where(part => part.Name != nameof(DmProduct))]) : None;
    public KitchenParts OnFood => HasMachine ? new([.. parts.Where(part => part.Name == nameof(DmProduct))]) : this;

    /// <summary>Each component that the game does not have, with where it is asked for.</summary>
    internal IEnumerable<(string Source, string Name)> Unknown() =>
        parts.Where(part => part.IsComponent && Templates.ComponentClass(part.Name) is null).Select(part => ($"{part.File}({part.Line})", part.Name));

    /// <summary>These and more. A component that is there already changes only in what is stated.</summary>
    internal KitchenParts With(IEnumerable<XElement> elements, string file)
    {
        var all = parts.ToList();
        foreach (var element in elements)
        {
            var part = new Part(new(element), file, ((IXmlLineInfo)element).LineNumber);
            var known = part.IsComponent ? all.FindIndex(other => other.Name == part.Name) : -1;
            if (known < 0)
            {
                all.Add(part);
                continue;
            }
            var before = all[known].Element;
            part.Element.Add(before.Attributes().Where(attribute => element.Attribute(attribute.Name) is null));
            part.Element.Add(before.Elements().Where(inner => element.Element(inner.Name) is null));
            all[known] = part;
        }
        return new([.. all]);
    }

    /// <summary>The same under the class names of an heir.</summary>
    internal KitchenParts Renamed(Func<string, string> rename) => new([.. parts.Select(part =>
    {
        var copy = new XElement(part.Element);
        foreach (var element in copy.DescendantsAndSelf())
            element.Name = rename(element.Name.LocalName);
        return part with { Element = copy };
    })]);

    /// <summary>Gives them to an object of a template. References that begin with a slash start at the root.</summary>
    public void Furnish(SceneObject thing, SceneObject root)
    {
        if (parts.Length == 0)
            return;
        // Each stands in its line again, so that a mistake is told with the right one.
        var text = new StringBuilder("<node>");
        var line = 1;
        foreach (var part in parts)
        {
            text.Append('\n', Math.Max(0, part.Line - line)).Append(part.Element.ToString(SaveOptions.DisableFormatting));
            line = Math.Max(line, part.Line);
        }
        Templates.Furnish(thing, root, text.Append("</node>").ToString(), parts[^1].File);
    }
}
