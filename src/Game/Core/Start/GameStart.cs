namespace Tobrellan.Game;

/// <summary>What the window does first, and every headless run that wants the whole game.</summary>
public static class GameStart
{
    const string FirstScene = "Splash";

    /// <summary>Reads what the first pictures show, on other cores while the window opens.</summary>
    public static Task ReadAhead() => Task.Run(() => Assets.Prefetch("art/splash"));

    public static void Run() => Scenes.Replace(FirstScene);
}
