/*
 * Plays surf and gulls over the city's music at fixed intervals. FindSounds sorts the map's
 * sources into lists by name and has to run before the others have anything to play or silence.
 * StartSounds begins the music, and PlayAmbience is made to be called again and again, as each
 * kind keeps its own due time.
 */
namespace Tobrellan.Game;

public partial class MainSceneManager
{
    const float contIntervalPlaySurfSound = 15;
    const float contIntervalPlaySeagullSound = 20;

    public List<SoundSource> mGroundSounds = [];
    readonly List<SoundSource> mSeaGullSounds = [];
    readonly List<SoundSource> mSurfSounds = [];
    /// <summary>
    /// The earliest time for the next surf. It starts at 0, so the first call plays at once.
    /// </summary>
    double mLatePlaySurfSoundTime;
    double mLatePlaySeagullSoundTime;

    public void StopAllGroundSound()
    {
        Silence(mSurfSounds);
        Silence(mSeaGullSounds);
        Silence(mGroundSounds);
    }

    void FindSounds()
    {
        if (MainBgObj?.Child("Sounds") is not { } sounds)
            return;
        for (var i = 0; i < sounds.Count; i++)
        {
            // A name with both words goes to the gulls, and one with neither is left out.
            if (sounds[i].Name.Contains("SeaGull"))
                sounds[i].GetAll(mSeaGullSounds);
            else if (sounds[i].Name.Contains("Surf"))
                sounds[i].GetAll(mSurfSounds);
        }
    }

    void StartSounds()
    {
        // Stops what is playing first; after PlayCityBg it would stop the new music too.
        VoiceManager.StopAll();
        VoiceManager.PlayCityBg(true);
        if (!VoiceManager.SoundState)
            StopAllGroundSound();
    }

    void PlayAmbience()
    {
        // Due times stay as they are while sound is off, so an overdue sound comes with the first
        // call afterwards.
        if (!VoiceManager.SoundState || VoiceManager.allSoundPause)
            return;
        PlayWhenDue(mSurfSounds, ref mLatePlaySurfSoundTime, contIntervalPlaySurfSound);
        PlayWhenDue(mSeaGullSounds, ref mLatePlaySeagullSoundTime, contIntervalPlaySeagullSound);
    }

    static void PlayWhenDue(List<SoundSource> sounds, ref double due, float period)
    {
        if (Clock.Now < due)
            return;
        // Counted from now and not from the old due time, so a long pause is not made up for by
        // several plays in a row.
        due = Clock.Now + period;
        foreach (var sound in sounds)
            sound.Play();
    }

    static void Silence(List<SoundSource> sounds)
    {
        foreach (var sound in sounds)
        {
            if (sound == null)
                continue;
            sound.Volume = 0;
            sound.Stop();
        }
    }
}
