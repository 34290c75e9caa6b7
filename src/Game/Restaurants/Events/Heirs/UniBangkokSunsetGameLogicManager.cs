namespace Tobrellan.Game;

/// <summary>The Thai restaurant of Palm Bay.</summary>
public class UniBangkokSunsetGameLogicManager : SunsetKitchen;
