using Tobrellan.Engine;

namespace Tobrellan.Game.Core;

/// <summary>What the window does first, and every headless run that wants the whole game.</summary>
public static class GameStart
{
    const string FirstScene = "StartUp";

    /// <summary>Reads what the first picture shows. Meant for another thread while the window opens.</summary>
    public static void ReadAhead() => Assets.Prefetch("art/title").Wait();

    public static void Run() => Scenes.Replace(FirstScene);
}
