/*
 * Chooses DynamicDifficulty's control point: fixed at 0, 0.5 or 1, or computed from the player's
 * points.
 */
namespace Tobrellan.Game.DynamicBalancing;

public enum DifficultyMode
{
    MinMode = 1,
    MidMode = 2,
    MaxMode = 3,
    DynamicMode = 4,
}
