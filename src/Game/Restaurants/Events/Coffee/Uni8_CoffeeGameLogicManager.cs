namespace Tobrellan.Game;

/// <summary>The coffee house of City Lights.</summary>
public class Uni8_CoffeeGameLogicManager : CoffeeKitchen;
