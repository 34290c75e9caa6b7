namespace Tobrellan.Game;

/// <summary>When the tasks of a festival are given.</summary>
public class FestivalTaskInfo
{
    public string startDate { get; set; } = "";
    public string endDate { get; set; } = "";
}
