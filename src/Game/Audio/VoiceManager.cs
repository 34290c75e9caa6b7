
namespace Tobrellan.Game;

/// <summary>All sounds and the music of the game, by number or by name, from anywhere in the code.</summary>
public partial class VoiceManager : Component
{
    const float DefaultVolume = -1;
    const float SceneStartVolume = 0.66f;
    const float MusicFade = 0.5f;
    const double TapSeconds = 0.5;   // no tap sounds longer
    const int Failure = 1030;
    const int Victory = 1079;

    public static VoiceManager? instance;
    public static Dictionary<int, string> audioPathDict = [];
    public static SoundSource? musicAudioSource;
    public static List<SoundSource> unusedSoundAudioSourceList = [];
    public static List<SoundSource> usedSoundAudioSourceList = [];
    public static Dictionary<int, SoundClip?> audioClipDict = [];
    public static Dictionary<int, SoundSource> SoundsDict = [];
    public static float musicVolume = 1;
    public static float soundVolume = 1;
    public static string musicVolumePrefs = "MusicVolume";
    public static string soundVolumePrefs = "SoundVolume";
    public static int poolCount = 3;
    public static int SoundsAskedFor;   // heard or not
    public static int VoiceCount;
    public static bool SoundState = true;
    public static bool MusicState = true;
    public static bool allSoundPause;
    public static bool CustomerSoundIsInit;
    public static Signal<bool> MusicPlayCtrl = new();
    public static Signal<bool> SoundPlayCtrl = new();

    readonly List<Voice> voices = [];

    /// <summary>A sound that plays: its source goes back when it has ended.</summary>
    readonly record struct Voice(SoundSource Source, int Id, Action? Ended);

    public override void OnCreate()
    {
        if (instance != null && instance != this)
        {
            Object.Destroy();
            return;
        }

        Object.KeepAcrossScenes();
        instance = this;
        audioPathDict = MakePaths();
        musicAudioSource = Object.Add<SoundSource>();
        unusedSoundAudioSourceList = [];
        usedSoundAudioSourceList = [];
        audioClipDict = [];
        SoundsDict = [];
        CustomerSoundIsInit = false;
    }

    public override void OnFirstFrame()
    {
        musicVolume = Prefs.Float(musicVolumePrefs, 1);
        soundVolume = Prefs.Float(soundVolumePrefs, 1);
    }

    public override void OnFrame()
    {
        for (var i = voices.Count - 1; i >= 0; i--)
        {
            var voice = voices[i];
            if (voice.Source.Playing)
                continue;
            voices.RemoveAt(i);
            if (SoundsDict.TryGetValue(voice.Id, out var registered) && registered == voice.Source)
                SoundsDict.Remove(voice.Id);
            PutBack(voice.Source);
            voice.Ended?.Invoke();
        }
        ReturnAfterFanfare();
    }

    // Sounds

    /// <summary>Plays a sound by its id. One that plays already starts again, or only takes the new volume.</summary>
    public static void PlaySound(int id, bool IsLoop, float volume = DefaultVolume, bool replay = true, Action? action = null)
    {
        SoundsAskedFor++;
        if (!SoundState || instance.Live() is not { } service)
            return;
        if (volume == DefaultVolume)
            volume = soundVolume;
        if (SoundsDict.TryGetValue(id, out var playing))
        {
            Tweens.Kill(playing);   // it may be fading out
            (playing.Volume, playing.Loop) = (volume, IsLoop);
            // Stopped and started in one frame it must sound again, as machines do with their pouring.
            if (replay || !playing.Playing)
                playing.Play();
            return;
        }

        var source = service.Start(id, IsLoop, volume, action);
        SoundsDict[id] = source;
    }

    /// <summary>Plays a sound over others of its kind; it cannot be stopped by its id.</summary>
    public static void PlaySoundIndep(int id, float volume = DefaultVolume)
    {
        if (SoundState)
            instance.Live()?.Start(id, false, volume == DefaultVolume ? soundVolume : volume, null);
    }

    public static void CommonPlaySound(int index, bool IsPlay, bool IsLoop)
    {
        if (IsPlay)
            PlaySound(index, IsLoop);
        else
            StopAudio(index);
    }

    public static void CommonPlaySoundFadeOff(int index, bool IsPlay, bool IsLoop, float duration)
    {
        if (IsPlay)
            PlaySound(index, IsLoop);
        else
            StopAudioForGradual(index, duration);
    }

    public static void StopAudio(int id)
    {
        if (GetAudioSourceByIndex(id) is { Playing: true } source)
            source.Stop();
    }

