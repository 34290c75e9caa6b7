namespace Tobrellan.Services;

/// <summary>The season pass: what its stages cost and give. Which season runs stands in the calendar; what a player has won and bought is in his save.</summary>
public sealed class SeasonService : IEndpoints
{
    const string File = "seasons.json";
    const string Announcement = "SeasonEvent";

    public void Map(Routes routes)
    {
        routes.Get<GetSeasonDataRequest, GetSeasonDataResult>(ApiCalls.GetSeasonData, Data, "eventId");
        routes.Put<PurchaseSeasonTicketRequest>(ApiCalls.PurchaseSeasonTicket, static (call, request) =>
            MessageService.Tell(call, "EVENT_SEASON_TICKET", new() { ["seasonId"] = request.eventId, ["seasonName"] = request.eventName, ["ticketType"] = request.ticketType }));
    }

    static GetSeasonDataResult Data(Call call, GetSeasonDataRequest request)
    {
        var (run, name) = RunOf(call, request.eventId) ?? Trial(call);
        return new()
        {
            eventId = request.eventId,
            eventName = name,
            startTime = run.StartSeconds,
            endTime = run.EndSeconds,
            resultTime = run.EndSeconds,
            stages = ServiceContent.Load<SeasonPlan>(File).Stages(request.eventId, run.End.Year - Calendar.Epoch.Year),
        };
    }

    /// <summary>The latest run of a season that was announced. An id comes back after some time.</summary>
    static (CalendarRun Run, string Name)? RunOf(Call call, int season)
    {
        foreach (var row in Calendar.Rows)
        {
            if (row.Sends.Find(static sending => sending.Name == Announcement) is not { } sending)
                continue;
            for (var number = row.LatestAnnounced(call.Now)?.Number ?? 0; number > 0; number--)
            {
                var run = row.Run(number);
                var told = run.Payload(sending, call.Now);
                if ((int?)told["eventId"] == season)
                    return (run, $"{told["eventName"]}");
            }
        }
        return null;
    }

    /// <summary>Developers begin any season at any time: it has run since Monday.</summary>
    static (CalendarRun Run, string Name) Trial(Call call) =>
        (new CalendarRow { Name = nameof(Trial), Every = 1, Days = 28 }.LatestStarted(call.Now)!, nameof(Trial));
}
