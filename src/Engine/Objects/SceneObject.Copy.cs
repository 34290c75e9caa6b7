namespace Tobrellan.Engine;

public sealed partial class SceneObject
{
    /// <summary>
    /// A copy of this object with all below it, at the same local place, named like it with "(Clone)".
    /// References inside the subtree point into the copy. Without a parent it becomes a root of the active scene.
    /// </summary>
    public SceneObject Copy(SceneObject? parent = null)
    {
        var copy = Copier.Run(IsTemplate ? Templates.Latest(this) : this);
        copy.name = name + "(Clone)";
        if (parent.Live() is { } living)
            copy.Attach(living, living.Children.Count);
        else
            Scenes.Active.Adopt(copy);
        LifeCycle.Refresh(copy);
        return copy;
    }

    // The object alone, outside every scene: no children, components still as their constructors made them.
    internal SceneObject Shell()
    {
        var twin = new SceneObject(name, template: false)
        {
            tag = tag,
            shown = shown,
            localPosition = localPosition,
            localAngles = localAngles,
            localScale = localScale,
            localRotation = localRotation,
        };
        twin.Components.EnsureCapacity(Components.Count);
        twin.Children.EnsureCapacity(Children.Count);
        return twin;
    }

    internal void TakeTwin(Component component)
    {
        component.Object = this;
        Components.Add(component);
        if (component is Box box)
            Box = box;
    }

    internal void TakeTwin(SceneObject child)
    {
        child.Parent = this;
        Children.Add(child);
    }
}
