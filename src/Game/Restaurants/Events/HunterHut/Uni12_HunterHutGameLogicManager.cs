namespace Tobrellan.Game;

/// <summary>The hunter's hut on the Canyon Trail.</summary>
public class Uni12_HunterHutGameLogicManager : HunterHutKitchen;
