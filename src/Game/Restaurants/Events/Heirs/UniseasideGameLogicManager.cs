namespace Tobrellan.Game;

/// <summary>The seaside kitchen of Palm Bay.</summary>
public class UniseasideGameLogicManager : PotKitchen;
