namespace Tobrellan.Services;

/// <summary>How the neighbours are spread over their guilds. Those that are left over can be invited.</summary>
public sealed class GuildRoster
{
    public const int GuildCount = 100;
    public const int MostMembers = 30;

    const int FewestMembers = 18;

    static GuildRoster? latest;

    readonly Neighbours population;
    readonly Neighbour[][] guilds;
    readonly HashSet<int> settled = [];

    GuildRoster(Neighbours population)
    {
        this.population = population;
        var all = Enumerable.Range(1, Neighbours.Count).OrderBy(number => Hash.Of(population.Seed, number, Hash.Text("guild"))).ToArray();
        var taken = 0;
        guilds = new Neighbour[GuildCount][];
        for (var i = 0; i < GuildCount; i++)
        {
            var size = IsFull(i + 1) ? MostMembers : FewestMembers + Hash.Below(MostMembers - FewestMembers, population.Seed, i);
            guilds[i] = [.. all.Skip(taken).Take(size).OrderDescending().Select(number => population[number])];
            taken += size;
        }
        settled.UnionWith(all.Take(taken));
    }

    public static GuildRoster Of(Neighbours population) => latest is { } known && known.population == population ? known : latest = new(population);

    /// <summary>The keenest comes first and leads.</summary>
    public Neighbour[] Members(int guild) => guild is >= 1 and <= GuildCount ? guilds[guild - 1] : [];

    public bool HasGuild(Neighbour neighbour) => settled.Contains(neighbour.Number);

    // Seventy are open, twenty want to be asked, ten are full.
    public static bool IsFull(int guild) => guild % 10 == 0;
    public static bool IsClosed(int guild) => guild % 10 is 4 or 7;
}
