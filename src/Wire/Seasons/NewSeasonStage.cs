/*
 * Adds a golden and a silver premium reward to the two that SeasonStage has.
 */
namespace Tobrellan.Game.TobrellanApi;

public class NewSeasonStage : SeasonStage
{
    public SeasonStageReward? goldenPremiumReward { get; set; }
    public SeasonStageReward? silverPremiumReward { get; set; }
}
