namespace Tobrellan.Game;

/// <summary>The ice cream parlour of Windmill Farm.</summary>
public class UniIceCreamGameLogicManager : IceCreamKitchen;
