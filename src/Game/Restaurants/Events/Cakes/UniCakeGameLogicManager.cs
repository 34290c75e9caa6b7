namespace Tobrellan.Game;

/// <summary>The cake shop of Palm Bay.</summary>
public class UniCakeGameLogicManager : CakeShopKitchen;
