namespace Tobrellan.Game;

/// <summary>An empty vessel that matches the level of what belongs in it.</summary>
public partial class DmEmpty : Component;
