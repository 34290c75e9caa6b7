using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>What all plans share: the content folder, the packages, fingerprints of files and the list of faults.</summary>
public sealed class Kitchen
{
    readonly BakeOptions options;
    readonly ConcurrentDictionary<string, string> fingerprints = [];
    readonly ConcurrentQueue<Fault> faults = [];

    public Kitchen(BakeOptions options)
    {
        this.options = options;
        Packages = new Packages(options.Packages);
        Labels = Labels.Read(this);
        Faces = new Faces(this);
        Drawings = new Drawings(this);
        Painter = new Painter(this, new PictureCache(Path.Combine(options.Cache, "pictures"), mustKeep: options.Until > BakeStage.Outlines));
    }

    public BakeOptions Options => options;

    public Packages Packages { get; }

    public Labels Labels { get; }

    public Faces Faces { get; }

    internal Drawings Drawings { get; }

    internal Painter Painter { get; }

    public IReadOnlyCollection<Fault> Faults => faults;

    /// <summary>Notes a fault and goes on, so that all of them are told at once.</summary>
    public void Report(string file, int line, string text) => faults.Enqueue(new Fault(ShortName(file), line, text));

    /// <summary>The path within content, with forward slashes.</summary>
    public string ContentPath(string file) => Path.GetRelativePath(options.Content, file).Replace('\\', '/');

    /// <summary>A file's content in a few letters.</summary>
    public string Fingerprint(string file) => fingerprints.GetOrAdd(file, static f =>
    {
        var bytes = File.ReadAllBytes(f);
        var print = Convert.ToHexStringLower(SHA256.HashData(bytes), 0, 12);
        return f.EndsWith(".svg", StringComparison.Ordinal) && Blurs.AreMixed(bytes) ? $"{print} apart" : print;
    });

    /// <summary>One key for everything that a result depends on.</summary>
    public static string KeyOf(params IEnumerable<string> parts) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', parts))), 0, 12);

    string ShortName(string file) => file.StartsWith(options.Content, StringComparison.Ordinal) ? $"content/{ContentPath(file)}" : file;
}
