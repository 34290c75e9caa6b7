/*
 * Wraps one ContentDownload and turns its byte counts into figures for the screens. The
 * constructor starts CheckUpdateAsset, which runs Download: that creates the handle, begins it,
 * starts UpdateDownloadSpeed beside it and copies the progress every frame. When it ends, in
 * whatever way, IsUpdating turns false, which is the sign AssetUpdateHelper.Downloading waits for.
 */
namespace Tobrellan.Game;

/// <summary>One download of some labels, with the figures that its screens show.</summary>
public class DownLoader
{
    const float Megabyte = 1048576;
    const int Kilobyte = 1024;

    List<string>? _downloadKeys;   // while it runs
    ContentDownload? _downHandle;
    float _lastDownloadBytes;      // of the same content, before this download

    /// <summary>Megabytes.</summary>
    public float DownloadedSize { get; private set; }
    public float TotalDownloadSize { get; private set; }

    public string Speed { get; private set; } = "";

    /// <summary>
    /// True from the start, so a watcher cannot take a download that has yet to get going for a
    /// finished one.
    /// </summary>
    public bool IsUpdating { get; private set; } = true;

    /// <summary>
    /// Gives 0 while the total is unknown or nothing has to come, instead of dividing by zero.
    /// </summary>
    public float DownloadPercentage => TotalDownloadSize > 0 ? DownloadedSize / TotalDownloadSize : 0;
    public float TotalDownloadBytes => _downHandle?.TotalBytes ?? 0;
    public float DownloadBytes => _downHandle?.Bytes ?? 0;
    public bool IsSucceed => _downHandle?.IsSucceed == true;

    public DownLoader(List<string> keys) => Next.Go(CheckUpdateAsset(keys));

    public async Task CheckUpdateAsset(List<string> keys)
    {
        try
        {
            // Works on a copy without duplicates, so later changes to the caller's list have no
            // effect on IsContains.
            await Download(_downloadKeys = [.. keys.Distinct()]);
        }
        finally
        {
            // One that throws must not hold up all later downloads.
            IsUpdating = false;
            _downloadKeys = null;
        }
        Log.Info(IsSucceed ? "The download is done" : "The download failed");
    }

    async Task Download(List<string> keys)
    {
        _downHandle = ContentPackage.DownloadOf(keys);
        TotalDownloadSize = BToMb(_downHandle.TotalBytes);
        Log.Info("Download begins: " + string.Join(", ", keys));
        _downHandle.Begin();
        Next.Go(UpdateDownloadSpeed(_downHandle));
        while (!_downHandle.IsDone)
        {
            DownloadedSize = BToMb(_lastDownloadBytes + _downHandle.Bytes);
            await Next.Frame();
        }
        // Once more after the loop, as the last bytes may have come since the previous frame.
        DownloadedSize = BToMb(_lastDownloadBytes + _downHandle.Bytes);
    }

    public async Task UpdateDownloadSpeed(ContentDownload handle)
    {
        var before = handle.Bytes;
        while (!handle.IsDone)
        {
            // Whole kilobytes only, the .00 is fixed text: 2,000,000 bytes in a second show as
            // 1953.00KB/S. The count can fall when a failed trial is taken back, hence the lower
            // limit of 0.
            Speed = $"{Math.Max(0, handle.Bytes - before) / Kilobyte}.00KB/S";
            before = handle.Bytes;
            await Next.Seconds(1);
        }
    }

    public float BToMb(float bytes) => bytes / Megabyte;

    /// <summary>Goes on from where an earlier download of the same content stood.</summary>
    public void UpdateLastDownloadBytes(float lastTotalDownloadBytes)
    {
        // If 100 MB were wanted at first and 40 MB remain, 60 MB count as already come and the
        // display runs from 60 to 100. Call it only once _downHandle is set; before that
        // TotalDownloadBytes is 0 and the whole 100 would count as come.
        _lastDownloadBytes = lastTotalDownloadBytes - TotalDownloadBytes;
        TotalDownloadSize = BToMb(lastTotalDownloadBytes);
        Log.Info($"UpdateLastDownloadBytes  _lastDownloadBytes : {_lastDownloadBytes} TotalDownloadSize : {TotalDownloadSize}");
    }

    /// <summary>
    /// False once the download has ended, because the keys are gone by then. An empty list counts
    /// as contained while it runs.
    /// </summary>
    public bool IsContains(List<string> keys) => _downloadKeys is { } running && keys.TrueForAll(running.Contains);
}
