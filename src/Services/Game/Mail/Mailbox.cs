namespace Tobrellan.Services;

/// <summary>A player's own letters, and what was done with any mail. All by mail id: the second at which it was due, counted from 2024.</summary>
public sealed class Mailbox
{
    public Dictionary<int, Letter> Letters { get; set; } = [];
    public HashSet<int> Read { get; set; } = [];
    public HashSet<int> Claimed { get; set; } = [];
    public HashSet<int> Deleted { get; set; } = [];
}

public sealed partial class GameState
{
    /// <summary>By account.</summary>
    public Dictionary<string, Mailbox> Mailboxes { get; set; } = [];

    public Mailbox Mailbox(string account) => Mailboxes[account] = Mailboxes.GetValueOrDefault(account) ?? new();
}
