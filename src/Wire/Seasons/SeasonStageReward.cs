/*
 * Groups the items of one reward under a text number and a type.
 */
namespace Tobrellan.Game.TobrellanApi;

public class SeasonStageReward
{
    public int text { get; set; }
    public int type { get; set; }
    public List<StageRewardItem>? rewards { get; set; }
}
