using System.Numerics;
using System.Text.Json;

namespace Tobrellan.Baker;

/// <summary>
/// The restaurants' rooms from content/art/kitchen/rooms.json. City "paris" has in "art/rooms/paris" for each of its looks
/// "back-1" (wall, floor, windows) and "front-1" (counter and work table): as big as the view, they stand in its middle.
/// "lamp-1" hangs down from its own point.
/// </summary>
sealed class Rooms(Kitchen kitchen, Drawings drawings, Ramps ramps)
{
    const int Quality = 92;

    static readonly Vector2 view = new(2731, 1536);
    static readonly float[] windows = [560, 1366, 2172];

    readonly string file = Path.Combine(kitchen.Options.Content, "art", "kitchen", "rooms.json");

    sealed record City(string[] Decor, Look[] Looks, string Garland = "");

    sealed record Look(string[] Wall, string[] Floor, string Window, string Lamp, string Counter, string[] Bench, string Paint, string[]? Decor = null, string? Garland = null);

    public IEnumerable<Recipe> Recipes()
    {
        foreach (var (name, city) in Cities)
            for (var i = 0; i < city.Looks.Length; i++)
            {
                var look = city.Looks[i];
                foreach (var part in Parts(WindowOf(name, i + 1), name, city, look))
                    yield return part with { Name = $"{part.Name}-{i + 1}" };
            }
    }

    /// <summary>"room-back", "room-front" and "room-lamp" of a restaurant that describes a room of its own.</summary>
    public IEnumerable<Recipe> Own(string city, JsonElement room, Action<string> fail)
    {
        try
        {
            if (room.Deserialize<Look>(JsonSerializerOptions.Web) is { Wall.Length: 2, Floor.Length: 2, Bench.Length: 2 } look && Cities.TryGetValue(city, out var usual))
                return [.. Parts("window-" + city, city, usual, look).Select(part => part with { Name = $"room-{part.Name}" })];
            fail("a room needs a known city, and wall, floor and bench as in rooms.json");
        }
        catch (JsonException problem)
        {
            fail(problem.Message.Split(" Path:")[0]);
        }
        return [];
    }

    /// <summary>The colour of a restaurant's machines, unless it says another.</summary>
    public string PaintOf(string city, Game.Looks looks) =>
        looks.Value(Game.Looks.Whole, "room") is { ValueKind: JsonValueKind.Object } own && own.TryGetProperty("paint", out var paint)
            ? paint.ToString()
            : Cities.GetValueOrDefault(city)?.Looks.ElementAtOrDefault(looks.RoomNumber - 1)?.Paint ?? "paint";

    Dictionary<string, City> Cities => field ??= File.Exists(file) ? Read() : [];

    /// <summary>"window-lake-2" for the second look by the lake, where it is drawn: each house of a street sees another neighbour.</summary>
    string WindowOf(string city, int look) => drawings.Find($"kitchen/window-{city}-{look}", "") is null ? $"window-{city}" : $"window-{city}-{look}";

    Recipe[] Parts(string window, string name, City city, Look look) =>
    [
        Picture(name, "back", Back(window, city, look)),
        Picture(name, "front", Front(city, look)),
        Picture(name, "lamp", Lamp(look)) with { Size = null, Pivot = "", Quality = 0 },
    ];

    Dictionary<string, City> Read()
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, City>>(File.ReadAllText(file), JsonSerializerOptions.Web)!;
        }
        catch (JsonException problem)
        {
            kitchen.Report(file, (int)(problem.LineNumber ?? 0) + 1, problem.Message.Split(" Path:")[0]);
            return [];
        }
    }

    Recipe Picture(string city, string name, IEnumerable<Layer> layers) => new()
    {
        File = file,
        Line = 0,
        Folder = $"art/rooms/{city}",
        Name = name,
        Layers = [.. layers],
        Size = view,
        Pivot = "centre",
        Quality = Quality,
    };

    IEnumerable<Layer> Back(string window, City city, Look look)
    {
        yield return Corner($"wall-{look.Wall[0]}", 0, $"wall {look.Wall[1]}; paint {look.Paint}; panel {look.Window}; bar {look.Counter}");
        yield return Corner($"floor-{look.Floor[0]}", 620, $"floor {look.Floor[1]}");
        for (var i = 0; i < windows.Length; i++)
            yield return At(window, windows[i], 306, $"panel {look.Window}") with { Flip = i == 1 };
        if ((look.Garland ?? city.Garland) is { Length: > 0 } garland)
            yield return Corner($"garland-{garland}", 0, "");
    }

    IEnumerable<Layer> Front(City city, Look look)
    {
        yield return Corner("counter", 760, $"bar {look.Counter}; paint {look.Paint}");
        yield return Corner($"bench-{look.Bench[0]}", 940, $"bench {look.Bench[1]}");
        // The right one is small and stands at the front: the last guest's order reaches down to the counter.
        foreach (var (ready, (x, foot, width)) in (look.Decor ?? city.Decor).Zip<string, (float, float, int)>([(96, 812, 132), (2668, 840, 96)]))
        {
            yield return At("food-shadow", x + 4, foot - 6, "") with { Grow = 0.62f * width / 132 };
            yield return new Layer { Ready = ready, At = new Vector2(x, foot - (width / 2)) - view / 2, Width = width };
        }
    }

    // All lamps end at the same height, however long they are; a cord reaches up to the ceiling.
    IEnumerable<Layer> Lamp(Look look) =>
    [
        At("lamp-cord", 0, 0, "") with { At = new Vector2(0, 56), Pivot = "foot", Grow = 0.8f },
        At($"lamp-{look.Lamp}", 0, 262, $"paint {(look.Lamp == "dome" ? look.Paint : "tomato")}") with { At = new Vector2(0, 262), Pivot = "foot", Grow = 0.8f },
    ];

    Layer Corner(string name, float y, string swap) => At(name, 0, y, swap) with { Pivot = "0 1" };

    Layer At(string name, float x, float y, string swap)
    {
        if (drawings.Find($"kitchen/{name}", "") is not { } drawing)
        {
            kitchen.Report(file, 0, $"no drawing 'kitchen/{name}'");
            drawing = file;
        }
        if (ramps.Pairs(swap, out var problem) is not { } pairs)
        {
            kitchen.Report(file, 0, problem);
            pairs = [];
        }
        return new Layer { Drawing = drawing, At = new Vector2(x, y) - view / 2, Pivot = "centre", Swap = Ramps.Text(pairs) };
    }
}
