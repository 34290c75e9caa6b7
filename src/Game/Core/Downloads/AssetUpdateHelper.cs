/*
 * Settles which version of the content counts, loads its list of files, and answers what is
 * lacking and how large it is. UpdateVersionAndManifest asks the server for the version, falls
 * back on KnownVersion, and passes the result to UpdateManifest. _packageVersion and
 * _getNewPackageVersion carry the server's answer over to Downloading, which stores it under
 * Package once a download has succeeded.
 */
using System.Globalization;

namespace Tobrellan.Game;

/// <summary>Keeps the list of content up to date and brings what the player needs, one download at a time.</summary>
public partial class AssetUpdateHelper : Singleton<AssetUpdateHelper>
{
    /// <summary>
    /// Serves both as the folder and file name of the built-in version and as the key of the stored
    /// one in Prefs.
    /// </summary>
    const string Package = HotUpdaterConfigHelper.DefaultPackageName;
    const double Pause = 0.3;

    static string _packageVersion = "";
    /// <summary>
    /// Raised when the server names a readable version, lowered by Downloading when that version
    /// has been stored.
    /// </summary>
    static bool _getNewPackageVersion;

    /// <summary>A download has ended in this run.</summary>
    public bool Updated { get; private set; }

    /// <summary>Off once the player was asked about mobile data.</summary>
    public static bool CanAutoDownloadAsset = true;

    // Version and list

    public static async Task TryUpdateCatalog()
    {
        Log.Info("TryUpdateCatalog begins");
        await UpdateVersionAndManifest();
        Log.Info("TryUpdateCatalog ends");
    }

    public static async Task<bool> UpdateVersionAndManifest()
    {
        await Next.Seconds(Pause);
        // _packageVersion is read only after a successful request, because a failed one leaves the
        // earlier value in place.
        var version = await RequestPackageVersion() ? _packageVersion : await KnownVersion();
        Log.Info("version is " + version);
        return await UpdateManifest(version);
    }

    public static async Task<bool> RequestPackageVersion()
    {
        if (await ContentPackage.RequestVersion() is not { } version)
            return false;
        _packageVersion = version;
        // A version without a readable date does not raise the flag, since KnownVersion could not
        // compare it later. The |= keeps a flag that still waits for its download.
        _getNewPackageVersion |= GetVersionDateTime(version) is not null;
        Log.Info("RequestPackageVersion Success : " + version);
        return true;
    }

    public static async Task<bool> UpdateManifest(string packageVersion)
    {
        await Next.Seconds(Pause);
        return await ContentPackage.UpdateManifest(packageVersion);
    }

    // Without the server: the version that was downloaded last, unless the game came with a newer one.
    static async Task<string> KnownVersion()
    {
        var cached = Prefs.Text(Package);
        var builtIn = await LoadVersionAsync(Package);
        // The stored version wins only if it is readable and either later than the built-in one or
        // the built-in one is unreadable. With 2024-05-17-3600 stored and 2024-05-17-7200 built
        // in, the built-in one is used; it also wins when both are equal.
        return GetVersionDateTime(cached) is { } downloaded && (GetVersionDateTime(builtIn) is not { } shipped || downloaded > shipped) ? cached : builtIn;
    }

    /// <summary>The version that the game came with.</summary>
    public static Task<string> LoadVersionAsync(string packageName)
    {
        var path = $"{packageName}/{packageName}.version";
        // A missing file gives a failed task instead of null, so the exception appears where the
        // caller awaits it.
        return Assets.Load<string>(path) is { } version
            ? Task.FromResult(version.Trim())
            : Task.FromException<string>(new FileNotFoundException($"no such file: {path}"));
    }

    /// <summary>"2024-05-17-3600" is one in the morning of that day. Null for what is no version.</summary>
    public static DateTime? GetVersionDateTime(string? packageVersion)
    {
        // The last dash parts the day from the seconds. A bare 2024-05-17 is cut into 2024-05 and
        // 17 and gives null, as does a text with no dash. Seconds may run past midnight: 90000 is
        // one in the morning of the next day.
        var cut = packageVersion?.LastIndexOf('-') ?? -1;
        return cut > 0
            && DateTime.TryParseExact(packageVersion.AsSpan(0, cut), "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
            && int.TryParse(packageVersion.AsSpan(cut + 1), out var seconds)
                ? day.AddSeconds(seconds)
                : null;
    }

    // Questions

    public static bool CheckGameStartAssetNeedDownload() => IsAssetLack(GetCurProgressAllAssetKey());

    public static bool CheckCityAssetNeedUpdate(int cityId, bool isAllAsset) => IsAssetLack(HotUpdaterConfigHelper.GetCityAssetKeys(cityId, isAllAsset));

    /// <summary>
    /// Lack and existence are exact opposites here, as the IsExistsAsset methods only negate this
    /// answer.
    /// </summary>
    public static bool IsAssetLack(List<string> assetLabels) => AssetsManager.CheckAssetNeedDownload(assetLabels);
    public static bool IsAssetLack(string assetLabel) => AssetsManager.CheckAssetNeedDownload(assetLabel);
    public static bool IsExistsAsset(List<string> assetLabels) => !IsAssetLack(assetLabels);
    public static bool IsExistsAsset(string assetLabel) => !IsAssetLack(assetLabel);
    public static bool IsExistsExtendAsset() => IsExistsAsset(HotUpdaterConfigHelper.ExtendLabel);

    /// <summary>
    /// Builds a download just to read its size and never begins it, so nothing is fetched. A float
    /// holds whole numbers exactly only up to 16,777,216, so larger sizes may be slightly rounded.
    /// </summary>
    public static float GetDownloadSizeAsync(List<string> tags) => ContentPackage.DownloadOf(tags).TotalBytes;
    public static string GetDownloadSizeStrAsync(List<string> tags) => TransferSizeToE(GetDownloadSizeAsync(tags));

    /// <summary>"1000.0B", "1.5KB", "1.00MB".</summary>
    public static string TransferSizeToE(float size) => size switch
    {
        >= 1 << 30 => string.Create(CultureInfo.InvariantCulture, $"{size / (1 << 30):F2}GB"),
        >= 1 << 20 => string.Create(CultureInfo.InvariantCulture, $"{size / (1 << 20):F2}MB"),
        >= 1 << 10 => string.Create(CultureInfo.InvariantCulture, $"{size / (1 << 10):F1}KB"),
        _ => string.Create(CultureInfo.InvariantCulture, $"{size:F1}B"),
    };

    static List<string> GetCurProgressAllAssetKey() => HotUpdaterConfigHelper.GetCurProgressAllAssetKey();
}
