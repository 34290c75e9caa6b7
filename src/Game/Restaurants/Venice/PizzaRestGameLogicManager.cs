namespace Tobrellan.Game;

/// <summary>The pizzeria of Venice.</summary>
public class PizzaRestGameLogicManager : PizzaKitchen;
