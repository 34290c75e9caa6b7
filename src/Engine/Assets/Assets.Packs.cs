using System.Diagnostics.CodeAnalysis;

namespace Tobrellan.Engine;

public static partial class Assets
{
    /// <summary>A file in content or in a pack.</summary>
    public readonly record struct Found(string Place, string Path, string Note, PackedBytes Stored)
    {
        /// <summary>The file's bytes; empty, with a line in the log, when it cannot be read.</summary>
        public byte[] Bytes()
        {
            try
            {
                return Stored == default ? File.ReadAllBytes(Place) : PackFile.Read(Place, Stored);
            }
            catch (Exception problem) when (problem is IOException or InvalidDataException or UnauthorizedAccessException)
            {
                Log.Error($"{Place}: damaged, {Path} stays empty ({problem.Message})");
                return [];
            }
        }
    }

    const long LookAgainAfter = 200;

    // Endings that name a kind, not a file: the baker changes them.
    static readonly string[] endings =
        [".png", ".jpg", ".webp", ".svg", ".prefab", ".spriteatlas", ".mat", ".mp3", ".ogg", ".opus", ".wav", ".txt", ".json", ".xml", ".csv", ".bytes", ".ttf", ".asset"];

    static readonly Lock gate = new();
    static readonly Dictionary<string, Lazy<Atlas>> atlases = [];
    static readonly Dictionary<string, List<Found>> files = [];
    static readonly HashSet<string> hidden = [];
    static Dictionary<string, PackTable> packs = [];
    static string? packsFolder;
    static bool isChosen;
    static string? contentFolder;
    static ContentNames? contentNames;
    static DateTime indexTime;
    static long nextLook;
    static BakeStage stage;
    static IDisposable? inUse;

    // Tests open the same packs again and again.
    static (string Place, DateTime Time, PackIndex Index)? lastRead;

    /// <summary>How far the baker had come when the index was last read.</summary>
    public static BakeStage Stage
    {
        get
        {
            OpenIfNeeded();
            return stage;
        }
    }

    public static string PacksFolder => packsFolder ?? "";

    /// <summary>
    /// Says where the packs lie. With authors at work their folder comes too: texts are then read from it directly,
    /// so that a change shows without baking.
    /// </summary>
    public static void Open(string packs, string? content = null)
    {
        lock (gate)
        {
            Close();
            isChosen = true;
            packsFolder = packs;
            contentFolder = content;
            contentNames = content is null ? null : new ContentNames(content);
            inUse = PacksInUse.Hold(packs);
            ReadIndex();
        }
        var sounds = Path.Combine(packs, "sound");
        if (Directory.Exists(sounds))
            SoundClips.Open(sounds);
    }

