namespace Tobrellan.Game;

/// <summary>The gingerbread house of Snow Village.</summary>
public class UniChristmasGameLogicManager : ChristmasKitchen;
