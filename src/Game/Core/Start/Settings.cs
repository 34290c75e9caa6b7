using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>What ships with the game but stays out of its sources: content/settings.json.</summary>
public static class Settings
{
    static Dictionary<string, JsonElement>? values;

    /// <summary>Opens saves and tables. Another key makes old saves unreadable.</summary>
    public static string Key => Text("key");

    public static string Text(string name) => Find(name)?.GetString() ?? "";

    static JsonElement? Find(string name)
    {
        values ??= JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(Assets.Load<string>("settings.json") ?? "{}")!;
        if (values.TryGetValue(name, out var value))
            return value;
        Log.Error($"content/settings.json has no \"{name}\"");
        return null;
    }
}