    /// <summary>Looks for packs beside the program, then for a checkout around it.</summary>
    static void OpenIfNeeded()
    {
        if (packsFolder is not null)
            return;
        var beside = Path.Combine(AppContext.BaseDirectory, "packs");
        if (Directory.Exists(beside))
        {
            Open(beside);
            return;
        }
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder is not null && !Directory.Exists(Path.Combine(folder.FullName, "content")))
            folder = folder.Parent;
        if (folder is null)
            Open(beside);
        else
            Open(Path.Combine(folder.FullName, "packs"), Path.Combine(folder.FullName, "content"));
        isChosen = false;
    }

    // The game's own packs stay open from test to test.
    internal static void Reset()
    {
        PackPage.CountAnew();
        if (isChosen || heldBack.Count > 0)
            Close();
    }

    static void Close()
    {
        Release();
        atlases.Clear();
        files.Clear();
        packs = [];
        packsFolder = contentFolder = null;
        indexTime = default;
        nextLook = 0;
        stage = BakeStage.Nothing;
        heldBack.Clear();
        wanted.Clear();
        inUse?.Dispose();
    }

    /// <summary>A file by path, with or without its ending. <paramref name="ending"/> says which one counts where several differ only in it.</summary>
    public static Found? FindFile(string path, string ending = "")
    {
        OpenIfNeeded();
        var bare = WithoutEnding(path);
        if (contentFolder is not null && FindInContent(path, bare, ending) is { } authored && !hidden.Contains(authored.Path))
            return authored;

        lock (gate)
        {
            if (!files.TryGetValue(bare, out var found))
                return null;
            foreach (var file in found)
                if (file.Path == path || ending != "" && file.Path.EndsWith(ending, StringComparison.Ordinal))
                    return file;
            return ending == "" ? found[0] : null;
        }
    }

    /// <summary>The paths of all files in the packs that have this ending, in order.</summary>
    internal static List<string> PackedFiles(string ending)
    {
        OpenIfNeeded();
        lock (gate)
            return [.. packs.Values.SelectMany(pack => pack.Files).Select(file => file.Path).Where(path => path.EndsWith(ending, StringComparison.Ordinal)).Order(StringComparer.Ordinal)];
    }

    static Found? FileAt(string path) => FindFile(path);

    static Found? FindInContent(string path, string bare, string ending)
    {
        var place = Path.Combine(contentFolder!, path);
        if (ending == "" && File.Exists(place))
            return new Found(place, path, "", default);
        foreach (var other in (ReadOnlySpan<string>)(ending == "" ? [".txt", ".json", ".xml", ".csv"] : [ending]))
            if (File.Exists(place = Path.Combine(contentFolder!, contentNames!.PlaceOf(bare + other) ?? bare + other)))
                return new Found(place, bare + other, "", default);
        return null;
    }

    internal static Sprite? FindSprite(string path)
    {
        var bare = WithoutEnding(path);
        var cut = bare.LastIndexOf('/');
        return cut > 0 ? AtlasOf(bare[..cut])?[bare[(cut + 1)..]] : null;
    }

    // "a/SpriteAtlas/b.spriteatlas" holds the pictures of "a/b".
    static Atlas? FindAtlas(string path) =>
        path.EndsWith(".spriteatlas", StringComparison.Ordinal) ? AtlasOf(WithoutEnding(path).Replace("/SpriteAtlas/", "/")) : null;

    static Atlas? AtlasOf(string folder)
    {
        lock (gate)
            return atlases.TryGetValue(folder, out var atlas) ? atlas.Value : null;
    }

    /// <summary>Takes up what the baker has made since. Misses do it by themselves.</summary>
    public static void LookAgain()
    {
        OpenIfNeeded();
        lock (gate)
            ReadIndex();
    }

    static string WithoutEnding(string path)
    {
        foreach (var ending in endings)
            if (path.EndsWith(ending, StringComparison.OrdinalIgnoreCase))
                return path[..^ending.Length];
        return path;
    }

    /// <summary>The baker may have added packs since. True when there is something new.</summary>
    static bool Refresh()
    {
        lock (gate)
        {
            if (stage == BakeStage.Everything && contentFolder is null || Environment.TickCount64 < nextLook)
                return false;
            nextLook = Environment.TickCount64 + LookAgainAfter;
            return ReadIndex();
        }
    }

    static bool ReadIndex()
    {
        var place = Path.Combine(packsFolder!, PackIndex.FileName);
        var time = File.GetLastWriteTimeUtc(place);
        if (time == indexTime)
            return false;
        indexTime = time;
        if (!File.Exists(place))
            return false;

        var index = lastRead is { } last && last.Place == place && last.Time == time ? last.Index : null;
        if (index is null && !TryReadIndex(place, out index))
            return false;
        lastRead = (place, time, index);
        PackPage.TryDamagedAgain();
        stage = index.Stage;
        Take(index.Packs);
        missed.Clear();
        return true;
    }

    static bool TryReadIndex(string place, [NotNullWhen(true)] out PackIndex? index)
    {
        try
        {
            index = PackIndex.Read(packsFolder!);
            return true;
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"{place}: damaged, ./dev bake makes it anew ({problem.Message})");
            index = null;
            return false;
        }
    }

    // What did not change stays as it is: sprites are compared by reference.
    static void Take(List<PackTable> tables)
    {
        var old = packs;
        var isNew = true;       // nothing that the game may hold was replaced
        packs = [];
        files.Clear();
        hidden.Clear();
        var gone = atlases.Keys.ToHashSet();
        foreach (var table in tables)
        {
            packs[table.Name] = table;
            if (IsHeldBack(table))
            {
                hidden.UnionWith(table.Files.Select(file => file.Path));
                continue;
            }
            var place = Path.Combine(packsFolder!, table.File);
            foreach (var file in table.Files)
            {
                var bare = WithoutEnding(file.Path);
                if (!files.TryGetValue(bare, out var sameName))
                    files[bare] = sameName = [];
                sameName.Add(new Found(place, file.Path, file.Note, file.Bytes));
            }
            var isSame = old.TryGetValue(table.Name, out var before) && before.Key == table.Key && (before.File == table.File || !table.IsThere);
            var hasArrived = before is { IsThere: false } && table.IsThere && before.Key == table.Key;
            isNew &= isSame || hasArrived || before is null;
            foreach (var atlas in table.Atlases)
            {
                gone.Remove(atlas.Folder);
                if (hasArrived && atlases.GetValueOrDefault(atlas.Folder) is { IsValueCreated: true } held)
                    held.Value.Fill(place, atlas);
                else if (!isSame || !atlases.ContainsKey(atlas.Folder))
                    atlases[atlas.Folder] = new Lazy<Atlas>(() => new Atlas(place, atlas));
            }
        }
        foreach (var folder in gone)
            atlases.Remove(folder);
        if (!isNew || gone.Count > 0)
            loaded.Clear();
    }
}
