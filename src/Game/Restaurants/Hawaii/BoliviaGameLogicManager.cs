namespace Tobrellan.Game;

/// <summary>The luau garden of Hawaii.</summary>
public class BoliviaGameLogicManager : HaupiaKitchen;
