using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>What the window does first, and every headless run that wants the whole game.</summary>
public static class GameStart
{
    const string FirstScene = "StartUp";

    /// <summary>Reads what the first pictures show, on other cores while the window opens.</summary>
    public static Task ReadAhead() => Task.Run(() => Assets.Prefetch("art/title"));

    public static void Run(string scene = FirstScene)
    {
        LocalServices.Start(
            HotUpdaterConfigHelper.GetRemotePath(), HotUpdaterConfigHelper.GetRemoteFallbackPath(),
            Settings.Text("gameServer"), Settings.Text("countryService"));
        Scenes.Replace(scene);
    }
}
