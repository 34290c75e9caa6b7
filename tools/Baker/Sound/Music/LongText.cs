using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tobrellan.Baker.Sound;

/// <summary>A long line of bars may be written as several texts.</summary>
sealed class LongText : JsonConverter<string>
{
    public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType != JsonTokenType.StartArray)
            return reader.GetString()!;
        var lines = new List<string>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            lines.Add(reader.GetString()!);
        return string.Join(" | ", lines);
    }

    public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteStringValue(value);
}
