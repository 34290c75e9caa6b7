namespace Tobrellan.Game;

/// <summary>A click on something that is no button.</summary>
public class BeginnerGuideBtnCallBack : LessonGesture
{
    protected override void OnUp()
    {
        if (!IsOnTarget)
            return;
        Keep(DmTouch.ETouchCType.ETCSingle);
        Done();
        if (Object.GetAbove<ILessonItem>() is { } item)
            YachtItemManager.Instance.OnTouchYachtItem(item.ItemID);
    }
}
