using System.Numerics;
using System.Runtime.InteropServices;

namespace Tobrellan.Engine;

/// <summary>What sounds now. The window's mixer plays it; without one the time still runs.</summary>
public static class Sounds
{
    static readonly List<PlayingSound> active = [];

    /// <summary>Everything that sounds or is paused, in the order in which it began.</summary>
    public static ReadOnlySpan<PlayingSound> Active => CollectionsMarshal.AsSpan(active);

    /// <summary>All sound stands still, until <see cref="PauseAll"/> lets it go on.</summary>
    public static bool Paused { get; private set; }

    public static void PauseAll(bool on) => Paused = on;

    /// <summary>Plays a clip once, wherever it happens: the whole view is equally near.</summary>
    public static void PlayAt(SoundClip? clip, Vector3 place)
    {
        if (clip != null)
            Begin(new PlayingSound(clip, null, once: true));
    }

    internal static PlayingSound Begin(PlayingSound sound)
    {
        active.Add(sound);
        return sound;
    }

    internal static void Stop(PlayingSound? sound)
    {
        if (sound is not { Over: false })
            return;
        sound.Stopped = sound.Over = true;
        active.Remove(sound);
    }

    internal static void RunFrame()
    {
        if (Paused)
            return;
        foreach (var sound in active)
            sound.Advance(Clock.RealDelta);
        active.RemoveAll(static sound => sound.Over);
    }

    internal static void Reset()
    {
        foreach (var sound in active)
            sound.Stopped = sound.Over = true;
        active.Clear();
        Paused = false;
    }
}
