namespace Tobrellan.Game;

/// <summary>The sound of the star that lands on a level.</summary>
public partial class LevelBtnGetStartAniPlaySound : Component
{
    public SoundSource? sound;

    public override void OnFirstFrame()
    {
        sound = Get<SoundSource>();
        if (sound is null)
            Log.Warn("GameO have no audio");
        else
            sound.Enabled = VoiceManager.SoundState;
    }

    /// <summary>Called by its clip.</summary>
    public void PlaySound() => sound.Live()?.Play();
}
