namespace Tobrellan.Game;

/// <summary>The spout over one cup of the bossa nova café.</summary>
public class IpanemaCoffeeManager : CupCoffeeManager;
