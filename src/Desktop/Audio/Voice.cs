using SDL;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

/// <summary>One SDL audio stream and the sound that it plays. Only the sound thread touches it.</summary>
sealed unsafe partial class Voice : IDisposable
{
    readonly SDL_AudioStream* stream;
    PlayingSound? sound;
    ISamples samples = null!;
    float volume = 1, speed = 1;
    bool held, looped;

    public Voice()
    {
        var format = Format(2);
        stream = SDL_CreateAudioStream(&format, &format);
        if (stream == null)
            throw new InvalidOperationException(SDL_GetError());
    }

    public SDL_AudioStream* Stream => stream;

    /// <summary>The last sound has died away.</summary>
    public bool Free => sound == null && SDL_GetAudioStreamAvailable(stream) == 0;

    /// <summary>Takes a sound and its first moments, heard once the stream is bound to the device.</summary>
    public void Begin(PlayingSound next, SoundFiles files)
    {
        SDL_UnbindAudioStream(stream);
        (sound, held, looped) = (next, false, false);
        samples = files.Open(next.Clip);
        var format = Format(samples.Channels);
        SDL_SetAudioStreamFormat(stream, &format, null);
        Empty();
        Follow();
        Feed();
    }

    /// <summary>Does what the game has asked for since the last time, and keeps the stream filled.</summary>
    public void Run(bool allHeld)
    {
        if (sound == null)
            return;
        Follow();
        // A loop that the game lets run out was fed on into its next round.
        if (sound.Stopped || (sound.Over && looped))
        {
            if (!held)
                TakeBack();
            sound = null;
            return;
        }
        Hold(allHeld || sound.Paused);
        if (!held && !Feed())
            sound = null;
    }

    /// <summary>Gives up what cannot be played.</summary>
    public SoundClip? Drop()
    {
        var clip = sound?.Clip;
        sound = null;
        SDL_ClearAudioStream(stream);
        return clip;
    }

    public void Dispose() => SDL_DestroyAudioStream(stream);

    void Follow()
    {
        if (volume != sound!.Volume)
            SDL_SetAudioStreamGain(stream, Math.Clamp(volume = sound.Volume, 0, 1));
        if (speed != sound.Speed)
            SDL_SetAudioStreamFrequencyRatio(stream, Math.Clamp(speed = sound.Speed, 0.01f, 100));
        looped |= sound.Loop;
    }

    void Hold(bool on)
    {
        if (held == on)
            return;
        held = on;
        if (on)
            TakeBack();
        else
            Give(Fade, from: 0, to: 1);
    }

    static SDL_AudioSpec Format(int channels) => new() { format = SDL_AUDIO_S16, channels = channels, freq = OpusStream.Rate };
}
