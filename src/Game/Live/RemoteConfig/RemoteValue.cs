/*
 * Wraps one JSON element and reads its members by name, strictly. Text, numbers, dates, lists and
 * nested texts go through Member, which asks Has first, so a member that is JSON null counts as
 * missing. Numbers are parsed from the member's text, which is why 5 and "5" read alike. Both a
 * missing member and an unreadable one end in an exception that names the member.
 */
using System.Globalization;
using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>The JSON of a remote key. Numbers may come as texts; whatever is missing or unreadable throws a <see cref="JsonException"/>.</summary>
public readonly struct RemoteValue(JsonElement json)
{
    public static RemoteValue Parse(string text) => new(JsonSerializer.Deserialize<JsonElement>(text));

    public bool Has(string name) => json.ValueKind == JsonValueKind.Object && json.TryGetProperty(name, out var member) && member.ValueKind != JsonValueKind.Null;

    public string Text(string name) => Member(name).ToString();

    public int Int(string name) => int.TryParse(Text(name), CultureInfo.InvariantCulture, out var number) ? number : throw Wrong(name, "whole number");

    /// <summary>
    /// The fallback covers only a missing or null member; one that is there but unreadable, such as
    /// "abc", still throws.
    /// </summary>
    public int Int(string name, int otherwise) => Has(name) ? Int(name) : otherwise;

    /// <summary>As it is written, without regard to zones.</summary>
    public DateTime Date(string name) => DateOf(Text(name), name);

    /// <summary>
    /// The offset is dropped, not applied: 10:00+08:00 gives 10:00, with no zone attached.
    /// </summary>
    public static DateTime DateOf(string? text, string? name = null) =>
        DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var date) ? date.DateTime : throw Wrong(name ?? text ?? "", "date");

    public RemoteValue FirstOf(string name) =>
        Member(name) is { ValueKind: JsonValueKind.Array } list && list.GetArrayLength() > 0 ? new(list[0]) : throw Wrong(name, "list with something in it");

    public Dictionary<string, string> Texts(string name)
    {
        if (Member(name) is not { ValueKind: JsonValueKind.Object } members)
            throw Wrong(name, "object");
        var texts = new Dictionary<string, string>();
        foreach (var member in members.EnumerateObject())
            texts[member.Name] = member.Value.ToString();
        return texts;
    }

    JsonElement Member(string name) => Has(name) ? json.GetProperty(name) : throw new JsonException($"\"{name}\" is missing");

    static JsonException Wrong(string name, string kind) => new($"\"{name}\" is no {kind}");
}
