namespace Tobrellan.Game;

/// <summary>A pot is good for some fillings, then its brush has to clean it.</summary>
public class PotBrush : SimpleProductManager
{
    // From the scene
    public int maxUseNum = 1;
    public SceneObject? stainsObj;

    public int useNum = 1;   // fillings left

    public bool PotCouldUse() => useNum > 0;

    public bool UseOnce()
    {
        if (!PotCouldUse())
            return false;
        useNum--;
        return true;
    }

    public bool CheckCleanPot()
    {
        if (!IsIdle() || PotCouldUse())
            return false;
        CleanPot();
        return true;
    }

    public void CleanPot()
    {
        changeStainsObjState(false);
        AddSlotToTarget(() => useNum = maxUseNum);
    }

    public void CheckNeedClean()
    {
        if (!PotCouldUse())
            changeStainsObjState(true);
    }

    public void changeStainsObjState(bool state) => stainsObj.Live()?.Shown = state;

    public bool IsHaveStains() => stainsObj.Live()?.Shown == true;
}
