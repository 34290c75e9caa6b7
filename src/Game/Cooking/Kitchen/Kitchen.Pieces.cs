using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;
using Action = System.Action;

namespace Tobrellan.Game;

// Pieces for kitchens with mechanics of their own.
public abstract partial class Kitchen
{
    readonly List<TimedRun> runs = [];

    /// <summary>A run of a device for the player's level of it. It pauses with the level, and gets time back when a lost one goes on.</summary>
    protected TimedRun NewRun(int device, Action finished) => NewRun<TimedRun>(device, finished);

    protected T NewRun<T>(int device, Action finished) where T : TimedRun, new()
    {
        var run = new T
        {
            StepTime = WorkSeconds(device),
            IdleWhenDone = true,
            IfNoTime = NoTime.Finish,
            Finished = finished,
            Name = $"machine {LevelRegion}.{device}",
        };
        runs.Add(run);
        MoveWith(device, run);
        return run;
    }

    /// <summary>Asks a tutorial about something of the kitchen, by the model's code.</summary>
    protected void Hint(int code, SceneObject? target, TriggerType why = TriggerType.UnableGoToNextCooking) =>
        BeginnerGuideManager.Instance.CheckTutorial(why, File.OwnHint(code), target, null, null);

    /// <summary>The put sound, and the tapped thing squashes.</summary>
    protected void Answer(in DmTouchData tap)
    {
        VoiceManager.PlayPutBreadSound(true);
        if (Find(tap) is var spot && Has(spot))
            PlayElasticAnimation(At(spot));
    }
}
