namespace Tobrellan.Baker;

/// <summary>Counts the steps of one stage, from whatever thread they are done on.</summary>
sealed class Work(IProgress<BakeProgress>? progress)
{
    int done;
    int total;

    /// <summary>Adds steps that are still to be done.</summary>
    public void Expect(int steps) => Interlocked.Add(ref total, steps);

    public void Done(int steps, string doing) => progress?.Report(new BakeProgress(Interlocked.Add(ref done, steps), total, doing));
}
