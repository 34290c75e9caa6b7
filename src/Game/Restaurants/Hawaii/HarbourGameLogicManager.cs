namespace Tobrellan.Game;

/// <summary>The kitchen on the pier of Hawaii.</summary>
public class HarbourGameLogicManager : PotKitchen;
