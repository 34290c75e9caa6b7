namespace Tobrellan.Game;

/// <summary>The coffee house of Blossom Street.</summary>
public class UniCoffeeGameLogicManager : CoffeeKitchen;
