namespace Tobrellan.Game;

/// <summary>A figure that changes between endless clips. The second one has a glow of fire.</summary>
public partial class SpineAnimHandle : Component
{
    public bool IsRandomPlay;
    public float gapTime;   // seconds between clips by chance
    public List<string> animNames = [];
    public int animIndex;

    public override void OnFirstFrame()
    {
        if (IsRandomPlay && animNames.Count > 0)
            Run(PlayByChance());
    }

    IEnumerator<Wait> PlayByChance()
    {
        while (IsRandomPlay)
        {
            SwitchAnimation(Rand.Int(0, animNames.Count));
            yield return Wait.Seconds(gapTime);
        }
    }

    public void SwitchNextAnimation() => SwitchAnimation(animIndex + 1 < animNames.Count ? animIndex + 1 : 0);

    public void SwitchAnimation(int idx)
    {
        if (idx < 0 || idx >= animNames.Count)
            return;
        animIndex = idx;
        if (idx < 2 && Child("huoguang") is { } glow)
            glow.Shown = idx == 1;
        Get<IPlaysClips>()?.Play(animNames[idx], 0);
    }
}
