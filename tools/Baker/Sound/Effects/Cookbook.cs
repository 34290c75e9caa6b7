using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tobrellan.Baker.Sound;

/// <summary>All effects, with families and materials filled in, and what the guests say.</summary>
public sealed class Cookbook
{
    const string Folder = "Assets/Audio/Sounds/";

    public readonly OrderedDictionary<string, Recipe> Recipes = [];

    public Cookbook(string path)
    {
        var file = Manuscript.Read<JsonObject>(path);
        ReadAll(path, file["sounds"]!.AsObject(), file, name => Folder + name);
        foreach (var (region, own) in OfRestaurants(Path.GetFullPath(Path.Combine(path, "..", ".."))))
            ReadAll(own, Manuscript.Read<JsonObject>(own), file, name => Game.Looks.SoundPath(region, name));
        foreach (var (voice, throat) in file["voices"]!.AsObject())
            foreach (var (mood, sayings) in file["moods"]!.AsObject())
                Recipes[$"{Folder}CustomerSound/custer_voice_{voice}_state_{mood}"] = Guest(voice, throat!.AsObject(), sayings!.AsArray());
    }

    // A restaurant's sounds.json has only sounds; families and materials are the shared ones.
    static IEnumerable<(int Region, string File)> OfRestaurants(string content) => Tables.RestaurantFolders.All(content)
        .Where(folder => File.Exists(Path.Combine(folder, "sounds.json")))
        .Select(folder => (int.Parse(Path.GetFileName(folder).Split('-')[0]), Path.Combine(folder, "sounds.json")));

    void ReadAll(string path, JsonObject sounds, JsonObject shared, Func<string, string> clipOf)
    {
        foreach (var (name, sound) in sounds)
            try
            {
                Recipes[clipOf(name)] = Read(sound!.AsObject(), shared);
            }
            catch (Exception error) when (error is JsonException or KeyNotFoundException or FormatException)
            {
                throw Manuscript.Fault(path, new FormatException($"{error.Message}, in \"{name}\""));
            }
    }

    static Recipe Read(JsonObject sound, JsonObject file)
    {
        var whole = new JsonObject();
        if (sound["like"] is { } family)
            Lay(whole, Find(file, "families", family));
        Lay(whole, sound);
        whole.Remove("like");
        // A family may give no more than levels; the sound would be silence.
        if (whole["layers"] is not JsonArray { Count: > 0 } layers)
            throw new FormatException("nothing sounds: no layers");
        foreach (var layer in layers)
            if (layer!["modes"] is JsonValue material)
                layer["modes"] = Find(file, "materials", material).DeepClone();
        return whole.Deserialize<Recipe>(Manuscript.Format)!;
    }

    static JsonNode Find(JsonObject file, string shelf, JsonNode name) =>
        file[shelf]![name.GetValue<string>()] ?? throw new KeyNotFoundException($"none of the {shelf} is called {name}");

    /// <summary>Later values win; layers add up.</summary>
    static void Lay(JsonObject whole, JsonNode more)
    {
        foreach (var (key, value) in more.AsObject())
            if (key == "layers" && whole["layers"] is JsonArray layers)
                foreach (var layer in value!.AsArray())
                    layers.Add(layer!.DeepClone());
            else
                whole[key] = value!.DeepClone();
    }

    static Recipe Guest(string voice, JsonObject throat, JsonArray sayings)
    {
        var layer = (JsonObject)throat.DeepClone();
        layer["source"] = "voice";
        layer["say"] = sayings[int.Parse(voice) % sayings.Count]!.GetValue<string>();
        return new Recipe { Length = 1.5, Peak = -5, Loudness = -16, Room = 0.06, Layers = [layer.Deserialize<Layer>(Manuscript.Format)!] };
    }
}
