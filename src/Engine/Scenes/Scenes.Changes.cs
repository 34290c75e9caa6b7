namespace Tobrellan.Engine;

public static partial class Scenes
{
    const float Read = 0.9f;

    static readonly List<SceneLoad> changes = [];
    static readonly List<SceneLoad> running = [];

    /// <summary>Loads a scene beside the others. It becomes the active one when those before it are dropped.</summary>
    public static SceneLoad Add(string name) => Change(name, SceneChange.Add);

    /// <summary>Destroys a scene with its objects.</summary>
    public static SceneLoad Drop(string name) => Change(name, SceneChange.Drop);

    /// <summary>Puts a scene in the place of all others. With hold it is read but waits for <see cref="SceneLoad.Release"/>.</summary>
    public static SceneLoad Replace(string name, bool hold = false)
    {
        var load = Change(name, SceneChange.Replace, hold);
        load.Reading = Templates.ReadAhead(PathOf(name), pictures: Loop.IsDrawn);
        return load;
    }

    /// <summary>For developers: enters the active scene again, with all changed files.</summary>
    public static SceneLoad Reenter()
    {
        Templates.LookAgain();
        return Replace(Active.Name);
    }

    public static bool IsLoaded(string name) => Loaded.Exists(scene => scene.Name == name && !ReferenceEquals(scene, Kept));

    /// <summary>Whether there is a scene file: "WorldMap" or "Assets/Scenes/WorldMap.xml".</summary>
    public static bool Exists(string path) => Templates.Resolve(PathOf(path)) is not null;

    /// <summary>What was asked for by now takes effect; what the scenes ask for meanwhile waits for the next frame.</summary>
    internal static void RunChanges()
    {
        if (Templates.FollowChanges && Keys.Pressed(Key.F5) && Active.Name != "")
            Reenter();
        if (changes.Count == 0)
            return;
        running.AddRange(changes);
        foreach (var load in running)
        {
            if (IsDue(load))
            {
                changes.Remove(load);
                Guard.Run(Run, load, load.Name);
            }
        }
        running.Clear();
    }

    static SceneLoad Change(string name, SceneChange change, bool hold = false)
    {
        var load = new SceneLoad(name, change, hold);
        changes.Add(load);
        return load;
    }

    // A replacement takes one more frame, and the same number in every run that nobody sees. A player also waits for the
    // pictures: they would hold up the scene's first frame.
    static bool IsDue(SceneLoad load)
    {
        if (load.Change != SceneChange.Replace)
            return true;
        if (load.Progress < Read)
        {
            load.Progress = load.Progress == 0 || (Loop.IsDrawn && !load.Reading.IsCompleted) ? Read / 2 : Read;
            if (load.Progress < Read)
                return false;
        }
        return !load.IsHeld;
    }

    static void Run(SceneLoad load)
    {
        if (load.Change == SceneChange.Drop)
        {
            load.Failed = !DropNow(load.Name);
        }
        else if (Templates.CopyScene(PathOf(load.Name)) is { } roots)
        {
            if (load.Change == SceneChange.Replace)
                DropAll();
            Enter(new Scene(load.Name), roots, load.Change == SceneChange.Replace);
        }
        else
        {
            load.Failed = true;
            Log.Error($"there is no scene \"{load.Name}\"");
        }
        load.HasEnded = true;
        if (load.Failed)
            return;
        load.Progress = 1;
        load.Done.Raise();
    }

    static void Enter(Scene scene, List<SceneObject> roots, bool active)
    {
        Loaded.Insert(Loaded.Count - 1, scene);
        if (active)
            Active = scene;
        foreach (var root in roots)
        {
            root.Detach();
            scene.Adopt(root);
        }
        LifeCycle.Show(roots);
    }

    static bool DropNow(string name)
    {
        var scene = Loaded.Find(scene => scene.Name == name && !ReferenceEquals(scene, Kept));
        if (scene is null)
        {
            Log.Warn($"scene \"{name}\" is not loaded");
            return false;
        }
        Empty(scene);
        Loaded.Remove(scene);
        if (ReferenceEquals(scene, Active))
            Active = Loaded[0];
        if (ReferenceEquals(Active, Kept))
            Loaded.Insert(0, Active = new Scene(""));
        return true;
    }

    static void DropAll()
    {
        FittedCopy.DropAll();
        for (var i = Loaded.Count - 1; i >= 0; i--)
        {
            if (ReferenceEquals(Loaded[i], Kept))
                continue;
            Empty(Loaded[i]);
            Loaded.RemoveAt(i);
        }
    }

    // What the dying leave behind goes too.
    static void Empty(Scene scene)
    {
        for (var round = 0; scene.Roots.Count > 0 && round < 10; round++)
        {
            for (var i = scene.Roots.Count - 1; i >= 0; i--)
                scene.Roots[i].Destroy();
            LifeCycle.BuryDead();
        }
    }

    static string PathOf(string name) => name.StartsWith(Templates.ScenesFolder, StringComparison.Ordinal) ? name : Templates.ScenesFolder + name;
}
