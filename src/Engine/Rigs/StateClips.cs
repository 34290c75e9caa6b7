namespace Tobrellan.Engine;

/// <summary>
/// Plays clips by states that follow each other on triggers, numbers and ends. Layers lie on top of one another.
/// Hidden it forgets where it was: shown again, it starts in its first state.
/// </summary>
public sealed class StateClips : Component, IMoving
{
    sealed class Layer(StateLayer plan, Playback playback, ObjectTracks tracks)
    {
        public readonly StateLayer Plan = plan;
        public readonly Playback Playback = playback;
        public readonly ObjectTracks Tracks = tracks;
        public ClipState? State;
        public float Weight = plan.Weight;
        public int Loops;
    }

    readonly Dictionary<string, float> numbers = [];
    readonly HashSet<string> triggers = [];
    readonly List<Layer> layers = [];
    string file = "";
    RigFile? clips;

    /// <summary>The file with clips and states. Without states every clip is one, and the first is where it starts.</summary>
    public string File
    {
        get => file;
        set
        {
            file = value;
            layers.Clear();
            clips = null;
            if (IsActive)
                Motion.Add(this);
        }
    }

    public float Speed { get; set; } = 1;

    /// <summary>How many times the state's clip has run, with the share of the present one: 1.5 is the middle of the second.</summary>
    public float StateTime => TimeOf(0);

    Component IMoving.Owner => this;

    public override void OnShow() => Motion.Add(this);

    public override void OnHide()
    {
        if (!Gone && !Object.ShownInTree)
            Reset();
    }

    /// <summary>Starts a state, at a share of its clip.</summary>
    public bool Play(string state, float at = 0, int layer = 0)
    {
        if (!Prepare() || layer < 0 || layer >= layers.Count || layers[layer].Plan.Find(state) is not { } found)
        {
            clips?.Miss($"state \"{state}\" in layer {layer}");
            return false;
        }
        Enter(layers[layer], found, at);
        Motion.Add(this);
        return true;
    }

    public void Set(string name, float value) => numbers[name] = value;

    public void Set(string name, bool value) => numbers[name] = value ? 1 : 0;

    /// <summary>A trigger waits until a way out takes it.</summary>
    public void Fire(string trigger) => triggers.Add(trigger);

    public bool IsIn(string state, int layer = 0) => Prepare() && layer < layers.Count && layers[layer].State?.Name == state;

    public float TimeOf(int layer)
    {
        if (!Prepare() || layer >= layers.Count || layers[layer] is not { Playback.Clip: { } clip } shown)
            return 0;
        return shown.Loops + (clip.Length > 0 && shown.Playback.Playing ? (float)(shown.Playback.Time / clip.Length) : 0);
    }

    public float Weight(int layer) => Prepare() && layer < layers.Count ? layers[layer].Weight : 0;

    public void Weight(int layer, float weight)
    {
        if (Prepare() && layer < layers.Count)
            layers[layer].Weight = weight;
    }

    /// <summary>Back to the first states; triggers are forgotten, numbers stay.</summary>
    public void Reset()
    {
        triggers.Clear();
        foreach (var layer in layers)
        {
            if (layer.Plan.Find(layer.Plan.Start) is { } start)
                Enter(layer, start, 0);
        }
    }

    bool IMoving.Move(float seconds)
    {
        if (!Prepare())
            return false;
        for (var i = 0; i < layers.Count; i++)
        {
            var layer = layers[i];
            layer.Playback.Speed = Speed * (layer.State?.Speed ?? 1);
            layer.Playback.Move(seconds);
            Follow(layer);
            if (layer.Playback.Clip is not null && layer.Weight > 0)
                layer.Tracks.Show(layer.Playback.Time, layer.Weight);
        }
        return true;
    }

    bool Prepare()
    {
        if (layers.Count > 0)
            return true;
        clips ??= RigFile.Load(file);
        if (clips is null)
            return false;
        if (clips.Layers.Count == 0)
            layers.Add(NewLayer(EveryClip(clips)));
        foreach (var plan in clips.Layers)
            layers.Add(NewLayer(plan));
        Reset();
        return true;
    }

    Layer NewLayer(StateLayer plan)
    {
        var playback = new Playback(this) { File = clips };
        var layer = new Layer(plan, playback, new ObjectTracks(Object));
        playback.Looped.Add(() => layer.Loops++);
        return layer;
    }

    static StateLayer EveryClip(RigFile clips)
    {
        var layer = new StateLayer { Start = clips.ClipNames.FirstOrDefault() ?? "" };
        foreach (var name in clips.ClipNames)
            layer.States.Add(new ClipState(name, name, 0));
        return layer;
    }

    void Enter(Layer layer, ClipState state, float at)
    {
        layer.State = state;
        layer.Loops = 0;
        layer.Playback.Speed = Speed * state.Speed;
        if (!layer.Playback.Play(state.Clip, -1, null))
            return;
        layer.Tracks.Bind(clips!, layer.Playback.Clip!, layer.Playback.Numbers);
        if (at > 0)
            layer.Playback.Time = layer.Playback.Clip!.Length * (at % 1);
    }

    void Follow(Layer layer)
    {
        // One step a frame: two states that lead to each other at once must not hang the game.
        var way = layer.State is null ? null : WayOut(layer, layer.Plan.FromAny) ?? WayOut(layer, layer.State.Ways);
        if (way is null || layer.Plan.Find(way.To) is not { } next)
            return;
        if (way.On is not null)
            triggers.Remove(way.On);
        Enter(layer, next, 0);
    }

    StateWay? WayOut(Layer layer, List<StateWay> ways)
    {
        foreach (var way in ways)
        {
            if (way.On is not null && !triggers.Contains(way.On) || way.AtEnd && layer.Loops == 0)
                continue;
            // From any state, but not again and again into the same one.
            if (way.On is null && way.To == layer.State!.Name)
                continue;
            var fits = true;
            foreach (var test in way.Tests)
                fits &= test.Fits(numbers.GetValueOrDefault(test.Number));
            if (fits)
                return way;
        }
        return null;
    }
}
