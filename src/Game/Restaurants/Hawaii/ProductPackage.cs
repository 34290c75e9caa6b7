namespace Tobrellan.Game;

/// <summary>A parcel that is opened step by step, a tap for each.</summary>
public class ProductPackage : Component
{
    // From the scene
    public int maxOpenNum;
    public DmProductDBAnimHandle? animHandle;
    public float intervalTime = 0.4f;   // seconds that a step takes

    public bool couldOpen = true;
    public int openNum;

    /// <summary>The end of the step that is being shown.</summary>
    public Tween? tweenerID;

    public bool IsOpened() => openNum == maxOpenNum;

    /// <summary>A new parcel, closed.</summary>
    public void RestState()
    {
        animHandle?.Object.Shown = true;
        tweenerID?.Kill();
        couldOpen = true;
        openNum = 0;
        animHandle?.PlayDrangonAnimation("idle", 0);
    }

    public void OpenPackage()
    {
        if (!couldOpen || openNum >= maxOpenNum)
            return;
        tweenerID?.Kill();
        couldOpen = false;
        animHandle?.PlayDrangonAnimation($"work{openNum + 1}", 1);
        tweenerID = Tweens.Call(intervalTime, EndStep).Owner(this);
    }

    void EndStep()
    {
        couldOpen = true;
        openNum++;
    }
}
