namespace Tobrellan.Game;

/// <summary>The Silver Cloche of Vineyard Fair.</summary>
public class UniFrenchUpscaleGameLogicManager : SalonKitchen;
