namespace Tobrellan.Game;

/// <summary>Where an event's dates came from.</summary>
public enum ActiveMode
{
    UnKnow,
    DDNA,   // a message of the analytics service
    Local,   // the schedule on the device
}
