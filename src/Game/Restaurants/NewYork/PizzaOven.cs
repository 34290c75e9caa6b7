namespace Tobrellan.Game;

/// <summary>A pizza bakes here, and is served from its stones.</summary>
public class PizzaOven : ServingPot;
