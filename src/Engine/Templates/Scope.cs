using System.Text;

namespace Tobrellan.Engine;

/// <summary>A file as it is used in one place: its parameters, its root and what fills its slot.</summary>
sealed class Scope(ContentFile file, Dictionary<string, string> values)
{
    readonly HashSet<string> read = [];

    public readonly string File = file.Name;

    /// <summary>The file's first element, which becomes its root.</summary>
    public readonly Element Top = file.Root;

    /// <summary>What the root is called unless the file says so.</summary>
    public required string Name;

    /// <summary>Where "@/" starts.</summary>
    public SceneObject Root = null!;

    /// <summary>What stands inside the element that uses this file, and the scope it was written in.</summary>
    public (List<Element> Elements, Scope Scope)? Filling;

    public bool SlotSeen;
    public int Depth;

    /// <summary>The parameters that the file never asked for.</summary>
    public IEnumerable<string> Unread => values.Keys.Where(name => !read.Contains(name));

    public void Default(string name, string value)
    {
        read.Add(name);
        values.TryAdd(name, value);
    }

    /// <summary>Puts parameters in: "$city", "${city}"; "$$" stands for "$".</summary>
    public string Fill(string text, Action<string> missing)
    {
        var at = text.IndexOf('$');
        if (at < 0)
            return text;
        var filled = new StringBuilder(text.Length * 2);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] != '$' || i + 1 == text.Length)
            {
                filled.Append(text[i]);
                continue;
            }
            if (text[i + 1] == '$')
            {
                filled.Append('$');
                i++;
                continue;
            }
            var braced = text[i + 1] == '{';
            var start = i + (braced ? 2 : 1);
            var end = start;
            while (end < text.Length && (char.IsAsciiLetterOrDigit(text[end]) || text[end] == '_'))
                end++;
            var name = text[start..end];
            read.Add(name);
            if (values.TryGetValue(name, out var value))
                filled.Append(value);
            else
                missing(name);
            i = braced && end < text.Length && text[end] == '}' ? end : end - 1;
        }
        return filled.ToString();
    }
}
