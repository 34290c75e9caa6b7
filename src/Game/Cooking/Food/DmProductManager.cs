namespace Tobrellan.Game;

/// <summary>What the kitchen cooks with and serves: one for each restaurant.</summary>
public partial class DmProductManager : Component;
