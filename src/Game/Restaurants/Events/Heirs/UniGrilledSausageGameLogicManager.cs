namespace Tobrellan.Game;

/// <summary>The sausage grill of Lantern Harbour.</summary>
public class UniGrilledSausageGameLogicManager : SausageKitchen;
