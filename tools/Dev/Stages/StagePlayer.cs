namespace Tobrellan.Dev;

/// <summary>
/// Plays a stage's step while the window goes on drawing. A step is written as if it ran through at once, so it has a thread of its
/// own; it and the window's thread never run at the same time.
/// </summary>
sealed class StagePlayer
{
    readonly SemaphoreSlim step = new(0), window = new(0);
    Action? act;

    public bool IsBusy => act != null;

    public Exception? Problem { get; private set; }

    public void Play(Action what)
    {
        Problem = null;
        act = what;
        new Thread(Run) { IsBackground = true, Name = "Stage" }.Start();
    }

    /// <summary>The window, before each frame: the step goes on to its next wait.</summary>
    public void GoOn()
    {
        if (act == null)
            return;
        step.Release();
        window.Wait();
    }

    /// <summary>The step, when it waits for a frame.</summary>
    public void WaitForFrame()
    {
        window.Release();
        step.Wait();
    }

    void Run()
    {
        step.Wait();
        try
        {
            act!();
        }
        catch (Exception problem)
        {
            Problem = problem;
        }
        act = null;
        window.Release();
    }
}
