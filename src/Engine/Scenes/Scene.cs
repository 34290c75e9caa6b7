namespace Tobrellan.Engine;

/// <summary>A loaded scene: a name and the objects at its top.</summary>
public sealed class Scene(string name)
{
    /// <summary>The game asks it what kind of scene this is. Tests rename one instead of loading another.</summary>
    public string Name { get; set; } = name;

    public List<SceneObject> Roots { get; } = [];

    internal void Adopt(SceneObject root)
    {
        root.HomeScene = this;
        Roots.Add(root);
        SceneObject.TreeVersion++;
    }

    public override string ToString() => Name;
}
