namespace Tobrellan.Game;

/// <summary>A place on a grill whose fire is tended. Its clocks run as fast as the fire burns, and an overheated grill burns what lies here.</summary>
public class SteakProductContainer : DmProductContainer, IBurnsWithFood
{
    public float workSpeed;
    public bool isBurn;

    static bool IsHeld => GameInstance.LevelCurrentStatus is EGameStatus.EGSPaused or EGameStatus.EGSWaitFinish or EGameStatus.EGSFinish;

    protected override bool CooksAtOnce => base.CooksAtOnce && workSpeed > 0;
    public override bool Flashes => false;   // the fire does

    public void SetBurn(bool isBurn)
    {
        this.isBurn = isBurn;
        if (isBurn)
            Burn();
    }

    // An overheated grill burns it before its clock has run out.
    void IBurnsWithFood.CtrlBurnPs(bool on)
    {
        foreach (var steak in Products())
            steak.HideCountDown();
    }

    /// <summary>1 is the usual speed, 0 a cold grill.</summary>
    public void ChangeSpeed(float speed)
    {
        workSpeed = speed;
        foreach (var steak in Products())
        {
            steak.ChangeWorkSpeed(speed);
            if (steak.productAni?.Get<ClipPlayer>() is { } player)
                player.Speed = speed > 0 ? 1 : 0;
        }
    }

    public override void OnFrame()
    {
        if (IsHeld || IsEmpty())
            return;
        Delay(Clock.Delta * (1 - workSpeed));
        if (workSpeed == 0)
            return;
        if (Working && PropManager.IsUseCutDownCookTime)
            SetWorkingFinishTime();
        base.OnFrame();
    }

    void Delay(float seconds)
    {
        if (WorkingFinishTime > 0)
            WorkingFinishTime += seconds;
        if (OvertimeStartTime > 0)
            OvertimeStartTime += seconds;
    }

    /// <summary>Raw or done, it is lost, unless a booster keeps it.</summary>
    public void Burn()
    {
        if (PropManager.IsUseNoBurn || ProductIsBurned() || !ProductIsCanBurned())
            return;
        (Working, WorkingFinishTime, OvertimeStartTime) = (false, 0, 0);
        SetProductBurn();
    }
}
