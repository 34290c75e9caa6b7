namespace Tobrellan.Game;

/// <summary>A click anywhere goes on; one on the target also acts.</summary>
public class BeginnerGuideClickAreaOrGoCallBack : LessonGesture
{
    protected override void OnUp()
    {
        if (IsOnTarget)
            Keep(DmTouch.ETouchCType.ETCSingle);
        Done();
    }
}
