namespace Tobrellan.Game;

/// <summary>One result on the chart: a line that grows from its point, with a head while it is the newest.</summary>
public sealed class StockArrow : Component
{
    const float GrowSeconds = 0.8f, GlowSeconds = 0.4f;
    const float RoundEnds = 56;

    // From the template
    public SceneObject LineTransform = null!;
    public SceneObject ArrowTrans = null!;      // the head
    public Image LineInage = null!;             // its glow
    public float UnitHight;

    public bool InDraw { get; private set; }

    /// <summary>Whole, at once.</summary>
    public void GenerationArrow() => SetLength(1);

    public void DoArrowAni()
    {
        InDraw = true;
        Tweens.Value(0f, 1f, GrowSeconds, SetLength).Owner(this).Ease(Ease.Linear).OnDone(() => InDraw = false);
    }

    void SetLength(float part)
    {
        LineTransform.Box!.Size = LineTransform.Box.Size with { Y = (UnitHight * part) + RoundEnds };
        ArrowTrans.Box!.Offset = new(0, UnitHight * part);
    }

    public void HideArrow() => ArrowTrans.Shown = false;

    public void ShowLine(bool isAnimated)
    {
        LineInage.Alpha = isAnimated ? 0 : 1;
        if (isAnimated)
            LineInage.FadeTo(1, GlowSeconds);
    }
}
