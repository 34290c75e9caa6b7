/*
 * Tells who won the jackpot last: either the person stored in the game's state or a neighbour,
 * whichever win is later. The neighbours' wins are not stored but worked out from the time and the
 * neighbours' seed, so asking again within the same three hours names the same one.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Tobrellan.Services;

/// <summary>A jackpot that a person has won.</summary>
public sealed record Jackpot(string Winner, int Stage, int Diamonds, DateTime Time);

public sealed partial class GameState
{
    /// <summary>
    /// Holds one win only, which the next overwrites; null until a person wins and after the winner
    /// is forgotten.
    /// </summary>
    public Jackpot? LastJackpot { get; set; }
}

/// <summary>Who has won the jackpot of the lucky wheel last. Every few hours a neighbour does.</summary>
public sealed class JackpotService : IEndpoints
{
    const int HoursBetween = 3, Stages = 3;

    public void Map(Routes routes)
    {
        routes.Get<GetJackpotDataRequest, GetJackpotDataResult>(ApiCalls.GetJackpotData, Last, "eventId");
        routes.Post<RecordJackpotRequest>(ApiCalls.RecordJackpot, Record);
    }

    public void Forget(GameState state, string account)
    {
        if (state.LastJackpot?.Winner == account)
            state.LastJackpot = null;
    }

    static GetJackpotDataResult Last(Call call, GetJackpotDataRequest request)
    {
        var latest = OfNeighbours(call);
        // A stored win later than now, as after a clock was set back, does not count.
        if (call.State.LastJackpot is { } won && won.Time > latest.Time && won.Time <= call.Now)
            latest = won;
        if (call.Profile<JackpotUser>(latest.Winner) is not { } winner)
            return new();
        winner.stage = latest.Stage;
        return new() { lastJackpotUser = winner, lastJackpotTime = latest.Time.ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", CultureInfo.InvariantCulture) };
    }

    static Jackpot OfNeighbours(Call call)
    {
        // Whole division cuts the time into slots of three hours: 14:30 UTC falls into the one
        // that began at 12:00, and that is given as the time of the win.
        var slot = call.Now.Ticks / TimeSpan.TicksPerHour / HoursBetween;
        var neighbours = call.Neighbours;
        var winner = neighbours[1 + Hash.Below(Neighbours.Count, neighbours.Seed, slot)];
        return new(winner.Id, 1 + Hash.Below(Stages, neighbours.Seed, slot, 1), 0, new(slot * HoursBetween * TimeSpan.TicksPerHour, DateTimeKind.Utc));
    }

    static void Record(Call call, RecordJackpotRequest request)
    {
        call.State.LastJackpot = new(call.Account.Id, Math.Clamp(request.stage, 1, Stages), request.jackpot, call.Now);
        // Goes to the guild directly, without the list of names that members may send, and does
        // nothing for a winner without a guild.
        MessageService.Tell(call, "EVENT_JACKPOT", new JsonObject { ["jackpot"] = request.jackpot });
    }
}
