namespace Tobrellan.Game;

/// <summary>The hot-dog stand of City Lights.</summary>
public class UniHotdogReGameLogicManager : SlotKitchen;
