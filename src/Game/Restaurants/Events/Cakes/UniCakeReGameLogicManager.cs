namespace Tobrellan.Game;

/// <summary>The cake shop of City Lights.</summary>
public class UniCakeReGameLogicManager : CakeShopKitchen;
