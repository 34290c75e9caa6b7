namespace Tobrellan.Game;

/// <summary>A manager with a scene object of its own, made once; one that a scene brings along is not the instance.</summary>
public abstract class SingletonMonoBehaviour<T> : Component where T : SingletonMonoBehaviour<T>, new()
{
    static readonly Lock gate = new();
    static T? LazyInstance;

    public static T Instance
    {
        get
        {
            lock (gate)
                return LazyInstance ??= CreateSingleton();
        }
    }

    static T CreateSingleton()
    {
        var place = new SceneObject($"{typeof(T).Name} (singleton)");
        var made = place.Add<T>();
        place.KeepAcrossScenes();
        return made;
    }
}
