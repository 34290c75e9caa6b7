namespace Tobrellan.Game;

/// <summary>Plays its object's sound again every 4 seconds.</summary>
public class AudioPlayHandle : Component
{
    public SoundSource? mAudioSource;

    public override void OnFirstFrame()
    {
        mAudioSource = Get<SoundSource>();
        Every(1, 4, nameof(PlaySound));
    }

    public void PlaySound()
    {
        if (VoiceManager.SoundState)
            mAudioSource.Live()?.Play();
    }
}
