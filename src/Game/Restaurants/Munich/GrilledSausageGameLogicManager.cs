namespace Tobrellan.Game;

/// <summary>The sausage stand of Munich.</summary>
public class GrilledSausageGameLogicManager : SausageKitchen;
