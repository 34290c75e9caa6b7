using SDL;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

// All of this runs on the sound thread.
sealed unsafe partial class SoundDevice
{
    const int LongestSleep = 40;                // ms between two looks at the streams when no frames come
    const int FadeSteps = 8;

    readonly List<Voice> voices = [];
    readonly List<PlayingSound> late = [];
    readonly HashSet<string> complaints = [];
    readonly SoundFiles files = new();
    long nextTry;
    bool held;

    void Run()
    {
        while (!closing)
        {
            wake.WaitOne(LongestSleep);
            while (frames.TryDequeue(out var cues))
                Follow(cues);
            TryLateOnes();
            foreach (var voice in voices)
                Run(voice);
            // No frames come while the window is minimised.
            Hold(Sounds.Paused || Loop.Paused);
        }
        foreach (var voice in voices)
            voice.Dispose();
    }

    void Run(Voice voice)
    {
        try
        {
            voice.Run();
        }
        catch (Exception error)
        {
            GiveUp(voice, error);
        }
    }

    void Follow(Cue[] cues)
    {
        foreach (var cue in cues)
            if (cue.Begins)
                Begin(cue.Sound, cues);
        foreach (var cue in cues)
            if (cue.Paused || !cue.Begins)
                VoiceOf(cue.Sound)?.Hold(cue.Paused);
        KeepStep();
    }

    void Begin(PlayingSound sound, object group)
    {
        if (sound.Stopped)
            return;
        var voice = FreeVoice();
        try
        {
            voice.Begin(sound, files, group);
        }
        catch (Exception error)
        {
            GiveUp(voice, error);
            late.Add(sound);
        }
    }

    /// <summary>What begins or goes on in one frame does so with one and the same sample.</summary>
    void KeepStep()
    {
        var streams = stackalloc SDL_AudioStream*[voices.Count];
        var count = 0;
        foreach (var voice in voices)
        {
            foreach (var other in voices)
                voice.WaitFor(other);
            if (voice.Start())
                streams[count++] = voice.Stream;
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
        PlayingSound[] again = [.. late];
        late.Clear();
        Follow([.. again.Where(sound => !sound.Over).Select(sound => new Cue(sound, true, sound.ToldPaused == true))]);
    }

    // Once for each clip: a kitchen plays the same ones again and again.
    void GiveUp(Voice voice, Exception error)
    {
        if (voice.Drop() is { } clip && complaints.Add(clip.Path))
            Log.Warn($"{clip.Path} cannot be heard: {error.Message}");
    }

    /// <summary>Holds the device with all that it plays, after a short fade.</summary>
    void Hold(bool on)
    {
        if (held == on)
            return;
        held = on;
        if (!on)
            SDL_ResumeAudioDevice(device);
        for (var step = 1; step <= FadeSteps; step++)
        {
            SDL_SetAudioDeviceGain(device, Headroom * (on ? FadeSteps - step : step) / FadeSteps);
            SDL_Delay(10);
        }
        if (on)
            SDL_PauseAudioDevice(device);
    }

    Voice? VoiceOf(PlayingSound sound)
    {
        foreach (var voice in voices)
            if (voice.Sound == sound)
                return voice;
        return null;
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
