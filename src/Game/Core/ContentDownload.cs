/*
 * Fetches a list of files over several parallel lines and checks each against its SHA-256. Begin
 * starts BringAll, whose lines run BringFiles and take files from the shared index next; Bring
 * repeats a failed file, and Fetch asks for it piece by piece. Callers watch Bytes against
 * TotalBytes until IsDone, and only then read IsSucceed.
 */
using System.Security.Cryptography;

namespace Tobrellan.Game;

/// <summary>
/// Brings files from the content server, several at once and in pieces. When all have come as they should be, their
/// labels count as present.
/// </summary>
public sealed class ContentDownload(RemoteServices server, string[] labels, ContentFile[] files)
{
    const int PieceSize = 1 << 20;

    /// <summary>
    /// Index of the first file that no line has taken. It is raised without a lock, so the lines
    /// must take turns on one thread.
    /// </summary>
    int next;

    public long TotalBytes { get; } = files.Sum(file => file.Size);

    public long Bytes { get; private set; }

    public bool IsDone { get; private set; }

    public bool IsSucceed { get; private set; }

    public void Begin() => Next.Go(BringAll());

    async Task BringAll()
    {
        try
        {
            var lines = Enumerable.Range(0, HotUpdaterConfigHelper.DownloadingMaxNum).Select(_ => BringFiles());
            var complete = (await Task.WhenAll(lines)).All(went => went);
            // Labels are released only after the last file, as one label can belong to several
            // files.
            if (complete)
                Array.ForEach(labels, label => Assets.HoldBack(label, false));
            IsSucceed = complete && !labels.Any(Assets.Missing);
        }
        finally
        {
            // Set even when something throws, or whoever waits for IsDone would wait forever.
            IsDone = true;
        }
    }

    async Task<bool> BringFiles()
    {
        var complete = true;
        // A failed file does not stop the line; the rest are still fetched, but the result stays
        // false.
        while (next < files.Length)
            complete &= await Bring(files[next++]);
        return complete;
    }

    async Task<bool> Bring(ContentFile file)
    {
        // FailedTryAgain counts the repeats, so a value of 2 allows three trials: main address,
        // fallback, main again.
        for (var trial = 0; trial <= HotUpdaterConfigHelper.FailedTryAgain; trial++)
        {
            var address = trial % 2 == 0 ? server.GetRemoteMainURL(file.Name) : server.GetRemoteFallbackURL(file.Name);
            var before = Bytes;
            if (await Fetch(file, address))
                return true;
            Bytes = before;
        }
        Log.Warn($"{file.Name} did not come");
        return false;
    }

    async Task<bool> Fetch(ContentFile file, string address)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        for (long at = 0; at < file.Size;)
        {
            // Both ends of a range are included, hence the - 1: a file of 1,500,000 bytes is asked
            // for as 0-1048575 and 1048576-1499999.
            var request = new WebRequest(address) { Headers = { ["Range"] = $"bytes={at}-{Math.Min(at + PieceSize, file.Size) - 1}" } };
            var answer = await Web.Send(request, HotUpdaterConfigHelper.TimeOut);
            // An empty body counts as failure, because at would not move and the loop would never
            // end.
            if (!answer.Ok || answer.Body.Length == 0)
            {
                Log.Info($"{file.Name}: {ContentPackage.Reason(answer)}");
                return false;
            }
            sum.AppendData(answer.Body);
            at += answer.Body.Length;
            Bytes += answer.Body.Length;
        }
        if (Convert.ToHexStringLower(sum.GetHashAndReset()) == file.Sha256)
            return true;
        Log.Warn($"{file.Name} came damaged");
        return false;
    }
}
