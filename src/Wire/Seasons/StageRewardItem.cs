/*
 * Describes one item within a SeasonStageReward by type, id and range.
 */
namespace Tobrellan.Game.TobrellanApi;

public class StageRewardItem
{
    public int type { get; set; }
    public int id { get; set; }
    public List<int>? range { get; set; }   // least and most
}
