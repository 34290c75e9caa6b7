namespace Tobrellan.Game;

/// <summary>The rules in three pictures: combos, metres, prizes.</summary>
public class FruitRunHelpPanelAniCtr : Component
{
    const float scaleDur = 0.2f, moveDur = 0.3f, ArrowWay = 120;

    // From the template
    public SceneObject icon1Tr = null!, icon2Tr = null!, icon3Tr = null!, arrow1Tr = null!, arrow2Tr = null!;

    float arrow1X, arrow2X;

    public override void OnCreate()
    {
        (arrow1X, arrow2X) = (arrow1Tr.Box!.Offset.X, arrow2Tr.Box!.Offset.X);
        Get<Button>()!.Click.Add(() => Object.Shown = false);
    }

    public override void OnShow() => PlayAni();

    public override void OnHide() => Tweens.Kill(Object);

    public void PlayAni()
    {
        foreach (var icon in (SceneObject[])[icon1Tr, icon2Tr, icon3Tr, arrow1Tr, arrow2Tr])
            icon.LocalScale = Vector3.Zero;
        var line = Tweens.Line(Object);
        Grow(icon1Tr);
        Point(arrow1Tr, arrow1X);
        Grow(icon2Tr);
        Point(arrow2Tr, arrow2X);
        Grow(icon3Tr);

        void Grow(SceneObject icon) => line.Then(icon.ScaleTo(1.05f, scaleDur)).Then(icon.ScaleTo(1, scaleDur));

        void Point(SceneObject arrow, float x)
        {
            arrow.Box!.Offset = arrow.Box.Offset with { X = x - ArrowWay };
            line.Then(arrow.ScaleTo(1, moveDur)).With(arrow.OffsetXTo(x, moveDur));
        }
    }
}
