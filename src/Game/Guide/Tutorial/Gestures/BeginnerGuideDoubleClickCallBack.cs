namespace Tobrellan.Game;

/// <summary>Two clicks on the target. Who learns may be slower than the kitchen allows.</summary>
public class BeginnerGuideDoubleClickCallBack : LessonGesture
{
    public const float StationaryOvertime = 2;

    double prevTime = double.NegativeInfinity;

    protected override void OnDown()
    {
        if (!IsOnTarget)
            return;
        if (Clock.Now - prevTime > StationaryOvertime)
        {
            prevTime = Clock.Now;
            return;
        }
        Keep(DmTouch.ETouchCType.ETCDouble);
        Done();
    }
}
