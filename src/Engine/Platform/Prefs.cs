using System.Globalization;
using System.Text.Json;

namespace Tobrellan.Engine;

/// <summary>
/// Small values by name, kept from start to start. What is set is in its file at the end of the frame.
/// A value read as another kind than it was set as gives the answer for a missing one.
/// </summary>
public static class Prefs
{
    const string FileName = "prefs.json";

    static Dictionary<string, object>? values;
    static bool changed;

    static Dictionary<string, object> Values => values ??= Files.Load(FileName, Parse) ?? [];

    public static int Int(string name, int otherwise = 0) => Values.GetValueOrDefault(name) is int value ? value : otherwise;

    public static float Float(string name, float otherwise = 0) => Values.GetValueOrDefault(name) is float value ? value : otherwise;

    public static string Text(string name, string otherwise = "") => Values.GetValueOrDefault(name) as string ?? otherwise;

    public static void Set(string name, int value) => Put(name, value);

    public static void Set(string name, float value) => Put(name, float.IsFinite(value) ? value : 0f);

    public static void Set(string name, string value) => Put(name, value);

    public static bool Has(string name) => Values.ContainsKey(name);

    public static void Delete(string name) => changed |= Values.Remove(name);

    /// <summary>Writes what has changed. The loop does this after every frame.</summary>
    public static void Save()
    {
        if (!changed)
            return;
        changed = !Files.Write(FileName, Pack(Values));
    }

    /// <summary>Reads the file again at the next question, as after a start.</summary>
    public static void Reload()
    {
        values = null;
        changed = false;
    }

    static void Put(string name, object value)
    {
        if (Values.TryGetValue(name, out var old) && old.Equals(value))
            return;
        Values[name] = value;
        changed = true;
    }

    static byte[] Pack(Dictionary<string, object> all)
    {
        using var stream = new MemoryStream();
        using (var json = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = true }))
        {
            json.WriteStartObject();
            foreach (var (name, value) in all)
            {
                json.WritePropertyName(name);
                if (value is string text)
                    json.WriteStringValue(text);
                else
                    json.WriteRawValue(value is float real ? WithPoint(real) : $"{value}");
            }
            json.WriteEndObject();
        }
        return stream.ToArray();
    }

    static Dictionary<string, object> Parse(byte[] bytes)
    {
        using var json = JsonDocument.Parse(bytes);
        var all = new Dictionary<string, object>();
        foreach (var entry in json.RootElement.EnumerateObject())
        {
            var value = entry.Value;
            all[entry.Name] = value.ValueKind == JsonValueKind.String ? value.GetString()!
                : value.TryGetInt32(out var number) && !value.GetRawText().Contains('.') ? (object)number
                : value.GetSingle();
        }
        return all;
    }

    // The point tells the two kinds of number apart.
    static string WithPoint(float value)
    {
        var text = value.ToString("R", CultureInfo.InvariantCulture);
        return text.AsSpan().ContainsAny(".E") ? text : text + ".0";
    }
}
