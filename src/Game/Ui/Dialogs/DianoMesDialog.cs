/*
 * Hangs itself under the canvas's Top and makes its whole object a button that closes it; opening
 * plays the panel's animation while its image fades to the dimmed alpha.
 */
namespace Tobrellan.Game;

/// <summary>Tells something about a counter. A tap anywhere closes it.</summary>
public class DianoMesDialog : WinBase
{
    const float Dimmed = 0.75f;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        var all = Get<Button>() ?? Object.Add<Button>();
        all.Look = Look.None;
        // Handlers left on an existing button would otherwise run beside Close, and a second Init
        // would add Close twice.
        all.Click.Clear();
        all.Click.Add(Close);
        all.Usable = true;
    }

    public override void Open()
    {
        base.Open();
        PlayOpenAnimation();
        mPanelImg.Live()?.FadeTo(Dimmed, 0.45).Ease(Ease.Linear);
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }
}
