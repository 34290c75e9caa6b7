namespace Tobrellan.Engine;

// What is not baked yet: the game asks the baker beside it, tests and tools paint the single picture.
public static partial class Assets
{
    // Only for the figures of a download: what a unit of a picture's area takes in a pack, about.
    const float BytesPerUnit = 0.15f;

    static readonly List<string> wanted = [];
    static (string Packs, Func<string, string, Sprite?> Paint)? painter;
    static long lookedInFrame = -1;

    /// <summary>Whether a baker is adding packs beside the game.</summary>
    public static Func<bool>? BakerIsAtWork { get; set; }

    static bool PaintsOnDemand => painter?.Packs == packsFolder;

    /// <summary>Whether painting on demand also goes for what is baked.</summary>
    internal static bool PaintsAll { get; private set; }

    /// <summary>
    /// Sprites of these packs that have no pixels are painted when first drawn, by folder and name; with all of them, baked ones
    /// too. No label is then missing for them.
    /// </summary>
    public static void PaintOnDemand(string packs, Func<string, string, Sprite?> paint, bool all = false)
    {
        painter = (packs, paint);
        if (PaintsAll == all)
            return;
        PaintsAll = all;
        lock (gate)
        {
            loaded.Clear();
            atlases.Clear();
            Take([.. Assets.packs.Values]);
        }
    }

    /// <summary>Moves what is not baked yet of these labels to the front of the baker's work.</summary>
    public static void Want(IEnumerable<string> labels)
    {
        OpenIfNeeded();
        lock (gate)
            WantPacks([.. labels.SelectMany(PacksOf).Select(pack => pack.Name)]);
    }

    /// <summary>About how many bytes of these labels are still to be baked.</summary>
    public static long BytesToBake(IEnumerable<string> labels)
    {
        OpenIfNeeded();
        Refresh();
        lock (gate)
            return labels.SelectMany(PacksOf).SelectMany(WithNeeds).Where(IsAwaited).Distinct().Sum(GuessBytes);
    }

    internal static Sprite? AskForPixels(string folder, string name)
    {
        if (PaintsOnDemand)
            return painter!.Value.Paint(folder, name);

        // Pixels arrive before the first picture of a frame is drawn, never in the middle of one.
        if (lookedInFrame != Clock.Frame)
            Refresh();
        lookedInFrame = Clock.Frame;
        lock (gate)
        {
            if (!wanted.Contains(folder))
                WantPacks([folder]);
            // The content was changed meanwhile, and the folder has a new atlas.
            return AtlasOf(folder)?[name] is { Coming: null } newer ? newer : null;
        }
    }

    static void WantPacks(string[] names)
    {
        lock (gate)
        {
            string[] awaited = [.. names.Where(packs.ContainsKey).SelectMany(name => WithNeeds(packs[name])).Where(IsAwaited).Select(pack => pack.Name).Distinct()];
            if (awaited.Length == 0)
                return;
            wanted.RemoveAll(awaited.Contains);
            wanted.InsertRange(0, awaited);
            WantedPacks.Write(packsFolder!, wanted);
        }
    }

    static IEnumerable<PackTable> PacksOf(string label) => packs.Values.Where(pack => pack.Labels.Contains(label));

    static IEnumerable<PackTable> WithNeeds(PackTable pack) => pack.Needs.Where(packs.ContainsKey).Select(name => packs[name]).Prepend(pack);

    static bool IsAwaited(PackTable pack) => !pack.IsThere && !PaintsOnDemand;

    static long GuessBytes(PackTable pack) =>
        1 + (long)(BytesPerUnit * pack.Atlases.SelectMany(atlas => atlas.Sprites).Sum(sprite => sprite.Size.X * sprite.Size.Y));
}
