namespace Tobrellan.Game;

/// <summary>Stands on some stored objects and does nothing.</summary>
public class TouchAudioManager : Component;
