/*
 * Finds objects in a scene tree by name, and the typed overload fetches a component from the
 * object that was found.
 */
namespace Tobrellan.Game;

public static class UIHelper
{
    /// <summary>A child by name or path, else the first match deeper down.</summary>
    public static SceneObject? GetChild(SceneObject root, string name)
    {
        if (root.Child(name) is { } child)
            return child;
        // Goes depth first: a match deep under root[0] wins over a nearer one under root[1], so
        // duplicate names depend on child order.
        for (var i = 0; i < root.Count; i++)
        {
            if (GetChild(root[i], name) is { } below)
                return below;
        }
        return null;
    }

    public static T? GetChild<T>(SceneObject root, string name) where T : class
    {
        if (GetChild(root, name) is not { } child)
        {
            Log.Error($"There is no object {name}");
            return null;
        }
        if (child.Get<T>() is { } match)
            return match;
        Log.Error($"{name} has no {typeof(T).Name}");
        return null;
    }
}
