namespace Tobrellan.Engine;

/// <summary>A scene that comes or goes. Routines can wait for it.</summary>
public sealed class SceneLoad : IEnding
{
    internal readonly SceneChange Change;
    internal bool IsHeld;
    internal Task Reading = Task.CompletedTask;

    internal SceneLoad(string name, SceneChange change, bool hold = false) => (Name, Change, IsHeld) = (name, change, hold);

    public string Name { get; }

    /// <summary>0 to 0.9 while the scene is read, where a held one rests; 1 when it is there.</summary>
    public float Progress { get; internal set; }

    /// <summary>When all objects are there, created and shown; their first frames are still to come.</summary>
    public Signal Done { get; } = new();

    public bool HasEnded { get; internal set; }

    /// <summary>There is no such scene; everything stays as it was.</summary>
    public bool Failed { get; internal set; }

    /// <summary>Lets a held scene come, at the end of the frame in which it has been read.</summary>
    public void Release() => IsHeld = false;
}

enum SceneChange
{
    Add,
    Drop,
    Replace,
}
