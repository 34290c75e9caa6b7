namespace Tobrellan.Game;

/// <summary>What an event hangs on the panels of a level. Its content may not be on this machine; then it is left out.</summary>
public static class EventWidget
{
    public const string BurgerBar = "Assets/Activity/DuvedeDeviv/DuvedeDevivFloating";

    public static SceneObject? Make(string path, SceneObject parent)
    {
        if (!AssetsManager.CheckAssetExist(path) || AssetsManager.Load(path)?.Copy(parent) is not { } made)
            return null;
        made.LocalPosition = Vector3.Zero;
        made.Shown = true;
        return made;
    }

    public static T? Make<T>(string path, SceneObject parent) where T : Component => Make(path, parent)?.Get<T>();
}
