namespace Tobrellan.Engine;

/// <summary>Rigs and clip players, for code that does not care which.</summary>
public interface IPlaysClips
{
    /// <summary>The file with the clips.</summary>
    string File { get; }

    /// <summary>The clip that begins by itself.</summary>
    string Auto { get; }

    /// <summary>
    /// Plays a clip from its start. Times: 0 without end, -1 as often as the clip says. False when nothing answers to the name;
    /// <paramref name="done"/> and <see cref="Ended"/> are then heard in the next frame, so that nobody waits for ever.
    /// </summary>
    bool Play(string name, int times = -1, Action? done = null);

    /// <summary>Goes on after <see cref="Pause"/>.</summary>
    void Play();

    void Pause();

    /// <summary>Ends where it is, without <see cref="Ended"/>.</summary>
    void Stop();

    /// <summary>Moves on by so much at once, events included; 0 shows the present pose at once.</summary>
    void Advance(float seconds);

    /// <summary>Below 0 it plays backwards, from the end to 0.</summary>
    float Speed { get; set; }

    /// <summary>Seconds within the present loop. It stays after the end.</summary>
    float Time { get; set; }

    /// <summary>The name that was asked for last; it stays after the end.</summary>
    string Current { get; }

    bool Playing { get; }

    /// <summary>The clips that the file declares, in its order.</summary>
    IReadOnlyList<string> Names { get; }

    bool Has(string name);

    /// <summary>Seconds of one loop, -1 when nothing answers to the name.</summary>
    float Length(string name);

    Signal Began { get; }

    /// <summary>After the last loop.</summary>
    Signal Ended { get; }

    /// <summary>Once after every loop, the last one included.</summary>
    Signal Looped { get; }

    /// <summary>What a clip raises by an event with this cue.</summary>
    Signal Cue(string name);
}
