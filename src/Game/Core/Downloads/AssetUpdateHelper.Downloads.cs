/*
 * Starts downloads and opens the panels around them. Most ways in lead to CheckUpdateAsset, which
 * may ask about mobile data, then puts a new DownLoader into DownLoaders and lets Downloading
 * watch it. That list is what tells the other methods that a download runs, so Downloading must
 * take the entry out at the end. The start of the game goes another way: it hands its labels to
 * ForceDownloadDialog.
 */
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.DremloCooking.EventDefine;

namespace Tobrellan.Game;

// Downloads, and the panels that ask for them or show them.
public partial class AssetUpdateHelper
{
    /// <summary>
    /// Seconds between two looks at whether the player has answered.
    /// </summary>
    const double LookAgain = 0.2;

    /// <summary>The oldest first.</summary>
    public static List<DownLoader> DownLoaders = [];

    public static bool IsHaveAssetDownloading => DownLoaders.Count > 0;

    public static DownLoader? GetDownLoader() => DownLoaders.FirstOrDefault();

    /// <summary>The download that brings all of these labels.</summary>
    public static DownLoader? GetDownLoader(List<string> key) => DownLoaders.Find(running => running.IsContains(key));

    public static bool CheckAssetIsUpdating(List<string> key) => GetDownLoader(key) is not null;

    /// <summary>Starts a download unless one runs, nothing is missing, or the player says no to mobile data.</summary>
    public static async Task<DownLoader?> CheckUpdateAsset(List<string> keys, bool isCheckWifi)
    {
        // Null means that nothing was started here, whatever the reason; a caller that needs to
        // know more must ask IsHaveAssetDownloading.
        if (IsHaveAssetDownloading || !AssetsManager.CheckAssetNeedDownload(keys))
            return null;
        if (isCheckWifi && !CheckNetwork.IsWifi() && !await CheckUseMobileDataTraffic(keys))
            return null;
        if (IsHaveAssetDownloading)
            return null;   // another one began while the player was asked

        // The constructor already sets the download going. No await stands between the check above
        // and Add, so callers on the same thread cannot both get through.
        var started = new DownLoader(keys);
        DownLoaders.Add(started);
        PatchEventDefine.StartDownload.SendEventMessage();
        Next.Go(Downloading(started));
        return started;
    }

    public static async Task Downloading(DownLoader downLoader)
    {
        while (downLoader.IsUpdating)
            await Next.Frame();
        // Taken out before the event goes out, so that a listener finds IsHaveAssetDownloading
        // false and can start the next download.
        DownLoaders.Remove(downLoader);
        PatchEventDefine.FinishDownload.SendEventMessage();
        Instance.Updated = true;
        // The version is stored only after a successful download, and only if the server named a
        // readable one. KnownVersion falls back on it when the server cannot be reached.
        if (!downLoader.IsSucceed || !_getNewPackageVersion)
            return;
        Prefs.Set(Package, _packageVersion);
        _getNewPackageVersion = false;
    }

    /// <summary>
    /// True only when the player chose to download; a panel that does not open counts as a no.
    /// </summary>
    public static async Task<bool> CheckUseMobileDataTraffic(List<string> checkKeys)
    {
        var param = new UIParam().SetSingParam("filesize", GetDownloadSizeStrAsync(checkKeys)).SetSingParam("DontShowForceDownload", true);
        if (UIManager.OpenPanel("DownloadConfirmDialog", param, null, false, true) is not DownloadConfirmDialog dialog)
            return false;
        // An answer left over from an earlier use of the dialog would end the wait at once.
        dialog.SelectState = NoWifiSelectState.Default;
        // Also ends when Live() gives null. The state is then still Default unless the player
        // chose, and Default counts as a no below.
        while (dialog.Live() is { SelectState: NoWifiSelectState.Default })
            await Next.Seconds(LookAgain);
        return dialog.SelectState == NoWifiSelectState.DownLoad;
    }

