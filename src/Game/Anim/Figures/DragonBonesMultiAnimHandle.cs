namespace Tobrellan.Game;

/// <summary>Figures that play one after another, each a little into the next.</summary>
public partial class DragonBonesMultiAnimHandle : Component
{
    static readonly float[] overlaps = [1, 1, 0.66f, 0.2f];   // seconds; later ones have none

    public bool AutoPlay;
    public List<string> animNames = [];   // one for each figure
    public List<DBAnimLoadHandle> skeletonAnimations = [];
    public int animIndex;
    public float delayHideAnimTime;
    public Action<int>? AnimChangeCallback;   // whose turn is over

    bool isInited;

    public override void OnFirstFrame()
    {
        InitCheck();
        if (AutoPlay)
            BeginAutoPlayAnim();
    }

    public void Init()
    {
        isInited = true;
        foreach (var figure in skeletonAnimations)
        {
            if (figure.Live() is { } hidden)
                hidden.Object.Shown = false;
        }
    }

    public void InitCheck()
    {
        if (!isInited)
            Init();
    }

    public int GetAnimCount() => skeletonAnimations.Count;

    public void SetAnimChangeCallback(Action<int> cb) => AnimChangeCallback = cb;

    public void BeginAutoPlayAnim()
    {
        InitCheck();
        StopAll();
        Run(PlayAll());
    }

    IEnumerator<Wait> PlayAll()
    {
        DBAnimLoadHandle? before = null;
        for (; animIndex < Math.Min(animNames.Count, skeletonAnimations.Count); animIndex++)
        {
            HideLater(before, animIndex == 3 ? 0 : delayHideAnimTime);
            var figure = before = skeletonAnimations[animIndex];
            figure.SetDBAnimation(animNames[animIndex], false);
            var length = Math.Max(0, figure.Get<IPlaysClips>()?.Length(animNames[animIndex]) ?? 0);
            delayHideAnimTime = animIndex < overlaps.Length ? Math.Min(length, overlaps[animIndex]) : 0;
            yield return Wait.Seconds(length - delayHideAnimTime);
            AnimChangeCallback?.Invoke(animIndex);
        }
        AnimChangeCallback = null;
    }

    void HideLater(DBAnimLoadHandle? figure, float seconds)
    {
        if (figure is not null)
            After(seconds, () => _ = figure.Live() is { } shown && (shown.Object.Shown = false));
    }
}
