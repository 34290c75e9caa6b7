namespace Tobrellan.Game;

/// <summary>A button that goes down for a moment, and takes no tap meanwhile.</summary>
public sealed class EasterEggSlotCtrl : MovingPart
{
    public bool isWorking;
    public float downTime = 0.15f;

    public bool IsWork() => isWorking;

    public void OnClick()
    {
        StopAll();
        Run(OnDown());
    }

    IEnumerator<Wait> OnDown()
    {
        isWorking = true;
        Motion?.Play("press");
        yield return Wait.Seconds(downTime);
        isWorking = false;
    }
}
