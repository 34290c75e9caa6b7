namespace Tobrellan.Game;

/// <summary>The Black Forest inn of Vineyard Fair.</summary>
public class UniBlackForestGameLogicManager : BlackForestKitchen;
