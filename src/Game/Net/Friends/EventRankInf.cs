namespace Tobrellan.Game;

/// <summary>A ranking of the older event server.</summary>
public class EventRankInf
{
    public int EventID;
    public List<DispRankInf> RankInf = [];
}
