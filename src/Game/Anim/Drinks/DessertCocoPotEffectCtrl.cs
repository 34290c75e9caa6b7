namespace Tobrellan.Game;

/// <summary>The clock, the steam and the smoke of a coconut pot.</summary>
public partial class DessertCocoPotEffectCtrl : MachineShow, IBurnsWithFood
{
    public Particles? SteamPS;
    public Particles? BurntPS;
    public ClipPlayer? timeAnim;

    bool isTold;

    protected override bool IsHeld => false;

    // The pot may already cook.
    public override void OnFirstFrame()
    {
        if (isTold)
            return;
        Show(SteamPS.Live()?.Object, false);
        Show(BurntPS.Live()?.Object, false);
        ShowClock(false);
    }

    public void CtrlWorkAni(bool isShow)
    {
        isTold = true;
        ShowClock(isShow);
        DisPlayPS(SteamPS, isShow);
    }

    public void CtrlBurnPs(bool isShow)
    {
        CtrlWorkAni(false);
        DisPlayPS(BurntPS, isShow);
    }

    public void ClearAllPs() => CtrlBurnPs(false);

    public void DisPlayPS(Particles? ps, bool isPlay) => Puff(ps, isPlay);

    void ShowClock(bool on)
    {
        if (timeAnim.Live() is not { } clock)
            return;
        clock.Object.Shown = on;
        if (!on)
            clock.Stop();
        else if (clock.Names.Count > 0)
            clock.Play(clock.Auto != "" ? clock.Auto : clock.Names[0]);
    }
}
