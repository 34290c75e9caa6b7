using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>Where everything stands on a city's map: 6000 x 3000 units, y down from the upper left corner.</summary>
sealed class CityPlan
{
    public const float Width = 6000;
    public const float Height = 3000;

    public sealed record Thing(string Src, float X, float Y, float W, string? Anchor = null, bool Flip = false, float Rot = 0, float Over = 0, float Alpha = 1);

    public sealed record House(int Id, string Kind, string Art, float X, float Y, float W, int UnlockLevel, string? Sign = null);

    public sealed record Stop(int Building, float[] At);

    public sealed record Voyage(float[] Entry, Stop[] Stops, float[] Exit, float[][][] Legs);

    public float[][] Levels { get; init; } = [];
    public House[] Buildings { get; init; } = [];
    public Thing[] Decorations { get; init; } = [];
    public Thing[] Extras { get; init; } = [];
    public float[][] RewardPoints { get; init; } = [];
    public Voyage? Ship { get; init; }

    /// <summary>The plan of a city by its picture's name, such as "los-angeles". Without one the map is bare sea.</summary>
    public static CityPlan Read(string city)
    {
        var path = $"art/map/built/{city}-layout.json";
        if (Assets.Load<string>(path) is not { } text)
            return new CityPlan();
        try
        {
            return JsonSerializer.Deserialize<CityPlan>(text, JsonSerializerOptions.Web) ?? new CityPlan();
        }
        catch (JsonException error)
        {
            Log.Error($"{path} cannot be read: {error.Message}");
            return new CityPlan();
        }
    }

    /// <summary>A point of the plan in the map's own units, from its middle, y up.</summary>
    public static Vector2 Place(float x, float y) => new(x - Width / 2, Height / 2 - y);
}
