namespace Tobrellan.Engine;

public abstract partial class Component
{
    CancellationTokenSource? life;
    bool hasRoutines;
    bool hasDelays;

    /// <summary>Ends with the component. Hand it to what you await.</summary>
    public CancellationToken Life
    {
        get
        {
            if (Gone && life is null)
                return new CancellationToken(canceled: true);
            return (life ??= new CancellationTokenSource()).Token;
        }
    }

    // Routines

    /// <summary>Starts a routine. Its first stretch runs inside the call. Hiding the object ends it for good.</summary>
    public Routine Run(IEnumerator<Wait> stretches, string? name = null)
    {
        var routine = new Routine(this, stretches, name);
        if (Gone || !Object.ShownInTree)
        {
            if (!Gone)
                Log.Error($"{this} is hidden and cannot run the routine {name ?? stretches.GetType().Name}");
            routine.Stop();
            return routine;
        }
        hasRoutines = true;
        Routines.Start(routine);
        return routine;
    }

    /// <summary>Stops one routine; null and ended ones do nothing.</summary>
    public void Stop(Routine? routine)
    {
        if (routine is not null)
            Routines.Stop(routine);
    }

    /// <summary>Stops this component's routines that were started under this name.</summary>
    public void Stop(string name) => Routines.Stop(this, name);

    /// <summary>Stops this component's routines. One that calls it runs on to its next wait.</summary>
    public void StopAll()
    {
        if (hasRoutines)
            Routines.Stop(this);
        hasRoutines = false;
    }

    // Delayed calls: game time, also while hidden; they end with the component

    public void After(double seconds, Action action) => Delay(action, null, seconds, -1);

    /// <summary>By name it reaches overrides and can be cancelled by name.</summary>
    public void After(double seconds, string operation) => Delay(null, operation, seconds, -1);

    public void Every(double first, double period, Action action) => Delay(action, null, first, Math.Max(0, period));

    public void Every(double first, double period, string operation) => Delay(null, operation, first, Math.Max(0, period));

    public void Cancel(Action action) => Delays.Cancel(this, action);

    public void Cancel(string operation) => Delays.Cancel(this, null, operation);

    public void CancelAll()
    {
        if (hasDelays)
            Delays.Cancel(this);
        hasDelays = false;
    }

    // Tasks

    /// <summary>Lets a task run by itself: what it throws goes to the log.</summary>
    public static void Go(Task task) => Next.Go(task);

    void Delay(Action? action, string? operation, double seconds, double period)
    {
        if (Gone)
            return;
        if (operation is not null && !Operations.Has(this, operation))
        {
            Log.Error($"{this} has no operation {operation} to call later");
            return;
        }
        hasDelays = true;
        Delays.Add(this, action, operation, seconds, period);
    }

    // Hiding ends an object's routines for good.
    internal void StopRoutinesOfHidden() => StopAll();

    // Routines, delayed calls and awaited tasks end with their component.
    internal void LetGo()
    {
        StopAll();
        CancelAll();
        if (life is not null)
            Guard.Run(life.Cancel, this);
    }
}
