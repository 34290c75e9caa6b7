using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>The game's content as the content server knows it: its version and its list of files.</summary>
public static class ContentPackage
{
    const double Limit = 10;

    static List<ContentFile> files = [];

    static RemoteServices Server => new(HotUpdaterConfigHelper.GetRemotePath(), HotUpdaterConfigHelper.GetRemoteFallbackPath());

    /// <summary>The version on the server now; null, with the reason in the log, when it does not answer.</summary>
    public static async Task<string?> RequestVersion() =>
        await Get($"{HotUpdaterConfigHelper.DefaultPackageName}.version?t={Clock.DeviceUtc.Ticks}") is { } answer ? answer.Text.Trim() : null;

    /// <summary>Takes over the list of files of a version.</summary>
    public static async Task<bool> UpdateManifest(string version)
    {
        if (await Get($"{HotUpdaterConfigHelper.DefaultPackageName}_{Uri.EscapeDataString(version)}.json") is not { } answer)
            return false;
        try
        {
            files = JsonSerializer.Deserialize<List<ContentFile>>(answer.Text, JsonSerializerOptions.Web) ?? [];
            return true;
        }
        catch (JsonException problem)
        {
            Log.Warn($"The list of content cannot be read: {problem.Message}");
            return false;
        }
    }

    /// <summary>What must still come before all of these labels are there. It begins with <see cref="ContentDownload.Begin"/>.</summary>
    public static ContentDownload DownloadOf(IEnumerable<string> labels)
    {
        string[] missing = [.. labels.SelectMany(Meant).Distinct().Where(Assets.Missing)];
        return new ContentDownload(Server, missing, [.. files.Where(file => file.Labels.Any(missing.Contains))]);
    }

    public static bool Lacks(string label) => Meant(label).Any(Assets.Missing);

    // One label stands for all that the server has.
    static IEnumerable<string> Meant(string label) => label == HotUpdaterConfigHelper.AllAssetLabel ? files.SelectMany(file => file.Labels) : [label];

    static async Task<WebAnswer?> Get(string name)
    {
        var answer = await Web.Send(new WebRequest(Server.GetRemoteMainURL(name)), Limit);
        if (!answer.Ok)
            answer = await Web.Send(new WebRequest(Server.GetRemoteFallbackURL(name)), Limit);
        if (answer.Ok)
            return answer;
        Log.Info($"The content server does not tell {name.Split('?')[0]}: {Reason(answer)}");
        return null;
    }

    internal static string Reason(WebAnswer answer) => answer.Error != "" ? answer.Error : $"HTTP {answer.Status}";
}
