namespace Tobrellan.Game;

/// <summary>Runs a level: seats, arrivals, serving, prices and endings. Each kitchen derives its own.</summary>
public partial class GameLogicManager : Component
{
}
