/*
 * Shows one bubble at a time, with a text and, where there are any, the contents of a box. Tell
 * fills it, places it and lets it grow; only then does the timer start and a tap count. Tap and
 * timer both end in TouchMaskPadOnClick, which shrinks the bubble and calls Hide. Init must come
 * first, as the others use the pad.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>The one bubble of a pass screen. It stands above what was tapped, tells what is in a box, and closes by itself.</summary>
public sealed class PassTip : Component
{
    const double OpenSeconds = 5;
    const float Gap = 110, Margin = 60;
    /// <summary>
    /// After and Cancel find the call by this name, so both must use the same one.
    /// </summary>
    const string CloseCall = nameof(TouchMaskPadOnClick);

    // From the template
    public Label Words = null!;
    public SceneObject Items = null!;
    public SceneObject Plate = null!, PlainPlate = null!, Tail = null!;

    Button TouchMaskPad = null!;
    /// <summary>
    /// True only from the end of the opening until the closing begins.
    /// </summary>
    bool isTipShowFinish;
    SceneObject? source;

    /// <param name="pad">Lies behind the bubble; a tap on it closes that.</param>
    public void Init(Button pad)
    {
        TouchMaskPad = pad;
        pad.Click.Add(TouchMaskPadOnClick);
    }

    public void Tell(SceneObject about, string text, List<StageRewardItem> contents)
    {
        // A second tap on the same thing neither restarts the bubble nor its timer.
        if (Object.Shown && source == about)
            return;
        source = about;
        Words.Text = text;
        // Comes before Place, which measures the plate that Fill has chosen.
        Fill(contents);
        Place(about);
        isTipShowFinish = false;
        Object.Shown = TouchMaskPad.Object.Shown = true;
        Object.LocalScale = Vector3.Zero;
        // The timer of the bubble before would otherwise close this one too early.
        Cancel(CloseCall);
        Tweens.Kill(Object);
        Object.ScaleTo(1, 0.15).OnDone(() => CDoTween.Common.ShowNormalScaleShake(Object, () =>
        {
            isTipShowFinish = true;
            After(OpenSeconds, CloseCall);
        }));
    }

    public void TouchMaskPadOnClick()
    {
        if (!isTipShowFinish)
            return;
        isTipShowFinish = false;
        Cancel(CloseCall);
        Object.ScaleTo(0, 0.2).OnDone(Hide);
    }

    public void Hide()
    {
        source = null;
        Cancel(CloseCall);
        Object.Shown = TouchMaskPad.Object.Shown = false;
    }

    void Fill(List<StageRewardItem> contents)
    {
        Items.Shown = Plate.Shown = contents.Count > 0;
        PlainPlate.Shown = contents.Count == 0;
        Words.Box.Offset = new(0, contents.Count > 0 ? 286 : 134);
        for (var i = 0; i < Items.Count; i++)
        {
            // The template's slots set how many contents can be seen; those left over are hidden.
            Items[i].Shown = i < contents.Count;
            if (i >= contents.Count)
                continue;
            contents[i].ShowOn(Items[i].Child("Image")!.Get<Image>()!);
            Items[i].Child("Text")!.Get<Label>()!.Text = contents[i].CountText();
        }
    }

    // Its own point is the tail's end; the plate moves aside where the screen ends.
    void Place(SceneObject about)
    {
        Object.Position = about.Position;
        Object.LocalPosition += new Vector3(0, Gap, 0);
        var half = (Plate.Shown ? Plate : PlainPlate).Box!.Width / 2 + Margin;
        // With a parent 1000 wide and a plate of 400, half is 260 and room 240: a bubble at X 400
        // has its plate moved by -160. Room must not be negative, or Math.Clamp throws.
        var room = Object.Parent!.Box!.Width / 2 - half;
        var aside = Math.Clamp(Object.LocalPosition.X, -room, room) - Object.LocalPosition.X;
        foreach (var part in new[] { Plate, PlainPlate, Items, Words.Object })
            part.Box!.Offset = part.Box.Offset with { X = aside };
    }
}
