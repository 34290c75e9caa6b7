namespace Tobrellan.Game;

public partial class VoiceManager
{
    const float QuietVolume = 0.05f;

    /// <summary>Fades the present track out and the new one in, from the volume given to the player's own.</summary>
    public static void PlayMusic(int id, float volum, bool loop)
    {
        if (!MusicState || musicAudioSource.Live() is not { } music)
            return;
        Tweens.Kill(music);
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

    public static int GetSceneMusicIndex() => TrackOfScene.GetValueOrDefault(Scenes.Active.Name, 1);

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

    /// <summary>Steps back for the win and fail fanfares; the next track brings the volume back.</summary>
    public static void PlayGameSceneBgGradualoff(float time)
    {
        if (musicAudioSource.Live() is { Playing: true } music)
            FadeTo(music, Math.Min(QuietVolume, music.Volume), time);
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
