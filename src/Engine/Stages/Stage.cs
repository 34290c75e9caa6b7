namespace Tobrellan.Engine;

/// <summary>
/// Shows one panel, device or restaurant alone, in any state. <see cref="Play"/> lists what there is to see, in order; the stage
/// browser plays it in a window, the test run without one. What is given as a function runs when its turn comes.
/// </summary>
public abstract class Stage
{
    readonly List<StageLine> lines = [];

    Headless run = null!;
    string? folder;

    /// <summary>"Cooking/Devices/Fryer" for a FryerStage in that folder of the game.</summary>
    public string Name
    {
        get
        {
            var type = GetType().Name;
            var name = type.EndsWith("Stage") ? type[..^"Stage".Length] : type;
            return Folder == "" ? name : $"{Folder}/{name}";
        }
    }

    /// <summary>Where its source lies in the game; empty outside a checkout.</summary>
    public string Folder => folder ??= FolderOf(GetType());

    static string FolderOf(Type stage)
    {
        var game = Path.Combine(Templates.Folder ?? "", "..", "src", "Game");
        return Directory.Exists(game) && Directory.EnumerateFiles(game, stage.Name + ".cs", SearchOption.AllDirectories).FirstOrDefault() is { } file
            ? Path.GetRelativePath(game, Path.GetDirectoryName(file)!).Replace('\\', '/')
            : "";
    }

    /// <summary>For stages that start the whole game: "en" or "zh".</summary>
    public string Language { get; set; } = "en";

    protected Headless Run => run;

    /// <summary>What was shown last.</summary>
    protected SceneObject Shown { get; private set; } = null!;

    /// <summary>All stages there are, by name.</summary>
    public static List<Stage> All() => [.. ClassNames.All(typeof(Stage)).Select(type => (Stage)Activator.CreateInstance(type)!).OrderBy(stage => stage.Name, StringComparer.Ordinal)];

    /// <summary>Lists the stage's lines for a run. Nothing has happened yet.</summary>
    public IReadOnlyList<StageLine> Begin(Headless run)
    {
        this.run = run;
        lines.Clear();
        Play();
        return lines;
    }

    protected abstract void Play();

    /// <summary>Puts up a template or enters a scene.</summary>
    protected void Show(string path) => lines.Add(new($"show {path}", () => Shown = Stand.Show(run, path), false));

    protected void Step(string name, Action act) => lines.Add(new(name, act, false));

    /// <summary>Looks whether the player sees what is right. It throws when not.</summary>
    protected void Expect<T>(string what, Func<T> value, T expected) => lines.Add(new($"{what}: {expected}", () =>
    {
        if (value() is var found && !EqualityComparer<T>.Default.Equals(found, expected))
            throw new StageException($"{what}: {found} instead of {expected}");
    }, true));

    protected T Get<T>() where T : class => World.First<T>() ?? throw new StageException($"nothing shown has a {typeof(T).Name}");

    protected void Tap(string path, int times = 1)
    {
        for (var i = 0; i < times; i++)
            run.Tap(path);
    }

    protected void Drag(string from, string to, double seconds = 0.3) => run.Drag(from, to, seconds);

    protected void Seconds(double seconds) => run.Seconds(seconds);

    protected void Until(Func<bool> test, double limit = 60) => run.Until(test, limit);
}

/// <summary>One line of a stage: something that happens, or a look at the result.</summary>
public readonly record struct StageLine(string Name, Action Run, bool IsCheck);

public sealed class StageException(string message) : Exception(message);
