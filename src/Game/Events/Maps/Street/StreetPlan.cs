using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tobrellan.Game;

/// <summary>Where everything stands on the streets of the event maps: canvas units from the upper left corner, y down.</summary>
sealed class StreetPlan
{
    const string Table = "art/event/event.json";

    static readonly JsonSerializerOptions options = new(JsonSerializerOptions.Web)
    {
        Converters = { new JsonStringEnumConverter() },
    };

    public sealed record Layer(string Name, float[] Size, float Top, float? Divisor);

    /// <summary>X counts from the left edge of its layer, Y from the street's upper edge; both lead to its middle. Hub: what it goes around.</summary>
    public sealed record Thing(string Draw, string Layer, float X, float Y, float W, StreetLife.Way Motion, float[]? Hub = null);

    public sealed record House(int Id, float[] At, float[] Heroine);

    public sealed record Names(string En, string Zh);

    public sealed record Street(
        int Id, string Key, Names Name, House[] Restaurants, Layer[]? Layers = null, Thing[]? Life = null, string? Weather = null, bool Night = false);

    public sealed record Measures(float[] Size, float BuildingWidth, float HeroineWidth);

    [JsonPropertyName("street")]
    public Measures Scale { get; init; } = new([5900, 1536], 880, 176);
    public Street[] Events { get; init; } = [];

    public float Width => Scale.Size[0];
    public float Height => Scale.Size[1];

    public static StreetPlan Read()
    {
        if (Assets.Load<string>(Table) is not { } text)
            return new StreetPlan();
        try
        {
            return JsonSerializer.Deserialize<StreetPlan>(text, options) ?? new StreetPlan();
        }
        catch (JsonException error)
        {
            Log.Error($"{Table} cannot be read: {error.Message}");
            return new StreetPlan();
        }
    }

    /// <summary>A point of the street in the map's own units, from its middle, y up.</summary>
    public Vector3 Place(float x, float y) => new(x - Width / 2, Height / 2 - y, 0);
}
