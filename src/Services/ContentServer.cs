using System.Security.Cryptography;
using System.Text.Json;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>
/// Offers the content that the game came with. All of it lies beside the game already, so there is nothing to download
/// until a developer holds a label back, here or with "heldBackLabel" in content/settings.json.
/// </summary>
public static class ContentServer
{
    const string Version = "2026-01-05-0";
    const int FileSize = 3 << 20;

    static readonly Dictionary<string, byte[]> offered = [];   // by label
    static readonly Dictionary<byte[], double> sentUntil = [];

    /// <summary>How fast it sends each file, so that somebody can watch.</summary>
    public static double BytesPerSecond = 1 << 20;

    /// <summary>From now on it sends nothing but errors.</summary>
    public static bool IsBroken;

    /// <summary>Makes a label missing, and a download for it possible.</summary>
    public static void HoldBack(string label)
    {
        var file = new byte[FileSize];
        Array.Fill(file, (byte)label.Length);
        offered[label] = file;
        Assets.HoldBack(label);
    }

    public static void HoldBackBySettings()
    {
        if (Settings.Text("heldBackLabel") is { Length: > 0 } label)
            HoldBack(label);
    }

    internal static WebAnswer? Answer(WebRequest request)
    {
        var name = Uri.UnescapeDataString(Path.GetFileName(new Uri(request.Address).AbsolutePath));
        return IsBroken ? WebAnswer.Of("", 503)
            : name.EndsWith(".version", StringComparison.Ordinal) ? WebAnswer.Of(Version)
            : name.EndsWith(".json", StringComparison.Ordinal) ? List()
            : offered.TryGetValue(name, out var file) ? Piece(file, request.Headers["Range"])
            : WebAnswer.Of("", 404);
    }

    static WebAnswer List() => WebAnswer.Of(JsonSerializer.Serialize(
        offered.Select(file => new { name = file.Key, size = file.Value.Length, sha256 = Convert.ToHexStringLower(SHA256.HashData(file.Value)), labels = Assets.LabelsBeside(file.Key) })));

    // Sends as much of the range as its speed allows since the last piece.
    static WebAnswer Piece(byte[] file, string range)
    {
        var bounds = range["bytes=".Length..].Split('-');
        var (from, to) = (int.Parse(bounds[0]), int.Parse(bounds[1]) + 1);
        var allowed = Math.Max(1, (int)((Clock.RealNow - Math.Max(sentUntil.GetValueOrDefault(file), Clock.RealNow - 0.1)) * BytesPerSecond));
        sentUntil[file] = Clock.RealNow;
        return new WebAnswer(206, file[from..Math.Min(to, from + allowed)]);
    }
}
