namespace Tobrellan.Game;

/// <summary>Ranked events. The server knows them by these names.</summary>
public enum ActivityEventType
{
    none = 0,
    tournament = 1,
    goldenhat = 2,
    fruitrun = 3,
    rainbowrush = 4,
    actTotalCount = 5,
}
