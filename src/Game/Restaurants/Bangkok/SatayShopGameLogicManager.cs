namespace Tobrellan.Game;

/// <summary>The satay stall of Bangkok.</summary>
public class SatayShopGameLogicManager : SatayKitchen;
