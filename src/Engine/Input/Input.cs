namespace Tobrellan.Engine;

/// <summary>Takes what the player's hands do and hands it to the game, once a frame.</summary>
public static class Input
{
    static readonly List<InputEvent> waiting = [];

    /// <summary>From the window, or from a script. Call it on the game's thread.</summary>
    public static void Push(in InputEvent happened) => waiting.Add(happened);

    internal static void Dispatch() => waiting.Clear();

    internal static void BeginStep() { }

    internal static void EndStep() { }

    internal static void EndFrame() { }
}
