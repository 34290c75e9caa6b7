namespace Tobrellan.Game.ConfigureTable;

public sealed class Reward
{
    public int itemId { get; set; }
    public int itemCount { get; set; }
}

/// <summary>A gift box of the lottery shop.</summary>
public sealed class Activitygiftinfo
{
    public int id { get; set; }
    public int eventid { get; set; }
    public List<Reward> rewards { get; set; } = [];
    public int weights { get; set; }   // of 100 over all gifts
}
