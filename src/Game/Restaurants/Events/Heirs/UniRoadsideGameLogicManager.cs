namespace Tobrellan.Game;

/// <summary>The Bubbling Cauldron of Pumpkin Night.</summary>
public class UniRoadsideGameLogicManager : TruckStopKitchen;
