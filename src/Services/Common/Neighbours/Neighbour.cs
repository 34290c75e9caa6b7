using System.Globalization;

namespace Tobrellan.Services;

/// <summary>A player that the computer runs. It plays in two sittings a day, and all its scores follow from those wins.</summary>
public readonly record struct Neighbour(Neighbours Population, int Number)
{
    const int NumberMask = 0xFFF;
    const int WinsForAStar = 3;
    const int StarsOfALevel = 3;
    const int LevelsOfACity = 90;
    const int FewAreVeterans = 60;   // the higher, the fewer
    const double SittingDays = 0.5 / 24;

    enum Trait { Id, Country, Name, NameForm, NameSign, Avatar, Frame, FirstSitting, SecondSitting, FirstStars, MostStars }

    static NeighbourLists Lists => NeighbourLists.Shipped;

    // Who it is

    /// <summary>Sixteen hex digits, as a person's. The last three hide the number.</summary>
    public string Id
    {
        get
        {
            var bits = Hash.Of(Population.Seed, Number, (long)Trait.Id) & ~(ulong)NumberMask;
            return (bits | (((bits >> 12) ^ (uint)Number) & NumberMask)).ToString("X16", CultureInfo.InvariantCulture);
        }
    }

    public string Country => Home.Code;

    public string Name => string.Format(CultureInfo.InvariantCulture, Pick(Lists.NameForms, Trait.NameForm),
        Pick(Home.Names, Trait.Name), (char)('A' + Below(23, Trait.NameSign)), 2 + Below(98, Trait.NameSign));

    /// <summary>The id of a picture that comes with the game.</summary>
    public int Avatar => Pick(Lists.Avatars, Trait.Avatar);

    public int Frame => Pick(Lists.Frames, Trait.Frame);

    NeighbourLists.Country Home => Pick(Lists.Countries, Trait.Country);

    public T Profile<T>() where T : UserProfile, new() =>
        new() { userId = Id, displayName = Name, avatarUrl = Avatar.ToString(CultureInfo.InvariantCulture), avatarFrame = Frame, countryCode = Country };

    internal static int NumberIn(ulong id) => (int)(((id >> 12) ^ id) & NumberMask);

    // How it plays

    /// <summary>From 1 to 16; most win few.</summary>
    public double WinsPerDay => 1 + (15 * Keenness * Keenness * Keenness);

    double Keenness => Number / (double)Neighbours.Count;

    // As parts of the day in UTC: one in each half
    double FirstSitting => Fraction(Trait.FirstSitting) * (0.5 - SittingDays);
    double SecondSitting => 0.5 + (Fraction(Trait.SecondSitting) * (0.5 - SittingDays));

    /// <summary>Levels won between two moments. It never falls as the second one moves on.</summary>
    public int Wins(DateTime from, DateTime to) => to > from ? (int)(WinsUntil(to) - WinsUntil(from)) : 0;

    public bool IsOnline(DateTime now) =>
        now.TimeOfDay.TotalDays - FirstSitting is >= 0 and < SittingDays || now.TimeOfDay.TotalDays - SecondSitting is >= 0 and < SittingDays;

    /// <summary>Now, or the end of the last sitting.</summary>
    public DateTime LastSeen(DateTime now)
    {
        if (IsOnline(now))
            return now;
        var time = now.TimeOfDay.TotalDays;
        var end = time > SecondSitting ? SecondSitting : time > FirstSitting ? FirstSitting : SecondSitting - 1;
        return now.Date.AddDays(end + SittingDays);
    }

    /// <summary>Most have only just begun when the player comes, so that he meets them on the first map. A few are ahead of anybody who hurries.</summary>
    public int Stars(DateTime now)
    {
        var start = Fraction(Trait.FirstStars);
        var most = Lists.MostStars - Below(Lists.MostStars / 10, Trait.MostStars);
        var atFounding = (start * start * Lists.MostStarsAtFounding) + (Math.Pow(Keenness, FewAreVeterans) * Lists.StarsOfTheKeenest);
        return Math.Min(most, (int)atFounding + (Wins(Population.Founded, now) / WinsForAStar));
    }

    /// <summary>The furthest level, packed as the game does: city, level, stars there.</summary>
    public int Level(DateTime now)
    {
        var (levels, stars) = Math.DivRem(Math.Max(1, Stars(now)) - 1, StarsOfALevel);
        var (cities, level) = Math.DivRem(levels, LevelsOfACity);
        return ((cities + 1) << 16) + ((level + 1) << 4) + stars + 1;
    }

    /// <summary>A number from 0 to below 1 that is its own for this occasion, such as a kind of deed and a day.</summary>
    public double Chance(string deed, long occasion = 0) => Hash.Fraction(Population.Seed, Number, Hash.Text(deed), occasion);

    long WinsUntil(DateTime moment)
    {
        var (days, ticks) = Math.DivRem(moment.Ticks, TimeSpan.TicksPerDay);
        var time = ticks / (double)TimeSpan.TicksPerDay;
        var played = Math.Clamp((time - FirstSitting) / SittingDays, 0, 1) + Math.Clamp((time - SecondSitting) / SittingDays, 0, 1);
        return (long)((days + (played / 2)) * WinsPerDay);
    }

    double Fraction(Trait trait) => Hash.Fraction(Population.Seed, Number, (long)trait);

    int Below(int count, Trait trait) => Hash.Below(count, Population.Seed, Number, (long)trait);

    T Pick<T>(T[] choices, Trait trait) => choices[Below(choices.Length, trait)];
}
