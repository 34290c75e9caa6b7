namespace Tobrellan.Game;

/// <summary>Plays its object's sound after a while, and again and again as long as it is told to.</summary>
public partial class SoundPlayTime : Component
{
    public float Delay;   // seconds until the first time
    public float Gap = 1;   // and from one to the next
    public bool loopCheck;

    public override void OnShow() => Run(Play());

    IEnumerator<Wait> Play()
    {
        yield return Wait.Seconds(Delay);
        do
        {
            if (VoiceManager.SoundState)
                Get<SoundSource>()?.Play();
            yield return Wait.Seconds(Gap);
        }
        while (loopCheck);
    }
}
