namespace Tobrellan.Game;

/// <summary>Hears events by their number.</summary>
public class MonoBase : Component
{
    public virtual void Execute(int eventCode, object? message) { }
}
