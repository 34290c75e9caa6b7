namespace Tobrellan.Game;

/// <summary>The Black Forest tavern of Munich.</summary>
public class BlackForestGameLogicManager : BlackForestKitchen;
