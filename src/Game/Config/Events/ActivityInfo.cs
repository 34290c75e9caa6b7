namespace Tobrellan.Game.ConfigureTable;

/// <summary>A local activity or a gift offer.</summary>
public sealed class ActivityInfo
{
    public int id { get; set; }
    public int groupId { get; set; }   // 1: can be bought once
    public int flag { get; set; }   // 0: off
    public int rewardGroup { get; set; }
    public int discountOff { get; set; }
    public int priority { get; set; }
    public int textId { get; set; }
    public string icon { get; set; } = "";
    public int type { get; set; }   // an ELocalActType
    public int isFestival { get; set; }
    public int dateType { get; set; }   // an EActivityOpenType
    public string startDate { get; set; } = "";   // a date, or a weekday from 1 (Monday) to 7
    public string startTime { get; set; } = "";
    public string endDate { get; set; } = "";   // a date, a weekday, or a number of days
    public string endTime { get; set; } = "";
    public List<int> rewards { get; set; } = [];   // packages, by level or rank
    public int pointingAddress { get; set; }
    public int displayType { get; set; }
}
