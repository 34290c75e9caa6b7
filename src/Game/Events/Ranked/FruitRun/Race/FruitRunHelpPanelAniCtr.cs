/*
 * Shows the rules and plays their pictures in one after another each time the page appears. The
 * page on combos lies over it, and ShowCombos swaps that page with the button that leads to it.
 * GoBack closes the upper page first, then the rules. Hiding stops the animation and puts the
 * first page back for the next visit.
 */
namespace Tobrellan.Game;

/// <summary>The rules in three pictures: combos, metres, prizes. A button leads on to how combos are made.</summary>
public class FruitRunHelpPanelAniCtr : Component
{
    const float scaleDur = 0.2f, moveDur = 0.3f, ArrowWay = 120;

    // From the template
    public SceneObject icon1Tr = null!, icon2Tr = null!, icon3Tr = null!, arrow1Tr = null!, arrow2Tr = null!;
    public Button _howToCombol = null!;
    public HelpPage comboPage = null!;

    /// <summary>
    /// Where the arrows rest, read once at creation. Point moves them, so a later reading could
    /// catch an arrow halfway.
    /// </summary>
    float arrow1X, arrow2X;

    public override void OnCreate()
    {
        (arrow1X, arrow2X) = (arrow1Tr.Box!.Offset.X, arrow2Tr.Box!.Offset.X);
        Get<Button>()!.Click.Add(() => Object.Shown = false);
        comboPage.Get<Button>()!.Click.Add(() => ShowCombos(false));
        _howToCombol.Click.Add(() =>
        {
            VoiceManager.PlayTouch(true);
            ShowCombos(true);
        });
    }

    void ShowCombos(bool isOn)
    {
        _howToCombol.Object.Shown = !isOn;
        comboPage.Show(isOn);
    }

    /// <summary>One page back; false when none is open.</summary>
    public bool GoBack()
    {
        if (!Object.Shown)
            return false;
        if (comboPage.Object.Shown)
            ShowCombos(false);
        else
            Object.Shown = false;
        return true;
    }

    public override void OnShow() => PlayAni();

    public override void OnHide()
    {
        Tweens.Kill(Object);
        (comboPage.Object.Shown, _howToCombol.Object.Shown) = (false, true);
    }

    public void PlayAni()
    {
        // All start at nothing, as the line below brings them in by turns and the later ones must
        // not show early.
        foreach (var icon in (SceneObject[])[icon1Tr, icon2Tr, icon3Tr, arrow1Tr, arrow2Tr, _howToCombol.Object])
            icon.LocalScale = Vector3.Zero;
        // Three pictures of 0.4 seconds, two arrows of 0.3 and the button's 0.2 make 2 seconds in
        // all.
        var line = Tweens.Line(Object);
        Grow(icon1Tr);
        Point(arrow1Tr, arrow1X);
        Grow(icon2Tr);
        Point(arrow2Tr, arrow2X);
        Grow(icon3Tr);
        line.Then(_howToCombol.Object.ScaleTo(1, scaleDur));

        void Grow(SceneObject icon) => line.Then(icon.ScaleTo(1.05f, scaleDur)).Then(icon.ScaleTo(1, scaleDur));

        void Point(SceneObject arrow, float x)
        {
            // Moved back at once, not when its turn comes; at scale zero nobody sees it. An arrow
            // resting at 50 starts from -70.
            arrow.Box!.Offset = arrow.Box.Offset with { X = x - ArrowWay };
            line.Then(arrow.ScaleTo(1, moveDur)).With(arrow.OffsetXTo(x, moveDur));
        }
    }
}
