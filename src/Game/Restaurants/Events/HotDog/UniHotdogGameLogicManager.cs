namespace Tobrellan.Game;

/// <summary>The hot-dog stand of Blossom Street.</summary>
public class UniHotdogGameLogicManager : SlotKitchen;
