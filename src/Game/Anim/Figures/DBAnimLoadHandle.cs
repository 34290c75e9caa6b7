namespace Tobrellan.Game;

/// <summary>Plays the clips of its object by name and tells shortly before they end.</summary>
public partial class DBAnimLoadHandle : Component
{
    const float Blend = 0.2f;   // seconds

    public bool _flipX;
    public bool _flipY;
    public bool isUGUI;   // in a panel: it keeps the order of its canvas
    public string sortingLayerName = "Default";
    public int sortingOrder;
    public bool isStart;
    public bool AutoPlay = true;
    public string animName = "newAnimation";
    public bool IsPlayLoop = true;

    IPlaysClips? player;

    public bool isPlaying { get; private set; }

    public override void OnCreate()
    {
        if (isStart)
            InitAnim();
    }

    public override void OnFirstFrame()
    {
        if (AutoPlay && !isPlaying)
            SetDBAnimation(animName, IsPlayLoop);
    }

    public void InitAnim()
    {
        if (player is not null || (player = Get<IPlaysClips>()) is null)
            return;
        if (!isUGUI)
            SetSortingLayer(sortingLayerName, sortingOrder);
        if (_flipX)
            SetInitalFlipX(true);
        if (_flipY)
            Object.LocalScale = Object.LocalScale with { Y = -MathF.Abs(Object.LocalScale.Y) };
    }

    /// <summary>The callback comes so many seconds before the end of one loop, and at once where there is no such clip.</summary>
    public void SetDBAnimation(string animationName, bool loop, Action? cb = null, float cbBeforTime = 0)
    {
        Object.Shown = true;
        Play(animationName, loop, 0, cb, cbBeforTime);
    }

    /// <summary>Blends with what played before. A hidden object stays hidden.</summary>
    public void SetDBAnimationFadeIn(string animationName, bool loop, Action? cb = null, float cbBeforTime = 0) =>
        Play(animationName, loop, Blend, cb, cbBeforTime);

    void Play(string clip, bool loop, float blend, Action? done, float before)
    {
        InitAnim();
        isPlaying = true;
        if (player is Rig rig)
            rig.Fade = blend;
        if (player is not null)
            player.Speed = 1;
        player?.Play(clip, loop ? 0 : 1);
        if (done is not null)
            After(Math.Max(0, (player?.Length(clip) ?? 0) - before), done);
    }

    public void SetSortingLayer(string layerName, int order)
    {
        if (Get<Rig>() is { } rig)
            (rig.Layer, rig.Order) = (layerName, order);
    }

    public void SetInitalFlipX(bool isFlipX) =>
        Object.LocalScale = Object.LocalScale with { X = MathF.Abs(Object.LocalScale.X) * (isFlipX ? -1 : 1) };

    public override void OnDestroy() => isPlaying = false;
}
