namespace Tobrellan.Engine;

/// <summary>A loaded scene: a name and the objects at its top.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;

    public List<SceneObject> Roots { get; } = [];

    internal void Adopt(SceneObject root)
    {
        root.HomeScene = this;
        Roots.Add(root);
        SceneObject.TreeVersion++;
    }

    public override string ToString() => Name;
}
