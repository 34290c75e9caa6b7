namespace Tobrellan.Game;

/// <summary>The pizzeria of Vineyard Fair.</summary>
public class UniPizzaRestGameLogicManager : PizzaKitchen;
