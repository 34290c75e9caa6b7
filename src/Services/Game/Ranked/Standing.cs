namespace Tobrellan.Services;

/// <summary>How a player does in the run of a ranked event that he joined last.</summary>
public sealed class Standing
{
    public int Run { get; set; }
    public DateTime Joined { get; set; }
    public int Score { get; set; }
    public int Character { get; set; } = -1;
    public bool IsClaimed { get; set; }
}

public sealed partial class GameState
{
    /// <summary>By account, then by the event's name.</summary>
    public Dictionary<string, Dictionary<string, Standing>> Standings { get; set; } = [];
}
