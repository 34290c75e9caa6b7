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
    static ContentNames? names;
    static long namedAt;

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
        names = null;
    }

    /// <summary>Compares all files with the disk at their next use, without waiting for their turn.</summary>
    public static void LookAgain()
    {
        lock (known)
        {
            names = null;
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

    /// <summary>The names of all files, without ending, in order.</summary>
    public static IEnumerable<string> All() =>
        (Folder is null ? Assets.PackedFiles(".xml") : new ContentNames(Folder).All).Select(name => Path.ChangeExtension(name, null));

    /// <summary>Files that nobody can ask for, because another one has their name.</summary>
    public static IEnumerable<TemplateError> Twins() => Folder is null ? [] :
        new ContentNames(Folder).Twins.Select(twin => new TemplateError($"content/{twin.Place}", 1, $"content/{twin.Other} has the same name"));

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
        return File.GetLastWriteTimeUtc(Path.Combine(Folder, PlaceOf(path))).Ticks != (file?.Written ?? DateTime.FromFileTimeUtc(0).Ticks);
    }

    static ContentFile? Read(string path)
    {
        if (Folder is null)
            return Assets.FindFile(path, ".xml") is { } packed ? Parse(path, path + ".xml", Encoding.UTF8.GetString(packed.Bytes()), 0) : null;
        var place = PlaceOf(path);
        var file = Path.Combine(Folder, place);
        return File.Exists(file) && ContentNames.Of(place) == path + ".xml" ? Parse(path, place, File.ReadAllText(file), File.GetLastWriteTimeUtc(file).Ticks) : null;
    }

    static ContentFile Parse(string path, string place, string text, long written)
    {
        var name = $"content/{place}";
        try
        {
            return new ContentFile(path, name, Element.Parse(text), null, written);
        }
        catch (XmlException problem)
        {
            return new ContentFile(path, name, new Element("node", problem.LineNumber), new TemplateError(name, problem.LineNumber, problem.Message), written);
        }
    }

    static string PlaceOf(string path)
    {
        var name = path + ".xml";
        if (names is null || (Templates.FollowChanges && names.PlaceOf(name) is null && Environment.TickCount64 - namedAt > LookAgainAfter))
        {
            names = new ContentNames(Folder!);
            namedAt = Environment.TickCount64;
        }
        return names.PlaceOf(name) ?? name;
    }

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
