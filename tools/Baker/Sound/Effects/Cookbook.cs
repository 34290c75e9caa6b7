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
        var file = JsonNode.Parse(File.ReadAllText(path))!;
        foreach (var (name, sound) in file["sounds"]!.AsObject())
            Recipes[Folder + name] = Read(name, sound!.AsObject(), file);
        foreach (var (voice, throat) in file["voices"]!.AsObject())
            foreach (var (mood, sayings) in file["moods"]!.AsObject())
                Recipes[$"{Folder}CustomerSound/custer_voice_{voice}_state_{mood}"] = Guest(voice, throat!.AsObject(), sayings!.AsArray());
    }

    static Recipe Read(string name, JsonObject sound, JsonNode file)
    {
        var whole = new JsonObject();
        if (sound["like"] is { } family)
            Lay(whole, file["families"]![family.GetValue<string>()] ?? throw new InvalidDataException($"{name} is like \"{family}\", which is no family"));
        Lay(whole, sound);
        whole.Remove("like");
        foreach (var layer in whole["layers"]!.AsArray())
            if (layer!["modes"] is JsonValue material)
                layer["modes"] = file["materials"]![material.GetValue<string>()]!.DeepClone();
        try
        {
            return whole.Deserialize<Recipe>(Songbook.Reading)!;
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"{name}: {error.Message}", error);
        }
    }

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
        return new Recipe { Length = 1.5, Peak = -5, Loudness = -16, Room = 0.06, Layers = [layer.Deserialize<Layer>(Songbook.Reading)!] };
    }
}
