namespace Tobrellan.Game;

/// <summary>Plays its object's sound when asked.</summary>
public class AudioPlaySoundCtrl : Component
{
    public SoundSource? audio;

    public override void OnFirstFrame() => audio = Get<SoundSource>();

    public void PlayAudioSource()
    {
        if (VoiceManager.SoundState)
            (audio ??= Get<SoundSource>()).Live()?.Play();
    }
}
