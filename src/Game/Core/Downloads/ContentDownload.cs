/*
 * Brings files over parallel lines, then waits for the baker to make what is still unbaked. Begin
 * starts BringAll: its lines run BringFiles, Bring and Fetch over the shared index next, and
 * WaitForBaker follows when all lines have ended. Progress is the sum of come, kept per file, and
 * baked, so both kinds of work count towards TotalBytes. IsDone is set last, after IsSucceed.
 */
using System.Security.Cryptography;

namespace Tobrellan.Game;

/// <summary>
/// Brings files from the content server, several at once and in pieces. When one has come as it should be, its
/// labels count as present. In a checkout, what the baker has not made yet comes from the baker.
/// </summary>
public sealed class ContentDownload(RemoteServices server, string[] labels, ContentFile[] files)
{
    const int PieceSize = 1 << 20;
    const double BetweenLooks = 0.2;

    /// <summary>
    /// Bytes of the current trial for each file. A failed trial can so be taken back without
    /// touching what other lines have counted.
    /// </summary>
    readonly Dictionary<ContentFile, long> come = [];
    readonly long toBring = files.Sum(file => file.Size);
    /// <summary>
    /// Measured once, when the object is made; WaitForBaker works out its progress against this
    /// figure.
    /// </summary>
    readonly long toBake = Assets.BytesToBake(labels);
    long baked;
    int next;

    public long TotalBytes => toBring + toBake;

    public long Bytes
    {
        get
        {
            var sum = baked;
            foreach (var bytes in come.Values)
                sum += bytes;
            return sum;
        }
    }

    public bool IsDone { get; private set; }

    public bool IsSucceed { get; private set; }

    public void Begin() => Next.Go(BringAll());

    async Task BringAll()
    {
        try
        {
            var lines = Enumerable.Range(0, HotUpdaterConfigHelper.DownloadingMaxNum).Select(_ => BringFiles());
            var complete = (await Task.WhenAll(lines)).All(went => went);
            // Runs even if a file failed. It must come before the question below, because baking
            // can supply labels that were missing until then.
            await WaitForBaker();
            IsSucceed = complete && !labels.Any(Assets.Missing);
        }
        finally
        {
            IsDone = true;
        }
    }

    async Task WaitForBaker()
    {
        // The labels are asked for before the waiting begins, and also when nothing is left to
        // bake.
        Assets.Want(labels);
        // Ends when all is baked or the baker stops. If BakerIsAtWork is null there is no waiting
        // at all.
        while (baked < toBake && Assets.BakerIsAtWork?.Invoke() == true)
        {
            await Next.Seconds(BetweenLooks);
            // With 100 bytes to bake at first and 30 left, 70 are done. If the remainder grows
            // past the first figure, progress stays at 0 instead of going negative.
            baked = Math.Max(0, toBake - Assets.BytesToBake(labels));
        }
        Assets.LookAgain();
    }

    async Task<bool> BringFiles()
    {
        var complete = true;
        while (next < files.Length)
            complete &= await Bring(files[next++]);
        return complete;
    }

    async Task<bool> Bring(ContentFile file)
    {
        for (var trial = 0; trial <= HotUpdaterConfigHelper.FailedTryAgain; trial++)
        {
            var address = trial % 2 == 0 ? server.GetRemoteMainURL(file.Name) : server.GetRemoteFallbackURL(file.Name);
            if (await Fetch(file, address))
            {
                // Released file by file, so these labels stay released even if another file fails
                // later.
                Array.ForEach(file.Labels, label => Assets.HoldBack(label, false));
                return true;
            }
            // The progress shown falls back by what this trial had brought.
            come.Remove(file);
        }
        Log.Warn($"{file.Name} did not come");
        return false;
    }

    async Task<bool> Fetch(ContentFile file, string address)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        for (long at = 0; at < file.Size;)
        {
            var request = new WebRequest(address) { Headers = { ["Range"] = $"bytes={at}-{Math.Min(at + PieceSize, file.Size) - 1}" } };
            var answer = await Web.Send(request, HotUpdaterConfigHelper.TimeOut);
            if (!answer.Ok || answer.Body.Length == 0)
            {
                Log.Info($"{file.Name}: {ContentPackage.Reason(answer)}");
                return false;
            }
            sum.AppendData(answer.Body);
            at += answer.Body.Length;
            // Set to the position, not added to, so it always equals what this trial has received.
            come[file] = at;
        }
        // The comparison is exact, so the list must give the hash in lower-case hex. A file of
        // size 0 skips the loop and is compared with the hash of no data.
        if (Convert.ToHexStringLower(sum.GetHashAndReset()) == file.Sha256)
            return true;
        Log.Warn($"{file.Name} came damaged");
        return false;
    }
}
