namespace Tobrellan.Game;

/// <summary>A click in the light. One that has missed the button there, or met something on top of it, counts for the button.</summary>
public class BeginnerGuideBtnCallBack : LessonGesture
{
    protected override void OnUp()
    {
        if (!IsOnTarget)
            return;
        Get<Button>()?.Press();
        Get<Toggle>()?.IsOn = true;
        Keep(DmTouch.ETouchCType.ETCSingle);
        Done();
        if (Object.GetAbove<ILessonItem>() is { } item)
            YachtItemManager.Instance.OnTouchYachtItem(item.ItemID);
    }
}
