using System.Text.Json;
using System.Text.Json.Serialization;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>Reads the files of content/services. A member that the record does not know is a mistake.</summary>
public static class ServiceContent
{
    static readonly JsonSerializerOptions strict = new()
    {
        PropertyNameCaseInsensitive = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
    };

    public static T Load<T>(string name) => Parse<T>(Assets.Load<string>("services/" + name) ?? "");

    public static T Parse<T>(string json) => JsonSerializer.Deserialize<T>(json, strict) ?? throw new JsonException("It is empty");
}
