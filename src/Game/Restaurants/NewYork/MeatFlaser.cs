namespace Tobrellan.Game;

/// <summary>A board on which ground meat is rolled flat: the pointer is held and moved, and each of three strokes needs a movement of its own.</summary>
public class MeatFlaser : Component
{
    const int strokes = 3;
    const float strokeTime = 0.5f;   // seconds

    /// <summary>Of all strokes, with time for the movements between them.</summary>
    public const float TimeToRoll = 1.8f;

    readonly TimedRun rolling = new() { Name = "meat board", Steps = strokes, StepTime = strokeTime, IdleWhenDone = true, IgnoresProp = true };
    ClipPlayer meat = null!;
    TaskCompletionSource? stroke;   // somebody waits for its end
    Vector2 orgVect2;   // where the pointer was when the next stroke became possible
    bool isFollowing;

    public bool CanFlaser;   // ground meat lies here
    public bool canServe;   // and is flat
    public int gestureCount;

    /// <summary>The meat is flat.</summary>
    public Action? Flat;
    public Action? Stroked;

    bool MayRoll => CanFlaser && !canServe && rolling.Now != TimedRun.State.Working && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning;

    public void SetUp(Dial? clock)
    {
        meat = Child("Rolling")!.Get<ClipPlayer>()!;
        rolling.Dial = clock;
        rolling.StepDone = EndStroke;
        rolling.Finished = EndStroke;
    }

    public bool GetFlasherTag() => CanFlaser;
    public bool CheckCanServe() => canServe;
    public void SetCanServe(bool isCanServe) => canServe = isCanServe;

    /// <summary>Puts ground meat on the board, or clears it.</summary>
    public void SetFlasherTag(bool flaserTag)
    {
        (CanFlaser, gestureCount) = (flaserTag, 0);
        meat.Object.Shown = flaserTag;
        if (flaserTag)
            Play("idle");
    }

    // A level that stands still takes its meat with it.
    public override void OnFrame() => meat.Speed = GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? 1 : 0;

    /// <summary>Follows the pointer until it is released.</summary>
    public void StartRolling()
    {
        if (CanFlaser && !isFollowing)
            Run(FollowPointer());
    }

    IEnumerator<Wait> FollowPointer()
    {
        (isFollowing, orgVect2) = (true, Pointer.Position);
        while (Pointer.Held)
        {
            yield return Wait.Frame;
            if (MayRoll && Pointer.Position != orgVect2)
                StartWorking();
        }
        isFollowing = false;
    }

    /// <summary>For a lesson, which follows the pointer itself. The task ends with the stroke.</summary>
    public Task CheckStartRolling(Vector2 orgRolling, Vector2 newRolling)
    {
        if (!MayRoll || orgRolling == newRolling)
            return Task.CompletedTask;
        stroke = new();
        StartWorking();
        return stroke.Task;
    }

    void StartWorking()
    {
        Play($"work_{gestureCount + 1}");
        Stroked?.Invoke();
        if (!rolling.Next())
            Run(rolling.Go());
    }

    void EndStroke()
    {
        gestureCount++;
        orgVect2 = Pointer.Position;
        if (gestureCount < strokes)
            Play($"idle_{gestureCount}");
        else
            Finish();
        stroke?.TrySetResult();
    }

    void Finish()
    {
        (canServe, gestureCount) = (true, 0);
        meat.Object.Shown = false;
        Flat?.Invoke();
        MessageManager.Instance.DispatchMessage("GuideViewPanel", "SetTrigger", true);
    }

    void Play(string clip)
    {
        meat.Play(clip);
        meat.Advance(0);
    }
}
