using System.Text.Json.Nodes;

namespace Tobrellan.Services;

/// <summary>One run of a row, with its times in UTC.</summary>
public sealed record CalendarRun(CalendarRow Row, int Number, DateTime Start, DateTime End)
{
    /// <summary>Whose turn it is; null for a row without turns.</summary>
    public JsonNode? Turn => Row.Turns.Count == 0 ? null : Row.Turns[(Number - 1) % Row.Turns.Count];

    /// <summary>Since 1970, as the game's server tells times.</summary>
    public long StartSeconds => Calendar.Seconds(Start);
    public long EndSeconds => Calendar.Seconds(End);

    public bool IsOn(DateTime utc) => Start <= utc && utc < End;

    /// <summary>The payload with its blanks filled in.</summary>
    public JsonObject Payload(Sending sending, DateTime now) => Payloads.Fill(sending.Payload, this, now);
}
