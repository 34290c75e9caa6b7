namespace Tobrellan.Game;

/// <summary>The same restaurant on an event map.</summary>
public class UniEasterGameLogicManager : EasterKitchen;
