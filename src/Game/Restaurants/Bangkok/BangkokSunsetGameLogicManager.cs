namespace Tobrellan.Game;

/// <summary>The rooftop of Bangkok.</summary>
public class BangkokSunsetGameLogicManager : SunsetKitchen;
