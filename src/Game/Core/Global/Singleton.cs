namespace Tobrellan.Game;

/// <summary>A manager that exists once, from its first use on.</summary>
public class Singleton<T> where T : class, new()
{
    static readonly Lock syslock = new();
    static T? _instance;

    public static T Instance
    {
        get
        {
            if (_instance is { } known)
                return known;
            lock (syslock)
                return _instance ??= new T();
        }
        internal set => _instance = value;   // stages put up one that answers as they need it
    }
}
