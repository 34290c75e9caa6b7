namespace Tobrellan.Game;

/// <summary>The island barbecue of Blossom Street.</summary>
public class UniBarbecueGameLogicManager : HaupiaKitchen;
