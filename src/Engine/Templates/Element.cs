/*
 * Reads the XML text of a content file into a tree of elements, whose lines let later errors point
 * at the right place. Parse makes one pass with a stack of the elements still open, and the top
 * one takes new children and text.
 */
using System.Xml;

namespace Tobrellan.Engine;

/// <summary>An element of a content file, with its line for messages.</summary>
sealed class Element(string name, int line)
{
    static readonly XmlReaderSettings settings = new() { IgnoreComments = true, IgnoreWhitespace = true, IgnoreProcessingInstructions = true };

    public readonly string Name = name;
    public readonly int Line = line;
    public readonly List<Entry> Entries = [];
    public readonly List<Element> Children = [];
    public string Text = "";

    /// <summary>An attribute.</summary>
    public readonly record struct Entry(string Name, string Value, int Line);

    /// <summary>
    /// Null means that the attribute is missing; one that is there but empty gives "".
    /// </summary>
    public string? this[string entry]
    {
        get
        {
            foreach (var (name, value, _) in Entries)
            {
                if (name == entry)
                    return value;
            }
            return null;
        }
    }

    /// <summary>Reads a whole file; throws XmlException when it is no XML.</summary>
    public static Element Parse(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text), settings);
        var lines = (IXmlLineInfo)reader;
        var open = new Stack<Element>();
        Element? root = null;
        while (reader.Read())
        {
            switch (reader.NodeType)
            {
                case XmlNodeType.Element:
                    var element = new Element(reader.Name, lines.LineNumber);
                    if (open.TryPeek(out var parent))
                        parent.Children.Add(element);
                    root ??= element;
                    // This must be asked before the reader moves to the attributes, where it no
                    // longer tells about the element. An element closed in itself gets no
                    // EndElement, so on the stack it would swallow what follows.
                    if (!reader.IsEmptyElement)
                        open.Push(element);
                    while (reader.MoveToNextAttribute())
                        element.Entries.Add(new Entry(reader.Name, reader.Value, lines.LineNumber));
                    break;
                case XmlNodeType.EndElement:
                    open.Pop();
                    break;
                case XmlNodeType.Text or XmlNodeType.CDATA:
                    // Pieces are trimmed and joined without a space: "one <b/> two" gives
                    // "onetwo".
                    open.Peek().Text += reader.Value.Trim();
                    break;
            }
        }
        return root!;
    }
}
