namespace Tobrellan.Game;

/// <summary>The coffee house of Rainbow Lake.</summary>
public class Uni10_CoffeeGameLogicManager : CoffeeKitchen;
