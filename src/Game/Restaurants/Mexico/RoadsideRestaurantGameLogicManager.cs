namespace Tobrellan.Game;

/// <summary>The roadside stall of Mexico.</summary>
public class RoadsideRestaurantGameLogicManager : RoadsideKitchen;
