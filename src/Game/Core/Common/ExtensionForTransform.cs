namespace Tobrellan.Game;

public static class ExtensionForTransform
{
    /// <summary>The component of a child; null, and an error when only the component is missing.</summary>
    public static T? FindComponentInPath<T>(this SceneObject place, string path) where T : class
    {
        if (place.Child(path) is not { } child)
            return null;
        if (child.Get<T>() is { } match)
            return match;
        Log.Error($"{child.Name} at {path} has no {typeof(T).Name}");
        return null;
    }
}
