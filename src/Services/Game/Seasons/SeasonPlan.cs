using System.Globalization;
using System.Text.Json;

namespace Tobrellan.Services;

/// <summary>One stage as it stands in the file. A season has a golden and a silver track, a mini pass a single ticket.</summary>
public sealed record StagePlan(int Score, string? Free = null, string? Golden = null, string? Silver = null, string? Ticket = null);

/// <summary>seasons.json: all that a season gives, and the pets that wait for one.</summary>
public sealed record SeasonPlan(Dictionary<int, int[][]> Pets, List<StagePlan> Season, List<StagePlan> Mini)
{
    const int FirstPet = 101400, FirstAvatar = 103400;   // a pet's portrait has its number
    const int FirstCategory = 1000;                      // 1001xx are items of category 1
    const int BoxWord = 3;

    /// <param name="season">Without pets of its own it is a mini pass.</param>
    /// <param name="year">Counts on, so that a season which comes back brings its next pet.</param>
    public List<NewSeasonStage> Stages(int season, int year)
    {
        var pets = Pets.GetValueOrDefault(season);
        return [.. (pets is null ? Mini : Season).Select((plan, number) => new NewSeasonStage
        {
            stage = number,
            score = plan.Score,
            freeReward = Read(plan.Free),
            goldenPremiumReward = Read(plan.Golden),
            silverPremiumReward = Read(plan.Silver),
            ticketReward = Read(plan.Ticket),
        })];

        SeasonStageReward? Read(string? words)
        {
            if (words is null)
                return null;
            if (pets?[year % pets.Length] is [var pet, var house])
                words = words.Replace("{pet}", $"{pet} 1").Replace("{house}", $"{house} 1").Replace("{avatar}", $"{pet - FirstPet + FirstAvatar} 1");
            var isBox = words.StartsWith("box", StringComparison.Ordinal);
            return new()
            {
                type = isBox ? words[BoxWord] - '0' : 0,
                rewards = [.. words[(isBox ? BoxWord + 1 : 0)..].Split(',', StringSplitOptions.TrimEntries).Select(Item)],
            };
        }
    }

    static StageRewardItem Item(string words)
    {
        var parts = words.Split(' ', '-');
        if (parts.Length is not (2 or 3) || !parts.All(static part => int.TryParse(part, CultureInfo.InvariantCulture, out _)))
            throw new JsonException($"\"{words}\" is no item with a count");
        int[] numbers = [.. parts.Select(static part => int.Parse(part, CultureInfo.InvariantCulture))];
        return new() { id = numbers[0], type = (numbers[0] / 100) - FirstCategory, range = [numbers[1], numbers[^1]] };
    }
}
