namespace Tobrellan.Services;

/// <summary>All that people did on the game's server: game.json. Each folder beside this file adds its own property.</summary>
public sealed partial class GameState;
