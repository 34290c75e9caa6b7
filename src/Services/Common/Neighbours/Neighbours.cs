using System.Globalization;

namespace Tobrellan.Services;

/// <summary>
/// The players that the computer runs: one population for friends, boards, groups and guilds. Each follows from the seed,
/// its number and the clock alone, so nothing of them is stored and nothing depends on the player.
/// </summary>
public sealed class Neighbours(int seed, DateTime founded)
{
    public const int Count = 3000;
    public const int FriendCount = 12;

    public int Seed => seed;
    public DateTime Founded => founded;

    /// <summary>From 1 to <see cref="Count"/>; the higher, the more it plays.</summary>
    public Neighbour this[int number] => new(this, number);

    /// <summary>Those of everybody who has signed in to meet them.</summary>
    public List<Neighbour> Friends => Group(FriendCount, Hash.Text("friends"));

    /// <summary>Null for the id of anybody else.</summary>
    public Neighbour? ById(string? id)
    {
        if (!ulong.TryParse(id, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return null;
        var number = Neighbour.NumberIn(bits);
        return number is >= 1 and <= Count && this[number].Id == id ? this[number] : null;
    }

    /// <summary>One from each equal band of numbers, from the idlest to the keenest. The same occasion gives the same group.</summary>
    public List<Neighbour> Group(int size, long occasion) =>
        [.. Enumerable.Range(0, size).Select(band => this[1 + (band * Count / size) + Hash.Below(Count / size, seed, occasion, band)])];

    /// <summary>Those with the most stars, the best first.</summary>
    public List<Neighbour> Best(int count, DateTime now)
    {
        var ranks = new int[Count];
        for (var i = 0; i < Count; i++)
            ranks[i] = (this[i + 1].Stars(now) * Count) + i;
        Array.Sort(ranks);
        return [.. ranks[^count..].Reverse().Select(rank => this[(rank % Count) + 1])];
    }
}
