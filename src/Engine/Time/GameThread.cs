namespace Tobrellan.Engine;

/// <summary>Brings awaited tasks back to the game's thread.</summary>
sealed class GameThread : SynchronizationContext
{
    static readonly GameThread instance = new();

    /// <summary>The calling thread runs the game from now on.</summary>
    public static void Enter()
    {
        if (Current != instance)
            SetSynchronizationContext(instance);
    }

    public override void Post(SendOrPostCallback call, object? state) => Loop.Post(() => call(state));

    public override SynchronizationContext CreateCopy() => this;
}
