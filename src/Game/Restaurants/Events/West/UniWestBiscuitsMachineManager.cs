namespace Tobrellan.Game;

/// <summary>The biscuit jar of the event maps' saloons.</summary>
public class UniWestBiscuitsMachineManager : WestworldBiscuitsMachineManager;
