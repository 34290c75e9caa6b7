namespace Tobrellan.Game;

/// <summary>The dessert shop of Hong Kong.</summary>
public class DessertShopGameLogicManager : DessertKitchen;
