/*
 * Checks clips from XML files: how an asked name finds its clip, how time moves the objects below
 * the player, and when events and callbacks run. NewPlayer writes a file and builds a tree with a
 * Juicer on top, a ClipPlayer below it and an Arm below that; events reach the Juicer above by
 * method name. Events and callbacks write into log, so one list shows their order. StateClips adds
 * states that choose the clip by triggers, numbers and ends.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Rigs;

public class ClipTests : ContentTest
{
    readonly List<string> log = [];

    /// <summary>
    /// In the event, $2 stands for the second number of the asked name, so work2_3 pours 3.
    /// </summary>
    const string Machine = """
        <clips>
          <clip name="work" length="1" times="1">
            <move of="Arm" y="0 0; 0.5 10; 1 0" ease="ignored" />
            <event at="0" call="Start" />
            <event at="0.5" call="Pour" with="$2" />
            <event at="1" call="Finish" />
          </clip>
          <clip name="idle" length="0.5" times="0" />
          <clip name="burst" length="0.2" />
          <clip name="burn" length="0.2" />
          <clip name="up" length="0.3" />
        </clips>
        """;

    /// <summary>
    /// Clips call these methods by name, Finish even though it is protected; Pour gets the event's
    /// text as an int.
    /// </summary>
    class Juicer : Component
    {
        public List<string> Log = null!;
        public void Start() => Log.Add("start");
        public void Pour(int cup) => Log.Add($"pour {cup}");
        protected virtual void Finish() => Log.Add("finish");
    }

    [SetUp]
    public void Forget() => log.Clear();

    ClipPlayer NewPlayer(string clips = Machine)
    {
        // The file has to exist before the player is told its name; the ease attribute is taken
        // out first.
        Write("rigs/juicer", clips.Replace(" ease=\"ignored\"", ""));
        var top = new SceneObject("juicer");
        top.Add<Juicer>().Log = log;
        var player = new SceneObject("puppet", top).Add<ClipPlayer>();
        _ = new SceneObject("Arm", player.Object);
        player.File = "rigs/juicer";
        player.Looped.Add(() => log.Add("looped"));
        player.Ended.Add(() => log.Add("ended"));
        return player;
    }

    /// <summary>
    /// A rule without a target, like idle_*, gives no clip. Without a rule, numbers are split off,
    /// so 3_up finds up and burn3_a finds burn; circular_work has neither a number nor a rule, and
    /// its ending alone is not enough.
    /// </summary>
    [TestCase("work", "work")]
    [TestCase("work2_3", "work")]
    [TestCase("3_up", "up")]
    [TestCase("guo_bengchu", "burst")]
    [TestCase("shuajiang2_1_idle", "idle")]
    [TestCase("burn3_a", "burn")]
    [TestCase("idle_jiesuo", null)]
    [TestCase("circular_work", null)]
    [TestCase("dance", null)]
    public void NamesFindTheirClip(string asked, string? found)
    {
        Write("clipnames", """
            <rules>
              <clip name="*_bengchu" is="burst" />
              <clip name="idle_*" />
              <clip name="*_idle" is="idle" />
            </rules>
            """);
        var player = NewPlayer();
        Assert.That(player.Has(asked), Is.EqualTo(found is not null));
        Assert.That(player.Length(asked), Is.EqualTo(found is null ? -1 : player.Length(found)));
    }

    [Test]
    public void AnExactFileTakesNoOtherName()
    {
        var player = NewPlayer(Machine.Replace("<clips>", "<clips exact=\"true\">"));
        Assert.That((player.Has("work"), player.Has("work2_3")), Is.EqualTo((true, false)));
        Assert.That(player.Names, Is.EqualTo(new[] { "work", "idle", "burst", "burn", "up" }));
    }

    [Test]
    public void ANumberedClipRunsWithItsNumbersAndCallsItsOperations()
    {
        var player = NewPlayer();
        player.Play("work2_3", done: () => log.Add("done"));
        Frames(15);
        // 15 frames are 0.25 seconds, half way to the 10 at 0.5.
        Assert.That(player.Object.Child("Arm")!.LocalPosition.Y, Is.EqualTo(5).Within(0.001f));
        Frames(50);
        // At the end Looped is told first, then the caller's done, then Ended.
        Assert.That(log, Is.EqualTo(new[] { "start", "pour 3", "finish", "looped", "done", "ended" }));
        Assert.That((player.Current, player.Playing, player.Time), Is.EqualTo(("work2_3", false, 1f)));
    }

    [Test]
    public void ALongFrameMissesNoEventAndNoLoop()
    {
        var player = NewPlayer();
        player.Play("work_0_7", 2);
        // 1.7 seconds cover the whole first run and 0.7 of the second, so start and pour come
        // twice and finish once.
        player.Advance(1.7f);
        Assert.That(log, Is.EqualTo(new[] { "start", "pour 7", "finish", "looped", "start", "pour 7" }));
    }

    [Test]
    public void WhoeverWaitsForAMissingClipHearsItsEndInTheNextFrame()
    {
        var player = NewPlayer();
        Assert.That(player.Play("dance", 1, () => log.Add("done")), Is.False);
        // The callback waits for the next frame, so it does not run inside the caller's own Play.
        Assert.That(log, Is.Empty);
        Frames(2);
        ExpectLog("no clip \"dance\"");
        Assert.That(log, Is.EqualTo(new[] { "done", "ended" }));
    }

    [Test]
    public void HiddenClipsStandStill()
    {
        var player = NewPlayer();
        player.Play("work");
        Frames(30);
        player.Object.Shown = false;
        Frames(100);
        player.Object.Shown = true;
        Frames(1);
        // The 30 + 1 shown frames count; the 100 hidden ones do not.
        Assert.That(player.Time, Is.EqualTo(31 / 60f).Within(0.001f));
    }

    [Test]
    public void BackwardsTheEndIsAtZero()
    {
        var player = NewPlayer();
        player.Speed = -2;
        player.Play("work0_7");
        Assert.That(player.Time, Is.EqualTo(1));
        // At double speed the run takes 30 frames, and the events come in falling order of time.
        Frames(31);
        Assert.That(player.Time, Is.Zero);
        Assert.That(log, Is.EqualTo(new[] { "finish", "pour 7", "start", "looped", "ended" }));
    }

    [Test]
    public void ClipsMoveWhatIsBelowThePlayer()
    {
        var player = NewPlayer("""
            <clips>
              <clip name="open" ease="Linear">
                <move turn="0 0; 1 90" scale="0 1; 1 2 3 OutQuad" />
                <move of="Arm" by="0 0 0; 1 5 0" shown="0 true; 0.9 false" Sand.Grains="0 0; 1 100" Sand.Heat="0 0; 1 1" />
              </clip>
            </clips>
            """);
        var arm = player.Object.Child("Arm")!;
        arm.LocalPosition = new Vector3(2, 7, 1);
        var sand = arm.Add<Sand>();
        player.Play("open");
        Frames(30);
        Assert.That(player.Object.LocalAngles.Z, Is.EqualTo(45).Within(0.01f));
        // OutQuad on the key overrules the clip's Linear: at half time it gives 0.75, so Y is 1 +
        // 2 * 0.75.
        Assert.That(player.Object.LocalScale.Y, Is.EqualTo(2.5f).Within(0.01f));
        // The attribute "by" adds to the place that the arm had: 2 + 5 / 2 in X.
        Assert.That(arm.LocalPosition, Is.EqualTo(new Vector3(4.5f, 7, 1)));
        Assert.That((sand.Grains, sand.Heat, arm.Shown), Is.EqualTo((50, 0.5f, true)));
        Frames(31);
        Assert.That(arm.Shown, Is.False);
    }

    /// <summary>
    /// One int field and one float property, since a move has to drive both kinds of member.
    /// </summary>
    class Sand : Component
    {
        public int Grains = -1;
        public float Heat { get; set; }
    }

    [Test]
    public void MistakesAreToldWithTheirLine()
    {
        var player = NewPlayer("""
            <clips>
              <clip name="open" lenght="2">
                <move of="Arm" heigth="0 1"
                      y="0 0; 1 fast" />
                <jump />
              </clip>
            </clips>
            """);
        // The clip stays usable in spite of its mistakes.
        Assert.That(player.Has("open"), Is.True);
        ExpectLog("content/rigs/juicer.xml(2): lenght: a clip has");
        ExpectLog("content/rigs/juicer.xml(3): heigth: a clip moves");
        ExpectLog("content/rigs/juicer.xml(4): y: \"fast\" is no number");
        ExpectLog("content/rigs/juicer.xml(5): a clip holds");
    }

    [Test]
    public void StatesFollowTriggersNumbersAndEnds()
    {
        Write("rigs/hand", """
            <clips>
              <clip name="rest" length="1" times="0" />
              <clip name="tap" length="0.5"><event at="0.5" call="Finish" /></clip>
              <clip name="drag" length="1" times="0" />
              <states start="rest">
                <state name="rest">
                  <go to="tap" on="press" />
                  <go to="drag" when="HandType = 2" />
                </state>
                <state name="tap" speed="2"><go to="rest" atEnd="true" /></state>
                <state name="drag"><go to="rest" when="HandType != 2" /></state>
              </states>
            </clips>
            """);
        var top = new SceneObject("hand");
        top.Add<Juicer>().Log = log;
        var hand = top.Add<StateClips>();
        hand.File = "rigs/hand";
        Frames(2);
        Assert.That(hand.IsIn("rest"), Is.True);
        hand.Fire("press");
        Frames(2);
        Assert.That(hand.IsIn("tap"), Is.True);
        // Half a second at speed 2 takes 15 frames; then atEnd leads back, and Finish has been
        // called once.
        Frames(16);
        Assert.That((hand.IsIn("rest"), log.Count), Is.EqualTo((true, 1)));
        hand.Set("HandType", 2);
        Frames(31);
        Assert.That(hand.IsIn("drag"), Is.True);
        Assert.That(hand.StateTime, Is.EqualTo(0.5f).Within(0.02f));
        top.Shown = false;
        hand.Set("HandType", 1);
        top.Shown = true;
        // No frame runs in between, so the number set while hidden must take effect in the showing
        // itself.
        Assert.That(hand.IsIn("rest"), Is.True);
        // Play enters drag although HandType is 1 and no transition leads there.
        Assert.That(hand.Play("drag", at: 0.25f), Is.True);
        Assert.That(hand.StateTime, Is.EqualTo(0.25f));
    }

    [Test]
    public void SteadyClipsAllocateNothing()
    {
        var player = NewPlayer("<clips><clip name=\"idle\" length=\"0.3\" times=\"0\"><move of=\"Arm\" y=\"0 0; 0.2 3\" turn=\"0 0; 0.3 90\" /></clip></clips>");
        // The handler from NewPlayer grows the log, which would count as an allocation.
        player.Looped.Clear();
        player.Play("idle");
        Frames(60);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(300);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }
}
