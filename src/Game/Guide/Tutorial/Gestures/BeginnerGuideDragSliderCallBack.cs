/*
 * Ends the step once the held slider reaches its maximum, or on release there; without a slider,
 * any release ends it.
 */
namespace Tobrellan.Game;

/// <summary>A slider is drawn to its end.</summary>
public class BeginnerGuideDragSliderCallBack : LessonGesture
{
    protected override void OnHeld()
    {
        // With a Max of 0 the slider would count as full at once.
        if (Get<Slider>() is { Max: > 0 } slider && slider.Value >= slider.Max)
            Done();
    }

    protected override void OnUp()
    {
        if (Get<Slider>() is not { } slider || slider.Value >= slider.Max)
            Done();
    }
}
