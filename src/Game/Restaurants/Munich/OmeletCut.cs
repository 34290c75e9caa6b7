namespace Tobrellan.Game;

/// <summary>Two forks that tear the pancake up for several plates. A board for one plate needs none.</summary>
public class OmeletCut : MovingPart
{
    const float intervalTime = 0.3f;   // seconds
    const int firstLevelThatShares = 2;

    int deviceLv;
    Action workDoneCallBack = null!;

    public bool isWorking { get; private set; }

    public void init(int level, Action whenDone) => (deviceLv, workDoneCallBack) = (level, whenDone);

    public void CutOmele()
    {
        if (deviceLv < firstLevelThatShares)
        {
            workDoneCallBack();
            return;
        }
        if (isWorking)
            return;
        isWorking = true;
        Motion?.Play("cut");
        Tweens.Call(intervalTime, Finish).Owner(this);
    }

    void Finish()
    {
        isWorking = false;
        workDoneCallBack();
    }
}
