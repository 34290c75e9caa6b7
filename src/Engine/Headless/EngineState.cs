/*
 * Puts the engine's static state back by resetting its parts one after another, starting with
 * GameThread.Enter; Headless.Start calls it before it resets the game's statics, seeds the random
 * numbers and sets the clock.
 */
namespace Tobrellan.Engine;

/// <summary>Starts the engine afresh, as after the program's start.</summary>
public static class EngineState
{
    public static void Reset()
    {
        GameThread.Enter();
        LifeCycle.Reset();
        World.Reset();
        Sounds.Reset();
        Scenes.Reset();
        Assets.Reset();
        Clock.Reset();
        Loop.Reset();
        Input.Reset();
        Camera.Reset();
        DrawOrder.Reset();
        Routines.Reset();
        Delays.Reset();
        Layout.Reset();
        Files.Reset();
        Web.Reset();
        Platform.Reach = Reach.Local;
        Tweens.Reset();
        Fonts.Reset();
        TextPrompt.Reset();
        Motion.Reset();
        RigFile.Reset();
    }
}
