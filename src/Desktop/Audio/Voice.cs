using SDL;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

/// <summary>One SDL audio stream and the sound that it plays. Only the sound thread touches it.</summary>
sealed unsafe partial class Voice : IDisposable
{
    readonly SDL_AudioStream* stream;
    ISamples samples = null!;
    object? group;
    float volume = 1, speed = 1;
    bool looped;            // at any time
    bool held;              // paused by the game
    bool ready;             // filled, but not yet bound to the device

    public Voice()
    {
        var format = Format(2);
        stream = SDL_CreateAudioStream(&format, &format);
        if (stream == null)
            throw new InvalidOperationException(SDL_GetError());
    }

    public SDL_AudioStream* Stream => stream;

    public PlayingSound? Sound { get; private set; }

    /// <summary>The last sound has died away.</summary>
    public bool Free => Sound == null && SDL_GetAudioStreamAvailable(stream) == 0;

    /// <summary>Takes a sound and its first moments. The group is the same for all that begin in one frame.</summary>
    public void Begin(PlayingSound sound, SoundFiles files, object group)
    {
        SDL_UnbindAudioStream(stream);
        (Sound, this.group, looped, held) = (sound, group, false, false);
        samples = files.Open(sound.Clip);
        var format = Format(samples.Channels);
        SDL_SetAudioStreamFormat(stream, &format, null);
        Empty();
        Follow();
        Feed();
        ready = true;
    }

    /// <summary>True if the stream is to be bound to the device now, together with all others that are.</summary>
    public bool Start()
    {
        var starts = ready;
        ready = false;
        return starts;
    }

    /// <summary>Does what the game has asked for since the last time, and keeps the stream filled.</summary>
    public void Run()
    {
        if (Sound == null)
            return;
        Follow();
        // A loop that the game lets run out was fed on into its next round.
        if (Sound.Stopped || (Sound.Over && looped))
        {
            if (!held)
                TakeBack();
            Sound = null;
        }
        else if (!held)
        {
            Feed();
            if (ended && SDL_GetAudioStreamAvailable(stream) == 0)
                Sound = null;
        }
    }

    public void Hold(bool on)
    {
        if (held == on)
            return;
        held = on;
        if (on)
            TakeBack();
        else
        {
            SDL_UnbindAudioStream(stream);
            Give(Fade, from: 0, to: 1);
        }
        ready = !on;
    }

    /// <summary>
    /// When layers were paused, the device may have taken its next bite of one and not yet of the other.
    /// The one that is ahead goes back by that bite.
    /// </summary>
    public void WaitFor(Voice other)
    {
        if (held && other.held && group == other.group && given - other.given is > 0 and < Part)
            given = other.given;
    }

    /// <summary>Gives up what cannot be played.</summary>
    public SoundClip? Drop()
    {
        var clip = Sound?.Clip;
        (Sound, ready) = (null, false);
        SDL_ClearAudioStream(stream);
        return clip;
    }

    public void Dispose() => SDL_DestroyAudioStream(stream);

    void Follow()
    {
        if (volume != Sound!.Volume)
            SDL_SetAudioStreamGain(stream, Math.Clamp(volume = Sound.Volume, 0, 1));
        if (speed != Sound.Speed)
            SDL_SetAudioStreamFrequencyRatio(stream, Math.Clamp(speed = Sound.Speed, 0.01f, 100));
        looped |= Sound.Loop;
    }

    static SDL_AudioSpec Format(int channels) => new() { format = SDL_AUDIO_S16, channels = channels, freq = OpusStream.Rate };
}
