namespace Tobrellan.Engine;

/// <summary>Starts the engine afresh, as after the program's start.</summary>
public static class EngineState
{
    public static void Reset()
    {
        LifeCycle.Reset();
        World.Reset();
        Scenes.Reset();
        Clock.Reset();
        Loop.Reset();
        Input.Reset();
        Camera.Reset();
        DrawOrder.Reset();
    }
}
