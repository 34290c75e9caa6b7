/*
 * Turns a JSON array of two strings into a record, through a converter that the record's own
 * attribute selects, so callers register nothing.
 */
namespace Tobrellan.Baker.Tables;

/// <summary>A text in the two languages that are complete: [English, Chinese].</summary>
[System.Text.Json.Serialization.JsonConverter(typeof(NamesReader))]
public sealed record Names(string English, string Chinese);

sealed class NamesReader : System.Text.Json.Serialization.JsonConverter<Names>
{
    /// <summary>
    /// One or three texts fail the pattern and throw, but a null inside a pair matches var and gets
    /// through.
    /// </summary>
    public override Names Read(ref System.Text.Json.Utf8JsonReader reader, Type type, System.Text.Json.JsonSerializerOptions options) =>
        System.Text.Json.JsonSerializer.Deserialize<string[]>(ref reader) is [var english, var chinese]
            ? new Names(english, chinese)
            : throw new System.Text.Json.JsonException("a name is [English, Chinese]");

    /// <summary>
    /// Names are read-only data: serializing an object that holds one throws.
    /// </summary>
    public override void Write(System.Text.Json.Utf8JsonWriter writer, Names value, System.Text.Json.JsonSerializerOptions options) =>
        throw new NotSupportedException();
}
