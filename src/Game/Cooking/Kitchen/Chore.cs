namespace Tobrellan.Game;

/// <summary>A tap that a kitchen's own mechanics want now: on a lid, a dying fire, a dirty pot.</summary>
/// <param name="Thing">It has a hit shape.</param>
/// <param name="IsUrgent">Before all else, also before serving.</param>
/// <param name="Rub">Seconds for which the pointer is held and moved on it instead; 0 for a tap.</param>
public readonly record struct Chore(SceneObject Thing, bool Twice = false, bool IsUrgent = false, float Rub = 0);
