namespace Tobrellan.Game;

/// <summary>The saloon of Rainbow Lake.</summary>
public class Uni10_WestGameLogicManager : WestKitchen;
