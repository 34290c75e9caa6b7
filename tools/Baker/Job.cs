using Tobrellan.Engine;

namespace Tobrellan.Baker;

/// <summary>One pack to make. Nothing runs when a pack with the same key is already there.</summary>
public sealed class Job
{
    /// <summary>Unique among all jobs; part of the pack's file name.</summary>
    public required string Name { get; init; }

    /// <summary>Everything the result depends on. Build it with <see cref="Kitchen.KeyOf"/>.</summary>
    public required string Key { get; init; }

    /// <summary>From <see cref="Kitchen.Labels"/>.</summary>
    public string[] Labels { get; init; } = [];

    /// <summary>Not needed for the title and the first two levels: baked beside the running game.</summary>
    public bool Later { get; init; }

    /// <summary>The names of other jobs whose packs hold pixels for this one.</summary>
    public string[] Needs { get; init; } = [];

    /// <summary>For pictures: notes their shapes, which takes no painting. Jobs without it are made at once.</summary>
    public Action<PackTable>? Outline { get; init; }

    /// <summary>Paints one of its pictures, by name, without making the pack.</summary>
    public Func<string, Sprite?> PaintOne { get; init; } = _ => null;

    /// <summary>What has to be painted before <see cref="Make"/>, on several cores at once. Long ones first.</summary>
    internal Func<IReadOnlyList<Errand>> Errands { get; init; } = () => [];

    /// <summary>Puts the result into the pack.</summary>
    public required Action<PackWriter> Make { get; init; }
}

/// <summary>Finds out from the content which packs are to be made.</summary>
public interface IPlan
{
    IEnumerable<Job> Plan(Kitchen kitchen);
}
