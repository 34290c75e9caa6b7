using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>Where everything stands on a city's map, y down from the upper left corner.</summary>
sealed class CityPlan
{
    const float Depths = 3000;

    /// <summary>Yields: the restaurants from which the ship comes this way.</summary>
    public sealed record Thing(
        string Src, float X, float Y, float W, string? Anchor = null, bool Flip = false, float Rot = 0, int Order = 0, float Alpha = 1,
        string? Tint = null, List<int>? Yields = null);

    /// <summary>Shop is 0 for a sight. Sign (x, y, width) and chimney count from the upper left corner of its picture.</summary>
    public sealed record House(
        int Id, int Shop, string Art, string Picture, float X, float Y, float W, int Name = 0, string? Sign = null, float[]? SignAt = null,
        float[]? Chimney = null, bool Fireworks = false, string? Lights = null, string? Tint = null);

    public sealed record Creature(string Kind, float X, float Y, string Look = "", float[][]? Way = null, int? Order = null, List<int>? Yields = null)
    {
        /// <summary>Gives its copy on the map its own look and way.</summary>
        public void Wake(SceneObject? thing)
        {
            if (thing is null)
                return;
            if (Look != "")
                thing.GetBelow<Rig>(hidden: true)?.Look = Look;
            if (Yields is { } shops)
                thing.GetBelow<VeniceShipCtrl>(hidden: true)?.EffectShopIds = shops;
            if (Way is { } way)
                thing.GetBelow<RoadTrip>(hidden: true)?.Road = [.. way.Select(point => new Vector2(point[0] - X, Y - point[1]))];
        }
    }

    public string Name { get; init; } = "";
    public int City { get; init; }
    public float Width { get; init; } = 6000;
    public float Height { get; init; } = 3000;
    public bool IsInland { get; init; }
    public float[][] Levels { get; init; } = [];
    public House[] Buildings { get; init; } = [];
    public Thing[] Decorations { get; init; } = [];
    public Creature[] Life { get; init; } = [];
    public float[][] RewardPoints { get; init; } = [];
    public float[][] Waves { get; init; } = [];     // x, y, size
    public float[]? Globe { get; init; }

    /// <summary>The plan of a city by its description's name, such as "los-angeles". Without one the map is bare sea.</summary>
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
    public Vector3 Place(float x, float y) => new(x - Width / 2, Height / 2 - y, 0);

    /// <summary>The order of what stands at this height. Every map uses the same range, so that bubbles and buttons lie above all of it.</summary>
    public static int Depth(float y, float height) => (int)((Math.Min(y, height) * Depths / height) + Math.Max(0, y - height));

    /// <summary>A drawing as the plan names it: a file seen from art/map, or "pic:" and the code of a ready picture.</summary>
    public static Sprite? Drawing(string? src) => src?.Replace(".svg", "") switch
    {
        null => null,
        ['p', 'i', 'c', ':', .. var code] => Assets.Load<Sprite>("art/ready/" + code),
        ['.', '.', .. var beside] => Assets.Load<Sprite>("art" + beside),
        var name => Assets.Load<Sprite>("art/map/" + name),
    };
}
