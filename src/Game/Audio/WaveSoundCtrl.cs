namespace Tobrellan.Game;

/// <summary>Quiets the title's waves and gulls when its animation, or the player, goes on.</summary>
public class WaveSoundCtrl : Component
{
    public bool IsCanPlaySound = true;

    public override void OnFirstFrame()
    {
        IsCanPlaySound = true;
        Object.GetBelow<Rig>()?.Cue("soundEvent").Add(() => SetBoolIsCanPlaySound(IsCanPlaySound));
    }

    public void SetBoolIsCanPlaySound(bool IsCan)
    {
        IsCanPlaySound = IsCan;
        VoiceManager.StopAllWaveAndBire();
    }
}
