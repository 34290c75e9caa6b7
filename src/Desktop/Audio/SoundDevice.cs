using System.Collections.Concurrent;
using SDL;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

/// <summary>
/// Plays what <see cref="Sounds.Active"/> lists. A thread of its own decodes and fills the streams; SDL mixes them.
/// Without a device the game goes on silently.
/// </summary>
sealed unsafe partial class SoundDevice : IDisposable
{
    public const float Headroom = 0.7f;         // a full kitchen with coins and a combo stays below the limit

    readonly ConcurrentQueue<Cue[]> frames = [];
    readonly List<Cue> cues = [];
    readonly AutoResetEvent wake = new(false);
    SDL_AudioDeviceID device;
    Thread? thread;
    volatile bool closing;

    public void Open()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "512");        // 11 ms: a tap must sound at once
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        if (device == 0)
        {
            Log.Info($"The game is silent: no sound device ({SDL_GetError()})");
            return;
        }
        SDL_SetAudioDeviceGain(device, Headroom);
        thread = new Thread(Run) { Name = "Sound", IsBackground = true, Priority = ThreadPriority.AboveNormal };
        thread.Start();
    }

    /// <summary>Once a frame, after <see cref="Loop.Frame"/>.</summary>
    public void Update()
    {
        if (thread == null)
            return;
        foreach (var sound in Sounds.Active)
        {
            if (sound.ToldPaused == sound.Paused)
                continue;
            cues.Add(new Cue(sound, sound.ToldPaused == null, sound.Paused));
            sound.ToldPaused = sound.Paused;
        }
        if (cues.Count > 0)
        {
            frames.Enqueue([.. cues]);
            cues.Clear();
        }
        wake.Set();
    }

    public void Dispose()
    {
        closing = true;
        wake.Set();
        thread?.Join();
        if (device != 0)
            SDL_CloseAudioDevice(device);
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) != 0)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        wake.Dispose();
    }
}
