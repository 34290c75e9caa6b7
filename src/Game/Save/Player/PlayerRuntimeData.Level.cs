namespace Tobrellan.Game;

// The heart of the level being played, and a developer's choices for it.
public static partial class PlayerRuntimeData
{
    public static bool IsHeartOnUse;   // a heart was spent at the start; a win gives it back
    public static bool IsPlayReduceEnergy;   // the top bar still has to show one being lost
    public static bool DebugActivityEnable;
    public static int DebugActivityType;
}
