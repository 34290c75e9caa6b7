using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tobrellan.Game;

/// <summary>Where everything stands in a festival's land: canvas units from the upper left corner, y down.</summary>
sealed class LandPlan
{
    static readonly JsonSerializerOptions options = new(JsonSerializerOptions.Web)
    {
        Converters = { new JsonStringEnumConverter() },
    };

    /// <summary>Foot: how far the drawing reaches below it. Order: in front of what stands lower on the land. Opens: the level that brings it to life.</summary>
    public sealed record Thing(
        string Draw, float X, float Y, float W, bool Flip = false, float Foot = 14, int Opens = 0, float? Order = null, StreetLife.Way? Motion = null);

    public sealed record Chest(int Level, float[] At);

    public float[] Size { get; init; } = [6000, 1800];
    public float[][] Levels { get; init; } = [];
    public float[] Heroine { get; init; } = [0, 0];
    public float[] End { get; init; } = [0, 0];
    public Chest[] Chests { get; init; } = [];
    public Thing[] Decorations { get; init; } = [];
    public CityPlan.Creature[] Life { get; init; } = [];
    public float[][] Waves { get; init; } = [];     // x, y, size
    public string? Weather { get; init; }

    public static LandPlan Read(string land)
    {
        var path = $"art/land/{land}-layout.json";
        try
        {
            return JsonSerializer.Deserialize<LandPlan>(Assets.Load<string>(path) ?? "{}", options) ?? new LandPlan();
        }
        catch (JsonException error)
        {
            Log.Error($"{path} cannot be read: {error.Message}");
            return new LandPlan();
        }
    }

    /// <summary>A point in the map's own units, from its middle, y up.</summary>
    public Vector3 Place(float x, float y) => new(x - Size[0] / 2, Size[1] / 2 - y, 0);
}
