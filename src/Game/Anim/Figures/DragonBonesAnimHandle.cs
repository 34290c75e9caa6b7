namespace Tobrellan.Game;

/// <summary>Goes through a list of clips: in order, by chance, or as it is told.</summary>
public partial class DragonBonesAnimHandle : Component
{
    const float Blend = 0.5f;   // seconds
    const float Overlap = 0.2f;   // the next one of an ordered list comes so much before the end

    public bool IsRest_Device;   // moves with the clips, to PosOffSet
    public bool IsRandomPlay;
    public bool AutoPlay;
    public float gapTime;   // seconds between clips by chance
    public List<string> animNames = [];
    public bool IsReturn;   // the ordered list begins anew
    public int animIndex;
    public Vector2[] PosOffSet = [];

    IPlaysClips? player;
    bool isInited;

    public override void OnFirstFrame()
    {
        Init();
        if (IsRandomPlay && animNames.Count > 0)
            Run(PlayByChance());
        else if (AutoPlay)
            Run(PlayInOrder());
    }

    public void Init()
    {
        if (isInited)
            return;
        isInited = true;
        Get<DBAnimLoadHandle>()?.InitAnim();
        player = Get<IPlaysClips>();
    }

    IEnumerator<Wait> PlayByChance()
    {
        while (IsRandomPlay)
        {
            SwitchAnimation(Rand.Int(0, animNames.Count), true, Blend, -1);
            yield return Wait.Seconds(gapTime);
        }
    }

    IEnumerator<Wait> PlayInOrder()
    {
        while (animIndex < animNames.Count)
        {
            SwitchAnimation(animIndex, false, 0, -1);
            if (Length() < 0)
                yield break;
            yield return Wait.Seconds(Length() - Overlap);
            animIndex++;
            if (IsReturn && animIndex >= animNames.Count)
                animIndex = 0;
        }
    }

    float Length() => animIndex >= 0 && animIndex < animNames.Count ? player?.Length(animNames[animIndex]) ?? -1 : -1;

    /// <summary>Times: 0 without end, -1 as often as the clip says.</summary>
    public virtual void SwitchAnimation(int idx, bool isFadeIn, float fadeDuration, int playTimes)
    {
        if (idx < 0 || idx >= animNames.Count)
            return;
        Init();
        animIndex = idx;
        if (player is Rig rig)
            rig.Fade = isFadeIn ? fadeDuration : 0;
        player?.Play(animNames[idx], playTimes);
    }

    /// <summary>The callback also comes when there is no such clip.</summary>
    public virtual void SwitchAnimation(int idx, Action? endCallback, float endDelay)
    {
        SwitchAnimation(idx, false, Blend, -1);
        if (endCallback is not null)
            After(Math.Max(0, Length()) + endDelay, endCallback);
    }

    public void SwitchAnimationImmediate(int idx)
    {
        SwitchAnimation(idx, false, Blend, -1);
        if (IsRest_Device && PosOffSet.Length == 3 && idx is >= 0 and < 3)
            Object.LocalPosition = new Vector3(PosOffSet[idx], 0);
    }

    /// <summary>Stops what plays, whichever number is given.</summary>
    public void SwitchAnimationStop(int idx) => player?.Stop();

    public void FadeInAnimation(int idx) => SwitchAnimation(idx, true, Blend, -1);

    public void SwitchNextAnimation() => FadeInNextAnimation(Blend);

    public void FadeInNextAnimation(float fadeDuration) => SwitchAnimation(animIndex + 1 < animNames.Count ? animIndex + 1 : 0, true, fadeDuration, -1);

    public void PlayDrangonAnimation(string aniname)
    {
        Init();
        player?.Play(aniname);
    }
}
