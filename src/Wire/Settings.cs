using System.Text.Json;
using Tobrellan.Engine;

namespace Tobrellan.Game;

/// <summary>What ships with the game but stays out of its sources: content/settings.json.</summary>
public static class Settings
{
    static readonly Dictionary<string, string> overridden = [];
    static Dictionary<string, JsonElement>? values;

    /// <summary>Opens saves and tables. Another key makes old saves unreadable.</summary>
    public static string Key => Text("key");

    public static string Text(string name) => overridden.GetValueOrDefault(name) ?? Find(name)?.GetString() ?? "";

    /// <summary>For tests and tools: this value instead of the file's, until the next new game.</summary>
    public static void Override(string name, string value) => overridden[name] = value;

    static JsonElement? Find(string name)
    {
        values ??= JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(Assets.Load<string>("settings.json") ?? "{}")!;
        if (values.TryGetValue(name, out var value))
            return value;
        Log.Error($"content/settings.json has no \"{name}\"");
        return null;
    }
}
