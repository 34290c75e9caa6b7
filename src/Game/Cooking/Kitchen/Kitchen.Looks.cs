namespace Tobrellan.Game;

// What the machines show while the kitchen works.
public abstract partial class Kitchen
{
    const float clockSize = 0.0082f;

    /// <summary>The clock over a machine that times its food itself, where its look has it at this level.</summary>
    protected Dial? ClockOf(SceneObject? machine, string look, int device)
    {
        if (machine?.Child("CountDown") is not { } clock)
            return null;
        clock.LocalPosition = new(Looks.Offset(look, "clock", Level(device)), 0);
        return new(clock, null, clockSize);
    }

    /// <summary>Opens the spout over a glass that fills itself.</summary>
    protected void Pour(Spot cup)
    {
        if (!BeginnerGuideManager.IsSpecial)
            At(cup).GetAbove<DrinkInTurnAniCtrl>()?.DrinkMachineDoSth(cup.Index);
    }

    // A new device shines in front of everything, so it would hide what is laid on it.
    void EndShine(DmProductContainer place)
    {
        foreach (var (row, places) in placesOf)
        {
            if (row.device != place.DeviceID)
                continue;
            foreach (var thing in places)
                thing.Get<DmDevice>()?.StopNewDeviceAnim(default);
        }
    }
}
