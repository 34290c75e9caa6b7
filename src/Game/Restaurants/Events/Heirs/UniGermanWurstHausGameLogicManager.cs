namespace Tobrellan.Game;

/// <summary>The sausage house of Snow Village.</summary>
public class UniGermanWurstHausGameLogicManager : SausageKitchen;
