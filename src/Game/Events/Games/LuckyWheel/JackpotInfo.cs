namespace Tobrellan.Game.DmJackpotLuckyWheel;

/// <summary>A prize of a wheel, and how often it comes.</summary>
public struct RewardsInfo
{
    public int itemId { get; set; }
    public int num { get; set; }
    public int wt { get; set; }
    public int min { get; set; }
}

/// <summary>A wheel and the wins in a row that it asks for.</summary>
public struct StageInfo
{
    public int id { get; set; }   // from 1
    public int levelNeeded { get; set; }
    public List<RewardsInfo>? rewards { get; set; }   // clockwise
}

/// <summary>The event as it is sent.</summary>
public sealed class JackpotInfo
{
    public string? eventName { get; set; }
    public string? startDate { get; set; }
    public string? endDate { get; set; }
    public List<StageInfo>? stages { get; set; }
}