    public static void StopSoundByIndex(int key) => GetAudioSourceByIndex(key)?.Stop();

    public static void StopAudioForGradual(int id, float time)
    {
        if (GetAudioSourceByIndex(id) is { Playing: true } source)
            FadeTo(source, 0, time).OnDone(source.Stop);
    }

    public static SoundSource? GetAudioSourceByIndex(int key) => SoundsDict.GetValueOrDefault(key).Live();

    public static void StopAllSound()
    {
        foreach (var source in SoundsDict.Values)
            source.Live()?.Stop();
    }

    /// <summary>Silence for the next scene. The tap that leads there is heard to its end.</summary>
    public static new void StopAll()
    {
        foreach (var source in SoundsDict.Values)
        {
            if (source.Live() is { } sound && (sound.Loop || sound.Clip is not { Seconds: < TapSeconds }))
                sound.Stop();
        }
        StopMusic();
    }

    static bool IsSounding(int id) => GetAudioSourceByIndex(id) is { Playing: true };

    public static void Play3dSound(int id, Vector3 position) => Sounds.PlayAt(GetAudioClip(id), position);

    public static SoundClip? GetAudioClip(int id)
    {
        if (audioClipDict.TryGetValue(id, out var clip))
            return clip;
        return audioPathDict.TryGetValue(id, out var path) ? audioClipDict[id] = AssetsManager.Load<SoundClip>(path + ".mp3") : null;
    }

    /// <summary>A number for a sound that has none, such as a restaurant's own.</summary>
    public static int NumberOf(string path)
    {
        const int firstFree = 1_000_000;
        var number = firstFree;
        while (audioPathDict.TryGetValue(number, out var taken) && taken != path)
            number++;
        audioPathDict[number] = path;
        return number;
    }

    public static void Release() => audioClipDict.Clear();

    // Guests

    public static void PlayCustomerSound(int customerSoundId, int customerSoundState, bool IsPlay)
    {
        CheckCustomerSoundPathInit();
        var id = 10000 + customerSoundId * 10 + customerSoundState;
        CommonPlaySound(id, IsPlay, false);
        if (IsPlay && GetAudioSourceByIndex(id) is { } voice)
            voice.Speed = ConfigureTable.CDManager.Data<ConfigureTable.CustomerSoundInfoTable>()?.PitchOf(customerSoundId) ?? 1;
    }

    public static void CheckCustomerSoundPathInit()
    {
        if (CustomerSoundIsInit)
            return;
        CustomerSoundIsInit = true;
        ConfigureTable.CDManager.Data<ConfigureTable.CustomerSoundInfoTable>()?.InitCustomerSound(audioPathDict);
    }

    // Switches

    public static bool GetSoundSet() => SoundState;
    public static bool GetMusicSet() => MusicState;
    public static bool CheckSoundPause() => allSoundPause;
    public static void InitAudioState() => SoundState = MusicState = false;

    public static void ChangeSoundSet(bool state, bool changeSound)
    {
        SoundState = state;
        if (changeSound && !state)
            StopAllSound();
        SoundPlayCtrl.Raise(state);
    }

    public static void ChangeSoundVolume(float volume)
    {
        soundVolume = volume;
        foreach (var source in unusedSoundAudioSourceList)
            source.Volume = volume;
        foreach (var source in usedSoundAudioSourceList)
            source.Volume = volume;
        Prefs.Set(soundVolumePrefs, volume);
    }

    SoundSource Start(int id, bool loop, float volume, Action? ended)
    {
        if (unusedSoundAudioSourceList.Count == 0)
            unusedSoundAudioSourceList.Add(Object.Add<SoundSource>());
        var source = unusedSoundAudioSourceList[0];
        unusedSoundAudioSourceList.RemoveAt(0);
        usedSoundAudioSourceList.Add(source);
        Tweens.Kill(source, complete: false);
        (source.Clip, source.Loop, source.Volume, source.Speed) = (GetAudioClip(id), loop, volume, 1);
        source.Play();
        voices.Add(new Voice(source, id, ended));
        return source;
    }

    static void PutBack(SoundSource source)
    {
        usedSoundAudioSourceList.Remove(source);
        if (unusedSoundAudioSourceList.Count >= poolCount)
            source.Destroy();
        else if (!unusedSoundAudioSourceList.Contains(source))
            unusedSoundAudioSourceList.Add(source);
    }

    static Tween FadeTo(SoundSource source, float volume, float seconds) =>
        Tweens.To(source, static s => s.Volume, static (s, v) => s.Volume = v, volume, seconds).Ease(Ease.Linear);
}
