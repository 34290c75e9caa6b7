namespace Tobrellan.Game;

/// <summary>The satay shop of Lantern Harbour.</summary>
public class UniSatayShopGameLogicManager : SatayKitchen;
