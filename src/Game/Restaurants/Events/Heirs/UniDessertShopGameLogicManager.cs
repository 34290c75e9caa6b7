namespace Tobrellan.Game;

/// <summary>The dessert shop of Sweetheart Park.</summary>
public class UniDessertShopGameLogicManager : DessertKitchen;
