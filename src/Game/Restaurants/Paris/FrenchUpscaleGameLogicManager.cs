namespace Tobrellan.Game;

/// <summary>The grand salon of Paris.</summary>
public class FrenchUpscaleGameLogicManager : SalonKitchen;
