using Tobrellan.Baker;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>What the content takes of the disk, and of the memory in a long session.</summary>
sealed class ContentFigures : IBenchFigure
{
    public IEnumerable<Figure> Measure()
    {
        var packs = BakeOptions.For(Project.Root).Packs;
        var files = PackIndex.Read(packs).Packs.Select(pack => Path.Combine(packs, pack.File))
            .Concat(Directory.GetFiles(Path.Combine(packs, "sound"), "*", SearchOption.AllDirectories));
        yield return new Figure("all packs, with fonts and sound", files.Sum(file => new FileInfo(file).Length) / 1e6, "MB", 600);

        // In a process of its own: this one holds what other figures left behind.
        var memory = new List<double>();
        Project.Run("dotnet", [typeof(ContentFigures).Assembly.Location, "scenes"], line =>
        {
            if (line.Split(' ') is [var megabytes, "MB", "after", ..])
                memory.Add(double.Parse(megabytes));
        });
        yield return new Figure("memory after 200 scene changes", memory.Count > 0 ? memory[^1] : double.PositiveInfinity, "MB", 900);
        yield return new Figure("memory gained in the last 100 of them", memory.Count > 0 ? memory[^1] - memory[memory.Count / 2 - 1] : double.PositiveInfinity, "MB", 50);
    }
}
