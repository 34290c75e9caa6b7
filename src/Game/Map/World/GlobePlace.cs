using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>Where a city or a piece of scenery stands on the globe, in degrees.</summary>
public sealed record GlobePlace(float Lon, float Lat)
{
    /// <summary>Of a city: longitude and latitude of the points that the ship passes on its way to the next one.</summary>
    public float[][] Via { get; init; } = [];

    // Of scenery: a drawing of the globe's own, or a ready picture
    public string? Art { get; init; }
    public string? Pic { get; init; }

    /// <summary>From the middle of the globe, which faces longitude 0 while it is not turned.</summary>
    public Vector3 Direction
    {
        get
        {
            var (east, near) = MathF.SinCos(float.DegreesToRadians(Lon));
            var (up, wide) = MathF.SinCos(float.DegreesToRadians(Lat));
            return new Vector3(east * wide, up, -near * wide);
        }
    }

    public static float LongitudeOf(Vector3 direction) => float.RadiansToDegrees(MathF.Atan2(direction.X, -direction.Z));

    public static float LatitudeOf(Vector3 direction) => float.RadiansToDegrees(MathF.Asin(Math.Clamp(direction.Y, -1, 1)));

    public static GlobePlace[] Load(string name) =>
        JsonSerializer.Deserialize<GlobePlace[]>(Assets.Load<string>($"art/world/{name}.json") ?? "[]", JsonSerializerOptions.Web) ?? [];
}
