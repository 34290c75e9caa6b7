namespace Tobrellan.Game;

/// <summary>Plays a clip of its own when the food is done.</summary>
public partial class AnimProduct : Component;
