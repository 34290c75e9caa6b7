/*
 * Adds adjustable sizes to the press animation of PressScale, for a toggle found on its own object
 * if none is set.
 */
namespace Tobrellan.Game;

/// <summary>Shrinks a toggle while it is pressed.</summary>
public class ToggleAni : PressScale
{
    public Toggle? btn;
    public float ExpansionRange;            // 0: 1.1
    public float ContractionAmplitude;      // 0: 0.9

    protected override float Shrunk => ContractionAmplitude;
    protected override float Swollen => ExpansionRange;
    protected override Control? Watched => btn;

    public override void OnCreate()
    {
        // A 0 stands for the default. It is read through base, because the overrides here return
        // the very fields that are still 0.
        if (ExpansionRange == 0)
            ExpansionRange = base.Swollen;
        if (ContractionAmplitude == 0)
            ContractionAmplitude = base.Shrunk;
    }

    protected override void Find() => btn = btn.Live() ?? Get<Toggle>();
}
