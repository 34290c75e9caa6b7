namespace Tobrellan.Game.TobrellanApi;

/// <summary>What new requests tell about the game that sends them.</summary>
public static class Sender
{
    /// <summary>The language that the player chose and that of the device. The game sets this.</summary>
    public static Func<(string Mail, string Device)> Languages = static () => ("en", "EN");

    public static string Platform => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "Mac" : "Linux";
}
