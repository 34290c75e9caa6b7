/*
 * Keeps components in groups sorted by FirstFrameOrder and makes one call on each of them in Run.
 * The calls may add or remove components, so Remove only blanks a slot, and Run closes the gaps
 * when its loops are done. The places map holds each component's index within its group and must
 * agree with the lists after every change.
 */
namespace Tobrellan.Engine;

/// <summary>Components that get one of the per-frame calls: in first-frame order, then as they came.</summary>
sealed class CallList(Action<Component> call)
{
    readonly SortedList<int, List<Component?>> groups = [];
    readonly Dictionary<Component, int> places = new(ReferenceEqualityComparer.Instance);
    bool running;
    bool gaps;

    public void Add(Component component)
    {
        if (!groups.TryGetValue(component.Kind.FirstFrameOrder, out var group))
            groups.Add(component.Kind.FirstFrameOrder, group = []);
        // A component already listed is ignored. The count before adding is the index it gets.
        if (places.TryAdd(component, group.Count))
            group.Add(component);
    }

    public void Remove(Component component)
    {
        if (!places.Remove(component, out var place))
            return;
        // Taking the slot out would shift later components under a running loop and make their
        // places wrong.
        groups[component.Kind.FirstFrameOrder][place] = null;
        gaps = true;
    }

    public void Run()
    {
        running = true;
        for (var g = 0; g < groups.Count; g++)
        {
            var group = groups.Values[g];
            // Read before the calls, so a component that a call adds to this group is not reached
            // by this loop.
            var count = group.Count;
            for (var i = 0; i < count; i++)
            {
                if (group[i] is { } component)
                    Guard.Run(component, call);
            }
        }
        running = false;
        if (gaps)
            CloseGaps();
    }

    public void Clear()
    {
        groups.Clear();
        places.Clear();
        gaps = false;
    }

    void CloseGaps()
    {
        if (running)
            return;
        gaps = false;
        foreach (var group in groups.Values)
        {
            var kept = 0;
            for (var i = 0; i < group.Count; i++)
            {
                if (group[i] is not { } component)
                    continue;
                // With A, null, C the last moves from index 2 to 1, and its place must follow or
                // Remove would blank the wrong slot.
                places[component] = kept;
                group[kept++] = component;
            }
            group.RemoveRange(kept, group.Count - kept);
        }
    }
}
