namespace Tobrellan.Services;

/// <summary>What the game's server knows of a player beside his account.</summary>
public sealed class UserState
{
    public int Frame { get; set; } = -1;
    public string? Country { get; set; }

    /// <summary>As the game last told them.</summary>
    public int Keys { get; set; }

    /// <summary>In which he last asked for his mail; all that is written to him is in it.</summary>
    public string? Language { get; set; }

    public Told Announced { get; set; } = [];
}

public sealed partial class GameState
{
    /// <summary>By account.</summary>
    public Dictionary<string, UserState> Users { get; set; } = [];

    public UserState User(string account) => Users[account] = Users.GetValueOrDefault(account) ?? new();
}
