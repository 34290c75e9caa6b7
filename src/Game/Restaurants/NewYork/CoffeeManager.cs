namespace Tobrellan.Game;

/// <summary>The machine behind one cup of the corner diner.</summary>
public class CoffeeManager : CupCoffeeManager;
