namespace Tobrellan.Game;

/// <summary>Tells a tap, a long press and a drag apart in the yacht's scenes, and shows the ring of a long press. The camera pans by itself.</summary>
public abstract class HomeTouchBase : Component
{
    protected const float HoldSeconds = 1;

    const float Jitter = 5;
    const float FarSize = 7;
    const double PressPause = 0.2;

    public Image PressArrowImg = null!;
    public float MinDistance = 3;
    public bool IsCanDrag;
    public float HoldonTime;

    protected Vector2 StartPosition = CommonDefine.Common.InvalidVector2;

    readonly List<HitShape> HitInfos = [];
    Vector2 curScreenPos_start;
    bool canPressYachtItem = true;
    bool mIsPlayingPressSound;

    protected static Vector3 FingerInWorld => Camera.Main.ToWorld(Pointer.Position) with { Z = 0 };

    protected abstract bool MayShowRing { get; }

    SceneObject Ring => PressArrowImg.Object.Parent!;

    /// <summary>A press has come down on this object; null when it hit nothing, or has turned into a drag.</summary>
    protected abstract void Take(SceneObject? pressed);

    /// <summary>Every frame while the finger rests.</summary>
    protected abstract void Hold();

    protected virtual void Release() { }

    public void SetIsCanDrag(bool isCan)
    {
        IsCanDrag = isCan;
        TouchEventsManager.SetMoveable(TouchEventsType.Home, "HomeMove", isCan);
        if (!isCan)
            MoveEnd();
    }

    public override void OnLateFrame()
    {
        if (BeginnerGuideManager.IsTutorialOpening || !IsCanDrag)
            return;
        if (Pointer.WentDown)
            Press();
        else if (Pointer.Held && HasMoved())
            MoveEnd();
        else if (Pointer.Held)
            Hold();
        else if (Pointer.WentUp)
            LetGo();
    }

    void Press()
    {
        MoveEnd();
        curScreenPos_start = StartPosition = Pointer.Position;
        if (Touches.All.Count > 1 || !UiInput.Enabled || UiInput.IsOver(Pointer.Position))
            return;
        HitInfos.Clear();
        Picking.All(FingerInWorld, HitInfos);
        Take(HitInfos is [var top, ..] ? top.Object : null);
    }

    // A hand that trembles is still holding.
    bool HasMoved()
    {
        if (Touches.All.Count > 1)
            return true;
        var way = Vector2.Distance(StartPosition, Pointer.Position);
        if (Vector2.Distance(curScreenPos_start, Pointer.Position) >= Jitter)
            return way > (Camera.Main.HalfHeight > FarSize ? 2 * MinDistance : MinDistance);
        curScreenPos_start = Pointer.Position;
        return false;
    }

    void LetGo()
    {
        if (canPressYachtItem)
        {
            canPressYachtItem = false;
            After(PressPause, () => canPressYachtItem = true);
            Release();
        }
        MoveEnd();
    }

    /// <summary>The press is over, whatever came of it.</summary>
    protected void MoveEnd()
    {
        HoldonTime = 0;
        Take(null);
        HidePressArrowAnim(true);
        if (mIsPlayingPressSound)
            VoiceManager.PlayHomeItemClick(mIsPlayingPressSound = false);
    }

    /// <summary>Counts this frame. True when the press has lasted long enough.</summary>
    protected bool IsHeldLong(bool withRing)
    {
        if (HoldonTime == 0 && withRing)
        {
            VoiceManager.PlayHomeItemClick(mIsPlayingPressSound = true);
            ShowPressArrowAnim();
        }
        HoldonTime += Clock.Delta;
        return HoldonTime >= HoldSeconds;
    }

    public void ShowPressArrowAnim()
    {
        if (!MayShowRing)
            return;
        Ring.Parent!.Shown = true;
        Ring.Position = FingerInWorld;
        PressArrowImg.Fill = 0;
        Tweens.Kill(PressArrowImg);
        PressArrowImg.FillTo(1, HoldSeconds).Ease(Ease.Linear);
    }

    public void HidePressArrowAnim(bool isEnd)
    {
        if (!Ring.Parent!.Shown)
            return;
        Tweens.Kill(PressArrowImg);
        Ring.Parent.Shown = false;
    }
}
