namespace Tobrellan.Game;

/// <summary>Fetches an address into a file. A download that fails leaves the file as it was.</summary>
public static class HttpDownloader
{
    const int LargestPhoto = 2 << 20;

    /// <summary>Files are always written beside their place first, so <paramref name="downloadTempPath"/> is not needed.</summary>
    public static IEnumerator<Wait> DownloadAndSaveFile(string url, string filePath, string? downloadTempPath) => Download(url, filePath, static _ => true, null);

    /// <summary>Ids and addresses come from other players: only plain ids, secure addresses and small pictures are taken.</summary>
    public static IEnumerator<Wait> DownloadPhoto(string? url, string? playerId, Action? saved)
    {
        if (IsSecure(url) && CommonDefine.Common.PhotoFile(playerId) is { } file)
            yield return UserLogin.Through(Download(url!, file, IsPhoto, saved));
    }

    public static bool IsSecure(string? url) => url?.StartsWith("https://", StringComparison.Ordinal) == true;

    static bool IsPhoto(byte[] bytes) => bytes.Length <= LargestPhoto && Sprite.From(bytes) is not null;

    static IEnumerator<Wait> Download(string url, string filePath, Func<byte[], bool> isUsable, Action? saved)
    {
        WebAnswer? answer = null;
        Web.Send(new WebRequest(url), came => answer = came);
        yield return Wait.Until(() => answer is not null);
        if (!answer!.Ok || !isUsable(answer.Body))
            Log.Info($"{Path.GetFileName(filePath)} was not downloaded: {BackendClient.Trouble(answer)}");
        else if (Files.Write(filePath, answer.Body))
            saved?.Invoke();
    }
}
