namespace Tobrellan.Engine;

/// <summary>The loaded scenes. Changes take effect at the end of a frame.</summary>
public static partial class Scenes
{
    internal static readonly List<Scene> Loaded = [];

    /// <summary>Home of the objects that outlive scene changes.</summary>
    internal static Scene Kept = null!;

    /// <summary>What templates and destroyed objects answer.</summary>
    internal static Scene Nowhere = null!;

    /// <summary>Where new objects go. Its name is what the game asks for.</summary>
    public static Scene Active { get; internal set; } = null!;

    static Scenes() => Reset();

    internal static int Rank(Scene? scene) =>
        scene is null ? int.MaxValue : ReferenceEquals(scene, Active) ? -1 : ReferenceEquals(scene, Kept) ? int.MaxValue - 1 : Loaded.IndexOf(scene);

    internal static void Reset()
    {
        Loaded.Clear();
        changes.Clear();
        running.Clear();
        Kept = new Scene("");
        Nowhere = new Scene("");
        Active = new Scene("");
        Loaded.Add(Active);
        Loaded.Add(Kept);
    }
}
