namespace Tobrellan.Game;

/// <summary>The coffee house of Palm Bay.</summary>
public class Uni3_CoffeeGameLogicManager : CoffeeKitchen;
