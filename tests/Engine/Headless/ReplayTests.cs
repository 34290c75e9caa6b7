/*
 * Checks that a headless game can be repeated exactly, and that a settled scene runs without
 * allocating memory. For the first, a cook mixes random numbers, waits, movements and taps, and
 * writes each event into a diary; whole games are then compared by their diaries. For the second,
 * two hundred moving objects run for a while before the allocated bytes are counted.
 */
using System.Text;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

public class ReplayTests : EngineTest
{
    /// <summary>Cooks by chance, by clock and by tap, and writes down what happened.</summary>
    class Cook : Component, IClick
    {
        public StringBuilder Diary = new();
        public int Taps;

        public override void OnFirstFrame()
        {
            Run(Stir());
            Object.TurnBy(360, 3).Loops(-1);
        }

        public void OnClick(PointerData data) => Note($"tap {++Taps}");

        public override void OnStep()
        {
            if (Rand.Int(0, 50) == 0)
                Note("spice");
        }

        IEnumerator<Wait> Stir()
        {
            while (true)
            {
                yield return Wait.Seconds(Rand.Float(0.1f, 0.5f));
                Object.MoveLocalTo(new(Rand.Float(-3, 3), 0, 0), 0.3f);
            }
        }

        /// <summary>
        /// The format R writes a number so that it reads back as the same value. Even a tiny drift
        /// in time, place or angle thus makes two diaries differ.
        /// </summary>
        void Note(string what) => Diary.AppendLine($"{Clock.Now:R} {what} {Object.LocalPosition.X:R} {Object.LocalAngles.Z:R}");
    }

    static string Play(int seed)
    {
        using var run = Headless.Start(seed);
        var cook = new SceneObject("Cook");
        cook.Add<HitShape>();
        var diary = cook.Add<Cook>().Diary;
        for (var i = 0; i < 5; i++)
        {
            run.Seconds(1.3);
            run.Tap("Cook");
        }
        return diary.ToString();
    }

    [Test]
    public void TheSameSeedAndTapsGiveTheSameGame()
    {
        var first = Play(7);
        Assert.That(first, Does.Contain("tap 5").And.Contains("spice"));
        Assert.That(Play(7), Is.EqualTo(first));
        // Without this, a run that ignored its seed would pass the comparison above.
        Assert.That(Play(8), Is.Not.EqualTo(first));
    }

    class Walker : Component
    {
        public override void OnFrame() => Object.LocalPosition += new System.Numerics.Vector3(Clock.Delta, 0, 0);
        public override void OnStep() { }
        public override void OnLateFrame() { }
    }

    [Test]
    public void SteadyFramesAllocateNothing()
    {
        using var run = Headless.Start();
        var canvas = new SceneObject("UICanvas") { LocalScale = new(0.01f) };
        canvas.Add<Canvas>();
        canvas.Add<Row>();
        for (var i = 0; i < 200; i++)
        {
            // Half of the walkers are images in a canvas with a row, the other half sprites in the
            // world, so both ways through the engine are measured.
            var walker = new SceneObject("walker", i % 2 == 0 ? canvas : null);
            walker.Add<Walker>();
            if (i % 2 == 0)
                walker.Add<Image>();
            else
                walker.Add<SceneSprite>();
            walker.ScaleTo(2, 0.4f).Loops(-1, backAndForth: true);
        }
        // Two seconds take each scaling of 0.4 seconds through several turns first, so that what
        // is allocated on starting up is not counted.
        run.Seconds(2);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 600; i++)
            Loop.Frame(1 / 60.0);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }
}
