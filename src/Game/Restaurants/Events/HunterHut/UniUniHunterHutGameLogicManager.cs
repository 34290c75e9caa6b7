namespace Tobrellan.Game;

/// <summary>The hunter's hut of Maple Woods.</summary>
public class UniUniHunterHutGameLogicManager : HunterHutKitchen;
