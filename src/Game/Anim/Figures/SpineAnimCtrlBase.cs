namespace Tobrellan.Game;

/// <summary>Plays the clips of a figure by name or number, whether it stands in the scene or in a panel. Without a figure it does nothing.</summary>
public partial class SpineAnimCtrlBase : Component
{
    public List<string> AnimNames = [];   // in the order of the file

    readonly Signal completed = new();
    readonly Signal ended = new();
    bool inited;
    Tween? completeTween;

    protected IPlaysClips? Player { get; private set; }
    protected Rig? Figure { get; private set; }

    public override void OnCreate() => Init();

    public virtual void Init()
    {
        if (inited)
            return;
        inited = true;
        Figure = Get<Rig>();
        Player = Get<IPlaysClips>();
        AnimNames = [.. Player?.Names ?? []];
        Player?.Looped.Add(completed.Raise);
        Player?.Ended.Add(ended.Raise);
    }

    /// <summary>What it wears from its first clip on.</summary>
    public virtual void InitialSkin(string skinName)
    {
        if (Figure is { Current: "" })
            ResetSkin(skinName);
    }

    public virtual void ResetSkin(string skinName)
    {
        if (Figure.Live() is { } figure)
            figure.Skin = skinName == "default" ? "" : skinName;
    }

    public virtual void SetSortingOrder(string orderName, int sortingOrder) { }

    // Playing

    /// <summary>Complete comes once, after the time of one loop at usual speed, unless another clip starts before.</summary>
    public virtual void PlaySpineAnim(string animClipName, bool isLoop = false, bool updateAnim = false, Action? Complete = null)
    {
        Init();
        if (Player is null || !Player.Has(animClipName))
        {
            GoOnWithout(Complete);
            return;
        }
        if (Player.Playing)
            ended.Raise();
        Player.Play(animClipName, isLoop ? 0 : 1);
        UpdateAnim(updateAnim, 0, null);
        completeTween?.Kill();
        completeTween = Complete is null ? null : Tweens.Call(GetDuration(animClipName), Complete).Owner(this);
    }

    public virtual void PlaySpineAnim(int animIndex, bool isLoop = false, bool updateAnim = false, Action? Complete = null)
    {
        Init();
        PlaySpineAnim(animIndex >= 0 && animIndex < AnimNames.Count ? AnimNames[animIndex] : "", isLoop, updateAnim, Complete);
    }

    /// <summary>Nobody waits for a clip that is not there. What plays goes on.</summary>
    void GoOnWithout(Action? complete) => After(0, () =>
    {
        complete?.Invoke();
        if (Player is not { Playing: true })
            completed.Raise();
    });

    public virtual void UpdateAnim(bool isUpdate, float time, Action? Complete)
    {
        if (isUpdate)
            Player?.Advance(time);
    }

    public virtual float GetDuration(int index) => index >= 0 && index < AnimNames.Count ? GetDuration(AnimNames[index]) : -1;

    public virtual float GetDuration(string animName) => Player?.Length(animName) ?? -1;

    public virtual bool CheckContainsAnimName(string animName) => Player?.Has(animName) ?? false;

    public virtual void AdvancePlay(float advanceTime)
    {
        if (Player is not null)
            Player.Time = advanceTime;
    }

    public virtual void SetTimeScale(float scale)
    {
        if (Player is not null)
            Player.Speed = scale;
    }

    public virtual float GetTimeScale() => Player?.Speed ?? -1;

    // Listeners

    /// <summary>After every loop.</summary>
    public virtual void SetComplete(Action? complete) => Listen(completed, complete);

    /// <summary>After the next loop only. It may play another clip and wait for that one in the same way.</summary>
    public virtual void SetCompleteOnce(Action? complete)
    {
        if (complete is null)
            return;
        void Once()
        {
            completed.Remove(Once);
            complete();
        }
        completed.Add(Once);
    }

    public virtual void SetComleteOnce(Action? complete) => SetCompleteOnce(complete);

    public virtual void SetStart(Action? start) => Listen(Player?.Began, start);

    /// <summary>When a clip is over or gives way to another one.</summary>
    public virtual void SetEnd(Action? end) => Listen(ended, end);

    /// <summary>Instead of all that listen for the end of a loop.</summary>
    public virtual void updateComplete(Action? complete)
    {
        ClearComplete();
        SetComplete(complete);
    }

    public virtual void AddEvent(string name, Action? action) => Listen(Player?.Cue(name), action);

    public void ClearComplete() => completed.Clear();

    static void Listen(Signal? signal, Action? listener)
    {
        if (listener is not null)
            signal?.Add(listener);
    }

    // Mirrored

    public void SetInitalFlipX(bool isFlip)
    {
        if (Figure.Live() is { } figure)
            figure.FlipX = isFlip;
        else
            Object.LocalScale = Object.LocalScale with { X = MathF.Abs(Object.LocalScale.X) * (isFlip ? -1 : 1) };
    }
}
