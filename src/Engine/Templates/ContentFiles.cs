using System.Text;
using System.Xml;

namespace Tobrellan.Engine;

/// <summary>The XML files of templates and scenes: from the authors' folder in a checkout, else from the packs.</summary>
static class ContentFiles
{
    const int LookAgainAfter = 250;

    static readonly Dictionary<string, ContentFile?> known = [];
    static string? folder;
    static bool looked;

    /// <summary>The authors' folder; null in a built game.</summary>
    public static string? Folder
    {
        get
        {
            if (!looked)
                SetFolder(Find());
            return folder;
        }
    }

    public static void SetFolder(string? path)
    {
        folder = path;
        looked = true;
        known.Clear();
    }

    /// <summary>Compares all files with the disk at their next use, without waiting for their turn.</summary>
    public static void LookAgain()
    {
        lock (known)
        {
            foreach (var file in known.Values)
            {
                if (file is not null)
                    file.LookedAt = 0;
            }
        }
    }

    /// <summary>The file at a path without ending, or null. Throws nothing: a damaged file tells its error.</summary>
    public static ContentFile? Get(string path)
    {
        lock (known)
        {
            if (known.TryGetValue(path, out var file) && !IsOld(file, path))
                return file;
            return known[path] = Read(path);
        }
    }

    /// <summary>All files below a folder, as paths without ending, in order.</summary>
    public static IEnumerable<string> All()
    {
        if (Folder is null)
            yield break;
        foreach (var file in Directory.EnumerateFiles(Folder, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            yield return Path.ChangeExtension(Path.GetRelativePath(Folder, file), null).Replace('\\', '/');
    }

    static bool IsOld(ContentFile? file, string path)
    {
        if (!Templates.FollowChanges || Folder is null)
            return false;
        var now = Environment.TickCount64;
        if (file is not null)
        {
            if (file.LookedAt != 0 && now - file.LookedAt < LookAgainAfter)
                return false;
            file.LookedAt = now;
        }
        return File.GetLastWriteTimeUtc(PlaceOf(path)).Ticks != (file?.Written ?? DateTime.FromFileTimeUtc(0).Ticks);
    }

    static ContentFile? Read(string path)
    {
        if (Folder is null)
            return Assets.FindFile(path, ".xml") is { } packed ? Parse(path, Encoding.UTF8.GetString(packed.Bytes()), 0) : null;
        var place = PlaceOf(path);
        return File.Exists(place) ? Parse(path, File.ReadAllText(place), File.GetLastWriteTimeUtc(place).Ticks) : null;
    }

    static ContentFile Parse(string path, string text, long written)
    {
        var name = $"content/{path}.xml";
        try
        {
            return new ContentFile(path, name, Element.Parse(text), null, written);
        }
        catch (XmlException problem)
        {
            return new ContentFile(path, name, new Element("node", problem.LineNumber), new TemplateError(name, problem.LineNumber, problem.Message), written);
        }
    }

    static string PlaceOf(string path) => Path.Combine(Folder!, path + ".xml");

    static string? Find()
    {
        for (var place = new DirectoryInfo(AppContext.BaseDirectory); place is not null; place = place.Parent)
        {
            if (File.Exists(Path.Combine(place.FullName, "Tobrellan.slnx")))
                return Path.Combine(place.FullName, "content");
        }
        return null;
    }
}

/// <summary>A parsed file. One that cannot be read has an empty root and tells why.</summary>
sealed class ContentFile(string path, string name, Element root, TemplateError? damage, long written)
{
    public readonly string Path = path;
    public readonly string Name = name;
    public readonly Element Root = root;
    public readonly TemplateError? Damage = damage;
    public readonly long Written = written;
    public long LookedAt = Environment.TickCount64;
}
