/*
 * Ties a stage's number and score to its rewards, either of which may be null.
 */
namespace Tobrellan.Game.TobrellanApi;

public class SeasonStage
{
    public int stage { get; set; }
    public int score { get; set; }
    public SeasonStageReward? ticketReward { get; set; }
    public SeasonStageReward? freeReward { get; set; }
}
