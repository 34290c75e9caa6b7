using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Puts a template or a scene before the camera, alone.</summary>
public static class Stand
{
    /// <summary>A path to a template, or the name of a scene. A panel gets a canvas that fills the view.</summary>
    public static SceneObject Show(Headless run, string path)
    {
        if (Scenes.Exists(path))
            return Enter(run, path);

        var template = Assets.Load<SceneObject>(path) ?? throw new StageException($"there is neither a scene nor a template \"{path}\"");
        var shown = template.Copy(template.Box is null ? null : Canvas());
        run.Frames(1);
        return shown;
    }

    static SceneObject Enter(Headless run, string scene)
    {
        var load = Scenes.Replace(scene);
        run.Until(() => load.HasEnded, what: $"the scene \"{scene}\"");
        if (load.Failed)
            throw new StageException($"the scene \"{scene}\" cannot be entered");
        return Scenes.Active.Roots[0];
    }

    // The place and the names that panels know from the game.
    static SceneObject Canvas()
    {
        if (World.Find("UICanvas/Medium") is { } known)
            return known;

        var canvas = new SceneObject("UICanvas") { LocalScale = new Vector3(1 / Screen.PerUnit) };
        canvas.Add<Box>().Size = Screen.Size;
        canvas.Add<Canvas>().Layer = "DmUILayer";
        canvas.Add<HitTester>();
        foreach (var name in (string[])["Bottom", "Medium", "Top"])
            new SceneObject(name, canvas).Add<Box>().Fill();
        return canvas.Child("Medium")!;
    }
}
