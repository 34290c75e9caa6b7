using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tobrellan.Baker.Sound;

sealed class FigureReader : JsonConverter<Figure>
{
    public override Figure Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.String
            ? new Figure(new() { ["*"] = reader.GetString()! })
            : new Figure(JsonSerializer.Deserialize<Dictionary<string, string>>(ref reader, options)!);

    public override void Write(Utf8JsonWriter writer, Figure value, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, value.BySection, options);
}