    // What the game needs to start

    public static Task TryUpdateGameStartAsset()
    {
        // CheckUpdateAsset refuses while the list holds an entry, so it is emptied first. This
        // only forgets a download and does not stop it.
        DownLoaders.Clear();
        return CheckUpdateAsset(GetCurProgressAllAssetKey(), true);
    }

    /// <summary>The last step of the start: whether something has to come first.</summary>
    public bool TryToDownloadStartGameAsset()
    {
        var labels = GetCurProgressAllAssetKey();
        // False lets the start go on, either because nothing is lacking or because without a
        // network nothing could be fetched.
        if (!CheckNetwork.Check() || !IsAssetLack(labels))
            return false;
        // On mobile data the panel gets the next step as a callback, so this method returns true
        // before the player has answered.
        if (CheckNetwork.IsWifi())
            BeginDownloadStartGameAssets(labels);
        else
            UIManager.OpenPanel(
                "DownloadConfirmDialog",
                new UIParam().SetSingParam("filesize", GetDownloadSizeStrAsync(labels)).SetSingParam("callback", (Action)(() => BeginDownloadStartGameAssets(labels))),
                null, false, true);
        return true;
    }

    public static void BeginDownloadStartGameAssets(List<string> labels)
    {
        // Asked again because the network may have gone while the dialog was open. The game then
        // starts with what it has.
        if (!CheckNetwork.Check())
        {
            PlayerStatus.ChangeGameStatus(PlayerStatus.EPlayerGameStatus.EPGS_Idle);
            Global.Instance.GameInitSuccessHandle(true);
            return;
        }
        PlayerStatus.PlayerGS = PlayerStatus.EPlayerGameStatus.EPGS_Busyness;
        UIManager.OpenPanel("ForceDownloadDialog", new UIParam().SetSingParam("Labels", labels).SetSingParam("GameStartDownload", true), null, false, true);
    }

    // While the game runs

    public static void TryUpdateCityAllRes() => Next.Go(CheckUpdateAsset(GetCurProgressAllAssetKey(), true));

    /// <summary>The current event's map comes by itself, but never over mobile data.</summary>
    public void TryToDownLoadGeneralMapAB()
    {
        if (AssetsManager.IsExistABs(AssetsManager.GetExtendABNames(true)))
            return;
        Log.Info("The event map's packs are fetched");
        var labels = AssetsManager.GetFestivalActivityResName();
        if (labels.Count > 0 && CheckNetwork.Check() && CheckNetwork.IsWifi())
            Next.Go(CheckUpdateAsset(labels, true));
    }

    public static bool CheckAssetIsLackAndDownload(string assetLabel) => CheckAssetIsLackAndDownload([assetLabel], true);

    public static bool CheckExtendAssetIsLackAndDownload() => CheckAssetIsLackAndDownload(HotUpdaterConfigHelper.ExtendLabel);

    public static bool CheckAssetIsLackAndDownload(List<string> assetLabels, bool autoOpenDownloadWindow)
    {
        // The answer describes the moment of the call. It does not tell whether a download began,
        // since DownloadAsset runs on beside the caller.
        var isLacking = IsAssetLack(assetLabels);
        if (isLacking)
            Next.Go(DownloadAsset(assetLabels, autoOpenDownloadWindow));
        return isLacking;
    }

    public static async Task DownloadAsset(List<string>? assetLabels, bool autoOpenDownloadWindow)
    {
        if (assetLabels is not { Count: > 0 } || CheckNetwork.CheckNetError(true))
            return;
        // Returns once the download has begun or was refused, not when it is complete.
        await CheckUpdateAsset(assetLabels, true);
        // Looks at the list rather than at the result, so the window also opens for a download
        // that was already running.
        if (IsHaveAssetDownloading && autoOpenDownloadWindow)
            UIManager.OpenPanel("BackstageUpdateDialog", null, null, false, true);
    }
}
