namespace Tobrellan.Game;

/// <summary>The Black Forest inn of Maple Woods.</summary>
public class UniGoldenSnowGameLogicManager : BlackForestKitchen;
