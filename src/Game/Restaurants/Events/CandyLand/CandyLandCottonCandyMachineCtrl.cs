using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The bowl in which sugar flies round: white while only a shape is chosen, then in its colour.</summary>
public sealed class CandyLandCottonCandyMachineCtrl : MovingPart
{
    const float windUp = 0.8f;   // seconds until there is sugar on the stick

    static readonly Color[] sugars = [Color.White, new(1, 0.62f, 0.77f), new(0.52f, 0.8f, 0.97f), new(1, 0.87f, 0.45f)];

    readonly TimedRun spinning = new() { StepTime = 3, IdleWhenDone = true, IfNoTime = NoTime.Stop };
    bool turnsEmpty;

    public int deviceID = -1;   // -1 keeps the time that the scene gives
    public int curSlotId;   // the colour

    public float maxWorkingTime { get => spinning.StepTime; set => spinning.StepTime = value; }

    public override void OnFirstFrame()
    {
        spinning.Name = Name;
        spinning.Finished = WorkDone;
        if (deviceID != -1)
            maxWorkingTime = CDManager.Data<MachineInfoTable>().WorkSeconds(deviceID) + windUp;
        Motion?.Tells = () => turnsEmpty || spinning.Now == TimedRun.State.Working ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;
    }

    public void PlayEmptyWork()
    {
        turnsEmpty = true;
        Colour(0);
    }

    /// <summary>Spins this colour.</summary>
    public bool AddSlotToTarget(int slotId)
    {
        (curSlotId, turnsEmpty) = (slotId, false);
        Colour(slotId);
        spinning.Take();
        Run(spinning.Go());
        return true;
    }

    public void WorkDone() => turnsEmpty = false;

    void Colour(int sugar) => Motion?.Child("Threads")?.Get<SceneSprite>()?.Tint = sugars[sugar % sugars.Length];
}
