/*
 * Turns a text file into a dictionary and back: Parse takes a path as its object, Packet a
 * TextWriter.
 */
namespace Tobrellan.Game.DremloFile;

/// <summary>Names and values, one pair a line: name,value.</summary>
public sealed class DmResourceInfo : DmFileReadResultBase
{
    public readonly Dictionary<string, string> items = [];

    public override void Parse(object Data)
    {
        items.Clear();
        foreach (var line in File.ReadLines((string)Data).Where(line => !string.IsNullOrWhiteSpace(line)))
        {
            // Fields after the second are dropped: "a,1,x" keeps a = 1. A line without a comma or
            // a repeated name throws, leaving the earlier lines in items.
            if (line.Split(',') is not [var name, var value, ..] || !items.TryAdd(name, value))
                throw new FormatException($"\"{line}\" has no value or comes twice");
        }
    }

    public override void Packet(object Stream)
    {
        if (Stream is not TextWriter writer)
            return;
        foreach (var (name, value) in items)
            writer.WriteLine($"{name},{value}");
    }
}
