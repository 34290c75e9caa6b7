/*
 * Times a press in the light and, after one second, opens the choice of looks for the furniture
 * and ends the step. OnDown starts the count, the sound and the arrow, OnHeld adds each frame's
 * time, and OnUp stops all three, also when the pointer leaves the light.
 */
namespace Tobrellan.Game;

/// <summary>A piece of furniture is held until its looks can be chosen.</summary>
public class BeginnerGuideLongPressCallBack : LessonGesture
{
    const float HoldSeconds = 1;
    const float Cancelled = -1;

    float HoldonTime;

    static HomeTouchAction? Arrow => HomeTouchAction.Instance.Live();

    protected override void OnDown()
    {
        // Cancelled keeps OnHeld idle until the next press, even while the pointer stays down.
        HoldonTime = IsOnTarget ? 0 : Cancelled;
        if (!IsOnTarget)
            return;
        VoiceManager.PlayHomeItemClick(true);
        Arrow?.ShowPressArrowAnim();
    }

    protected override void OnHeld()
    {
        if (HoldonTime == Cancelled)
            return;
        HoldonTime += (float)Clock.Delta;
        if (!IsOnTarget)
            OnUp();
        else if (HoldonTime >= HoldSeconds)
            OpenLooks();
    }

    protected override void OnUp()
    {
        HoldonTime = Cancelled;
        Arrow?.HidePressArrowAnim(true);
        VoiceManager.PlayHomeItemClick(false);
    }

    void OpenLooks()
    {
        // Cancels the count first, or the next held frame would open the looks again.
        OnUp();
        VoiceManager.PlayReplaceSkin(true);
        if (Object.GetAbove<ILessonItem>() is { } item && UIManager.GetPanelByName<HomeItemSkinDialog>("HomeItemSkinDialog") is { } looks)
        {
            looks.FillInfo(item.ItemID);
            looks.Open();
        }
        Done();
    }
}
