namespace Tobrellan.Game;

/// <summary>The carnival kitchen of Windmill Farm.</summary>
public class UniNilopolisGameLogicManager : NilopolisKitchen;
