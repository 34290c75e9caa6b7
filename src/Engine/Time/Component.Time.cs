namespace Tobrellan.Engine;

public abstract partial class Component
{
    // Hiding ends an object's routines for good.
    internal void StopRoutinesOfHidden() { }

    // Routines, delayed calls and awaited tasks end with their component.
    internal void Ended() { }
}
