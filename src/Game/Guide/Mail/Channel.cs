namespace Tobrellan.Game;

/// <summary>A way by which the game is handed out.</summary>
public sealed record Channel(string channelName, string resourceUrl, string minVersion);
