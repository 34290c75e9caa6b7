using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>Where everything stands on the yacht, as the drawing scripts wrote it: 100 units are one of the scene, y down.</summary>
public sealed class YachtPlan
{
    const string Path = "art/yacht/yacht.json";

    /// <summary>A picture in squares: its box, and the squares worth showing.</summary>
    public sealed record Tiled(float[] Box, string Tiles);

    public sealed record Flag(string Colour, float[] At);

    public sealed record Deck(int Floor, string Hour, Tiled Backdrop, Tiled Ship, Tiled Cover, Flag[] Flags, float[] Funnel, float[] Wash);

    /// <summary>Lights are x, y and radius.</summary>
    public sealed record Look(int Skin, string Draw, Dictionary<string, float[]>? Points = null, float[][]? Lights = null)
    {
        public bool IsNothing => Draw == "nothing";
    }

    public sealed record Item(int Id, string Name, float[] At, int Z, Look[] Skins, float[][][] Tap, float[] Marker, string Change = "");

    public sealed record ShellPart(int Z);

    /// <summary>All places in it count from its origin, the middle of its upper edge.</summary>
    public sealed record Room(int Id, string Key, int Floor, float[] Origin, float[] Centre, ShellPart[] Shell, float[][] Pets, Item[] Items);

    /// <summary>All in it, places too, is enlarged by its scale.</summary>
    public sealed record FestivalHall(float[] Origin, float Scale, ShellPart[] Shell, Item[] Items);

    public sealed record Cabin(int Id, int Floor, float[] Origin);

    public sealed record Switch(int By, int[] Items);

    static YachtPlan? shipped;

    Dictionary<int, Item>? items;

    public Deck[] Floors { get; init; } = [];
    public Room[] Rooms { get; init; } = [];
    public Cabin[] Closed { get; init; } = [];
    public FestivalHall Hall { get; init; } = new([0, 0], 1, [], []);
    public Switch Switched { get; init; } = new(0, []);

    public static YachtPlan Shipped => shipped ??= Read();

    public Item? Find(int itemId) => (items ??= Rooms.SelectMany(static room => room.Items).ToDictionary(static item => item.Id)).GetValueOrDefault(itemId);

    /// <summary>A point of the plan in the scene's units.</summary>
    public static Vector3 Place(float[] point) => new(point[0] / Screen.PerUnit, -point[1] / Screen.PerUnit, 0);

    static YachtPlan Read()
    {
        try
        {
            return JsonSerializer.Deserialize<YachtPlan>(Assets.Load<string>(Path) ?? "{}", JsonSerializerOptions.Web) ?? new();
        }
        catch (JsonException error)
        {
            Log.Error($"{Path} cannot be read: {error.Message}");
            return new();
        }
    }
}
