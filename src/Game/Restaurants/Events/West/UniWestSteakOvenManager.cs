namespace Tobrellan.Game;

/// <summary>The side oven of the event maps' saloons.</summary>
public class UniWestSteakOvenManager : WestworldSteakOvenManager;
