namespace Tobrellan.Game;

/// <summary>The sounds of a train and of the bell at its crossing, as the train's clip asks for them.</summary>
public class JapanMapTrainCtrl : MapDecoration
{
    public SceneObject? TrainAudioPos;
    public SceneObject? WarningAudioPos;
    bool CanPlay;

    public override void OnFirstFrame()
    {
        CanPlay = VoiceManager.SoundState;
        VoiceManager.SoundPlayCtrl.Add(FollowSwitch);
    }

    public override void OnDestroy() => VoiceManager.SoundPlayCtrl.Remove(FollowSwitch);

    public void PlayDrive() => Play(TrainAudioPos);
    public void PlayWarning() => Play(WarningAudioPos);
    public void StopDrive() => TrainAudioPos?.Get<SoundSource>()?.Stop();
    public void StopWarning() => WarningAudioPos?.Get<SoundSource>()?.Stop();

    void FollowSwitch(bool isOn) => CanPlay = isOn;

    void Play(SceneObject? place)
    {
        if (CanPlay)
            place?.Get<SoundSource>()?.Play();
    }
}
