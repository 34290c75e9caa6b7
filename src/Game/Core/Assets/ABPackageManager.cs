/*
 * Keeps a static map from package names to folders and loads pictures and prefabs from them by
 * building the path; one component stays alive across scenes.
 */
namespace Tobrellan.Game;

/// <summary>Folders of content by name.</summary>
public class ABPackageManager : Component
{
    static ABPackageManager? instance;

    /// <summary>Name and folder.</summary>
    public static Dictionary<string, string> AbMaps = [];

    public override void OnCreate()
    {
        // A second component removes its whole object and leaves the first in charge.
        if (instance.Live() is not null)
        {
            Object.Root.Destroy();
            return;
        }
        instance = this;
        Object.KeepAcrossScenes();
    }

    /// <summary>
    /// A name already taken keeps its old folder, and the result is false.
    /// </summary>
    public static bool AddPackage(string name, string bundle) => AbMaps.TryAdd(name, bundle);

    public static string? DelPackage(string name) => AbMaps.Remove(name, out var bundle) ? bundle : null;

    public static string? FindPackage(string name) => AbMaps.GetValueOrDefault(name);

    /// <summary>
    /// Null for an unknown package and for ERT_Sprite, which has no case here.
    /// </summary>
    public static object? GetObjectFromPackage(string packageName, string objName, EResourceType type) => (FindPackage(packageName), type) switch
    {
        ({ } folder, EResourceType.ERT_Texture) => Assets.Load<Sprite>($"{folder}/{objName}.png"),
        ({ } folder, EResourceType.ERT_Prefab) => Assets.Load<SceneObject>($"{folder}/{objName}.prefab"),
        _ => null,
    };
}
