namespace Tobrellan.Engine;

public static partial class Assets
{
    static readonly HashSet<string> heldBack = [];

    /// <summary>All paths that carry a label, in the order of their names.</summary>
    public static List<string> WithLabel(string label)
    {
        OpenIfNeeded();
        var paths = new List<string>();
        lock (gate)
        {
            if (heldBack.Contains(label))
                return paths;
            foreach (var pack in packs.Values)
            {
                if (!pack.Labels.Contains(label))
                    continue;
                foreach (var file in pack.Files)
                    paths.Add(file.Path);
                foreach (var atlas in pack.Atlases)
                    foreach (var sprite in atlas.Sprites)
                        paths.Add($"{atlas.Folder}/{sprite.Name}.png");
            }
        }
        paths.Sort(StringComparer.Ordinal);
        return paths;
    }

    /// <summary>Whether something that carries the label is still to come. A label nobody carries is complete.</summary>
    public static bool Missing(string label)
    {
        OpenIfNeeded();
        Refresh();
        lock (gate)
            return heldBack.Contains(label) || packs.Values.Any(pack => pack.Labels.Contains(label) && (IsHeldBack(pack) || WithNeeds(pack).Any(IsAwaited)));
    }

    /// <summary>The label and all others that its assets carry.</summary>
    public static string[] LabelsBeside(string label)
    {
        OpenIfNeeded();
        lock (gate)
            return [.. packs.Values.Where(pack => pack.Labels.Contains(label)).SelectMany(pack => pack.Labels).Prepend(label).Distinct()];
    }

    /// <summary>For developers: the label's assets are as if they had not been downloaded yet.</summary>
    public static void HoldBack(string label, bool on = true)
    {
        OpenIfNeeded();
        lock (gate)
        {
            if (!(on ? heldBack.Add(label) : heldBack.Remove(label)))
                return;
            Take([.. packs.Values]);
            missed.Clear();
        }
    }

    static bool IsHeldBack(PackTable pack) => heldBack.Count > 0 && pack.Labels.Any(heldBack.Contains);
}
