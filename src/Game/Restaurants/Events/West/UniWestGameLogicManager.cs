namespace Tobrellan.Game;

/// <summary>The saloon of Vineyard Fair.</summary>
public class UniWestGameLogicManager : WestKitchen;
