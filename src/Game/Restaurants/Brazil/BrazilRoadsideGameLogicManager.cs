namespace Tobrellan.Game;

/// <summary>The truck stop of Brazil.</summary>
public class BrazilRoadsideGameLogicManager : TruckStopKitchen;
