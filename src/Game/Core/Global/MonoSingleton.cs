namespace Tobrellan.Game;

/// <summary>A manager that needs a scene object: the one in the scenes, or a new one that outlives them.</summary>
public abstract class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
    const string Holder = "MonoSingleton";

    static T? mInstance;

    public static T Instance
    {
        get
        {
            mInstance = mInstance.Live() ?? World.First<T>();
            return mInstance ?? Make();
        }
    }

    static T Make()
    {
        var made = new SceneObject(typeof(T).Name).Add<T>();
        mInstance = made;
        if (World.Find(Holder) is not { } holder)
        {
            holder = new SceneObject(Holder);
            holder.KeepAcrossScenes();
        }
        made.Object.SetParent(holder);
        return made;
    }

    public override void OnCreate()
    {
        mInstance = mInstance.Live() ?? (T)this;
        Object.KeepAcrossScenes();
        Init();
    }

    public virtual void Init() { }

    public virtual void Dispose() { }

    /// <summary>Called through <see cref="Instance"/> it makes sure that there is one.</summary>
    public void Startup() { }

    public void DestroySelf()
    {
        Dispose();
        mInstance = null;
        Object.Destroy();
    }
}
