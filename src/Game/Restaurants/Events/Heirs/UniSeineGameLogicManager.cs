namespace Tobrellan.Game;

/// <summary>The Full Moon Bistro of Pumpkin Night.</summary>
public class UniSeineGameLogicManager : RiverKitchen;
