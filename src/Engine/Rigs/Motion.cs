namespace Tobrellan.Engine;

/// <summary>Something that the frame moves on while it runs.</summary>
interface IMoving
{
    Component Owner { get; }

    /// <summary>One frame; false when it has come to rest.</summary>
    bool Move(float seconds);
}

/// <summary>Moves rigs, clips and particles on by one frame. What is hidden stands still; what rests costs nothing.</summary>
static class Motion
{
    static readonly List<IMoving> moving = [];
    static readonly HashSet<IMoving> listed = new(ReferenceEqualityComparer.Instance);

    public static void Add(IMoving thing)
    {
        if (listed.Add(thing))
            moving.Add(thing);
    }

    public static void RunFrame()
    {
        var count = moving.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var thing = moving[i];
            if (GoesOn(thing))
                moving[kept++] = thing;
            else
                listed.Remove(thing);
        }
        moving.RemoveRange(kept, count - kept);
    }

    public static void Reset()
    {
        moving.Clear();
        listed.Clear();
    }

    static bool GoesOn(IMoving thing)
    {
        if (thing.Owner.Gone)
            return false;
        if (!thing.Owner.Object.ShownInTree)
            return true;
        try
        {
            return thing.Move(Clock.FrameDelta);
        }
        catch (Exception error)
        {
            Guard.Report(error, thing.Owner);
            return false;
        }
    }
}
