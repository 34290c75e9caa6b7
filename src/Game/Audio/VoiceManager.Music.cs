namespace Tobrellan.Game;

public partial class VoiceManager
{
    const float QuietVolume = 0.05f;
    const float BehindPanel = 0.33f;   // of the player's own volume
    const float ReturnSeconds = 1.5f;

    static bool waitsForFanfare;

    /// <summary>Fades the present track out and the new one in, from the volume given to the player's own.</summary>
    public static void PlayMusic(int id, float volum, bool loop)
    {
        if (!MusicState || musicAudioSource.Live() is not { } music)
            return;
        Tweens.Kill(music);
        waitsForFanfare = false;
        FadeTo(music, 0, MusicFade).OnDone(() =>
        {
            (music.Clip, music.Loop, music.Volume) = (GetAudioClip(id), loop, Math.Min(volum, musicVolume));
            music.Stop();
            music.Play();
            if (allSoundPause)   // an advertisement began meanwhile
                music.Pause();
            FadeTo(music, musicVolume, MusicFade);
        });
    }

    /// <summary>Also a track that was about to begin.</summary>
    public static void StopMusic()
    {
        Tweens.Kill(musicAudioSource);
        waitsForFanfare = false;
        musicAudioSource.Live()?.Stop();
    }

    public static void ChangeMusicState(bool IsPlay)
    {
        if (!MusicState)
            return;
        if (IsPlay)
            musicAudioSource.Live()?.Play();
        else
            musicAudioSource.Live()?.Pause();
    }

    public static int GetSceneMusicIndex() => TrackOf(Scenes.Active.Name);

    public static void PlayCityBg(bool IsPlay)
    {
        if (IsPlay)
            PlayMusic(GetSceneMusicIndex(), musicVolume, true);
    }

    public static void PlayGameSceneBg(bool IsPlay)
    {
        if (IsPlay)
            PlayMusic(GetSceneMusicIndex(), SceneStartVolume, true);
    }

    /// <summary>Steps back for the win and fail fanfares. After them it plays on softly behind the panel.</summary>
    public static void PlayGameSceneBgGradualoff(float time)
    {
        if (musicAudioSource.Live() is not { Playing: true } music)
            return;
        FadeTo(music, Math.Min(QuietVolume, music.Volume), time);
        waitsForFanfare = true;
    }

    static void ReturnAfterFanfare()
    {
        if (!waitsForFanfare || IsSounding(Victory) || IsSounding(Failure) || musicAudioSource.Live() is not { } music)
            return;
        waitsForFanfare = false;
        Tweens.Kill(music);
        FadeTo(music, musicVolume * BehindPanel, ReturnSeconds);
    }

    public static void ChangeMusicSet(bool state, bool changeSound)
    {
        MusicState = state;
        if (changeSound && !state)
            StopMusic();
        else
            PlayGameSceneBg(true);
        MusicPlayCtrl.Raise(state);
    }

    public static void ChangeAllSoundState(bool IsPlay)
    {
        allSoundPause = !IsPlay;
        ChangeMusicState(IsPlay);
    }

    public static void ChangeMusicVolume(float volume)
    {
        musicVolume = volume;
        if (musicAudioSource.Live() is { } music)
            music.Volume = volume;
        Prefs.Set(musicVolumePrefs, volume);
    }
}
