using System.Globalization;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Tobrellan.Services;

/// <summary>
/// Fills the blanks in a payload's texts: {run}, {turn}, {turn.member}, {start}, {end}, {start+3} or {end-1.5} for days beside them,
/// {week} for the run's present week from 1, and {weekEnd}. A text that is one blank becomes that value, be it a number or a list.
/// </summary>
static partial class Payloads
{
    const string DateForm = "MM/dd/yyyy HH:mm:ss";
    const int WeekDays = 7;

    /// <summary>Throws a <see cref="FormatException"/> for a blank that it does not know.</summary>
    public static JsonObject Fill(JsonObject payload, CalendarRun run, DateTime now) =>
        new(payload.Select(member => KeyValuePair.Create(member.Key, FillAny(member.Value, run, now))));

    static JsonNode? FillAny(JsonNode? node, CalendarRun run, DateTime now) => node switch
    {
        JsonObject members => Fill(members, run, now),
        JsonArray items => new JsonArray([.. items.Select(item => FillAny(item, run, now))]),
        JsonValue value when value.TryGetValue<string>(out var text) => FillText(text, run, now),
        _ => node?.DeepClone(),
    };

    static JsonNode FillText(string text, CalendarRun run, DateTime now) =>
        Blank().Match(text) is { Success: true } only && only.Length == text.Length
            ? ValueOf(only, run, now)
            : Blank().Replace(text, blank => ValueOf(blank, run, now).ToString());

    static JsonNode ValueOf(Match blank, CalendarRun run, DateTime now)
    {
        var days = blank.Groups["days"].Success ? double.Parse(blank.Groups["days"].Value, CultureInfo.InvariantCulture) : 0;
        var week = 1 + ((int)Math.Max(0, (now - run.Start).TotalDays) / WeekDays);
        var value = blank.Groups["name"].Value.Split('.') switch
        {
            ["run"] => run.Number,
            ["turn"] => run.Turn?.DeepClone(),
            ["turn", var member] => (run.Turn as JsonObject)?[member]?.DeepClone(),
            ["start"] => Date(run.Start.AddDays(days)),
            ["end"] => Date(run.End.AddDays(days)),
            ["week"] => week,
            ["weekEnd"] => Date(run.Start.AddDays(Math.Min(run.Row.Days, week * WeekDays))),
            _ => null,
        };
        return value ?? throw new FormatException($"nothing fills {blank.Value}");
    }

    static JsonNode Date(DateTime utc) => utc.ToString(DateForm, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"\{(?<name>[A-Za-z][\w.]*)(?<days>[+-]\d+(\.\d+)?)?\}")]
    private static partial Regex Blank();
}
