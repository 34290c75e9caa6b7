/*
 * Holds the limits and choices from which each Neighbour picks its traits by hash, so changing an
 * array's length or order changes who the neighbours are.
 */
namespace Tobrellan.Services;

/// <summary>What neighbours are made of: content/services/neighbours.json.</summary>
public sealed partial class NeighbourLists
{
    static NeighbourLists? shipped;

    public sealed record Country(string Code, string[] Names);

    /// <summary>
    /// Loaded at the first use and then kept for the whole process.
    /// </summary>
    public static NeighbourLists Shipped => shipped ??= ServiceContent.Load<NeighbourLists>("neighbours.json");

    public int MostStarsAtFounding { get; init; }
    public int StarsOfTheKeenest { get; init; }
    public int MostStars { get; init; }
    public int[] Avatars { get; init; } = [];
    public int[] Frames { get; init; } = [];
    public string[] NameForms { get; init; } = [];
    public Country[] Countries { get; init; } = [];
}
