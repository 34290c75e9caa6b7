namespace Tobrellan.Game;

/// <summary>The roadside cantina of Canyon Trail.</summary>
public class Uni12_RoadsideRestaurantGameLogicManager : RoadsideKitchen;
