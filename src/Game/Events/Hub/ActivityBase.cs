namespace Tobrellan.Game;

/// <summary>The record of an event that the device runs by itself.</summary>
public class ActivityBase
{
    public ActiveMode ActiveMode { get; set; }
}
