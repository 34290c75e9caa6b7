namespace Tobrellan.Game;

/// <summary>The kiosk on the beach.</summary>
public class BeachGameLogicManager : BeachKitchen;
