namespace Tobrellan.Game;

/// <summary>The Black Forest inn of Canyon Trail.</summary>
public class Uni12_BlackForestGameLogicManager : BlackForestKitchen;
