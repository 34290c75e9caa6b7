namespace Tobrellan.Baker;

/// <summary>Shows on the console how far a bake is: one line that counts up, or a line now and then where the output is a file.</summary>
public sealed class ProgressLine : IProgress<BakeProgress>
{
    readonly Lock gate = new();
    int shownPercent = -1;

    public void Report(BakeProgress progress)
    {
        var percent = progress.Done * 100 / Math.Max(1, progress.Total);
        lock (gate)
        {
            if (percent <= shownPercent && progress.Done > 0 || Console.IsOutputRedirected && percent < shownPercent + 10 && percent < 100)
                return;
            shownPercent = percent == 100 ? -1 : percent;
            var line = $"Baking the game's pictures, fonts and sounds: {percent} %";
            if (Console.IsOutputRedirected)
                Console.WriteLine(line);
            else
                Console.Write(percent == 100 ? $"\r{line}\n" : $"\r{line}");
        }
    }
}
