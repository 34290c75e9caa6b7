namespace Tobrellan.Game;

/// <summary>One download of some labels, with the figures that its screens show.</summary>
public class DownLoader
{
    const float Megabyte = 1048576;
    const int Kilobyte = 1024;

    List<string>? _downloadKeys;   // while it runs
    ContentDownload _downHandle = null!;
    float _lastDownloadBytes;      // of the same content, before this download

    /// <summary>Megabytes.</summary>
    public float DownloadedSize { get; private set; }
    public float TotalDownloadSize { get; private set; }

    public string Speed { get; private set; } = "";

    public bool IsUpdating { get; private set; } = true;

    public float DownloadPercentage => TotalDownloadSize > 0 ? DownloadedSize / TotalDownloadSize : 0;
    public float TotalDownloadBytes => _downHandle.TotalBytes;
    public float DownloadBytes => _downHandle.Bytes;
    public bool IsSucceed => _downHandle.IsSucceed;

    public DownLoader(List<string> keys) => Next.Go(CheckUpdateAsset(keys));

    public async Task CheckUpdateAsset(List<string> keys)
    {
        _downloadKeys = [.. keys.Distinct()];
        _downHandle = ContentPackage.DownloadOf(_downloadKeys);
        TotalDownloadSize = BToMb(_downHandle.TotalBytes);
        Log.Info("Download begins: " + string.Join(", ", _downloadKeys));
        _downHandle.Begin();
        Next.Go(UpdateDownloadSpeed(_downHandle));
        while (!_downHandle.IsDone)
        {
            DownloadedSize = BToMb(_lastDownloadBytes + _downHandle.Bytes);
            await Next.Frame();
        }
        DownloadedSize = BToMb(_lastDownloadBytes + _downHandle.Bytes);
        IsUpdating = false;
        _downloadKeys = null;
        Log.Info(IsSucceed ? "Update Success!!!!!" : "Update Failed!!!!!");
    }

    public async Task UpdateDownloadSpeed(ContentDownload handle)
    {
        var before = handle.Bytes;
        while (!handle.IsDone)
        {
            Speed = $"{Math.Max(0, handle.Bytes - before) / Kilobyte}.00KB/S";
            before = handle.Bytes;
            await Next.Seconds(1);
        }
    }

    public float BToMb(float bytes) => bytes / Megabyte;

    /// <summary>Goes on from where an earlier download of the same content stood.</summary>
    public void UpdateLastDownloadBytes(float lastTotalDownloadBytes)
    {
        _lastDownloadBytes = lastTotalDownloadBytes - _downHandle.TotalBytes;
        TotalDownloadSize = BToMb(lastTotalDownloadBytes);
        Log.Info($"UpdateLastDownloadBytes  _lastDownloadBytes : {_lastDownloadBytes} TotalDownloadSize : {TotalDownloadSize}");
    }

    public bool IsContains(List<string> keys) => _downloadKeys is { } running && keys.TrueForAll(running.Contains);
}
