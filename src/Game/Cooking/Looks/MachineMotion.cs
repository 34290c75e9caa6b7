namespace Tobrellan.Game;

/// <summary>
/// Lets a machine move as it works. It sees by itself what the machine does and plays "idle", "work", "done" or "burn" on its parts,
/// with "start" before the work and "end" after it, as far as the clips have them.
/// </summary>
public sealed class MachineMotion : MachineShow
{
    public enum Stage { Idle, Burnt, Done, Working }   // of several places the last counts

    /// <summary>From a place to its motion.</summary>
    public const string Path = "Motion/Body";

    public int Sound = -1;   // when work begins
    public SceneObject Food = null!;   // what lies on the place moves as this does
    public DmProductContainer? Place;
    public BaseProductManager? Machine;
    public List<DmProductContainer> Watched = [];

    /// <summary>Runs of the kitchen that it stands for.</summary>
    public readonly List<TimedRun> Runs = [];

    /// <summary>For a kitchen that knows better what the machine does.</summary>
    public Func<Stage>? Tells;

    readonly List<Pose> rest = [];
    ClipPlayer player = null!;
    Action? loop;
    SceneObject? carried;
    Vector3 carriedFrom;
    bool isHeld;

    readonly record struct Pose(SceneObject Part, Vector3 At, Vector3 Scale, bool Shown);

    public Stage Now { get; private set; }

    protected override bool IsHeld => isHeld;

    public override void OnCreate()
    {
        player = Get<ClipPlayer>()!;
        loop = Loop;
        foreach (var part in Enumerable.Range(0, Object.Count).Select(index => Object[index]).Prepend(Object))
        {
            if (!part.Name.StartsWith("Look", StringComparison.Ordinal))
                rest.Add(new(part, part.LocalPosition, part.LocalScale, part.Shown));
        }
    }

    public override void OnFirstFrame()
    {
        FollowLevel();
        Loop();
    }

    protected override void OnLevelPause(bool paused)
    {
        isHeld = paused;
        player.Speed = paused ? 0 : 1;
        HoldParticles(Object, paused);
    }

    public override void OnFrame()
    {
        if (Seen() is var next && next == Now)
            return;
        var wasWorking = Now == Stage.Working;
        Now = next;
        if (next == Stage.Working && Sound > 0)
            VoiceManager.CommonPlaySound(Sound, true, false);
        Play(next == Stage.Working ? "start" : wasWorking ? "end" : "");
    }

    /// <summary>Plays a clip once, then goes on with what the machine does.</summary>
    public void Play(string clip)
    {
        if (clip == "" || !player.Has(clip))
        {
            Loop();
            return;
        }
        Rest();
        player.Play(clip, 1, loop);
        player.Advance(0);
    }

    void Loop()
    {
        var clip = Now switch { Stage.Working => "work", Stage.Done => "done", Stage.Burnt => player.Has("burn") ? "burn" : "done", _ => "idle" };
        player.Stop();
        Rest();
        if (player.Has(clip) && player.Play(clip))
            player.Advance(0);
    }

    // A clip says only what it changes.
    void Rest()
    {
        foreach (var (part, at, scale, shown) in rest)
        {
            (part.LocalPosition, part.LocalScale, part.LocalAngles) = (at, scale, Vector3.Zero);
            if (part != Object)
                part.Shown = shown;
            part.Get<SceneSprite>()?.Alpha = 1;
        }
    }

    Stage Seen()
    {
        if (Tells is not null)
            return Tells();
        if (Machine is not null)
            return Machine.IsWorking() ? Stage.Working : Machine.IsDone() ? Stage.Done : Stage.Idle;
        var seen = Stage.Idle;
        foreach (var run in Runs)
            seen = Later(seen, StageOf(run));
        foreach (var place in Watched)
            seen = Later(seen, place.IsEmpty() ? Stage.Idle : place.Working ? Stage.Working : place.ProductIsBurned() ? Stage.Burnt : Stage.Done);
        return seen;
    }

    public static Stage StageOf(TimedRun run) => run.Now switch
    {
        TimedRun.State.Idle => Stage.Idle,
        TimedRun.State.Working => Stage.Working,
        TimedRun.State.Burnt => Stage.Burnt,
        _ => Stage.Done,
    };

    static Stage Later(Stage one, Stage other) => one > other ? one : other;

    public override void OnLateFrame()
    {
        if (Place?.IngredientGroup.Live() is not { IsCanPresent: false } dish)
            return;
        if (dish.Object != carried)
            (carried, carriedFrom) = (dish.Object, dish.Object.LocalPosition);
        dish.Object.LocalPosition = carriedFrom + (Food.LocalPosition * Object.Parent!.LocalScale);
    }
}
