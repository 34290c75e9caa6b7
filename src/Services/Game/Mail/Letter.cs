namespace Tobrellan.Services;

/// <summary>What a mail says, by the codes of languages, and what comes with it.</summary>
public record Letter
{
    public string Type { get; init; } = "SYSTEM";
    public Dictionary<string, string> Subject { get; init; } = [];
    public Dictionary<string, string> Body { get; init; } = [];
    public Dictionary<string, int> Rewards { get; init; } = [];

    /// <summary>Of type "EVENT": JSON with eventName, startDate and endDate.</summary>
    public string? Params { get; init; }
}

/// <summary>A row of content/services/mails.json: a letter that everybody gets.</summary>
public sealed record Circular : Letter
{
    /// <summary>Days from one sending to the next. 0: once, when the account is made.</summary>
    public int Every { get; init; }

    /// <summary>The day of the first sending, counted from the calendar's beginning.</summary>
    public int First { get; init; }
}
