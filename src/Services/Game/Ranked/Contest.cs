using System.Text.Json;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>What a ranked event is about. Its row in the calendar has this as the payload.</summary>
public sealed record Contest
{
    /// <summary>Neighbours in a player's group.</summary>
    public int Rivals { get; init; }

    /// <summary>What a won level brings a neighbour on average. Scores are multiples of the step.</summary>
    public double Points { get; init; }
    public int Step { get; init; } = 1;

    /// <summary>Keys needed to see it. To join, a player needs those of the row.</summary>
    public int KeysToShow { get; init; }

    /// <summary>Runners to choose from.</summary>
    public int Characters { get; init; }

    /// <summary>One for each rank that is paid.</summary>
    public List<Dictionary<string, int>> Rewards { get; init; } = [];
    public List<Tobrellan.Game.TobrellanApi.Stage> Stages { get; init; } = [];

    /// <summary>The latest run that has begun of the event with this name, and what it is about.</summary>
    public static (CalendarRun Run, Contest Contest)? Latest(string? name, DateTime now)
    {
        foreach (var row in Calendar.Rows)
        {
            if (row.Sends.Find(sending => sending.Channel == Channel.Server && sending.Name == name) is not { } sending || row.LatestStarted(now) is not { } run)
                continue;
            try
            {
                return (run, ServiceContent.Parse<Contest>(run.Payload(sending, now).ToJsonString()));
            }
            catch (JsonException problem)
            {
                Log.Error($"{row.Name} in the calendar tells no contest, so it does not run: {problem.Message}");
            }
        }
        return null;
    }
}
