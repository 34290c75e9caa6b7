namespace Tobrellan.Game;

/// <summary>A place on the hearth. Its stone pot comes with a tap, leaves with the dish, and cooks only over a large fire.</summary>
public class BoilingPotCtr : ServingPot
{
    SwitchButtonCtr fire = null!;
    SceneObject stone = null!;
    ClipPlayer flames = null!;

    public bool HasPot => stone.Shown;

    /// <summary>Takes chicken or bean curd now; nothing goes in while the fire is being turned.</summary>
    public bool CheckIsCanAddProduct() => HasPot && fire.fireState != SwitchButtonCtr.FireState.Turning;

    public void SetFire(SwitchButtonCtr by, TimedRun run)
    {
        fire = by;
        (stone, flames) = (Child("Pot/Stone")!, Child("Pot/Fire")!.Get<ClipPlayer>()!);
        run.Speed = run.BurnSpeed = () => fire.fireTag ? 1 : 0;
    }

    // Whatever lies here lies in a pot.
    public override void OnFrame()
    {
        if (Object.Shown && !HasPot && !CheckPotIsEmpty())
            StartFire();
    }

    /// <summary>A pot comes onto the fire.</summary>
    public void StartFire()
    {
        stone.Shown = flames.Object.Shown = true;
        ShowFire(fire.fireTag ? "large" : "Small");
    }

    public void ShowFire(string clip)
    {
        if (HasPot)
            flames.Play(clip);
    }

    public override void ResetPotState()
    {
        base.ResetPotState();
        stone.Shown = flames.Object.Shown = false;
    }
}
