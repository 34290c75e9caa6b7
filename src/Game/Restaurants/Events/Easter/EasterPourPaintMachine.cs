/*
 * Mixes two colours into a stock of paint. AddSlot starts StartPourPaint, which fills one pool;
 * the first colour leaves the state at OnlyLeft or OnlyRight, the second sets Finished and starts
 * the making. WorkDone then fills Paint, and ReduceProduct hands portions out until the state
 * returns to None. Callers ask IsCanAddSlotById before AddSlot.
 */
namespace Tobrellan.Game;

/// <summary>Takes two colours one after the other and mixes them. The mix is enough for several eggs.</summary>
public sealed class EasterPourPaintMachine : BaseProductManager
{
    public enum PigmentState
    {
        None,
        OnlyLeft,
        OnlyRight,
        Finished,
    }

    /// <summary>
    /// The keys are the paints 2 to 4 of EasterKitchen; a colour without an entry is poured white.
    /// </summary>
    static readonly Dictionary<int, Color> colours = new() { [2] = new(0.95f, 0.36f, 0.36f), [3] = new(1, 0.82f, 0.24f), [4] = new(0.31f, 0.7f, 0.95f) };

    // From the scene
    public int leftSlotId;
    public int rightSlotId;
    public SceneSprite leftSR = null!;
    public SceneSprite rightSR = null!;
    public SceneSprite pourPaint = null!;
    public float pourPaintMaxTime = 0.333f;
    public int maxCount = 3;

    public int Pigment;
    public PigmentState currentPigmentState;
    public bool isPourintPaint;

    int currentAddSlotId;

    public int[] Colours => [leftSlotId, rightSlotId];

    /// <summary>The portions of the mix.</summary>
    public Stock? Paint
    {
        get;
        set
        {
            field = value;
            field?.Capacity = maxCount;
        }
    }

    public int GetFinishedPigmentId() => Pigment;
    /// <summary>
    /// Without a stock the comparison is null != false, so the machine counts as empty.
    /// </summary>
    public bool IsEmpty() => Paint?.IsEmpty != false;
    public bool IsLeft(int slotId) => slotId == leftSlotId;

    /// <summary>
    /// OnlyLeft lets in just the right colour and OnlyRight just the left, so none goes in twice.
    /// Finished refuses both, even while Paint is still empty.
    /// </summary>
    public bool IsCanAddSlotById(int slotId) =>
        IsEmpty() && !IsWorking() && !isPourintPaint
        && ((IsLeft(slotId) && currentPigmentState is PigmentState.None or PigmentState.OnlyRight) || (slotId == rightSlotId && currentPigmentState is PigmentState.None or PigmentState.OnlyLeft));

    public bool AddSlot(int slotId)
    {
        if (!Colours.Contains(slotId))
            return false;
        // Kept in a field because the pouring reads it over several frames, until the new state is
        // set.
        currentAddSlotId = slotId;
        StopAll();
        Run(StartPourPaint());
        return true;
    }

    IEnumerator<Wait> StartPourPaint()
    {
        var pool = IsLeft(currentAddSlotId) ? leftSR : rightSR;
        pourPaint.Tint = colours.GetValueOrDefault(currentAddSlotId, Color.White);
        isPourintPaint = pourPaint.Object.Shown = pool.Object.Shown = true;
        for (var passed = 0f; passed < pourPaintMaxTime;)
        {
            pool.Tint = pourPaint.Tint.WithAlpha(passed / pourPaintMaxTime);
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
                passed += Clock.Delta;
        }
        pool.Tint = pourPaint.Tint;
        isPourintPaint = pourPaint.Object.Shown = false;
        // The second colour is not compared with the first here; IsCanAddSlotById has to have done
        // that.
        if (currentPigmentState == PigmentState.None)
        {
            currentPigmentState = IsLeft(currentAddSlotId) ? PigmentState.OnlyLeft : PigmentState.OnlyRight;
            yield break;
        }
        currentPigmentState = PigmentState.Finished;
        Work.Take();
        Run(StartMaking());
    }

    public override void WorkDone()
    {
        Paint?.Fill();
        leftSR.Object.Shown = rightSR.Object.Shown = false;
    }

    public void ReduceProduct(int count)
    {
        while (count-- > 0)
            Paint?.Take();
        // New colours are welcome only after the last portion: with maxCount 3, after the third
        // egg.
        if (IsEmpty())
            currentPigmentState = PigmentState.None;
    }
}
