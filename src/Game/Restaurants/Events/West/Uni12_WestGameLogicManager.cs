namespace Tobrellan.Game;

/// <summary>The saloon on the Canyon Trail.</summary>
public class Uni12_WestGameLogicManager : WestKitchen;
