namespace Tobrellan.Game;

/// <summary>The beach grill of Lantern Harbour.</summary>
public class UniBeachGameLogicManager : BeachKitchen;
