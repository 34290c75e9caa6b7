namespace Tobrellan.Game;

/// <summary>The carnival hall of Nilópolis.</summary>
public class NilopolisGameLogicManager : NilopolisKitchen;
