namespace Tobrellan.Game;

/// <summary>Stands on a place whose look moves, and tells it what to play.</summary>
public abstract class MovingPart : Component
{
    protected MachineMotion? Motion => Child(MachineMotion.Path)?.Get<MachineMotion>();
}
