using System.Collections.Concurrent;
using SDL;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

/// <summary>
/// Plays what <see cref="Sounds.Active"/> lists. A thread of its own decodes and fills the streams; SDL mixes them.
/// Without a device the game goes on silently.
/// </summary>
sealed unsafe class SoundDevice : IDisposable
{
    const int Longest = 40;                     // ms between two looks at the streams when no frames come

    const float Headroom = 0.7f;                // a full kitchen with coins and a combo stays below the limit

    readonly ConcurrentQueue<PlayingSound[]> begun = [];
    readonly AutoResetEvent wake = new(false);
    readonly List<Voice> voices = [];
    readonly List<PlayingSound> late = [];
    readonly HashSet<string> complaints = [];
    readonly SoundFiles files = new();
    long nextTry;
    readonly List<PlayingSound> news = [];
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
            if (!sound.Heard)
            {
                sound.Heard = true;
                news.Add(sound);
            }
        if (news.Count > 0)
        {
            begun.Enqueue([.. news]);
            news.Clear();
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

    void Run()
    {
        while (!closing)
        {
            wake.WaitOne(Longest);
            while (begun.TryDequeue(out var sounds))
                Begin(sounds);
            TryLateOnes();
            // No frames come while the window is minimised.
            var held = Sounds.Paused || Loop.Paused;
            foreach (var voice in voices)
                Run(voice, held);
        }
        foreach (var voice in voices)
            voice.Dispose();
    }

    void Run(Voice voice, bool held)
    {
        try
        {
            voice.Run(held);
        }
        catch (Exception error)
        {
            GiveUp(voice, error);
        }
    }

    // Once for each clip: a kitchen plays the same ones again and again.
    void GiveUp(Voice voice, Exception error)
    {
        if (voice.Drop() is { } clip && complaints.Add(clip.Path))
            Log.Warn($"{clip.Path} cannot be heard: {error.Message}");
    }

    /// <summary>What began in one frame starts with one and the same sample, so that layers keep step.</summary>
    void Begin(PlayingSound[] sounds)
    {
        var streams = stackalloc SDL_AudioStream*[sounds.Length];
        var count = 0;
        foreach (var sound in sounds)
        {
            if (sound.Stopped)
                continue;
            var voice = FreeVoice();
            try
            {
                voice.Begin(sound, files);
                streams[count++] = voice.Stream;
            }
            catch (Exception error)
            {
                GiveUp(voice, error);
                late.Add(sound);
            }
        }
        if (count > 0)
            SDL_BindAudioStreams(device, streams, count);
    }

    // After the first start, music is still being made while the game runs.
    void TryLateOnes()
    {
        if (late.Count == 0 || Environment.TickCount64 < nextTry)
            return;
        nextTry = Environment.TickCount64 + 1000;
        PlayingSound[] again = [.. late.Where(sound => !sound.Over)];
        late.Clear();
        Begin(again);
    }

    Voice FreeVoice()
    {
        foreach (var voice in voices)
            if (voice.Free)
                return voice;
        voices.Add(new Voice());
        return voices[^1];
    }
}
