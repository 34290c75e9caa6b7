/*
 * Takes actions from any thread into a locked queue and runs them in OnFrame. RunOnMainThread does
 * not create the dispatcher: actions wait until Init or Instance has made one.
 */
namespace Tobrellan.Game;

/// <summary>Brings work of other threads to the game's own, once a frame and in order.</summary>
public class MainThreadDispatcher : Component
{
    static MainThreadDispatcher? instance;
    static readonly Queue<Action> executionQueue = new();

    public static MainThreadDispatcher Instance
    {
        get
        {
            Init();
            return instance!;
        }
    }

    public static void Init()
    {
        // Adding the component runs OnCreate, which sets the instance that the getter relies on.
        if (instance.Live() is null)
            new SceneObject(nameof(MainThreadDispatcher)).Add<MainThreadDispatcher>();
    }

    /// <summary>From any thread.</summary>
    public static void RunOnMainThread(Action action)
    {
        ArgumentNullException.ThrowIfNull(action);
        lock (executionQueue)
            executionQueue.Enqueue(action);
    }

    public override void OnCreate()
    {
        if (instance.Live() is not null)
            return;
        instance = this;
        Object.KeepAcrossScenes();
    }

    public override void OnFrame()
    {
        lock (executionQueue)
        {
            // The lock is re-entrant, so an action may queue another, which still runs in this
            // loop.
            while (executionQueue.TryDequeue(out var action))
                action();
        }
    }
}
