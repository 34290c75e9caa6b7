namespace Tobrellan.Game;

/// <summary>Dishes whose looks depend on what lies together.</summary>
public static partial class CommonRestaurantSpecialLogicProcessing;
