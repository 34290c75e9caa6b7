namespace Tobrellan.Game;

/// <summary>The gelateria of Venice.</summary>
public class IceCreamGameLogicManager : IceCreamKitchen;
