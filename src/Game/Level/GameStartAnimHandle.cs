namespace Tobrellan.Game;

/// <summary>The cartoon before the first level.</summary>
public partial class GameStartAnimHandle : Component
{
}
