namespace Tobrellan.Engine;

/// <summary>One clip that sounds now. Time runs here, with or without a device.</summary>
public sealed class PlayingSound
{
    const double DiesAway = 0.5;     // seconds

    readonly SoundSource? source;
    readonly float ownVolume;
    readonly bool once;
    bool begun;

    internal PlayingSound(SoundClip clip, SoundSource? source, bool once, float volume = 1)
    {
        Asked = clip;
        Clip = clip.NextTake();
        this.source = source;
        this.once = once;
        ownVolume = volume;
    }

    /// <summary>The take that sounds.</summary>
    public SoundClip Clip { get; }

    internal SoundClip Asked { get; }

    public float Volume => ownVolume * (source is null ? 1 : source.Volume) * Ending;

    // A loop that is played once would break off.
    float Ending => Clip.Loops && !Loop ? (float)Math.Clamp((Clip.Seconds - Position) / DiesAway, 0, 1) : 1;

    public float Speed => source is null ? 1 : source.Speed;

    public bool Loop => !once && source!.Loop;

    /// <summary>Seconds of the clip that are over.</summary>
    public double Position { get; private set; }

    public bool Paused { get; internal set; }

    /// <summary>Cut off by the game, before the clip's own end.</summary>
    public bool Stopped { get; internal set; }

    /// <summary>Nothing will come any more, cut off or not.</summary>
    public bool Over { get; internal set; }

    /// <summary>For the device: whether it was told of a pause; null if it has not heard of the sound at all.</summary>
    public bool? ToldPaused { get; set; }

    internal void Advance(double seconds)
    {
        // The frame that started it lies behind it.
        if (begun && !Paused)
            Position += seconds * Speed;
        begun = true;
        if (Position + Clock.Tolerance < Clip.Seconds)
            return;
        if (Loop && Clip.Seconds > 0)
            Position %= Clip.Seconds;
        else
            Over = true;
    }
}
