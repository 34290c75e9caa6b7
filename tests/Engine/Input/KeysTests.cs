/*
 * Checks that one press of a key is seen once by OnFrame and once by OnStep, whatever the frame
 * rate. The listener counts both while keys go down and up around single frames.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Inputs;

public class KeysTests : EngineTest
{
    class Listener : Component
    {
        public int InFrames;
        public int InSteps;

        public override void OnFrame() => InFrames += Keys.Pressed(Key.Escape) ? 1 : 0;

        public override void OnStep() => InSteps += Keys.Pressed(Key.Escape) ? 1 : 0;
    }

    // A fast display has frames without a step, a slow one several steps in a frame.
    [TestCase(144)]
    [TestCase(60)]
    [TestCase(12)]
    public void EachPressCountsOnceInFramesAndOnceInSteps(int fps)
    {
        var listener = new SceneObject("menu").Add<Listener>();
        Frames(1);
        for (var press = 0; press < 20; press++)
        {
            Input.Push(new InputEvent(InputKind.KeyDown) { Key = Key.Escape });
            Input.Push(new InputEvent(InputKind.KeyDown) { Key = Key.Escape });     // the keyboard repeats
            Frames(1, 1.0 / fps);
            Input.Push(new InputEvent(InputKind.KeyUp) { Key = Key.Escape });
        }
        // On a fast display the last press may still wait for a step. These frames bring it, and
        // would also show a press that is counted twice.
        Frames(60);
        Assert.That((listener.InFrames, listener.InSteps), Is.EqualTo((20, 20)));
    }
}
