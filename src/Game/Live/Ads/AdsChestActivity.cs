namespace Tobrellan.Game;

/// <summary>Marks a chest of the shop; it does nothing.</summary>
public class AdsChestActivity : Component;
