namespace Tobrellan.Engine;

/// <summary>A file of clips, and of the limbs, skins and states that go with them.</summary>
sealed class RigFile(string name)
{
    static readonly Dictionary<string, (ContentFile Source, RigFile File)> known = [];
    static readonly HashSet<string> told = [];

    public readonly string Name = name;
    public readonly List<ClipData> Clips = [];
    public readonly List<string> ClipNames = [];
    public readonly List<Limb> Limbs = [];
    public readonly Dictionary<string, List<LimbSetting>> Skins = [];
    public readonly Dictionary<string, List<string>> SkinsOfLooks = [];     // worn without being asked for
    public readonly List<StateLayer> Layers = [];
    public readonly List<TemplateError> Errors = [];
    public string Sprites = "";
    public bool Exact;
    readonly Dictionary<string, ClipMatch> matches = [];

    /// <summary>The file at a path such as "rigs/guest"; null, told once, when there is none.</summary>
    public static RigFile? Load(string path)
    {
        if (path == "")
            return null;
        if (ContentFiles.Get(path) is not { } source)
        {
            if (told.Add(path))
                Log.Warn($"There is no rig \"{path}\"");
            return null;
        }
        if (known.TryGetValue(path, out var entry) && ReferenceEquals(entry.Source, source))
            return entry.File;

        var file = RigReader.Read(source);
        foreach (var error in file.Errors)
            Log.Error(error.ToString());
        known[path] = (source, file);
        return file;
    }

    /// <summary>The clip that a name asks for, after the rules for names.</summary>
    public ClipMatch Find(string name)
    {
        if (!matches.TryGetValue(name, out var match))
            matches[name] = match = ClipRules.Find(this, name);
        return match;
    }

    public ClipData? Clip(string name)
    {
        var place = ClipNames.IndexOf(name);
        return place < 0 ? null : Clips[place];
    }

    public int LimbNamed(string name) => Limbs.FindIndex(limb => limb.Name == name);

    /// <summary>Says once what is missing; the game goes on.</summary>
    public void Miss(string what)
    {
        if (told.Add($"{Name} {what}"))
            Log.Warn($"{Name} has no {what}");
    }

    /// <summary>Fills in a sprite's path: $look, and $1, $2 for the numbers in the clip's name. "back?" may be missing.</summary>
    public Sprite? SpriteOf(string? text, string look, string[] numbers)
    {
        if (text is null or "" or "none" or "-")
            return null;
        if (Sprites != "" && !text.Contains('/'))
            text = Sprites + text;
        if (text.Contains('$'))
        {
            text = text.Replace("$look", look);
            for (var i = 0; i < numbers.Length; i++)
                text = text.Replace($"${i + 1}", numbers[i]);
        }
        if (text.EndsWith('?'))
        {
            text = text[..^1];
            if (!Assets.Has(text))
                return null;
        }
        return Assets.Load<Sprite>(text);
    }

    internal static void Reset()
    {
        known.Clear();
        told.Clear();
    }
}

/// <summary>A clip with the numbers that stood in the asked name. No clip: nothing answers to it.</summary>
readonly record struct ClipMatch(ClipData? Clip, string[] Numbers);
