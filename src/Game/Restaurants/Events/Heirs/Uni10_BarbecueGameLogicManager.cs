namespace Tobrellan.Game;

/// <summary>The island barbecue of Rainbow Lake.</summary>
public class Uni10_BarbecueGameLogicManager : HaupiaKitchen;
